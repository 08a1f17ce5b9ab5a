#pragma once

#include "dft_complex/splits.h"

namespace {

// 4 x 5 without twiddle factors: the 4-point transforms first.
template <Direction D>
void dft_complex_20(Input32 x, Output32 y) {
    Complex32x4 u[5];
    split_quarters<D>(x, u);
    store_quarters(y, direct_dft<D, Line0::PairsFirst>(u));
}

// The 5-point transforms first. The 4-point stage takes their cosine and sine sums, not the lines that they make.
template <Direction D>
void dft_complex_20(Input64 x, Output64 y) {
    Complex64x2 z[5];
    load_columns<4>(x, z, 0);
    const auto u = sum_form<Line0::PairsFirst>(z);
    load_columns<4>(x, z, 2);
    const auto v = sum_form<Line0::PairsFirst>(z);
    join_quarters<D, true>(y, u, v);
}

}  // namespace
