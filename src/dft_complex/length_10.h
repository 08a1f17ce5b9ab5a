#pragma once

#include "dft_complex/splits.h"

namespace {

// 2 x 5 without twiddle factors: the 5-point transforms first.
template <Direction D>
void dft_complex_10(Input32 x, Output32 y) {
    Complex32x2 z[5];
    load_columns<2>(x, z);
    const auto X = direct_dft<D, Line0::PairsFirst>(z);
    unroll<2>([&](auto j) {
        const auto [low, high] = butterflies(X[2 * j], X[2 * j + 1]);
        y.store(low, 2 * j, 2 * j + 1);
        y.store(high, 2 * j + 5, 2 * j + 6);
    });
    y.store(butterflies(X[4], X[4])[0], 4, 9);
}

// The same split on cosine and sine sums.
template <Direction D>
void dft_complex_10(Input64 x, Output64 y) {
    Complex64x2 z[5];
    load_columns<2>(x, z);
    join_halves<D>(y, sum_form_sqrt5(z));
}

}  // namespace
