#pragma once

#include "dft_complex/splits.h"

namespace kvtg {

// 4 x 12: the columns x_j, x_(j+12), x_(j+24), x_(j+36), four side by side, then twiddle factors and the rows.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_48(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto columns = [&](int i) __attribute__((always_inline)) {
        const auto z = [&](int n) { return x.four(12 * n + 4 * i); };
        return dft4<D>(z(0), z(1), z(2), z(3));
    };
    const auto X = dft_of_columns<D, 4, 12>(columns, dft12<D>);
    unroll<12>([&](auto k) { y.store(X[k], 4 * k); });
}

// The lines 0, 1, 2, 4, 5, 8, 9, 10 and 13 of a 16-point transform, c[k] - i*s[k]. The others are their mirror images.
template <class V>
struct Lines16 {
    V c[16], s[16];

    KVTG_INLINE explicit Lines16(const V (&x)[16]) {
        constexpr double h = C<1, 8>, c1 = C<1, 16>, s1 = S<1, 16>;
        V a[8], b[8];
        unroll<8>([&](auto j) { a[j] = x[j] + x[j + 8], b[j] = x[j] - x[j + 8]; });

        const V a04 = a[0] + a[4], a15 = a[1] + a[5], a26 = a[2] + a[6], a37 = a[3] + a[7];
        c[0] = (a04 + a26) + (a15 + a37);
        c[8] = (a04 + a26) - (a15 + a37);
        c[4] = a04 - a26, s[4] = a15 - a37;

        const V h1 = h * (a[1] - a[5]), h3 = h * (a[3] - a[7]), a0 = a[0] - a[4], a2 = a[2] - a[6];
        c[2] = a0 - (h3 - h1), s[2] = a2 + (h3 + h1);
        c[10] = a0 + (h3 - h1), s[10] = a2 - (h3 + h1);

        const V h2 = h * b[2], h6 = h * b[6];
        const V p = s1 * b[1] + c1 * b[5], q = c1 * b[3] + s1 * b[7];
        const V r = s1 * b[5] - c1 * b[1], t = s1 * b[3] - c1 * b[7];
        const V b0 = b[0] - (h6 - h2), b4 = b[4] + (h6 + h2);
        c[1] = b0 - (r - t), s[1] = b4 + (p + q);
        c[9] = b0 + (r - t), s[9] = b4 - (p + q);
        const V d0 = b[0] + (h6 - h2), d4 = b[4] - (h6 + h2);
        c[5] = d0 - (p - q), s[5] = d4 - (r + t);
        c[13] = d0 + (p - q), s[13] = d4 + (r + t);
    }
};

// 16 x 3 without twiddle factors. Two of the 16-point transforms are done side by side, and then the lines k and k + 8.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_48(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 z0[16];
    Complex64x2 z12[16];
    unroll<16>([&](auto n) { z0[n] = x[3 * n], z12[n] = x.two((3 * n + 16) % 48, (3 * n + 32) % 48); });
    const Lines16 u(z0);
    const Lines16 v(z12);

    const auto two_lines = [](int k, const auto& u, const auto& v, Complex64x2(&lines)[3]) {
        lines[0] = {u[k], u[k + 8]};
        lines[1] = firsts(v[k], v[k + 8]);
        lines[2] = seconds(v[k], v[k + 8]);
    };
    Complex64x2 c[3], s[3];
    two_lines(0, u.c, v.c, c);
    const auto X = dft3<D>(c[0], c[1], c[2]);
    unroll<3>([&](auto k) { y.store(X[k], 16 * k, (16 * k + 24) % 48); });
    unroll<3>([&](auto i) {
        constexpr int k = std::array{1, 2, 5}[i];
        two_lines(k, u.c, v.c, c);
        two_lines(k, u.s, v.s, s);
        join_thirds<D, 48>(y, k, c, s);
    });
    join_thirds<D, 48>(y, 4, {u.c[4], v.c[4].first(), v.c[4].second()}, {u.s[4], v.s[4].first(), v.s[4].second()});
}

}  // namespace kvtg
