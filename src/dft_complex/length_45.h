#pragma once

#include "dft_complex/length_09.h"
#include "dft_complex/length_30.h"

namespace {

template <Direction D>
std::array<Complex32x4, 15> dft15(const Complex32x4 (&x)[15]) {
    return dft_without_twiddles<5, 3, dft5<D, Complex32x4>, dft<D, 3>>(x);
}

// 15 x 3: the columns x_j, x_(j+3), ..., x_(j+42), side by side, then twiddle factors and the rows.
template <Direction D>
void dft_complex_45(Input32 x, Output32 y) {
    Complex32x4 z[15];
    unroll<15>([&](auto n) { z[n] = x.four(3 * n, 3 * n + 1, 3 * n + 2, -1); });
    join_rows<D, 3>(y, dft15<D>(z));
}

// 9*q points as q x 9 without twiddle factors: the q-point transforms first. Their cosine and sine sums go through the
// 9-point ones, whose output k is line r*k, side by side.
template <Direction D, int q, int r>
void split9(Input64 x, Output64 y) {
    const auto transform = [](auto input) {
        decltype(input(0)) z[q];
        unroll<q>([&](auto j) { z[j] = input(9 * j); });
        return short_sum_form(z);
    };
    Columns<q, 9> columns;
    columns.set(0, transform([&](int n) { return x[n]; }));
    unroll<4>([&](auto i) {
        constexpr int n = 2 * i + 1, m = n + 1;
        columns.set(n, m, transform([&](int j) { return x.two((j + q * n) % (9 * q), (j + q * m) % (9 * q)); }));
    });

    const auto index = [](int a, int k) { return split_index<q, 9>(a, r * k); };
    const auto X = sum_form9<r>(columns.line0);
    y[0] = X.c[0];
    unroll<4>([&](auto i) { store_mirrored<D, 9 * q>(y, index(0, i + 1), X.c[i + 1], X.s[i + 1]); });
    join_lines(sum_form9<r>(columns.c12), sum_form9<r>(columns.s12),
               [&](int k, Line<Complex64x2> lines) { store_mirrored<D, 9 * q>(y, index(1, k), index(2, k), lines); });
    if constexpr (q == 7) join_mirrored<D, 63>(y, sum_form9<r>(columns.last), [&](int k) { return index(3, k); });
}

template <Direction D>
void dft_complex_45(Input64 x, Output64 y) {
    split9<D, 5, 4>(x, y);
}

}  // namespace
