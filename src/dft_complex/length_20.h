#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 5 without twiddle factors: the 4-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_20(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 u[5], v[5];
    unroll<5>([&](auto j) {
        const auto z = [&](int n) { return x.twice((5 * n + 4 * j) % 20); };
        const auto X = wide_dft4<D>(z(0), z(1), z(2), z(3));
        u[j] = X[0], v[j] = X[1];
    });
    const auto U = direct_dft<D, Dc::PairsFirst>(u), V = direct_dft<D, Dc::PairsFirst>(v);
    unroll<5>([&](auto k) {
        y.store(U[k], 16 * k % 20, (16 * k + 5) % 20);
        y.store(V[k], (16 * k + 10) % 20, (16 * k + 15) % 20);
    });
}

// The 5-point transforms first. Their cosine and sine sums go through the 4-point stage on their own.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_20(Input64<is_aligned> x, Output64<is_aligned> y) {
    PairForm<5, Complex64> u[4];
    unroll<4>([&](auto j) {
        const auto z = [&](int n) { return x[(5 * j + 4 * n) % 20]; };
        u[j] = pair_form<Dc::PairsFirst>({z(0), z(1), z(2), z(3), z(4)});
    });
    const auto X = dft4<D>(u[0].c[0], u[1].c[0], u[2].c[0], u[3].c[0]);
    unroll<4>([&](auto k) { y[5 * k] = X[k]; });

    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Complex64 c02 = u[0].c[k] + u[2].c[k], c13 = u[1].c[k] + u[3].c[k];
        const Complex64 s02 = u[0].s[k] + u[2].s[k], s13 = u[1].s[k] + u[3].s[k];
        store_mirrored<D, 20>(y, 16 * k % 20, c02 + c13, s02 + s13);
        store_mirrored<D, 20>(y, (16 * k + 10) % 20, c02 - c13, s02 - s13);

        const Complex64 c0 = u[0].c[k] - u[2].c[k], c1 = u[1].c[k] - u[3].c[k];
        const Complex64 s0 = u[0].s[k] - u[2].s[k], s1 = u[1].s[k] - u[3].s[k];
        store_mirrored<D, 20>(y, (16 * k + 5) % 20, c0 - s1, s0 + c1);
        store_mirrored<D, 20>(y, (16 * k + 15) % 20, c0 + s1, s0 - c1);
    });
}

}  // namespace kvtg
