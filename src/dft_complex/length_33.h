#pragma once

#include "dft_complex/length_39.h"

namespace kvtg {

// 11 x 3 without twiddle factors: the 11-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_33(Input32<is_aligned> x, Output32<is_aligned> y) {
    constexpr auto dft11 = [](const Complex32x4(&z)[11]) __attribute__((always_inline)) {
        // The real and the imaginary parts differ in the order of some sine sums.
        return outputs<D>(pair_form11<5, 8, 4, 9>(z, [](int, Complex32x4 usual, Complex32x4 other) {
            return D == Direction::Inverse ? re_and_im(usual, other) : re_and_im(other, usual);
        }));
    };
    split_without_twiddles<11, 3, dft11, dft<D, 3>>(x, y);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_33(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto choose = [](int, auto usual, auto other) { return D == Direction::Inverse ? usual : other; };
    const auto transform = [=](const auto& z) __attribute__((always_inline)) {
        const auto u = pair_form11<5, 8, 4, 9>(z, choose);
        Sums<std::array{1, 2, 3, 4, 5}, std::decay_t<decltype(z[0])>> X;
        X.dc = u.c[0];
        unroll<5>([&](auto n) { X.c[n] = u.c[n + 1], X.s[n] = u.s[n + 1]; });
        return X;
    };
    split3<D, 11>(x, y, transform);
}

}  // namespace kvtg
