#pragma once

#include "dft_complex/splits.h"

namespace {

// 4 x 7 without twiddle factors: the 4-point transforms first.
template <Direction D>
void dft_complex_28(Input32 x, Output32 y) {
    Complex32x4 u[7];
    split_quarters<D>(x, u);
    store_quarters(y, dft7<D>(u));
}

template <Direction D>
void dft_complex_28(Input64 x, Output64 y) {
    Complex64x2 u[7], v[7];
    split_quarters(x, u, v);
    store_quarters<D>(y, sum_form7(u), sum_form7(v));
}

}  // namespace
