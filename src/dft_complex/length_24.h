#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 6: the columns x_j, x_(j+6), x_(j+12), x_(j+18), two side by side, then twiddle factors and rows.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_24(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 u[6], v[6];  // lines 0 and 1, lines 2 and 3 of each column
    unroll<3>([&](auto i) {
        constexpr int j = 2 * i, k = j + 1;
        const auto X = dft4<D>(x.two(j, k), x.two(j + 6, k + 6), x.two(j + 12, k + 12), x.two(j + 18, k + 18));
        u[j] = firsts(X[0], X[1]);
        v[j] = firsts(X[2], X[3]);
        if (j > 0) u[j] = twiddled<D, 24, 0, j>(u[j]), v[j] = twiddled<D, 24, 2 * j, 3 * j>(v[j]);
        u[k] = twiddled<D, 24, 0, k>(seconds(X[0], X[1]));
        v[k] = twiddled<D, 24, 2 * k, 3 * k>(seconds(X[2], X[3]));
    });

    // Each row is 2 x 3 without twiddle factors.
    const auto even_u = dft3<D>(u[0], u[2], u[4]), odd_u = dft3<D>(u[3], u[5], u[1]);
    const auto even_v = dft3<D>(v[0], v[2], v[4]), odd_v = dft3<D>(v[3], v[5], v[1]);
    unroll<6>([&](auto k) {
        y.store(k % 2 ? even_u[k % 3] - odd_u[k % 3] : even_u[k % 3] + odd_u[k % 3], 4 * k, 4 * k + 1);
        y.store(k % 2 ? even_v[k % 3] - odd_v[k % 3] : even_v[k % 3] + odd_v[k % 3], 4 * k + 2, 4 * k + 3);
    });
}

// 3 x 8 without twiddle factors. The 8-point transforms give the outputs 0 and 4, and of the others the sums that make
// them: F_k = c[k] - i*s[k] and F_(8-k) = c[k] + i*s[k].
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_24(Input64<is_aligned> x, Output64<is_aligned> y) {
    constexpr double h = C<1, 8>;
    Complex64 F0[3], F4[3], c[4][3], s[4][3];
    unroll<3>([&](auto j) {
        Complex64 p[4], q[4];
        unroll<4>([&](auto n) {
            const Complex64 a = x[(8 * j + 3 * n) % 24], b = x[(8 * j + 3 * n + 12) % 24];
            p[n] = a + b, q[n] = a - b;
        });
        const Complex64 plus = h * q[1] + h * q[3], minus = h * q[3] - h * q[1];
        F0[j] = (p[0] + p[2]) + (p[1] + p[3]);
        F4[j] = (p[0] + p[2]) - (p[1] + p[3]);
        c[1][j] = q[0] - minus, s[1][j] = q[2] + plus;
        c[2][j] = p[0] - p[2], s[2][j] = p[1] - p[3];
        c[3][j] = q[0] + minus, s[3][j] = plus - q[2];
    });

    const auto X = dft3<D>(F0[0], F0[1], F0[2]), Y = dft3<D>(F4[0], F4[1], F4[2]);
    unroll<3>([&](auto k) {
        y[16 * k % 24] = X[k];
        y[(16 * k + 12) % 24] = Y[k];
    });
    unroll<3>([&](auto k) { join_thirds<D, 24, 16>(y, 9 * (k + 1), c[k + 1], s[k + 1]); });
}

}  // namespace kvtg
