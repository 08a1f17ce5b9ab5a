#pragma once

#include "dft_complex/splits.h"

namespace {

// 4 x 9 without twiddle factors: the 4-point transforms first. Output k of the 9-point ones is line 4*k.
template <Direction D>
void dft_complex_36(Input32 x, Output32 y) {
    Complex32x4 u[9];
    split_quarters<D>(x, u);
    store_quarters<4>(y, dft9<D, 4>(u));
}

template <Direction D>
void dft_complex_36(Input64 x, Output64 y) {
    Complex64x2 u[9], v[9];
    split_quarters(x, u, v);
    store_quarters<D, 4>(y, sum_form9<4>(u), sum_form9<4>(v));
}

}  // namespace
