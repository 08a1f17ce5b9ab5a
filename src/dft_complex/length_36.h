#pragma once

#include "dft_complex/length_09.h"

namespace kvtg {

// 4 x 9 without twiddle factors: the 4-point transforms first. The 9-point ones have the root w_9^4.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_36(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[9];
    split_quarters<D>([&](int n) { return x.everywhere(n); }, u);
    const auto X = dft9<D, 4>(u);
    unroll<9>([&](auto j) {
        constexpr int k = 4 * j;
        y.store(X[j], at<4, 9>(0, k), at<4, 9>(1, k), at<4, 9>(2, k), at<4, 9>(3, k));
    });
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_36(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 u[9], v[9];
    split_quarters([&](int m, int n) { return x.two(m, n); }, u, v);
    join_quarters<D, 4>(y, pair_form9<4>(u), pair_form9<4>(v));
}

}  // namespace kvtg
