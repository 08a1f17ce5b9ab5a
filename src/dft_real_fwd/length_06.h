/*
 * Transforms the even and the odd inputs side by side, then joins them by sums and differences.
 */
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 3 without twiddle factors: the 3-point transforms first.
template <class T, class Output>
void dft_real_fwd_6(const RealInput<T, 6>& x, Output& X) {
    const auto [y0, y2] = real_dft3(x.pair(0, 3), x.pair(2, 5), x.pair(4, 1));
    const Pair<T> even = first_value(y2), odd = second_value(y2);
    X.re(0) = y0.first() + y0.second();
    write_conjugate(X, 1, even - odd);
    write_line(X, 2, even + odd);
    X.re(3) = y0.first() - y0.second();
}

}  // namespace
