// The library with the memory of the real core library, which the other tests replace.
#include <gtest/gtest.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdint>
#include <cstring>
#include <limits>
#include <random>
#include <thread>
#include <vector>

#include "kvtcore.h"
#include "kvtg.h"

// A function of the program that has the name of one of the library's.
int kvtgDFTFwd_CToC_16_64fc(const kvt64fc*, kvt64fc*, int) { return 77; }

TEST(Library, CallsItsOwnFunctions) {
    const kvt64fc x[16] = {{1, 0}};
    kvt64fc y[16] = {};
    EXPECT_EQ(kvtgDFTFwd_CToC_64fc(x, y, 16, kvtScaleNone), kvtStatusOk);
    EXPECT_EQ(y[15].re, 1);
}

TEST(CoreLibrary, GivesAlignedBlocksOrNull) {
    for (const int size : {0, 1, 17, 100000}) {
        void* const block = kvtMalloc(size);
        ASSERT_NE(block, nullptr) << size;
        EXPECT_EQ(reinterpret_cast<std::uintptr_t>(block) % 16, 0u) << size;
        std::memset(block, 1, size);
        kvtFree(block);
    }
    EXPECT_EQ(kvtMalloc(-1), nullptr);
    kvtFree(nullptr);
}

TEST(CoreLibrary, ServesTheTransforms) {
    const std::vector<kvt64f> x(8192, 1);
    std::vector<kvt64f> y(8192), expected(8192);
    expected[0] = 8192;
    EXPECT_EQ(kvtgWHT_13_64f(x.data(), y.data(), kvtScaleNone, nullptr), kvtStatusOk);
    EXPECT_EQ(y, expected);

    DCT4Spec_64f* spec;
    ASSERT_EQ(kvtgDCT4InitAlloc_64f(&spec, 8192), kvtStatusOk);
    EXPECT_EQ(kvtgDCT4_64f(x.data(), y.data(), spec), kvtStatusOk);
    EXPECT_EQ(kvtgDCT4_64f(y.data(), y.data(), spec), kvtStatusOk);  // gives N/2 times the source
    for (const kvt64f value : y) ASSERT_NEAR(value, 4096, 1e-8);
    EXPECT_EQ(kvtgDCT4Free_64f(spec), kvtStatusOk);
}

// Two threads transform a signal each, over and over: a result that changes has met the other thread's. Each of
// these orders keeps its values in other arrays.
TEST(CoreLibrary, ServesTwoThreadsAtOnce) {
    for (const int order : {4, 5, 7, 13, 15}) {
        const auto run = [=](int seed) {
            std::vector<kvt64f> x(1 << order), y(x.size()), first;
            std::generate(x.begin(), x.end(), std::mt19937(seed));
            DCT4Spec_64f* spec;
            ASSERT_EQ(kvtgDCT4InitAlloc_64f(&spec, x.size()), kvtStatusOk);
            const auto end = std::chrono::steady_clock::now() + std::chrono::milliseconds(100);
            do {
                kvtgDCT4_64f(x.data(), y.data(), spec);
                if (order <= 13) kvtgWHT_64f(y.data(), y.data(), order, kvtScaleNone, nullptr);
                if (first.empty()) first = y;
                ASSERT_EQ(y, first) << "order " << order;
            } while (std::chrono::steady_clock::now() < end);
            kvtgDCT4Free_64f(spec);
        };
        std::thread other(run, 1);
        run(2);
        other.join();
    }
}

// 200 ones among 2^26 floats or 2^25 doubles. The results are looked at in the same places.
template <class T, class Spec>
static void transform_longest(int length, int init_alloc(Spec**, int), int transform(const T*, T*, Spec*),
                              int release(Spec*)) {
    std::vector<T> x(length);
    std::vector<long> places(200);
    std::mt19937 random;
    for (long& n : places) x[n = random() % length] = 1;

    Spec* spec;
    ASSERT_EQ(init_alloc(&spec, length), kvtStatusOk);
    EXPECT_EQ(transform(x.data(), x.data(), spec), kvtStatusOk);
    release(spec);
    for (const long k : places) {
        long double sum = 0;
        for (const long n : places) {
            const long turn = (2 * n + 1) * (2 * k + 1) % (8l * length);
            sum += std::cos(std::acos(-1.0L) * turn / (4l * length));
        }
        ASSERT_NEAR(x[k], sum, 200 * std::numeric_limits<T>::epsilon()) << "element " << k;
    }
}

TEST(CoreLibrary, ServesTheLongestTransforms) {
#ifndef __OPTIMIZE__
    GTEST_SKIP() << "takes a minute without optimisation";
#endif
    transform_longest(1 << 26, kvtgDCT4InitAlloc_32f, kvtgDCT4_32f, kvtgDCT4Free_32f);
    transform_longest(1 << 25, kvtgDCT4InitAlloc_64f, kvtgDCT4_64f, kvtgDCT4Free_64f);
}
