#pragma once

#include "dft_complex/length_13.h"

namespace kvtg {

// 13 x 3 without twiddle factors: the 13-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input32<is_aligned> x, Output32<is_aligned> y) {
    split_without_twiddles<13, 3, single_dft13<D, 3, Complex32x4>, dft<D, 3>>(x, y);
}

// p x 3 in double precision. The first of the p-point transforms stands alone, the others are side by side. They are
// left in their cosine and sine sums, which go through the 3-point transforms as the parts of one value, two lines side
// by side.
template <Direction D, int p, bool is_aligned, class Transform>
KVTG_INLINE void split3(Input64<is_aligned> x, Output64<is_aligned> y, Transform transform) {
    Complex64 first[p];
    Complex64x2 others[p];
    load_columns<3>(x, others, 1);
    const auto v = transform(others);
    unroll<p>([&](auto n) { first[n] = x[3 * n]; });
    const auto u = transform(first);

    const auto X = dft3<D>(u.dc, v.dc.first(), v.dc.second());
    unroll<3>([&](auto j) { y[at<3, p>(j, 0)] = X[j]; });
    unroll<p / 4>([&](auto i) {
        constexpr int n = 2 * i, m = n + 1;
        const int k = u.line(n), l = u.line(m);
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
        join_thirds<D, 3 * p>(y, u.line(n), {u.c[n], v.c[n].first(), v.c[n].second()},
                              {u.s[n], v.s[n].first(), v.s[n].second()});
    }
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_39(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto transform = [](const auto& z) __attribute__((always_inline)) { return sums13<3>(z); };
    split3<D, 13>(x, y, transform);
}

}  // namespace kvtg
