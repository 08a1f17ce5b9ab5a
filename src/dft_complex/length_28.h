#pragma once

#include "dft_complex/splits.h"

namespace kvtg {

// 4 x 7 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_28(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[7];
    split_quarters<D>(x, u);
    store_quarters(y, dft7<D>(u));
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_28(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 u[7], v[7];
    split_quarters(x, u, v);
    store_quarters<D>(y, pair_form7(u), pair_form7(v));
}

}  // namespace kvtg
