#include <gtest/gtest.h>

#include "kvtg.h"

TEST(Version, NamesTheInterface) {
    const kvtgVersionRecord* const version = kvtgenGetLibVersion();
    EXPECT_EQ(version, kvtgenGetLibVersion());
    EXPECT_EQ(version->versionMajor, 6);
    EXPECT_EQ(version->versionMinor, 1);
    EXPECT_EQ(version->buildSeries, 137);
    EXPECT_EQ(version->buildNumber, 333);
    EXPECT_EQ(std::string(version->targetCode, 4), std::string("m3\0\0", 4));
    EXPECT_STREQ(version->fileName, "kvtgenm3-6.1.dll");
    EXPECT_STREQ(version->versionString, "6.1 build 137.53");
    EXPECT_STREQ(version->dateString, "Jan 23 2010");
}
