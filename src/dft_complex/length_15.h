#pragma once

#include "dft_complex/splits.h"

namespace {

// 3 x 5 without twiddle factors: the 5-point transforms first. Each has its cosine sums in the first place and its
// sine sums in the second.
template <Direction D>
void dft_complex_15(Input32 x, Output32 y) {
    Complex32x2 first[3];
    Complex32x4 others[3];  // lines 1, 2, 4 and 3
    unroll<3>([&](auto n) {
        const auto z = [&](int j) { return x.twice((5 * n + 3 * j) % 15); };
        const Complex32x2 z0 = high_negated(x.two(5 * n));  // a -0 changes no sum
        const Complex32x2 pairs[] = {{}, plus_minus_pairs(z(1), z(4)), plus_minus_pairs(z(2), z(3))};
        const auto [dc, lines] = line_form<Line0::FromX0, 5>(z0, pairs);
        const Complex32x2 cosines = lows(lines[1], lines[2]), sines = highs(lines[1], lines[2]);
        first[n] = dc;
        others[n] = {minus_i<D>(cosines, sines), plus_i<D>(cosines, sines)};
    });
    const auto X = dft3<D>(first[0], first[1], first[2]);
    const auto Y = dft3<D>(others[0], others[1], others[2]);
    unroll<3>([&](auto k) {
        y.store(X[k], split_index<3, 5>(k, 0));
        y.store(Y[k], split_index<3, 5>(k, 1), split_index<3, 5>(k, 2), split_index<3, 5>(k, 4),
                split_index<3, 5>(k, 3));
    });
}

// The cosine and the sine sums of the 5-point transforms go through the 3-point stage side by side.
template <Direction D>
void dft_complex_15(Input64 x, Output64 y) {
    LineForm<5, Complex64x2> u[3];
    unroll<3>([&](auto n) {
        const auto z = [&](int j) { return x.twice((5 * n + 3 * j) % 15); };
        u[n] = line_form<Line0::FromX0>({z(0), z(1), z(2), z(3), z(4)});
    });
    join_thirds<D>(y, u);
}

}  // namespace
