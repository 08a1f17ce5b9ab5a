#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 2 x 5 without twiddle factors: the 5-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_10(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 z[5];
    load_columns<2>(x, z);
    const auto X = direct_dft<D, Dc::PairsFirst>(z);
    unroll<2>([&](auto j) {
        const auto [low, high] = butterflies(X[2 * j], X[2 * j + 1]);
        y.store(low, 2 * j, 2 * j + 1);
        y.store(high, 2 * j + 5, 2 * j + 6);
    });
    y.store(butterflies(X[4], X[4])[0], 4, 9);
}

// The 5-point transform up to its cosine and sine sums, with the cosines as (-1 +- sqrt(5)) / 4.
template <class V>
KVTG_INLINE PairForm<5, V> pair_form_sqrt5(const V (&x)[5]) {
    constexpr double q = rounded(exact_sqrt(5) / 4), s1 = S<1, 5>, s2 = S<2, 5>;
    const V a1 = x[1] + x[4], a2 = x[2] + x[3], b1 = x[1] - x[4], b2 = x[2] - x[3];
    const V m = x[0] - 0.25 * (a1 + a2), t = q * (a1 - a2);
    return {.c = {x[0] + (a1 + a2), m + t, m - t}, .s = {V(), s1 * b1 + s2 * b2, s2 * b1 - s1 * b2}};
}

// The same split with the sums and differences second.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_10(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 z[5];
    load_columns<2>(x, z);
    join_halves<D>(y, pair_form_sqrt5(z));
}

}  // namespace kvtg
