#pragma once

#include "dft_complex/splits.h"

namespace {

// 9 x 7 without twiddle factors: the 9-point transforms, whose output k is line 7*k, first.
template <Direction D>
void dft_complex_63(Input32 x, Output32 y) {
    split_without_twiddles<9, 7, dft9<D, 7>, dft7<D, Complex32x4>, 7>(x, y);
}

// 7 x 9 without twiddle factors: the 7-point transforms first.
template <Direction D>
void dft_complex_63(Input64 x, Output64 y) {
    split9<D, 7, 7>(x, y);
}

}  // namespace
