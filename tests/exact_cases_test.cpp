// Inputs whose exact result tells a wrong order of sums, constant or rounding point from the right one.
#include <gtest/gtest.h>

#include <cmath>
#include <cstring>
#include <map>

#include "exact_cases.h"
#include "functions.h"

namespace {

template <class T>
void check(const Function& f, const ExactCase& row) {
    std::vector<T> src(f.input_size()), dst(f.output_size());
    for (const auto& [position, value] : row.src) src.at(position) = T(value);
    ASSERT_EQ(f.transform(src.data(), dst.data(), row.flag), 0);
    for (const auto& [position, value] : row.dst) {
        const T expected = T(value), result = dst.at(position);
        EXPECT_TRUE(result == expected && std::signbit(result) == std::signbit(expected))
            << row.function << ", flag " << row.flag << ", element " << position << ": " << double(result)
            << " instead of " << double(expected);
    }
}

TEST(ExactCases, HoldToTheLastBit) {
    std::map<std::string, const Function*> named;
    for (const Function& f : functions()) named[f.name] = &f;
    for (const ExactCase& row : exact_cases) {
        ASSERT_TRUE(named.count(row.function)) << row.function;
        const Function& f = *named[row.function];
        f.element_size == 4 ? check<float>(f, row) : check<double>(f, row);
    }
}

}  // namespace
