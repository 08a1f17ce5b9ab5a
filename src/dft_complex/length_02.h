#pragma once

#include "dft_complex/arrays.h"

namespace kvtg {

template <Direction D, class Input, class Output>
KVTG_INLINE void dft_complex_2(Input x, Output y) {
    const auto a = x[0], b = x[1];
    y[0] = a + b;
    y[1] = a - b;
}

}  // namespace kvtg
