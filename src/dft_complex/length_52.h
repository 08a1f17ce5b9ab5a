#pragma once

#include "dft_complex/length_13.h"

namespace kvtg {

// 4 x 13 without twiddle factors: the 4-point transforms first, then the 13-point ones side by side.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_52(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[13];
    split_quarters<D>([&](int n) { return x.everywhere(n); }, u);
    const auto X = single_sums13<4>(u);
    const auto store = [&](Complex32x4 line, int k) {
        y.store(line, at<4, 13>(0, k), at<4, 13>(1, k), at<4, 13>(2, k), at<4, 13>(3, k));
    };
    store(X.dc, 0);
    unroll<6>([&](auto n) {
        constexpr int k = 4 * powers<13, 7>[n];
        store(plus_i<D>(X.c[n], X.s[n]), k);
        store(minus_i<D>(X.c[n], X.s[n]), -k);
    });
}

// The same split with the 13-point transforms first, two side by side. The 4-point ones work on their cosine and sine
// sums.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_52(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto transform = [&](int j) __attribute__((always_inline)) {
        Complex64x2 z[13];
        unroll<13>([&](auto n) { z[n] = x.two((4 * n + 13 * j) % 52, (4 * n + 13 * j + 13) % 52); });
        return sums13<4>(z);
    };
    const auto U = transform(0), V = transform(2);
    y.store(sum_and_difference(U.dc + V.dc), 0, 26);
    const Complex64x2 difference = U.dc - V.dc;
    store_mirrored<D, 52>(y, 13, difference.first(), difference.second());
    unroll<6>([&](auto n) {
        constexpr int k = -4 * powers<13, 7>[n];
        store_mirrored<D, 52>(y, at<4, 13>(0, k), sum_and_difference(U.c[n] + V.c[n]),
                              sum_and_difference(U.s[n] + V.s[n]));
        store_quarters<D, 52>(y, at<4, 13>(1, -k), at<4, 13>(1, k), U.c[n] - V.c[n], U.s[n] - V.s[n]);
    });
}

}  // namespace kvtg
