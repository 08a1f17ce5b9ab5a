#pragma once

#include "dft_complex/dft_31.h"

namespace {

// The convolution goes through two 30-point transforms, 5 x 2 x 3 and 3 x 5 x 2 without twiddle factors.
template <Direction D>
void dft_complex_31(Input32 x, Output32 y) {
    const auto back = [](const auto& z) { return dft5<D>(z); };
    convolution6<D, 31, 21>(x, y, back);
}

template <Direction D>
void dft_complex_31(Input64 x, Output64 y) {
    store_lines<D>(y, sums31<D, 21, 1, 1>(x[0], [&](int a, int b) { return x.two(a, b); }));
}

}  // namespace
