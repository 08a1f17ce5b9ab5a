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
// 9-point ones, which have the root w_9^r, side by side.
template <Direction D, int q, int r>
void split9(Input64 x, Output64 y) {
    const auto columns = [](auto input) {
        decltype(input(0)) z[q];
        unroll<q>([&](auto j) { z[j] = input(9 * j); });
        return short_pair_form(z);
    };
    const auto first = columns([&](int n) { return x[n]; });
    Complex64 line0[9] = {first.c[0]};
    Line<Complex64x2> lines12[9] = {{{first.c[1], first.c[2]}, {first.s[1], first.s[2]}}};
    Complex64x2 line3[9];
    if constexpr (q == 7) line3[0] = {first.c[3], first.s[3]};
    unroll<4>([&](auto i) {
        constexpr int n = 2 * i + 1, m = n + 1;
        const auto u = columns([&](int j) { return x.two((j + q * n) % (9 * q), (j + q * m) % (9 * q)); });
        line0[n] = u.c[0].low(), line0[m] = u.c[0].high();
        lines12[n] = lows(u[1], u[2]), lines12[m] = highs(u[1], u[2]);
        if constexpr (q == 7) line3[n] = lows(u.c[3], u.s[3]), line3[m] = highs(u.c[3], u.s[3]);
    });
    const auto X = sum_form9<r>(line0);
    y[0] = X.c[0];
    unroll<4>([&](auto i) {
        constexpr int k = i + 1;
        store_mirrored<D, 9 * q>(y, split_index<q, 9>(0, r * k), X.c[k], X.s[k]);
    });
    const auto transform = [](const auto& z) { return sum_form9<r>(z); };
    join_lines(lines12, transform, [&](int k, Line<Complex64x2> both) {
        store_mirrored<D, 9 * q>(y, split_index<q, 9>(1, r * k), split_index<q, 9>(2, r * k), both);
    });
    if constexpr (q == 7) {
        join_mirrored<D, 63>(y, sum_form9<r>(line3), [](int k) { return split_index<7, 9>(3, r * k); });
    }
}

template <Direction D>
void dft_complex_45(Input64 x, Output64 y) {
    split9<D, 5, 4>(x, y);
}

}  // namespace
