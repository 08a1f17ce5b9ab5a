#pragma once

#include "dft_complex/length_19.h"

namespace kvtg {

// 19 x 3 without twiddle factors: the 19-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_57(Input32<is_aligned> x, Output32<is_aligned> y) {
    split_without_twiddles<19, 3, single_dft19<D, 3, Complex32x4>, dft<D, 3>>(x, y);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_57(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto transform = [](const auto& z) __attribute__((always_inline)) { return sums19<3>(z); };
    split3<D, 19>(x, y, transform);
}

}  // namespace kvtg
