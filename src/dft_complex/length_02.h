#pragma once

#include "dft_complex/arrays.h"

namespace kvtg {

template <Direction D, class V, class Output>
KVTG_INLINE void dft_complex_2(const V (&x)[2], Output y) {
    y[0] = x[0] + x[1];
    y[1] = x[0] - x[1];
}

}  // namespace kvtg
