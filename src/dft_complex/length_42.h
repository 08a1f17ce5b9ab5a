#pragma once

#include "dft_complex/length_30.h"

namespace kvtg {

// 7 x 2 x 3 without twiddle factors.
template <Direction D, class Input, class Output>
KVTG_INLINE void dft_complex_42(Input x, Output y) {
    split6<D, 7>(x, y);
}

}  // namespace kvtg
