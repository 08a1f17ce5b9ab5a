#pragma once

#include "dft_complex/length_13.h"

namespace kvtg {

// The end of 3 x p without twiddle factors in which the p-point transforms come first: Z[k] has line k of all three
// side by side. The 3-point transforms go four at a time.
template <Direction D, bool is_aligned, std::size_t p>
KVTG_INLINE void join_thirds(Output32<is_aligned> y, const std::array<Complex32x4, p>& Z) {
    const auto store = [&](const auto& X, auto... k) __attribute__((always_inline)) {
        unroll<3>([&](auto j) { y.store(X[j], at<3, p>(j, k)...); });
    };
    unroll<p / 4>([&](auto i) {
        constexpr int k = 4 * i + 1;
        const auto rows = transposed(Z[k], Z[k + 1], Z[k + 2], Z[k + 3]);
        store(dft3<D>(rows[0], rows[1], rows[2]), k, k + 1, k + 2, k + 3);
    });
    const Complex32x2 a = Z[0].low(), b = Z[0].high();
    store(dft3<D>(a, seconds(a, a), b), 0);
    if constexpr (p % 4 == 3) {
        const Complex32x2 a = Z[p - 2].low(), b = Z[p - 1].low();
        store(dft3<D>(firsts(a, b), seconds(a, b), firsts(Z[p - 2].high(), Z[p - 1].high())), p - 2, p - 1);
    }
}

// In double precision the first one, u, stands alone and the others side by side in v. They are left in their cosine
// and sine sums, which go through the 3-point transforms as the parts of one value, two lines side by side:
// line(n) is c[n] - i*s[n].
template <Direction D, int p, bool is_aligned, class U, class V, class Index>
KVTG_INLINE void join_thirds(Output64<is_aligned> y, const U& u, const V& v, Index line) {
    const auto X = dft3<D>(u.dc, v.dc.first(), v.dc.second());
    unroll<3>([&](auto j) { y[at<3, p>(j, 0)] = X[j]; });
    unroll<p / 4>([&](auto i) {
        constexpr int n = 2 * i, m = n + 1;
        const int k = line(n), l = line(m);
        const Line<Complex64x2> a = {{u.c[n], u.c[m]}, {u.s[n], u.s[m]}};
        const Line<Complex64x2> b = {firsts(v.c[n], v.c[m]), firsts(v.s[n], v.s[m])};
        const Line<Complex64x2> c = {seconds(v.c[n], v.c[m]), seconds(v.s[n], v.s[m])};
        const auto z = dft3<Direction::Inverse>(a, b, c);
        unroll<3>([&](auto j) {
            y.store(minus_i<D>(z[j].re, z[j].im), at<3, p>(j, k), at<3, p>(j, l));
            y.store(plus_i<D>(z[j].re, z[j].im), at<3, p>(-j, -k), at<3, p>(-j, -l));
        });
    });
    if constexpr (p % 4 == 3) {
        constexpr int n = p / 2 - 1;
        join_thirds<D, 3 * p, at<3, p>(1, 0)>(y, at<3, p>(0, line(n)), {u.c[n], v.c[n].first(), v.c[n].second()},
                                              {u.s[n], v.s[n].first(), v.s[n].second()});
    }
}

// 3 x 13 without twiddle factors.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 z[13];
    unroll<13>([&](auto n) { z[n] = x.four(3 * n, (3 * n + 13) % 39, (3 * n + 26) % 39, -1); });
    join_thirds<D>(y, single_dft13<D, 3>(z));
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 u[13];
    Complex64x2 v[13];
    unroll<13>([&](auto n) { v[n] = x.two((3 * n + 13) % 39, (3 * n + 26) % 39); });
    const auto V = sums13<3>(v);
    unroll<13>([&](auto n) { u[n] = x[3 * n]; });
    join_thirds<D, 13>(y, sums13<3>(u), V, [](int n) { return -3 * powers<13, 7>[n]; });
}

}  // namespace kvtg
