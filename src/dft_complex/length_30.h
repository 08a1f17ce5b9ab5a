#pragma once

#include "dft_complex/kernels.h"
#include "dft_complex/length_05.h"

namespace kvtg {

// The index that leaves a modulo 5, b modulo 2 and c modulo 3.
constexpr int at30(int a, int b, int c) { return (6 * a + 15 * b + 10 * c) % 30; }

// 5 x 2 x 3 without twiddle factors.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_30(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[5];
    Complex32x2 v[5];
    unroll<5>([&](auto n) {
        u[n] = x.four(at30(n, 0, 0), at30(n, 1, 0), at30(n, 0, 1), at30(n, 1, 1));
        v[n] = x.two(at30(n, 0, 2), at30(n, 1, 2));
    });
    const auto U = dft5<D>(u);
    const auto V = dft5<D>(v);
    unroll<5>([&](auto k) {
        const auto X =
            dft3<D>(sum_and_difference(U[k].low()), sum_and_difference(U[k].high()), sum_and_difference(V[k]));
        unroll<3>([&](auto m) { y.store(X[m], at30(k, 0, m), at30(k, 1, m)); });
    });
}

// The 2-point transforms first. The cosine and the sine sums of the 5-point transforms go through the 3-point stage on
// their own.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_30(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 c[3][3], s[3][3];
    unroll<3>([&](auto n) {
        const auto z = [&](int m) { return sum_and_difference(x.twice(at30(m, 0, n)), x.twice(at30(m, 1, n))); };
        const auto u = pair_form<Dc::PairsFirst>({z(0), z(1), z(2), z(3), z(4)});
        unroll<3>([&](auto k) { c[k][n] = u.c[k], s[k][n] = u.s[k]; });
    });
    const auto X = dft3<D>(c[0][0], c[0][1], c[0][2]);
    unroll<3>([&](auto m) { y.store(X[m], at30(0, 0, m), at30(0, 1, m)); });
    unroll<2>([&](auto i) { join_thirds<D, 30, 10>(y, 6 * (i + 1), c[i + 1], s[i + 1]); });
}

}  // namespace kvtg
