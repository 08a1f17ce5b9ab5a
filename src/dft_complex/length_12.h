#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 3 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_12(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto p = wide_dft4<D>(x.twice(0), x.twice(3), x.twice(6), x.twice(9));
    const auto q = wide_dft4<D>(x.twice(4), x.twice(7), x.twice(10), x.twice(1));
    const auto r = wide_dft4<D>(x.twice(8), x.twice(11), x.twice(2), x.twice(5));
    const auto Y = dft3<D>(p[0], q[0], r[0]), Z = dft3<D>(p[1], q[1], r[1]);
    unroll<3>([&](auto k) {
        y.store(Y[k], 4 * k, (4 * k + 9) % 12);
        y.store(Z[k], (4 * k + 6) % 12, 4 * k + 3);
    });
}

// 3 x 4: the sums of the 3-point transforms and their cosine and sine parts go through the 4-point stage on their own.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_12(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 dc[4], m[4], u[4];
    unroll<4>([&](auto r) {
        const Complex64 a = x[3 * r], b = x[(3 * r + 4) % 12], c = x[(3 * r + 8) % 12];
        dc[r] = a + (b + c);
        m[r] = a - 0.5 * (b + c);
        u[r] = S<1, 3> * (b - c);
    });
    const auto X = dft4<D>(dc[0], dc[1], dc[2], dc[3]);
    unroll<4>([&](auto k) { y[9 * k % 12] = X[k]; });

    const Complex64 m02 = m[0] + m[2], m13 = m[1] + m[3], u02 = u[0] + u[2], u13 = u[1] + u[3];
    store_mirrored<D, 12>(y, 4, m02 + m13, u02 + u13);
    store_mirrored<D, 12>(y, 10, m02 - m13, u02 - u13);

    const Complex64 m0 = m[0] - m[2], m1 = m[1] - m[3], u0 = u[0] - u[2], u1 = u[1] - u[3];
    store_mirrored<D, 12>(y, 1, m0 - u1, m1 + u0);
    store_mirrored<D, 12>(y, 5, m0 + u1, m1 - u0);
}

}  // namespace kvtg
