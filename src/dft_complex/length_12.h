#pragma once

#include "dft_complex/splits.h"

namespace {

// 4 x 3 without twiddle factors: the 4-point transforms first.
template <Direction D>
void dft_complex_12(Input32 x, Output32 y) {
    Complex32x4 u[3];
    split_quarters<D>(x, u);
    store_quarters(y, dft3<D>(u[0], u[1], u[2]));
}

// The 3-point transforms first.
template <Direction D>
void dft_complex_12(Input64 x, Output64 y) {
    Complex64x2 z[3];
    load_columns<4>(x, z, 0);
    const auto u = sum_form<Line0::FromX0>(z);
    load_columns<4>(x, z, 2);
    const auto v = sum_form<Line0::FromX0>(z);
    join_quarters<D>(y, u, v);
}

}  // namespace
