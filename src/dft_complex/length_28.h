#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 7 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_28(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[7];
    split_quarters<D>([&](int n) { return x.everywhere(n); }, u);
    const auto X = dft7<D>(u);
    unroll<7>([&](auto k) { y.store(X[k], at<4, 7>(0, k), at<4, 7>(1, k), at<4, 7>(2, k), at<4, 7>(3, k)); });
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_28(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 u[7], v[7];
    split_quarters([&](int m, int n) { return x.two(m, n); }, u, v);
    join_quarters<D>(y, pair_form7(u), pair_form7(v));
}

}  // namespace kvtg
