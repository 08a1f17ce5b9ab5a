#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 7 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_28(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[7];
    unroll<7>([&](auto q) {
        const auto z = [&](int m) { return x.everywhere((4 * q + 7 * m) % 28); };
        u[q] = wide_dft4<D>(z(0), z(1), z(2), z(3));
    });
    const auto X = dft7<D>(u);
    unroll<7>([&](auto k) { y.store(X[k], at<4, 7>(0, k), at<4, 7>(1, k), at<4, 7>(2, k), at<4, 7>(3, k)); });
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_28(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 u[7], v[7];
    unroll<7>([&](auto q) {
        const Complex64x2 a = x.two(4 * q, (4 * q + 7) % 28), b = x.two((4 * q + 14) % 28, (4 * q + 21) % 28);
        u[q] = sum_and_difference(a + b);
        v[q] = a - b;
    });
    join_quarters<D>(y, pair_form7(u), pair_form7(v));
}

}  // namespace kvtg
