#pragma once

#include "dft_complex/dft_17.h"

namespace {

// 2 x 17 without twiddle factors: the 2-point transforms first.
template <Direction D, class Input, class Output>
void dft_complex_34(Input x, Output y) {
    decltype(x.twice(0)) u[17];
    split_halves(x, u);
    store_halves<D>(y, sums17<1>(u));
}

}  // namespace
