#pragma once

#include "dft_complex/dft_19.h"

namespace {

// 19 x 3 without twiddle factors: the 19-point transforms first.
template <Direction D>
void dft_complex_57(Input32 x, Output32 y) {
    split_without_twiddles<19, 3, single_dft19<D, 3, Complex32x4>, dft<D, 3>>(x, y);
}

template <Direction D>
void dft_complex_57(Input64 x, Output64 y) {
    const auto transform = [](const auto& z) { return sums19<3>(z); };
    split3<D, 19>(x, y, transform);
}

}  // namespace
