#pragma once

#include "dft_complex/split_6.h"

namespace {

// 7 x 2 x 3 without twiddle factors.
template <Direction D, class Input, class Output>
void dft_complex_42(Input x, Output y) {
    split6<D, 7>(x, y);
}

}  // namespace
