#pragma once

#include "dft_complex/length_13.h"

namespace kvtg {

// 3 x 13 without twiddle factors: the 13-point transforms first, all three side by side, then the 3-point ones, four at
// a time.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 z[13], Z[13];
    unroll<13>([&](auto n) { z[n] = x.four(3 * n, (3 * n + 13) % 39, (3 * n + 26) % 39, -1); });
    const auto sums = single_sums13<3>(z);
    unroll<6>([&](auto n) {
        constexpr int k = 3 * powers<13, 7>[n] % 13;
        Z[k] = plus_i<D>(sums.c[n], sums.s[n]);
        Z[13 - k] = minus_i<D>(sums.c[n], sums.s[n]);
    });
    const auto store = [&](const auto& X, auto... k) __attribute__((always_inline)) {
        unroll<3>([&](auto j) { y.store(X[j], at<3, 13>(j, k)...); });
    };
    unroll<3>([&](auto i) {
        constexpr int k = 4 * i + 1;
        const auto rows = transposed(Z[k], Z[k + 1], Z[k + 2], Z[k + 3]);
        store(dft3<D>(rows[0], rows[1], rows[2]), k, k + 1, k + 2, k + 3);
    });
    const Complex32x2 a = sums.dc.low(), b = sums.dc.high();
    store(dft3<D>(a, seconds(a, a), b), 0);
}

// 3 x 13 without twiddle factors: the 13-point transforms first, one alone and two side by side. They are left in their
// cosine and sine sums, which go through the 3-point stage as the parts of one value, two lines side by side.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 u[13];
    Complex64x2 v[13];
    unroll<13>([&](auto n) { v[n] = x.two((3 * n + 13) % 39, (3 * n + 26) % 39); });
    const auto V = sums13<3>(v);
    unroll<13>([&](auto n) { u[n] = x[3 * n]; });
    const auto U = sums13<3>(u);
    const auto X = dft3<D>(U.dc, V.dc.first(), V.dc.second());
    unroll<3>([&](auto j) { y[at<3, 13>(j, 0)] = X[j]; });
    unroll<3>([&](auto i) {
        constexpr int n = 2 * i, m = n + 1, k = 3 * powers<13, 7>[n], l = 3 * powers<13, 7>[m];
        const Line<Complex64x2> a = {{U.c[n], U.c[m]}, {U.s[n], U.s[m]}};
        const Line<Complex64x2> b = {firsts(V.c[n], V.c[m]), firsts(V.s[n], V.s[m])};
        const Line<Complex64x2> c = {seconds(V.c[n], V.c[m]), seconds(V.s[n], V.s[m])};
        const auto z = dft3<Direction::Inverse>(a, b, c);
        unroll<3>([&](auto j) {
            y.store(minus_i<D>(z[j].re, z[j].im), at<3, 13>(j, -k), at<3, 13>(j, -l));
            y.store(plus_i<D>(z[j].re, z[j].im), at<3, 13>(-j, k), at<3, 13>(-j, l));
        });
    });
}

}  // namespace kvtg
