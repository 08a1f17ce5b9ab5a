#pragma once

#include "dft_complex/length_13.h"

namespace kvtg {

// 13 x 3 without twiddle factors: the 13-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input32<is_aligned> x, Output32<is_aligned> y) {
    split_without_twiddles<13, 3, single_dft13<D, 3, Complex32x4>, dft<D, 3>>(x, y);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto transform = [](const auto& z) __attribute__((always_inline)) { return sums13<3>(z); };
    split3<D, 13>(x, y, transform);
}

}  // namespace kvtg
