#pragma once

#include "dft_complex/length_08.h"
#include "dft_complex/splits.h"

namespace {

// 14 x 4: the columns x_j, x_(j+4), ..., x_(j+52), four side by side, then twiddle factors and the rows.
template <Direction D>
void dft_complex_56(Input32 x, Output32 y) {
    Complex32x4 z[14];
    unroll<14>([&](auto n) { z[n] = x.four(4 * n); });
    join_rows<D, 4>(y, dft_without_twiddles<7, 2, dft7<D, Complex32x4>, dft<D, 2>>(z));
}

// 7 x 8 without twiddle factors: the 7-point transforms first, two side by side. Their cosine and sine sums go through
// the 8-point ones: those of the lines 1 and 2 side by side, and the cosines of line 3 beside its sines.
template <Direction D>
void dft_complex_56(Input64 x, Output64 y) {
    using V = Complex64x2;
    Complex64 line0[8];
    V c12[8], s12[8], line3[8];
    unroll<4>([&](auto i) {
        constexpr int n = i, m = n + 4;
        const auto z = [&](int j) { return x.two((8 * j + 7 * n) % 56, (8 * j + 7 * m) % 56); };
        const auto u = sum_form7({z(0), z(1), z(2), z(3), z(4), z(5), z(6)});
        line0[n] = u.c[0].low(), line0[m] = u.c[0].high();
        c12[n] = lows(u.c[1], u.c[2]), c12[m] = highs(u.c[1], u.c[2]);
        s12[n] = lows(u.s[1], u.s[2]), s12[m] = highs(u.s[1], u.s[2]);
        line3[n] = lows(u.c[3], u.s[3]), line3[m] = highs(u.c[3], u.s[3]);
    });
    const auto X = sum_form8(line0);
    y[0] = X.c[0];
    y[28] = X.c[4];
    unroll<3>([&](auto i) { store_mirrored<D, 56>(y, split_index<7, 8>(0, i + 1), X.c[i + 1], X.s[i + 1]); });
    join_row(sum_form8(c12), sum_form8(s12), [&](int m, int sign, V cosine, V sine) {
        store_mirrored<D, 56>(y, split_index<7, 8>(sign, m), split_index<7, 8>(2 * sign, m), cosine, sine);
    });
    join_mirrored<D, 56>(y, sum_form8(line3), [](int k) { return split_index<7, 8>(3, k); });
}

}  // namespace
