#pragma once

#include "dft_complex/length_19.h"

namespace kvtg {

// 2 x 19 without twiddle factors: the 2-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_38(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 z[19];
    split_halves(x, z);
    store_halves(y, single_dft19<D, 2>(z));
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_38(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 z[19];
    split_halves(x, z);
    const auto X = sums19<2>(z);
    const auto store = [&](int k, Complex64x2 both) { y.store(both, even_index(k, 38), odd_index(k, 38)); };
    store(0, X.dc);
    unroll<9>([&](auto n) {
        store(19 - X.line(n), plus_i<D>(X.c[n], X.s[n]));
        store(X.line(n), minus_i<D>(X.c[n], X.s[n]));
    });
}

}  // namespace kvtg
