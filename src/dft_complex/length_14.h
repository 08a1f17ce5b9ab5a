#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 2 x 7 without twiddle factors: the sums of the inputs half a length apart give the even outputs, their differences
// the odd ones.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_14(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 u[7];
    unroll<7>([&](auto j) { u[j] = sum_and_difference(x.twice(2 * j), x.twice((2 * j + 7) % 14)); });
    const auto X = dft7<D>(u);
    unroll<7>([&](auto k) { y.store(X[k], even_index(k, 14), odd_index(k, 14)); });
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_14(const Complex64 (&x)[14], Output64<is_aligned> y) {
    Complex64 u[7], v[7];
    unroll<7>([&](auto j) {
        u[j] = x[2 * j] + x[(2 * j + 7) % 14];
        v[j] = x[2 * j] - x[(2 * j + 7) % 14];
    });
    const auto even = dft7<D>(u), odd = dft7<D>(v);
    unroll<7>([&](auto k) {
        y[even_index(k, 14)] = even[k];
        y[odd_index(k, 14)] = odd[k];
    });
}

}  // namespace kvtg
