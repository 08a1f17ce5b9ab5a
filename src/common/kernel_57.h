// In the 19-point transforms of 57 points, the real part of the kernel's lines 5 and 13 is the nearest value, which the
// general rule misses by one unit.
#pragma once

#include "common/kernel.h"

namespace {

template <>
constexpr ComplexFactor Kernel<19, 2, 3>::line(int k) {
    const ComplexFactor factor = rounded_line(k);
    return k == 5 || k == 13 ? ComplexFactor{rounded(2 * exact_line(k).re), factor.im} : factor;
}

}  // namespace
