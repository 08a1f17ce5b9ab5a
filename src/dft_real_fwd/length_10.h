/*
 * Transforms the even and the odd inputs side by side, then joins line k modulo 5 of both, with a
 * minus sign for odd k.
 */
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 5 without twiddle factors: the 5-point transforms first.
template <class T, class Output>
void dft_real_fwd_10(const RealInput<T, 10>& x, Output& X) {
    Pair<T> z[5];
    // Indices count modulo 10: m = 4 stands for inputs 8 and 3.
    unroll<5>([&](auto m) { z[m] = x.pair(2 * m, 2 * m + 5); });

    const auto [y0, y4, y3] = real_dft5(z);
    X.re(0) = y0.first() + y0.second();
    write_conjugate(X, 1, first_value(y4) - second_value(y4));
    write_conjugate(X, 2, first_value(y3) + second_value(y3));
    write_conjugate(X, 3, conjugate_difference(first_value(y3), second_value(y3)));
    write_line(X, 4, first_value(y4) + second_value(y4));
    X.re(5) = y0.first() - y0.second();
}

}  // namespace
