#pragma once

#include "dft_complex/splits.h"

namespace {

// 4 x 6: the columns x_j, x_(j+6), x_(j+12), x_(j+18), four and two side by side, then twiddle factors and the rows,
// four side by side.
template <Direction D>
void dft_complex_24(Input32 x, Output32 y) {
    const auto X = dft4<D>(x.four(0), x.four(6), x.four(12), x.four(18));
    const auto Z = dft4<D>(x.two(4, 5), x.two(10, 11), x.two(16, 17), x.two(22, 23));
    const auto u = transposed(X[0], X[1], X[2], X[3]);
    const Complex32x4 u4 = {lows(Z[0], Z[1]), lows(Z[2], Z[3])}, u5 = {highs(Z[0], Z[1]), highs(Z[2], Z[3])};

    // Each row is 2 x 3 without twiddle factors.
    const auto even = dft3<D>(u[0], twiddled_column<D, 2, 24>(u[2]), twiddled_column<D, 4, 24>(u4));
    const auto odd =
        dft3<D>(twiddled_column<D, 3, 24>(u[3]), twiddled_column<D, 5, 24>(u5), twiddled_column<D, 1, 24>(u[1]));
    unroll<6>([&](auto k) { y.store(k % 2 ? even[k % 3] - odd[k % 3] : even[k % 3] + odd[k % 3], 4 * k); });
}

// 3 x 8 without twiddle factors: the 8-point transforms first. Their outputs 0 and 4 stand side by side, and so do the
// lines 1 and 3, and the two sums of line 2.
template <Direction D>
void dft_complex_24(Input64 x, Output64 y) {
    Complex64x2 F04[3], line2[3];
    Line<Complex64x2> lines13[3];
    unroll<3>([&](auto j) {
        const auto z = [&](int n) { return x.two((8 * j + 3 * n) % 24, (8 * j + 3 * n + 3) % 24); };
        const Complex64x2 p01 = z(0) + z(4), p23 = z(2) + z(6), q01 = z(0) - z(4), q23 = z(2) - z(6);
        const Complex64x2 u = C<1, 8> * q01, v = C<1, 8> * q23, sines = low_and_high(q23, u + v);
        F04[j] = sum_and_difference_of_pairs(p01 + p23);
        line2[j] = p01 - p23;
        lines13[j] = {difference_and_sum_of_pairs(low_and_high(q01, v - u)),
                      plus_minus_pairs(sines, pairs_exchanged(sines))};
    });
    const auto X = dft3<D>(F04[0], F04[1], F04[2]);
    unroll<3>([&](auto n) { y.store(X[n], split_index<3, 8>(n, 0), split_index<3, 8>(n, 4)); });
    join_thirds<D, 24>(y, 1, 3, lines13[0], lines13[1], lines13[2]);
    join_thirds<D, 24>(y, 2, line2[0], line2[1], line2[2]);
}

}  // namespace
