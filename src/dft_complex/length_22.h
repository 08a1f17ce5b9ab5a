#pragma once

#include "dft_complex/splits.h"

namespace {

// 2 x 11 without twiddle factors: the 2-point transforms first.
template <Direction D>
void dft_complex_22(Input32 x, Output32 y) {
    Complex32x2 u[11];
    split_halves(x, u);
    store_halves(y, direct_dft<D, Line0::FromX0>(u));
}

// The 11-point transforms first.
template <Direction D>
void dft_complex_22(Input64 x, Output64 y) {
    Complex64x2 z[11];
    load_columns<2>(x, z);
    join_halves<D>(y, sum_form<Line0::FromX0>(z));
}

}  // namespace
