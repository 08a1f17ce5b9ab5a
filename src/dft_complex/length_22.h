#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 2 x 11 without twiddle factors: the sums of the inputs half a length apart give the even outputs, their differences
// the odd ones.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_22(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 u[11];
    unroll<11>([&](auto j) { u[j] = sum_and_difference(x.twice(2 * j), x.twice((2 * j + 11) % 22)); });
    const auto X = direct_dft<D, Dc::FromX0>(u);
    unroll<11>([&](auto k) { y.store(X[k], even_index(k, 22), odd_index(k, 22)); });
}

// The same split with the 11-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_22(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 z[11];
    unroll<11>([&](auto j) { z[j] = x.two(2 * j, (2 * j + 11) % 22); });
    join_halves<D>(y, pair_form<Dc::FromX0>(z));
}

}  // namespace kvtg
