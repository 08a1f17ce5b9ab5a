#pragma once

#include "common/mirrored.h"
#include "dft_complex/kernels.h"

namespace kvtg {

// Every 11-point sum has an order of its own.
template <class V>
KVTG_INLINE PairForm<11, V> pair_form11_of_44(const Mirrored<11, V>& z) {
    return {.c = {total<4, 2, 3, 5, 1, 0>(z),
                  cosines<1, 0, 1, 5, 3, 4, 2>(z),
                  cosines<2, 1, 5, 0, 3, 4, 2>(z),
                  cosines<3, 0, 1, 5>(z) + cosines<3, 3, 4>(z) + cosines<3, 2>(z),
                  cosines<4, 0, 1>(z) + cosines<4, 3, 5>(z) + cosines<4, 4>(z) + cosines<4, 2>(z),
                  cosines<5, 0, 1, 5, 3>(z) + cosines<5, 2, 4>(z)},
            .s = {V(),
                  sines<1, 1, 5, 3, 4, 2>(z),
                  sines<2, 1, 5, 3, 4, 2>(z),
                  sines<3, 1, 5, 3, 4, 2>(z),
                  sines<4, 3, 5, 1, 4, 2>(z),
                  sines<5, 1, 5, 3, 4, 2>(z)}};
}

// 4 x 11 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_44(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[11];
    split_quarters<D>(x, u);
    const Mirrored z(u);
    auto sums = pair_form11_of_44(z);
    // The imaginary parts add up some of the sines in another order.
    sums.s[1] = re_and_im(sums.s[1], sines<1, 1, 5, 3>(z) + sines<1, 2, 4>(z));
    sums.s[3] = re_and_im(sums.s[3], sines<3, 1, 5>(z) + sines<3, 3, 4>(z) + sines<3, 2>(z));
    sums.s[5] = re_and_im(sums.s[5], sines<5, 2, 4, 3>(z) + sines<5, 1, 5>(z));
    store_quarters(y, outputs<D>(sums));
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_44(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 u[11], v[11];
    split_quarters(x, u, v);
    store_quarters<D>(y, pair_form11_of_44(Mirrored(u)), pair_form11_of_44(Mirrored(v)));
}

}  // namespace kvtg
