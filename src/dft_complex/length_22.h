#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 2 x 11 without twiddle factors: the sums of the inputs half a length apart give the even outputs, their differences
// the odd ones.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_22(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 u[11];
    unroll<11>([&](auto j) { u[j] = sum_and_difference(x.twice(2 * j), x.twice((2 * j + 11) % 22)); });
    const auto X = dft_of_pairs<D, Dc::FromX0>(u);
    unroll<11>([&](auto k) { k % 2 ? y.store(X[k], k + 11, k) : y.store(X[k], k, k + 11); });
}

// The same split with the 11-point transforms first, and the sums and differences of their parts second.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_22(const Complex64 (&x)[22], Output64<is_aligned> y) {
    Complex64 u[11], v[11];
    unroll<11>([&](auto j) { u[j] = x[2 * j], v[j] = x[(2 * j + 11) % 22]; });
    const auto U = pair_form<Dc::FromX0>(u), V = pair_form<Dc::FromX0>(v);
    y[0] = U.c[0] + V.c[0];
    y[11] = U.c[0] - V.c[0];
    unroll<5>([&](auto i) {
        constexpr int k = i + 1, even = k % 2 ? k + 11 : k, odd = k % 2 ? k : k + 11;
        store_mirrored<D, 22>(y, even, U.c[k] + V.c[k], U.s[k] + V.s[k]);
        store_mirrored<D, 22>(y, odd, U.c[k] - V.c[k], U.s[k] - V.s[k]);
    });
}

}  // namespace kvtg
