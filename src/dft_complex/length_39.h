#pragma once

#include "dft_complex/dft_13.h"

namespace {

// 13 x 3 without twiddle factors: the 13-point transforms first.
template <Direction D>
void dft_complex_39(Input32 x, Output32 y) {
    split_without_twiddles<13, 3, single_dft13<D, 3, Complex32x4>, dft<D, 3>>(x, y);
}

template <Direction D>
void dft_complex_39(Input64 x, Output64 y) {
    const auto transform = [](const auto& z) { return sums13<3>(z); };
    split3<D, 13>(x, y, transform);
}

}  // namespace
