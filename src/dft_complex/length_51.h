#pragma once

#include "dft_complex/length_34.h"
#include "dft_complex/length_39.h"

namespace kvtg {

// 3 x 17 without twiddle factors.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_51(Input32<is_aligned> x, Output32<is_aligned> y) {
    split3<D, 17>(
        x, y, [](const auto& z) __attribute__((always_inline)) { return outputs<D>(sums17<6>(z)); });
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_51(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto transform = [](const auto& z) __attribute__((always_inline)) { return sums17<6>(z); };
    split3<D, 17>(x, y, transform);
}

}  // namespace kvtg
