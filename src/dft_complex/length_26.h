#pragma once

#include "dft_complex/length_13.h"

namespace kvtg {

// 2 x 13 without twiddle factors: the 13-point transforms of the even inputs and of the odd ones first, side by side.
// Their root is w_13^2. sqrt(3)/2 is a part of the constants that make b2 and b4.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_26(Input32<is_aligned> x, Output32<is_aligned> y) {
    using V = Complex32x2;
    constexpr double h = S<1, 3>;
    V z[13];
    unroll<13>([&](auto n) { z[n] = x.two(2 * n, (2 * n + 13) % 26); });

    const auto U = spectrum12(z);
    const V base = z[0] - 1.0 / 12 * U.line0, line6 = rounded(-exact_sqrt(13) / 12) * U.line6;
    const auto [a1, b1] = kernel13<2, 1> * U.line1;
    const V a2 = times_conjugate(kernel13<2, 2>, U.line2).re, b2 = times_conjugate(h * kernel13<2, 2>, U.line2).im;
    const auto [a3, b3] = kernel13<2, 3> * U.line3;
    const V a4 = times_conjugate(kernel13<2, 4>, U.line4).re, b4 = times_conjugate(h * kernel13<2, 4>, U.line4).im;
    const auto [a5, b5] = times_conjugate(kernel13<2, 5>, U.line5);

    const V even = base + a4, odd = a2 + line6, p = base - 0.5 * a4, q = 0.5 * a2 - line6;
    const V c[6] = {even + odd,  (p - b4) - (b2 - q), (p + b4) - (q + b2),
                    even - odd,  (p - b4) + (b2 - q), (p + b4) + (q + b2)};
    const V r = a3 + 0.5 * (a5 + a1), t = 0.5 * (b1 + b5), u = h * (b5 - b1), v = h * (a1 - a5);
    const V s[6] = {(b5 + b1) + b3, r - u, (t - b3) + v, (a5 + a1) - a3, (b3 - t) + v, r + u};

    const auto store = [&](auto k, V both) {
        const V X = sum_and_difference(both);
        y.store(X, even_index(k, 26), odd_index(k, 26));
    };
    store(0, z[0] + U.line0);
    unroll<6>([&](auto n) {
        constexpr int k = 2 * powers<13, 7>[n] % 13;
        store(k, plus_i<D>(c[n], s[n]));
        store(13 - k, minus_i<D>(c[n], s[n]));
    });
}

// The two halves meet in their cosine and sine sums.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_26(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 u[13], v[13];
    unroll<13>([&](auto n) { u[n] = x[2 * n], v[n] = x[(2 * n + 13) % 26]; });
    const auto U = sums13<2>(u), W = sums13<2>(v);
    y[0] = U.dc + W.dc;
    y[13] = U.dc - W.dc;
    unroll<6>([&](auto n) {
        constexpr int k = 2 * powers<13, 7>[n] % 13;
        store_mirrored<D, 26>(y, 26 - even_index(k, 26), U.c[n] + W.c[n], U.s[n] + W.s[n]);
        store_mirrored<D, 26>(y, 26 - odd_index(k, 26), U.c[n] - W.c[n], U.s[n] - W.s[n]);
    });
}

}  // namespace kvtg
