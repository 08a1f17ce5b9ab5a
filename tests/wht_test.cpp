// The Walsh-Hadamard functions, each against the plain network, bit for bit.
#include <gtest/gtest.h>
#include <dlfcn.h>
#include <limits.h>

#include <cmath>
#include <cstring>
#include <random>

#include "core_memory.h"
#include "functions.h"
#include "kvtg.h"

namespace {

using Bytes = std::vector<unsigned char>;

template <class T>
Bytes network(const Bytes& src, int flag) {
    const int N = src.size() / sizeof(T);
    std::vector<T> a(N);
    std::memcpy(a.data(), src.data(), src.size());
    for (int h = 1; h < N; h *= 2) {
        for (int i = 0; i < N; i++) {
            if (i & h) continue;
            const T sum = a[i] + a[i + h], difference = a[i] - a[i + h];
            a[i] = sum, a[i + h] = difference;
        }
    }
    const double scale = flag == kvtScaleNone ? 1 : flag == kvtScaleSqrt ? 1 / std::sqrt(double(N)) : 1.0 / N;
    for (T& value : a) value *= T(scale);
    Bytes dst(src.size());
    std::memcpy(dst.data(), a.data(), dst.size());
    return dst;
}

// Values whose sums are rounded at every step.
template <class T>
Bytes noise(int N) {
    std::mt19937_64 random(N);
    Bytes bytes(N * sizeof(T));
    for (int n = 0; n < N; n++) {
        const T value = std::ldexp(T(int64_t(random())), -63);
        std::memcpy(&bytes[n * sizeof(T)], &value, sizeof(T));
    }
    return bytes;
}

class WalshHadamard : public testing::TestWithParam<WalshHadamardFunction> {
   protected:
    const WalshHadamardFunction& f = GetParam();
    const int size = f.length() * f.element_size;
    const Bytes src = f.element_size == 4 ? noise<float>(f.length()) : noise<double>(f.length());

    Bytes expected(int flag) const {
        return f.element_size == 4 ? network<float>(src, flag) : network<double>(src, flag);
    }

    void SetUp() override { core_memory = {}; }
    void TearDown() override { EXPECT_TRUE(core_memory.held.empty()); }
};

TEST_P(WalshHadamard, ComputesTheNetworkWithEveryScale) {
    for (const int flag : {kvtScaleFwd, kvtScaleInv, kvtScaleSqrt, kvtScaleNone}) {
        Bytes dst(size);
        EXPECT_EQ(f.transform(src.data(), dst.data(), flag, nullptr), kvtStatusOk);
        EXPECT_EQ(dst, expected(flag)) << "flag " << flag;
        EXPECT_EQ(f.generic(src.data(), dst.data(), f.order, flag, nullptr), kvtStatusOk);
        EXPECT_EQ(dst, expected(flag)) << "generic, flag " << flag;
    }
    EXPECT_NE(dlsym(RTLD_DEFAULT, f.name.c_str()), nullptr);
}

// Arrays and buffer end at memory that can't be touched, then start right behind some. The destination lies apart, on
// the source, or one element beside it. The buffer holds NaNs, and only its own bytes change.
TEST_P(WalshHadamard, GivesTheSameBitsAtEveryAddressAndStaysInsideItsArrays) {
    const Bytes expected = this->expected(kvtScaleSqrt);
    GuardedMemory source(size + 32), target(size + 32), work(f.buffer_size() + 16);
    for (const bool at_end : {true, false}) {
        const auto place = [&](GuardedMemory& memory, int size, int offset) {
            return at_end ? memory.end() - size - offset : memory.begin() + offset;
        };
        for (const int offset : {0, 1, 4, 8}) {
            for (const int beside : {INT_MIN, -1, 0, 1}) {
                for (const int buffer_offset : {0, 4}) {
                    const int from_offset = beside == INT_MIN ? 0 : offset + f.element_size;
                    unsigned char* const from = place(source, size, from_offset);
                    unsigned char* const to =
                        beside == INT_MIN ? place(target, size, offset) : from + beside * f.element_size;
                    unsigned char* const buffer = place(work, f.buffer_size(), buffer_offset);
                    source.fill(0xA5), target.fill(0xA5), work.fill(0xFF);
                    std::memcpy(from, src.data(), size);
                    ASSERT_EQ(f.transform(from, to, kvtScaleSqrt, buffer), kvtStatusOk);
                    ASSERT_EQ(Bytes(to, to + size), expected)
                        << "offset " << offset << ", beside " << beside << ", buffer offset " << buffer_offset;

                    std::memset(to, 0xA5, size), std::memset(from, 0xA5, size);
                    std::memset(buffer, 0xFF, f.buffer_size());
                    for (auto* memory : {&source, &target, &work}) {
                        const Bytes untouched(memory->end() - memory->begin(), memory == &work ? 0xFF : 0xA5);
                        ASSERT_EQ(std::memcmp(memory->begin(), untouched.data(), untouched.size()), 0);
                    }
                }
            }
        }
    }
    EXPECT_EQ(f.generic(src.data(), target.begin(), f.order, kvtScaleSqrt, work.begin()), kvtStatusOk);
    EXPECT_TRUE(core_memory.requests.empty());
}

TEST_P(WalshHadamard, TakesAMissingBufferFromTheCoreLibrary) {
    const std::vector<int> requests(f.buffer_size() ? 1 : 0, f.buffer_size());
    for (const int offset : {0, 4}) {
        Bytes dst(size + 16, 0xA5);
        core_memory = {};
        EXPECT_EQ(f.transform(src.data(), &dst[offset], kvtScaleFwd, nullptr), kvtStatusOk);
        EXPECT_EQ(core_memory.requests, requests);
        EXPECT_TRUE(core_memory.held.empty());

        if (requests.empty()) continue;
        core_memory.is_exhausted = true;
        dst.assign(dst.size(), 0xA5);
        EXPECT_EQ(f.transform(src.data(), &dst[offset], kvtScaleFwd, nullptr), kvtStatusNullPointer);
        EXPECT_EQ(dst, Bytes(dst.size(), 0xA5));
    }
}

TEST_P(WalshHadamard, ChecksPointersThenFlagAndTouchesNothing) {
    Bytes dst(size + 16, 0xA5);
    for (const int offset : {0, 4}) {
        EXPECT_EQ(f.transform(nullptr, &dst[offset], 3, nullptr), kvtStatusNullPointer);
        EXPECT_EQ(f.transform(&src[offset], nullptr, kvtScaleNone, nullptr), kvtStatusNullPointer);
        for (const int flag : {0, 3, 5, 9, 16, -1, INT_MIN}) {
            EXPECT_EQ(f.transform(src.data(), &dst[offset], flag, nullptr), kvtStatusBadFlag) << flag;
        }
    }
    EXPECT_EQ(f.generic(nullptr, dst.data(), f.order, kvtScaleNone, nullptr), kvtStatusNullPointer);
    EXPECT_EQ(dst, Bytes(size + 16, 0xA5));
    EXPECT_TRUE(core_memory.requests.empty());
}

INSTANTIATE_TEST_SUITE_P(Table, WalshHadamard, testing::ValuesIn(walsh_hadamard_functions()),
                         [](const auto& info) { return info.param.name; });

TEST(WalshHadamardEntries, KnowTheirOrdersAndBufferSizes) {
    const int sizes_32f[] = {1024, 2048, 4096, 8192, 18432, 34816};
    const int sizes_64f[] = {2048, 4096, 8192, 18432, 34816, 73728};
    for (int order = 1; order <= 13; order++) {
        int size = -1;
        EXPECT_EQ(kvtgWHTGetBufferSize_32f(order, &size), kvtStatusOk);
        EXPECT_EQ(size, order < 8 ? 0 : sizes_32f[order - 8]);
        EXPECT_EQ(kvtgWHTGetBufferSize_64f(order, &size), kvtStatusOk);
        EXPECT_EQ(size, order < 8 ? 0 : sizes_64f[order - 8]);
        EXPECT_EQ(kvtgWHTGetBufferSize_32f(order, nullptr), kvtStatusNullPointer);
        EXPECT_EQ(kvtgWHTGetBufferSize_64f(order, nullptr), kvtStatusNullPointer);
    }
    for (const int order : {0, 14, -1, INT_MIN, INT_MAX}) {
        int size = 77;
        EXPECT_EQ(kvtgWHTGetBufferSize_32f(order, &size), kvtStatusBadLength);
        EXPECT_EQ(kvtgWHTGetBufferSize_64f(order, &size), kvtStatusBadLength);
        EXPECT_EQ(size, 77);
        EXPECT_EQ(kvtgWHTGetBufferSize_32f(order, nullptr), kvtStatusBadLength);
        EXPECT_EQ(kvtgWHT_32f(nullptr, nullptr, order, 3, nullptr), kvtStatusBadLength);
        EXPECT_EQ(kvtgWHT_64f(nullptr, nullptr, order, 3, nullptr), kvtStatusBadLength);
    }
}

// Worked out by hand: stride 1 comes before stride 2, and 1/sqrt(2) is the double below the nearest one.
TEST(WalshHadamardEntries, HoldToTheLastBit) {
    const kvt64f x[] = {1, 0x1p-53, -1, 0x1p-53}, expected[] = {0x1p-53, -0x1p-53, 2, 2};
    kvt64f y[4];
    EXPECT_EQ(kvtgWHT_2_64f(x, y, kvtScaleNone, nullptr), kvtStatusOk);
    for (int k = 0; k < 4; k++) EXPECT_EQ(y[k], expected[k]);

    const kvt64f impulse[] = {1, 0}, negative_zeros[] = {-0.0, -0.0};
    EXPECT_EQ(kvtgWHT_1_64f(impulse, y, kvtScaleSqrt, nullptr), kvtStatusOk);
    EXPECT_EQ(y[0], 0.7071067811865475);
    EXPECT_EQ(kvtgWHT_1_64f(negative_zeros, y, kvtScaleSqrt, nullptr), kvtStatusOk);
    EXPECT_TRUE(std::signbit(y[0]) && !std::signbit(y[1]));
}

}  // namespace
