#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 3 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_12(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[3];
    split_quarters<D>([&](int n) { return x.everywhere(n); }, u);
    const auto X = dft3<D>(u[0], u[1], u[2]);
    unroll<3>([&](auto k) { y.store(X[k], at<4, 3>(0, k), at<4, 3>(1, k), at<4, 3>(2, k), at<4, 3>(3, k)); });
}

// The 3-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_12(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto columns = [&](int r) {
        const auto z = [&](int n) { return x.two((3 * r + 4 * n) % 12, (3 * r + 4 * n + 3) % 12); };
        return pair_form<Dc::FromX0>({z(0), z(1), z(2)});
    };
    const auto u = columns(0), v = columns(2);
    join_four<D>(y, u, v);
}

}  // namespace kvtg
