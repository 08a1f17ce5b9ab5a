#pragma once

#include "dft_complex/length_45.h"

namespace kvtg {

// 9 x 7 without twiddle factors: the 9-point transforms, which have the root w_9^7, first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_63(Input32<is_aligned> x, Output32<is_aligned> y) {
    split_without_twiddles<9, 7, dft9<D, 7>, dft7<D, Complex32x4>, 7>(x, y);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_63(Input64<is_aligned> x, Output64<is_aligned> y) {
    split9<D, 7, 7>(x, y);
}

}  // namespace kvtg
