#pragma once

#include "dft_complex/splits.h"

namespace {

// 6 x 3: the columns x_j, x_(j+3) .. x_(j+15) as 2 x 3, side by side, then twiddle factors and the rows, as well.
template <Direction D>
void dft_complex_18(Input32 x, Output32 y) {
    const auto u = dft3<D>(x.four(0, 1, 9, 10), x.four(6, 7, 15, 16), x.four(12, 13, 3, 4));
    const auto v = dft3<D>(x.two(2, 11), x.two(8, 17), x.two(14, 5));
    // The elements of the rows k and k + 1 in each column.
    const auto rows = [&](int k) {
        const int a = k % 3, b = (k + 1) % 3;
        const Complex32x2 even = u[a].front() + u[a].back(), odd = u[b].front() - u[b].back();
        return std::array{lows(even, odd), highs(even, odd), butterflies(v[a], v[b])[0]};
    };
    const auto r0 = rows(0), r2 = rows(2), r4 = rows(4);
    const auto X = dft3<D>(Complex32x4(r0[0], r2[0]), twiddled_column<D, 1, 18>({r0[1], r2[1]}),
                           twiddled_column<D, 2, 18>({r0[2], r2[2]}));
    const auto Y = dft3<D>(r4[0], twiddled<D, 1, 4, 18>(r4[1]), twiddled<D, 2, 4, 18>(r4[2]));
    unroll<3>([&](auto n) {
        y.store(X[n], 6 * n);
        y.store(Y[n], 6 * n + 4, 6 * n + 5);
    });
}

// 2 x 9 without twiddle factors: the 9-point transforms first.
template <Direction D>
void dft_complex_18(Input64 x, Output64 y) {
    Complex64x2 z[9];
    load_columns<2>(x, z);
    join_halves<D, 7>(y, sum_form9<7>(z));
}

}  // namespace
