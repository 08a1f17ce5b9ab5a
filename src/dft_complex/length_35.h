#pragma once

#include "dft_complex/convolution.h"

namespace {

// 5 x 7 without twiddle factors: the 5-point transforms first.
template <Direction D>
void dft_complex_35(Input32 x, Output32 y) {
    split_without_twiddles<5, 7, dft5<D, Complex32x4>, dft7<D, Complex32x4>>(x, y);
}

// The 7-point transform of line 0 is a convolution through two 6-point transforms, 2 x 3 and back without twiddle
// factors: the even lines make the cosine sums, the odd ones the sine sums, and output 2 comes first. The lines 1 and
// 2, side by side, go through the 7-point sums as their cosine and sine sums, and stand for the lines 4 and 3, too.
template <Direction D>
void dft_complex_35(Input64 x, Output64 y) {
    const auto first = sum_form_sqrt5({x[0], x[7], x[14], x[21], x[28]});
    Complex64x2 line0[3], c12[7] = {{first.c[1], first.c[2]}}, s12[7] = {{first.s[1], first.s[2]}};
    unroll<3>([&](auto i) {
        constexpr int n = 1 << i, m = 7 - n;
        const auto z = [&](int j) { return x.two((7 * j + 5 * n) % 35, (7 * j + 5 * m) % 35); };
        const auto u = sum_form_sqrt5({z(0), z(1), z(2), z(3), z(4)});
        line0[i] = u.c[0];
        c12[n] = lows(u.c[1], u.c[2]), c12[m] = highs(u.c[1], u.c[2]);
        s12[n] = lows(u.s[1], u.s[2]), s12[m] = highs(u.s[1], u.s[2]);
    });

    constexpr ComplexFactor even = Kernel<7, 3, 2>::sum_line(2), odd = Kernel<7, 3, 2>::sum_line(5);
    const auto [dc, line] = spectrum3(line0[0], line0[2], line0[1]);
    const Complex64x2 lines_0_3 = sum_and_difference_of_pairs(dc);
    const Complex64x2 base = {first.c[0] - Kernel<7, 3>::mean * lines_0_3.low(),
                              Kernel<7, 3, 2>::middle * lines_0_3.high()};
    const auto X = real_outputs3(base, ComplexFactors{even, odd}, sum_and_difference_of_pairs(line));
    y[0] = first.c[0] + lines_0_3.low();
    unroll<3>([&](auto i) {
        constexpr int k = powers<7, 4>[i] * 2;
        store_mirrored<D, 35>(y, split_index<5, 7>(0, -k), X[i].low(), X[i].high());
    });

    join_full_row(sum_form7(c12), sum_form7(s12), [&](int k, Line<Complex64x2> lines) {
        store_mirrored<D, 35>(y, split_index<5, 7>(1, k), split_index<5, 7>(2, k), lines);
    });
}

}  // namespace
