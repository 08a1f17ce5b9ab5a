#pragma once

#include "dft_complex/splits_with_twiddles.h"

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
    Columns<7, 8> columns;
    unroll<4>([&](auto n) {
        const auto z = [&](int j) { return x.two((8 * j + 7 * n) % 56, (8 * j + 7 * n + 28) % 56); };
        columns.set(n, n + 4, sum_form7({z(0), z(1), z(2), z(3), z(4), z(5), z(6)}));
    });
    const auto X = sum_form8(columns.line0);
    y[0] = X.c[0];
    y[28] = X.c[4];
    unroll<3>([&](auto i) { store_mirrored<D, 56>(y, split_index<7, 8>(0, i + 1), X.c[i + 1], X.s[i + 1]); });
    join_row(sum_form8(columns.c12), sum_form8(columns.s12),
             [&](int m, int sign, Complex64x2 cosine, Complex64x2 sine) {
                 store_mirrored<D, 56>(y, split_index<7, 8>(sign, m), split_index<7, 8>(2 * sign, m), cosine, sine);
             });
    join_mirrored<D, 56>(y, sum_form8(columns.last), [](int k) { return split_index<7, 8>(3, k); });
}

}  // namespace
