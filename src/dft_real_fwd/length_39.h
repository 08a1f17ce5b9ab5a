#pragma once

#include "common/real_dft_13.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// 3 x 13 without twiddle factors: the 13-point transforms first, side by side. A register has a fourth place, which is
// not used.
template <class T, class Output>
void dft_real_fwd_39(const RealInput<T, 39>& x, Output& X) {
    Four<T> z[13];
    unroll<13>([&](auto m) { z[m] = {x[3 * m], x[(3 * m + 13) % 39], x[(3 * m + 26) % 39], 0}; });
    const RealDft13<3, Four<T>> y(z);

    write_across_line0<39>(X, {y.line0.low().first(), y.line0.low().second(), y.line0.high().first()});
    const auto line = [&](int k) { return Complex(y.re[k], y.im[k]); };
    write_thirds<39>(X, 3, 6, line(3), line(6));
    write_thirds<39>(X, 9, 2, line(9), line(2));
    write_thirds<39>(X, 1, 8, line(1), line(8), conjugates);
}

}  // namespace
