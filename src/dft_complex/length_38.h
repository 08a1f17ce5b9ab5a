#pragma once

#include "dft_complex/dft_19.h"

namespace {

// 2 x 19 without twiddle factors: the 2-point transforms first.
template <Direction D>
void dft_complex_38(Input32 x, Output32 y) {
    Complex32x2 z[19];
    split_halves(x, z);
    store_halves(y, single_dft19<D, 2>(z));
}

template <Direction D>
void dft_complex_38(Input64 x, Output64 y) {
    Complex64x2 z[19];
    split_halves(x, z);
    store_halves<D>(y, sums19<2>(z));
}

}  // namespace
