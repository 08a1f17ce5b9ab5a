// The type-IV DCT, in both precisions.
#include <gtest/gtest.h>
#include <limits.h>

#include <algorithm>
#include <cmath>
#include <cstring>
#include <random>

#include "core_memory.h"
#include "kvtg.h"

namespace {

using Bytes = std::vector<unsigned char>;

// Bundles the functions, types and expected values of one precision, so that the typed tests reach
// either precision through TypeParam. Entry i of both tables belongs to the length 2^(i+1).
struct Single {
    using Element = kvt32f;
    using Spec = DCT4Spec_32f;
    static constexpr auto get_size = kvtgDCT4GetSize_32f;
    static constexpr auto init = kvtgDCT4Init_32f;
    static constexpr auto init_alloc = kvtgDCT4InitAlloc_32f;
    static constexpr auto release = kvtgDCT4Free_32f;
    static constexpr auto transform = kvtgDCT4_32f;
    // The largest relative error of one rounding to nearest in a float; the tolerance of the
    // direct sum is a multiple of it.
    static constexpr double epsilon = 0x1p-24;

    // Of the lengths 2, 4, 8, ...
    static constexpr int sizes[] = {224,      224,       224,       224,       224,       1632,     2144,
                                    3168,     5216,      9312,      17504,     52768,     103968,   206112,
                                    410912,   820000,    2164960,   4327648,   8652768,   17303520, 34604512,
                                    85986208, 171969440, 343935648, 687868576, 1375733920};
    // 18 entries, for the lengths 2 to 2^18. The loop in HoldsToTheLastBit ends with this table.
    static constexpr unsigned checksums[] = {0x3a5433fd, 0xf2575d86, 0x9563c1da, 0xcfe78c78, 0x509f1ca4, 0xe2eab988,
                                             0x9fba3d0a, 0x442dc029, 0x0a49aeed, 0xefb96150, 0xc3249a37, 0xc50de3f3,
                                             0x4644cd44, 0x19a7aa64, 0x6dc126fa, 0x75458f88, 0x1f6eab6e, 0xee1625e8};
};

// Needs the same member names as Single, because the tests are written once for both.
struct Double {
    using Element = kvt64f;
    using Spec = DCT4Spec_64f;
    static constexpr auto get_size = kvtgDCT4GetSize_64f;
    static constexpr auto init = kvtgDCT4Init_64f;
    static constexpr auto init_alloc = kvtgDCT4InitAlloc_64f;
    static constexpr auto release = kvtgDCT4Free_64f;
    static constexpr auto transform = kvtgDCT4_64f;
    static constexpr double epsilon = 0x1p-53;

    // 25 entries, so the longest length is 2^25, where Single goes up to 2^26.
    static constexpr int sizes[] = {224,       224,       224,       224,       224,      2144,     3168,
                                    5216,      9312,      17504,     33888,     101920,   202272,   402720,
                                    804128,    1606432,   4262112,   8521952,   17041376, 34080736, 68158944,
                                    169872288, 339741600, 679479968, 1358957216};
    static constexpr unsigned checksums[] = {0x666b9635, 0x3fcb9b70, 0xe15a937d, 0xf6ece46a, 0xfe2b096a, 0xed51a96a,
                                             0xfc898fe8, 0xf67931d2, 0xcee6a809, 0x7391b785, 0x01d6c533, 0x62f71487,
                                             0xe70c2673, 0x77375b20, 0x1c020cbf, 0x4c21c13b, 0x29bbc600, 0xbebbc7ca};
};

template <class Precision>
class TypeIVDCT : public testing::Test {
   protected:
    using T = typename Precision::Element;
    using Spec = typename Precision::Spec;

    // A fresh CoreMemory also drops blocks that are still held, so one test's leak or counts can't
    // reach the next.
    void SetUp() override { core_memory = {}; }
    // A block that a test didn't release fails that test here.
    void TearDown() override { EXPECT_TRUE(core_memory.held.empty()); }

    // The upper 24 of the generator's 32 bits, moved to -2^23 ... 2^23 - 1 and scaled by 2^-23,
    // give values from -1 to 1 - 2^-23, which a float holds exactly. The length is the seed, so a
    // length has the same signal in every run; the checksums depend on that.
    static std::vector<T> signal(int length) {
        std::mt19937 random(length);
        std::vector<T> x(length);
        for (T& value : x) value = std::ldexp(T(int(random() >> 8) - (1 << 23)), -23);
        return x;
    }

    // Source and target are separate arrays here. The spec lives for this one call only, so that
    // TearDown finds nothing held.
    static std::vector<T> transformed(const std::vector<T>& x) {
        Spec* spec;
        EXPECT_EQ(Precision::init_alloc(&spec, x.size()), kvtStatusOk);
        std::vector<T> y(x.size());
        EXPECT_EQ(Precision::transform(x.data(), y.data(), spec), kvtStatusOk);
        EXPECT_EQ(Precision::release(spec), kvtStatusOk);
        return y;
    }
};

using Precisions = testing::Types<Single, Double>;
TYPED_TEST_SUITE(TypeIVDCT, Precisions);

TYPED_TEST(TypeIVDCT, KnowsItsLengthsAndTheirSizes) {
    int length = 1;
    for (const int expected : TypeParam::sizes) {
        int size = 0;
        length *= 2;
        EXPECT_EQ(TypeParam::get_size(length, &size), kvtStatusOk);
        EXPECT_EQ(size, expected) << "length " << length;
        EXPECT_EQ(TypeParam::get_size(length, nullptr), kvtStatusNullPointer);
    }
    // length is the longest good one by now, so 2 * length is the first power of two beyond the
    // table: 2^27 for Single, 2^26 for Double.
    for (const int bad : {0, 1, 3, 48, 65, 129, 1025, 2 * length, 1 << 30, -1, -2, -64, INT_MIN, INT_MAX}) {
        int size = 77;
        EXPECT_EQ(TypeParam::get_size(bad, &size), kvtStatusBadLength) << bad;
        // With both arguments bad the length is reported, so get_size must check it before the
        // pointer.
        EXPECT_EQ(TypeParam::get_size(bad, nullptr), kvtStatusBadLength) << bad;
        EXPECT_EQ(size, 77);

        // Serves only as a recognisable address that isn't null: a failing call that stored
        // something in spec would change it.
        auto* const untouched = reinterpret_cast<typename TypeParam::Spec*>(&size);
        auto* spec = untouched;
        // Smaller than the smallest record, 224 bytes. That will do, since a bad length must be
        // refused before anything is written.
        unsigned char block[64] = {};
        EXPECT_EQ(TypeParam::init(&spec, bad, block), kvtStatusBadLength) << bad;
        EXPECT_EQ(TypeParam::init_alloc(&spec, bad), kvtStatusBadLength) << bad;
        EXPECT_EQ(spec, untouched);
        for (const unsigned char byte : block) EXPECT_EQ(byte, 0);
    }
    // init_alloc has to refuse a bad length before it asks for memory.
    EXPECT_TRUE(core_memory.requests.empty());
}

TYPED_TEST(TypeIVDCT, AllocatesOneBlockOfTheReportedSize) {
    for (const int length : {2, 64, 4096}) {
        // The requests pile up and is_exhausted stays set from the round before, so each length
        // needs a clean start.
        core_memory = {};
        int size;
        typename TypeParam::Spec* spec;
        TypeParam::get_size(length, &size);
        EXPECT_EQ(TypeParam::init_alloc(&spec, length), kvtStatusOk);
        // Exactly one request, and of exactly the size that get_size reports.
        EXPECT_EQ(core_memory.requests, std::vector{size});
        EXPECT_EQ(core_memory.held.size(), 1u);
        EXPECT_EQ(TypeParam::release(spec), kvtStatusOk);
        EXPECT_TRUE(core_memory.held.empty());

        core_memory.is_exhausted = true;
        // The block is released already; only the pointer's value is compared, to see that a
        // failed allocation leaves spec alone.
        auto* const before = spec;
        EXPECT_EQ(TypeParam::init_alloc(&spec, length), kvtStatusNullPointer);
        EXPECT_EQ(spec, before);
        // After the failed allocation init_alloc still calls kvtFree once, with null. A change to
        // that cleanup shows up here.
        EXPECT_EQ(core_memory.nulls_freed, 1);
    }
}

TYPED_TEST(TypeIVDCT, ChecksItsPointersAndTheRecord) {
    alignas(32) unsigned char block[224], no_record[224] = {};
    typename TypeParam::Spec* spec;
    // 3 is a bad length too, yet the null pointer is reported: init and init_alloc check pointers
    // first, the other way round from get_size.
    EXPECT_EQ(TypeParam::init(nullptr, 3, block), kvtStatusNullPointer);
    EXPECT_EQ(TypeParam::init(&spec, 3, nullptr), kvtStatusNullPointer);
    EXPECT_EQ(TypeParam::init_alloc(nullptr, 3), kvtStatusNullPointer);
    EXPECT_EQ(TypeParam::release(nullptr), kvtStatusNullPointer);

    const typename TypeParam::Element x[2] = {1, 2};
    typename TypeParam::Element y[2] = {3, 4};
    EXPECT_EQ(TypeParam::init(&spec, 2, block), kvtStatusOk);
    EXPECT_EQ(TypeParam::transform(nullptr, y, spec), kvtStatusNullPointer);
    EXPECT_EQ(TypeParam::transform(x, nullptr, spec), kvtStatusNullPointer);
    EXPECT_EQ(TypeParam::transform(x, y, nullptr), kvtStatusNullPointer);
    // Memory of the right size and alignment is not enough: the transform must recognise a record
    // by its contents.
    EXPECT_EQ(TypeParam::transform(x, y, reinterpret_cast<typename TypeParam::Spec*>(no_record)), kvtStatusBadSpec);
    // None of the refused calls may have touched the target.
    EXPECT_TRUE(y[0] == 3 && y[1] == 4);
}

// The transform would write past the block of a shorter type's record.
TYPED_TEST(TypeIVDCT, TakesNoRecordOfTheOtherElementType) {
    using Other = std::conditional_t<std::is_same_v<TypeParam, Single>, Double, Single>;
    for (int length = 2; length <= 4096; length *= 2) {
        typename Other::Spec* other;
        ASSERT_EQ(Other::init_alloc(&other, length), kvtStatusOk);
        const auto x = this->signal(length);
        // A copy, transformed in place, so that x can show afterwards that the refused call
        // changed nothing.
        auto y = x;
        auto* const spec = reinterpret_cast<typename TypeParam::Spec*>(other);
        EXPECT_EQ(TypeParam::transform(y.data(), y.data(), spec), kvtStatusBadSpec) << length;
        EXPECT_EQ(y, x);
        EXPECT_EQ(Other::release(other), kvtStatusOk);
    }
}

// All outputs for all inputs up to 4096 elements, then a sample of both. Columns are split once from 4096 elements on,
// twice from 2^17 and three times from 2^22.
TYPED_TEST(TypeIVDCT, ComputesTheDirectSum) {
    for (const int order : {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 22}) {
        const int length = 1 << order;
        std::mt19937 random(length);
        std::vector<int> sample(length <= 4096 ? length : 1000);
        // Up to 4096 these are all indices. Beyond, they are 1000 random ones, among which an
        // index may occur twice.
        for (size_t i = 0; i < sample.size(); i++) sample[i] = length <= 4096 ? i : random() % length;

        auto x = this->signal(length);
        // Zeros everywhere but in the sampled places let the short sum over the sample equal the
        // full sum over all inputs.
        if (length > 4096) {
            const auto all = x;
            x.assign(length, 0);
            for (const int n : sample) x[n] = all[n];
        }
        // The tolerance grows with the root of this sum of squares, the signal's norm, and not
        // with the size of a single output.
        double square = 0;
        for (const auto value : x) square += value * value;

        const auto cosine = [&](long turn) { return std::cos(std::acos(-1.0L) * turn / (4l * length)); };
        // The cosine repeats after 8 * length turns, so one table of a period serves all pairs of
        // n and k.
        std::vector<long double> cosines(length <= 4096 ? 8 * length : 0);
        for (size_t turn = 0; turn < cosines.size(); turn++) cosines[turn] = cosine(turn);

        const auto y = this->transformed(x);
        std::sort(sample.begin(), sample.end());
        // A repeated index would count its input twice in the sum below, though the transform sees
        // it once.
        sample.erase(std::unique(sample.begin(), sample.end()), sample.end());
        for (const int i : sample) {
            // Mirrored, so that in long transforms the checked outputs lie in other places than
            // the inputs that aren't zero.
            const int k = length - 1 - i;
            long double sum = 0;
            for (const int n : sample) {
                // Length 2 with n = k = 1 gives 3 * 3 % 16 = 9, the cosine of 9/8 pi. The products
                // need a long: at length 2^22 they come near 2^46.
                const long turn = (2l * n + 1) * (2l * k + 1) % (8l * length);
                sum += x[n] * (length <= 4096 ? cosines[turn] : cosine(turn));
            }
            ASSERT_NEAR(y[k], sum, 20 * TypeParam::epsilon * std::sqrt(square)) << "length " << length << ", k " << k;
        }
    }
}

// Checksums (FNV-1a) of what a plain evaluation of the networks gives: a sum in another order has other last bits.
TYPED_TEST(TypeIVDCT, HoldsToTheLastBit) {
    int length = 1;
    for (const unsigned expected : TypeParam::checksums) {
        length *= 2;
        const auto y = this->transformed(this->signal(length));
        // Bytes are compared instead of values, so that a zero with the other sign counts as a
        // difference too.
        Bytes bytes(length * sizeof y[0]);
        std::memcpy(bytes.data(), y.data(), bytes.size());
        unsigned checksum = 2166136261u;
        for (const unsigned char byte : bytes) checksum = (checksum ^ byte) * 16777619u;
        EXPECT_EQ(checksum, expected) << "length " << length;
    }
}

// GCC 12 made one fused operation of the product and the difference, where the processor has one.
TEST(TypeIVDCTOfTwoDoubles, RoundsEachProduct) {
    const kvt64f x[] = {0x1.cde5e8b48148ep+0, 0x1.b1a0ecd2af428p-1};
    DCT4Spec_64f* spec;
    ASSERT_EQ(kvtgDCT4InitAlloc_64f(&spec, 2), kvtStatusOk);
    kvt64f y[2];
    EXPECT_EQ(kvtgDCT4_64f(x, y, spec), kvtStatusOk);
    EXPECT_EQ(y[0], 0x1.fdb59d05d99a7p+0);
    // About 0.690 - 0.782: the products nearly cancel, so a product left unrounded shows in the
    // last digits of the result.
    EXPECT_EQ(y[1], -0x1.78cafc430bd38p-4);
    kvtgDCT4Free_64f(spec);
}

// The block has just the reported size and starts at every distance from a 32-byte boundary; so do the arrays. Block
// and arrays end at memory that can't be touched, or a few bytes before it, and only their own bytes change. The last
// time the source starts right behind such memory.
TYPED_TEST(TypeIVDCT, GivesTheSameBitsWhereverItsMemoryLies) {
    for (const int length : {2, 4, 8, 16, 32, 64, 128, 256, 512, 1024, 2048, 4096, 8192}) {
        const auto x = this->signal(length), y = this->transformed(x);
        const size_t array_size = length * sizeof x[0];
        int size;
        TypeParam::get_size(length, &size);
        // 32 spare bytes let each array move away from the end by every distance in the loop.
        GuardedMemory memory(size + 32), source(array_size + 32), target(array_size + 32);
        for (int distance = 0; distance <= 32; distance++) {
            memory.fill(0xA5), source.fill(0xA5), target.fill(0xA5);
            unsigned char* const block = memory.end() - size - distance;
            // At distance 32 the source moves to the very start of its memory, where a read before
            // the array would be caught.
            unsigned char* const src = distance < 32 ? source.end() - array_size - distance : source.begin();
            unsigned char* const dst = target.end() - array_size - distance;

            typename TypeParam::Spec* spec;
            ASSERT_EQ(TypeParam::init(&spec, length, block), kvtStatusOk);
            // The record starts 33 to 64 bytes into the block: 64 at distance 0, 33 at distance 1,
            // 63 at distance 31. This cancels the block's own shift, so the record keeps its
            // alignment.
            ASSERT_EQ(reinterpret_cast<unsigned char*>(spec) - block, 64 - (32 - distance) % 32);
            std::memcpy(src, x.data(), array_size);
            // The order matters: the second round works in place and overwrites the source that
            // the first one reads.
            for (unsigned char* const to : {dst, src}) {
                using Element = typename TypeParam::Element;
                ASSERT_EQ(TypeParam::transform(reinterpret_cast<Element*>(src), reinterpret_cast<Element*>(to), spec),
                          kvtStatusOk);
                ASSERT_EQ(std::memcmp(to, y.data(), array_size), 0) << "length " << length << ", distance " << distance;
            }
            // With their own bytes back at the fill value, anything else that differs was written
            // outside the block or the arrays.
            std::memset(block, 0xA5, size), std::memset(src, 0xA5, array_size), std::memset(dst, 0xA5, array_size);
            for (GuardedMemory* const all : {&memory, &source, &target}) {
                const Bytes untouched(all->end() - all->begin(), 0xA5);
                ASSERT_EQ(std::memcmp(all->begin(), untouched.data(), untouched.size()), 0);
            }
        }
    }
}

}  // namespace
