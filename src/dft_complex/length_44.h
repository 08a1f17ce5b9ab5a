#pragma once

#include "dft_complex/splits.h"

namespace {

// 4 x 11 without twiddle factors: the 4-point transforms first.
template <Direction D>
void dft_complex_44(Input32 x, Output32 y) {
    Complex32x4 u[11];
    split_quarters<D>(x, u);
    // The real and the imaginary parts differ in the order of some sine sums.
    const auto choose = [](int, auto usual, auto other) { return first_and_second(usual, other); };
    store_quarters(y, outputs<D>(sum_form11<5, 3, 4, 2>(Mirrored(u), choose)));
}

template <Direction D>
void dft_complex_44(Input64 x, Output64 y) {
    Complex64x2 u[11], v[11];
    split_quarters(x, u, v);
    const auto usual = [](int, Complex64x2 usual, Complex64x2) { return usual; };
    store_quarters<D>(y, sum_form11<5, 3, 4, 2>(Mirrored(u), usual), sum_form11<5, 3, 4, 2>(Mirrored(v), usual));
}

}  // namespace
