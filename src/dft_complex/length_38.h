#pragma once

#include "dft_complex/length_19.h"

namespace kvtg {

// 2 x 19 without twiddle factors: the 2-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_38(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 z[19];
    split_halves(x, z);
    store_halves(y, single_dft19<D, 2>(z));
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_38(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 z[19];
    split_halves(x, z);
    store_halves<D>(y, sums19<2>(z));
}

}  // namespace kvtg
