#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 3 x 5 without twiddle factors: the 5-point transforms first. Each has its cosine sums in the first place and its
// sine sums in the second.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_15(Input32<is_aligned> x, Output32<is_aligned> y) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    Complex32x2 Y0[3], Y12[3], Y43[3];
    unroll<3>([&](auto n) {
        const auto z = [&](int j) { return x.twice((5 * n + 3 * j) % 15); };
        const Complex32x2 z0 = second_negated(x.two(5 * n));  // a -0 changes no sum
        const Complex32x2 pair1 = sum_and_difference(z(1), z(4)), pair2 = sum_and_difference(z(2), z(3));
        const Complex32x2 line1 = z0 + times(c1, s1, pair1) + times(c2, s2, pair2);
        const Complex32x2 line2 = z0 + times(c2, s2, pair1) + times(c1, -s1, pair2);
        Y0[n] = z0 + pair1 + pair2;
        Y12[n] = minus_i<D>(firsts(line1, line2), seconds(line1, line2));
        Y43[n] = plus_i<D>(firsts(line1, line2), seconds(line1, line2));
    });
    const auto X0 = dft3<D>(Y0[0], Y0[1], Y0[2]);
    const auto X12 = dft3<D>(Y12[0], Y12[1], Y12[2]), X43 = dft3<D>(Y43[0], Y43[1], Y43[2]);
    unroll<3>([&](auto k) {
        y.store(X0[k], 10 * k % 15);
        y.store(X12[k], (10 * k + 6) % 15, (10 * k + 12) % 15);
        y.store(X43[k], (10 * k + 9) % 15, (10 * k + 3) % 15);
    });
}

// The cosine and the sine sums of the 5-point transforms go through the 3-point stage on their own.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_15(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 c[3][3], s[3][3];
    unroll<3>([&](auto n) {
        const auto z = [&](int j) { return x[(5 * n + 3 * j) % 15]; };
        const auto u = pair_form<Dc::FromX0>({z(0), z(1), z(2), z(3), z(4)});
        unroll<3>([&](auto k) { c[k][n] = u.c[k], s[k][n] = u.s[k]; });
    });
    const auto X = dft3<D>(c[0][0], c[0][1], c[0][2]);
    unroll<3>([&](auto k) { y[10 * k % 15] = X[k]; });
    unroll<2>([&](auto i) { join_thirds<D, 15, 10>(y, 6 * (i + 1), c[i + 1], s[i + 1]); });
}

}  // namespace kvtg
