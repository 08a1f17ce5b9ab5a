#pragma once

#include "dft_complex/dft_23.h"

namespace {

// The convolution goes through two forward 22-point transforms, 2 x 11 and 11 x 2 without twiddle factors: the sums of
// x_k and x_(23-k) in one place, their differences in the other.
template <Direction D>
void dft_complex_23(Input32 x, Output32 y) {
    constexpr auto order = powers<23, 2>;
    const Complex32x2 x0 = x.two(0);
    Complex32x2 z[11], P[11];
    unroll<11>([&](auto n) { z[n] = plus_minus_pairs(x.twice(order[n]), x.twice(23 - order[n])); });
    const auto Z = direct_dft<Direction::Forward, Line0::FromX0>(z);
    unroll<11>([&](auto k) { P[k] = times_lines<23, 5, split_index<2, 11>(0, k), split_index<2, 11>(1, k)>(Z[k]); });
    P[0] = x0 + P[0];
    const auto Y = direct_dft<Direction::Forward, Line0::FromX0>(P);
    y.store(Z[0] + x0, 0);
    unroll<11>([&](auto n) {
        constexpr int k = D == Direction::Inverse ? 23 - order[n] : order[n];
        y.store(sum_and_difference_of_pairs(Y[n]), k, 23 - k);
    });
}

template <Direction D>
void dft_complex_23(Input64 x, Output64 y) {
    Complex64x2 z[11];
    unroll<11>([&](auto n) {
        constexpr int k = powers<23, 12>[n];
        z[n] = plus_minus_pairs(x.twice(k), x.twice(23 - k));
    });
    store_lines<D>(y, sums23<1, Line0::FromX0>(x[0], z));
}

}  // namespace
