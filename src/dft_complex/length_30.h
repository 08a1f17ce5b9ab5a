#pragma once

#include "dft_complex/split_6.h"

namespace {

// 5 x 2 x 3 without twiddle factors.
template <Direction D, class Input, class Output>
void dft_complex_30(Input x, Output y) {
    split6<D, 5>(x, y);
}

}  // namespace
