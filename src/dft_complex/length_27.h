#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 9 x 3: the columns x_j, x_(j+3), ..., x_(j+24) as 3 x 3, side by side, then twiddle factors and the rows.
template <Direction D>
void dft_complex_27(Input32 x, Output32 y) {
    Complex32x4 u[9];
    unroll<9>([&](auto n) { u[n] = x.four(3 * n, 3 * n + 1, 3 * n + 2, -1); });
    const auto v = dft9<D, 1>(u);

    unroll<2>([&](auto i) {
        constexpr int k = 4 * i;
        const auto rows = transposed(v[k], v[k + 1], v[k + 2], v[k + 3]);
        const auto X = dft3<D>(rows[0], twiddled<D, 1, k, 27>(rows[1]), twiddled<D, 2, k, 27>(rows[2]));
        unroll<3>([&](auto n) { y.store(X[n], 9 * n + k); });
    });
    const Complex32x2 first = v[8].front();
    const Complex32x2 others = twiddled<D, 8, 1, 27>(lows(highs(first, first), v[8].back()));
    const auto X = dft3<D>(first, others, highs(others, others));
    unroll<3>([&](auto n) { y.store(X[n], 9 * n + 8); });
}

// 3 x 9: the columns x_j, x_(j+9), x_(j+18) up to their cosine and sine sums, which are turned by the twiddle factors
// and go through the 9-point transforms side by side.
template <Direction D>
void dft_complex_27(Input64 x, Output64 y) {
    const auto transform = [](const auto& z) { return sum_form<Line0::FromX0>(z); };
    const auto columns = turned_columns<3, 9>(x, transform);
    const auto u = sum_form9<1>(columns.line0);
    const auto v = sum_form9<1>(columns.last);
    y[0] = u.c[0];
    unroll<4>([&](auto i) {
        constexpr int k = i + 1;
        store_mirrored<D, 27>(y, 3 * k, u.c[k], u.s[k]);
    });
    join_mirrored<D, 27>(y, v, [](int k) { return (3 * k + 28) % 27; });
}

}  // namespace
