#pragma once

#include "dft_complex/dft_13.h"

namespace {

// 2 x 13 without twiddle factors: the 13-point transforms of the even inputs and of the odd ones first, side by side.
template <Direction D>
void dft_complex_26(Input32 x, Output32 y) {
    Complex32x2 z[13];
    load_columns<2>(x, z);
    const auto Z = single_dft13<D, 2>(z);
    unroll<13>([&](auto k) {
        y.store(sum_and_difference_of_pairs(Z[k]), split_index<2, 13>(0, k), split_index<2, 13>(1, k));
    });
}

// The two halves meet in their cosine and sine sums.
template <Direction D>
void dft_complex_26(Input64 x, Output64 y) {
    Complex64x2 z[13];
    load_columns<2>(x, z);
    const auto Z = sums13<2>(z);
    y.store(sum_and_difference_of_pairs(Z.line0), 0, 13);
    unroll<6>([&](auto n) {
        store_mirrored<D, 26>(y, split_index<2, 13>(0, Z.line(n)), sum_and_difference_of_pairs(Z.c[n]),
                              sum_and_difference_of_pairs(Z.s[n]));
    });
}

}  // namespace
