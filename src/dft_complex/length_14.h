#pragma once

#include "dft_complex/splits.h"

namespace {

// 2 x 7 without twiddle factors: the 2-point transforms first.
template <Direction D, class Input, class Output>
void dft_complex_14(Input x, Output y) {
    decltype(x.twice(0)) u[7];
    split_halves(x, u);
    store_halves(y, dft7<D>(u));
}

}  // namespace
