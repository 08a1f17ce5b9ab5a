#pragma once

#include "dft_complex/length_17.h"

namespace kvtg {

// 17 x 3 without twiddle factors: the 17-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_51(Input32<is_aligned> x, Output32<is_aligned> y) {
    constexpr auto dft17 = [](const Complex32x4(&z)[17]) __attribute__((always_inline)) {
        return outputs<D>(sums17<6>(z));
    };
    split_without_twiddles<17, 3, dft17, dft<D, 3>>(x, y);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_51(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto transform = [](const auto& z) __attribute__((always_inline)) { return sums17<6>(z); };
    split3<D, 17>(x, y, transform);
}

}  // namespace kvtg
