// What holds for every function of the table.
#include <gtest/gtest.h>
#include <dlfcn.h>
#include <limits.h>

#include <cmath>
#include <cstring>
#include <iomanip>
#include <random>

#include "fingerprints.h"
#include "functions.h"
#include "guarded_memory.h"
#include "kvtg.h"

static void PrintTo(const Function& f, std::ostream* out) { *out << f.name; }

namespace {

using Bytes = std::vector<unsigned char>;
using Reals = std::vector<long double>;

class EveryFunction : public testing::TestWithParam<Function> {
   protected:
    const Function& f = GetParam();
    const long double epsilon = f.element_size == 4 ? 0x1p-24L : 0x1p-53L;

    Bytes packed(const Reals& values) const {
        Bytes bytes(values.size() * f.element_size);
        for (size_t i = 0; i < values.size(); i++) {
            const float single = values[i];
            const double twice = values[i];
            if (f.element_size == 4) std::memcpy(&bytes[4 * i], &single, 4);
            else std::memcpy(&bytes[8 * i], &twice, 8);
        }
        return bytes;
    }

    Reals unpacked(const Bytes& bytes) const {
        Reals values(bytes.size() / f.element_size);
        for (size_t i = 0; i < values.size(); i++) {
            float single;
            double twice;
            if (f.element_size == 4) std::memcpy(&single, &bytes[4 * i], 4), values[i] = single;
            else std::memcpy(&twice, &bytes[8 * i], 8), values[i] = twice;
        }
        return values;
    }

    // Values that the element type holds exactly. Every fifth signal is so small that results lose their last digits.
    Reals signal(int number = 0) const {
        std::ranlux24_base random(f.length + 64 * number);
        const int exponent = number % 5 < 4 ? -23 : f.element_size == 4 ? -149 : -1074;
        Reals values(f.input_size());
        for (auto& value : values) value = std::ldexp((long double)(int(random()) - (1 << 23)), exponent);
        return values;
    }

    // Zeros, most of them with the same sign, and up to two of the smallest numbers among them. The seeds are picked:
    // these signals show wrong signs that not one in a thousand others shows.
    Reals zeros(int number) const {
        std::ranlux24_base random(f.length + 908044 * number);
        const long double zero = number % 2 ? -0.0L : 0.0L, smallest = f.element_size == 4 ? 0x1p-149L : 0x1p-1074L;
        Reals values(f.input_size());
        for (auto& value : values) value = random() % 4 ? zero : -zero;
        for (int i = 0; i < number % 3; i++) {
            auto& value = values[random() % values.size()];
            value = std::copysign(smallest, value);
        }
        return values;
    }

    Bytes transformed(const Reals& input, int flag) const {
        const Bytes src = packed(input);
        Bytes dst(f.output_size() * f.element_size);
        EXPECT_EQ(f.transform(src.data(), dst.data(), flag), kvtStatusOk);
        return dst;
    }

    bool is_complex() const { return f.kind == Kind::DFTFwd_CToC || f.kind == Kind::DFTInv_CToC; }
    bool is_inverse() const { return f.kind == Kind::DFTInv_CToC || stores(Kind::DFTInv_CCSToR); }
    bool stores(Kind ccs) const { return f.kind >= ccs && f.kind <= Kind(int(ccs) + 2); }

    // Where the half spectrum in src or dst keeps the real part of line k; the imaginary part follows.
    int position(Kind ccs, int k) const {
        if (f.kind == ccs) return 2 * k;
        if (f.kind == Kind(int(ccs) + 2) && f.length % 2 == 0) return 2 * k == f.length ? 1 : 2 * k;
        return k == 0 ? 0 : 2 * k - 1;
    }
    bool has_im(int k) const { return k != 0 && 2 * k != f.length; }

    Reals direct_sum(const Reals& src) const {
        const int N = f.length;
        Reals re(N), im(N);
        for (int n = 0; n < N; n++) {
            if (is_complex()) {
                re[n] = src[2 * n], im[n] = src[2 * n + 1];
            } else if (stores(Kind::DFTInv_CCSToR)) {
                const int k = std::min(n, N - n), p = position(Kind::DFTInv_CCSToR, k);
                re[n] = src[p], im[n] = has_im(k) ? (n == k ? src[p + 1] : -src[p + 1]) : 0;
            } else {
                re[n] = src[n];
            }
        }
        Reals dst(f.output_size());
        for (int k = 0; k < N; k++) {
            long double sum_re = 0, sum_im = 0;
            for (int n = 0; n < N; n++) {
                const long double angle = 2 * std::acos(-1.0L) * (n * k % N) / N;
                const long double c = std::cos(angle), s = is_inverse() ? std::sin(angle) : -std::sin(angle);
                sum_re += c * re[n] - s * im[n];
                sum_im += s * re[n] + c * im[n];
            }
            if (is_complex()) {
                dst[2 * k] = sum_re, dst[2 * k + 1] = sum_im;
            } else if (stores(Kind::DFTFwd_RToCCS)) {
                if (2 * k > N) continue;
                dst[position(Kind::DFTFwd_RToCCS, k)] = sum_re;
                if (has_im(k)) dst[position(Kind::DFTFwd_RToCCS, k) + 1] = sum_im;
            } else {
                dst[k] = f.kind == Kind::Hartley ? sum_re - sum_im : sum_re;
            }
        }
        return dst;
    }

    // What the flag multiplies the result with.
    long double scale(int flag) const {
        if (flag == kvtScaleSqrt) return 1 / std::sqrt((long double)f.length);
        if (flag == kvtScaleNone) return 1;
        if (f.kind != Kind::Hartley && flag == (is_inverse() ? kvtScaleFwd : kvtScaleInv)) return 1;
        return 1.0L / f.length;
    }
};

TEST_P(EveryFunction, ComputesTheDirectSumWithEveryScale) {
    const Reals x = signal(), expected = direct_sum(x);
    for (const int flag : {kvtScaleFwd, kvtScaleInv, kvtScaleSqrt, kvtScaleNone}) {
        const Reals y = unpacked(transformed(x, flag));
        for (size_t i = 0; i < y.size(); i++) {
            ASSERT_NEAR(y[i], scale(flag) * expected[i], scale(flag) * 4 * f.length * epsilon)
                << "flag " << flag << ", element " << i;
        }
    }
}

// Every output bit of several signals, so that a sum in another order, a rounding too many or a zero with a wrong sign
// does not go unnoticed. A new function's fingerprint is taken once its results are proved by other means.
TEST_P(EveryFunction, KeepsItsBits) {
    std::uint64_t fingerprint = 14695981039346656037u;
    const auto add = [&](const Reals& x, int flag) {
        for (const unsigned char byte : transformed(x, flag)) fingerprint = (fingerprint ^ byte) * 1099511628211u;
    };
    for (int number = 0; number < 50; number++) add(signal(number), number % 2 ? kvtScaleSqrt : kvtScaleNone);
    // 1/N takes the smallest numbers to zeros, which show the signs of what they were.
    for (int number = 0; number < 100; number++) add(zeros(number), is_inverse() ? kvtScaleInv : kvtScaleFwd);
    const auto expected = fingerprints.find(f.name);
    ASSERT_NE(expected, fingerprints.end())
        << "{\"" << f.name << "\", 0x" << std::hex << std::setfill('0') << std::setw(16) << fingerprint << "},";
    EXPECT_EQ(fingerprint, expected->second);
}

// The destination lies before the source, overlaps it in every way and lies behind it. Together they end at memory that
// can't be touched, then start right behind some; on the boundary of a register, on that of an element and on none.
TEST_P(EveryFunction, GivesTheSameBitsAtEveryAddressAndStaysInsideItsArrays) {
    const Bytes src = packed(signal()), expected = transformed(signal(), kvtScaleSqrt);
    const int src_size = src.size(), dst_size = expected.size();
    GuardedMemory memory;
    const Bytes untouched(memory.end() - memory.begin(), 0xA5);
    for (const bool at_end : {true, false}) {
        for (const int offset : {0, 1, 4, 8, 14}) {
            const int step = offset == 0 ? f.element_size : src_size;  // elsewhere a few distances will do
            for (int distance = -dst_size; distance <= src_size; distance += step) {
                const int before = std::max(-distance, 0), size = before + std::max(src_size, dst_size + distance);
                unsigned char* const start = at_end ? memory.end() - size - offset : memory.begin() + offset;
                unsigned char* const from = start + before;
                unsigned char* const to = from + distance;
                memory.fill(0xA5);
                std::memcpy(from, src.data(), src_size);
                ASSERT_EQ(f.transform(from, to, kvtScaleSqrt), kvtStatusOk);
                ASSERT_EQ(Bytes(to, to + dst_size), expected) << "offset " << offset << ", distance " << distance;
                std::memset(to, 0xA5, dst_size), std::memset(from, 0xA5, src_size);
                ASSERT_EQ(std::memcmp(memory.begin(), untouched.data(), untouched.size()), 0)
                    << "wrote outside, offset " << offset << ", distance " << distance;
            }
        }
    }
}

TEST_P(EveryFunction, ChecksPointersThenFlagAndTouchesNothing) {
    const Bytes src(f.input_size() * f.element_size + 8), untouched(f.output_size() * f.element_size + 8, 0xA5);
    Bytes dst = untouched;
    for (const int offset : {0, 8}) {
        EXPECT_EQ(f.transform(nullptr, &dst[offset], 3), kvtStatusNullPointer);
        EXPECT_EQ(f.transform(&src[offset], nullptr, kvtScaleNone), kvtStatusNullPointer);
        for (const int flag : {0, 3, 5, 9, 16, -1, INT_MIN}) {
            EXPECT_EQ(f.transform(&src[offset], dst.data(), flag), kvtStatusBadFlag) << flag;
        }
    }
    EXPECT_EQ(dst, untouched);
}

TEST_P(EveryFunction, IsReachedByTheGenericEntryAndByItsName) {
    const Bytes src = packed(signal());
    Bytes dst(f.output_size() * f.element_size), expected = dst;
    for (const int flag : std::vector<int>{0, kvtScaleFwd, kvtScaleInv, kvtScaleSqrt, kvtScaleNone}) {
        const int status = f.transform(src.data(), expected.data(), flag);
        EXPECT_EQ(f.generic(src.data(), dst.data(), f.length, flag), status) << "flag " << flag;
        EXPECT_EQ(dst, expected) << "flag " << flag;
    }
    EXPECT_EQ(f.generic(nullptr, dst.data(), f.length, kvtScaleFwd), kvtStatusNullPointer);
    const int longest = functions().back().length;
    for (const int length : {0, 1, longest + 1, -1, INT_MIN, INT_MAX}) {
        EXPECT_EQ(f.generic(nullptr, nullptr, length, 3), kvtStatusBadLength) << length;
    }
    EXPECT_NE(dlsym(RTLD_DEFAULT, f.name.c_str()), nullptr);
}

INSTANTIATE_TEST_SUITE_P(Table, EveryFunction, testing::ValuesIn(functions()),
                         [](const auto& info) { return info.param.name; });

}  // namespace
