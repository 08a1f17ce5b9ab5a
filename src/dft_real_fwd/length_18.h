#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 9 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
void dft_real_fwd_18(const RealInput<T, 18>& x, Output& X) {
    Pair<T> z[9];
    unroll<9>([&](auto m) { z[m] = difference_and_sum(x[2 * m], x[(2 * m + 9) % 18]); });

    const auto y = real_dft9(z);
    X.re(0) = y.y0.second();
    X.re(9) = y.y0.first();
    write_two_halves<18>(X, 8, y.y8);
    write_two_halves<18>(X, 2, y.y2);
    write_two_halves<18>(X, 6, y.exact_y6);
    write_two_halves<18>(X, 5, y.y5);
}

}  // namespace
