// The library with the memory of the real core library, which the other tests replace.
#include <gtest/gtest.h>

#include <cstdint>
#include <cstring>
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
