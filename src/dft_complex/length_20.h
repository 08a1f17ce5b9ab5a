#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 5 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_20(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[5];
    split_quarters<D>([&](int n) { return x.everywhere(n); }, u);
    const auto X = direct_dft<D, Dc::PairsFirst>(u);
    unroll<5>([&](auto k) { y.store(X[k], at<4, 5>(0, k), at<4, 5>(1, k), at<4, 5>(2, k), at<4, 5>(3, k)); });
}

// The 5-point transforms first. Their cosine and sine sums go through the 4-point stage on their own.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_20(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto columns = [&](int r) {
        const auto z = [&](int n) { return x.two((5 * r + 4 * n) % 20, (5 * r + 4 * n + 5) % 20); };
        return pair_form<Dc::PairsFirst>({z(0), z(1), z(2), z(3), z(4)});
    };
    const auto u = columns(0), v = columns(2);
    join_four<D, true>(y, u, v);
}

}  // namespace kvtg
