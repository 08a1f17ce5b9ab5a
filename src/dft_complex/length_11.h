#pragma once

#include "dft_complex/convolution.h"

namespace {

// The outputs but the first are a cyclic convolution of the inputs in the order of the powers of 2, through two
// 10-point transforms, 5 x 2 and back without twiddle factors.
template <Direction D>
void dft_complex_11(Input32 x, Output32 y) {
    const Complex32x2 x0 = x.two(0);
    // The transforms of the even places and of the odd ones side by side, then their sums and differences.
    const auto u = direct_dft<D, Line0::FromX0>({x.two(1, 10), x.two(4, 7), x.two(5, 6), x.two(9, 2), x.two(3, 8)});

    const Complex32x2 lines_0_5 = sum_and_difference_of_pairs(u[0]);
    const Complex32x2 p = times_lines<11, 2, 0, 5, D>(lines_0_5) + x0;
    Complex32x2 v[5] = {sum_and_difference_of_pairs(p)};
    unroll<2>([&](auto i) {
        constexpr int j = 2 * i + 1, k = j + 1;
        const Complex32x2 a = lows(u[j], u[k]), b = highs(u[j], u[k]);
        const Complex32x2 even = times_lines<11, 2, j + 5, k, D>(a + b), odd = times_lines<11, 2, j, k + 5, D>(a - b);
        v[j] = lows(even + odd, even - odd);
        v[k] = highs(even + odd, even - odd);
    });
    const auto X = direct_dft<opposite(D), Line0::FromX0>(v);

    y.store(x0 + lines_0_5, 0);
    unroll<5>([&](auto n) { y.store(X[n], powers<11, 6>[2 * n], 11 - powers<11, 6>[2 * n]); });
}

// The cosine sum and the sine sum of each line side by side.
template <Direction D>
void dft_complex_11(Input64 x, Output64 y) {
    Complex64x2 z[11];
    unroll<11>([&](auto n) { z[n] = x.twice(n); });
    store_lines<D>(y, line_form<Line0::PairsFirst>(z));
}

}  // namespace
