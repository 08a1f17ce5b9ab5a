#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 7 x 7: the columns x_j, x_(j+7), ..., x_(j+42), then twiddle factors and the rows; four side by side, and three.
template <Direction D>
void dft_complex_49(Input32 x, Output32 y) {
    std::array<Complex32x4, 7> Y[2];
    unroll<2>([&](auto i) {
        const auto z = [&](int n) { return i == 0 ? x.four(7 * n) : x.four(7 * n + 4, 7 * n + 5, 7 * n + 6, -1); };
        Y[i] = dft7<D>({z(0), z(1), z(2), z(3), z(4), z(5), z(6)});
    });
    Complex32x4 u[8], v[8];  // the lines 0 to 3 and the lines 4 to 6 of each column
    unroll<2>([&](auto i) {
        const auto low = transposed(Y[i][0], Y[i][1], Y[i][2], Y[i][3]);
        const auto high = transposed(Y[i][4], Y[i][5], Y[i][6], Y[i][6]);
        unroll<4>([&](auto n) { u[4 * i + n] = low[n], v[4 * i + n] = high[n]; });
    });
    const auto rows = [](const auto& u, auto k) {
        return dft7<D>({u[0], twiddled<D, 1, k, 49>(u[1]), twiddled<D, 2, k, 49>(u[2]), twiddled<D, 3, k, 49>(u[3]),
                        twiddled<D, 4, k, 49>(u[4]), twiddled<D, 5, k, 49>(u[5]), twiddled<D, 6, k, 49>(u[6])});
    };
    const auto U = rows(u, std::integral_constant<int, 0>()), V = rows(v, std::integral_constant<int, 4>());
    unroll<7>([&](auto n) {
        y.store(U[n], 7 * n);
        y.store(V[n], 7 * n + 4, 7 * n + 5, 7 * n + 6, -1);
    });
}

// The same split on cosine and sine sums: the outputs of the first stage are never formed.
template <Direction D>
void dft_complex_49(Input64 x, Output64 y) {
    const auto transform = [](const auto& z) { return sum_form7(z); };
    const auto columns = turned_columns<7, 7>(x, transform);
    const auto X = dft7<D>(columns.line0);
    unroll<7>([&](auto k) { y[7 * k] = X[k]; });

    const auto index = [](int n, int k) { return (7 * n + k + 49) % 49; };
    join_full_row(sum_form7(columns.c12), sum_form7(columns.s12),
                  [&](int n, Line<Complex64x2> lines) { store_mirrored<D, 49>(y, index(n, 1), index(n, 2), lines); });
    const auto& z = columns.last;
    auto u = sum_form7(z);
    // One sine sum goes from left to right.
    const auto s2 = S<2, 7> * (z[1] - z[6]) - S<3, 7> * (z[2] - z[5]) - S<1, 7> * (z[3] - z[4]);
    u.s[2] = D == Direction::Inverse ? low_and_high(s2, u.s[2]) : low_and_high(u.s[2], s2);
    join_mirrored<D, 49>(y, u, [&](int n) { return index(n, 3); });
}

}  // namespace
