#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 2 x 5 without twiddle factors: the 5-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_10(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 z[5];
    unroll<5>([&](auto j) { z[j] = x.two(2 * j, (2 * j + 5) % 10); });
    const auto X = dft_of_pairs<D, Dc::PairsFirst>(z);
    unroll<2>([&](auto j) {
        const auto [low, high] = butterflies(X[2 * j], X[2 * j + 1]);
        y.store(low, 2 * j, 2 * j + 1);
        y.store(high, 2 * j + 5, 2 * j + 6);
    });
    y.store(butterflies(X[4], X[4])[0], 4, 9);
}

// The two halves meet in their cosine and sine sums. The cosines are (-1 +- sqrt(5)) / 4.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_10(const Complex64 (&x)[10], Output64<is_aligned> y) {
    constexpr double q = rounded(exact_sqrt(5) / 4);
    PairForm<5, Complex64> u[2];
    unroll<2>([&](auto half) {
        const auto z = [&](int j) { return x[(5 * half + 2 * j) % 10]; };
        const Complex64 a1 = z(1) + z(4), a2 = z(2) + z(3), m = z(0) - 0.25 * (a1 + a2);
        u[half] = pair_form<Dc::FromX0>({z(0), z(1), z(2), z(3), z(4)});
        u[half].c[0] = z(0) + (a1 + a2);
        u[half].c[1] = m + q * (a1 - a2);
        u[half].c[2] = m - q * (a1 - a2);
    });
    y[0] = u[0].c[0] + u[1].c[0];
    y[5] = u[0].c[0] - u[1].c[0];
    unroll<2>([&](auto i) {
        constexpr int j = i + 1, k = 6 * j % 10;  // the even output that is line j of both halves
        store_mirrored<D, 10>(y, k, u[0].c[j] + u[1].c[j], u[0].s[j] + u[1].s[j]);
        store_mirrored<D, 10>(y, (k + 5) % 10, u[0].c[j] - u[1].c[j], u[0].s[j] - u[1].s[j]);
    });
}

}  // namespace kvtg
