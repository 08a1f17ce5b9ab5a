#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 4 x 12: the columns x_j, x_(j+12), x_(j+24), x_(j+36), four side by side, then twiddle factors and the rows.
template <Direction D>
void dft_complex_48(Input32 x, Output32 y) {
    const auto columns = [&](int i) {
        const auto z = [&](int n) { return x.four(12 * n + 4 * i); };
        return dft4<D>(z(0), z(1), z(2), z(3));
    };
    const auto X = dft_of_columns<D, 4, 12, dft12<D>>(columns);
    unroll<12>([&](auto k) { y.store(X[k], 4 * k); });
}

// The lines 0, 1, 2, 4, 5, 8, 9, 10 and 13 of two 16-point transforms side by side, c[k] - i*s[k]. The others are their
// mirror images.
struct Spectrum16 {
    using V = Complex64x2;
    V c[16], s[16];

    explicit Spectrum16(const V (&x)[16]) {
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

// The same for one transform, with the sums of a line side by side: [c[k], s[k]], and line 8 beside line 0. x(n, m) has
// the inputs n and m.
template <class Input>
std::array<Complex64x2, 16> line_form16(Input x) {
    using V = Complex64x2;
    constexpr double h = C<1, 8>, c = C<1, 16>, s = S<1, 16>;
    std::array<V, 16> lines;
    const auto a = [&](int n) { return x(n, n + 1) + x(n + 8, n + 9); };
    const auto b = [&](int n) { return x(n, n) - x(n + 8, n + 8); };

    const V a01 = a(0) + a(4), a23 = a(2) + a(6);
    lines[0] = sum_and_difference_of_pairs(a01 + a23);
    lines[4] = a01 - a23;

    const V d01 = a(0) - a(4), d23 = a(2) - a(6), even = lows(d01, d23);
    const V odd = difference_and_sum_of_pairs(h * highs(d23, d01));
    lines[2] = minus_plus_pairs(even, odd);
    lines[10] = plus_minus_pairs(even, odd);

    const V b04 = x(0, 4) - x(8, 12), t = minus_plus_pairs(h * b(6), h * b(2));
    const V u = times(-c, s, b(1)) + times(s, c, b(5)), v = times(s, c, b(3)) + times(-c, s, b(7));
    const V minus = minus_plus_pairs(b04, t), plus = plus_minus_pairs(b04, t);
    const V p = minus_plus_pairs(u, v), q = pairs_exchanged(plus_minus_pairs(u, v));
    lines[1] = minus_plus_pairs(minus, p);
    lines[9] = plus_minus_pairs(minus, p);
    lines[5] = plus - q;
    lines[13] = plus + q;
    return lines;
}

// 16 x 3 without twiddle factors. The 16-point transforms are done one alone and two side by side, and then the lines k
// and k + 8.
template <Direction D>
void dft_complex_48(Input64 x, Output64 y) {
    using V = Complex64x2;
    const auto u = line_form16([&](int a, int b) { return x.two(3 * a, 3 * b); });
    V z[16];
    unroll<16>([&](auto n) { z[n] = x.two((3 * n + 16) % 48, (3 * n + 32) % 48); });
    const Spectrum16 v(z);

    const auto X = dft3<D>(u[0], lows(v.c[0], v.c[8]), highs(v.c[0], v.c[8]));
    unroll<3>([&](auto k) { y.store(X[k], 16 * k, (16 * k + 24) % 48); });
    unroll<3>([&](auto i) {
        constexpr int k = std::array{1, 2, 5}[i], m = k + 8;
        join_thirds<D, 48>(y, k, m, two_lines(u[k], u[m]), {lows(v.c[k], v.c[m]), lows(v.s[k], v.s[m])},
                           {highs(v.c[k], v.c[m]), highs(v.s[k], v.s[m])});
    });
    join_thirds<D, 48>(y, 4, u[4], lows(v.c[4], v.s[4]), highs(v.c[4], v.s[4]));
}

}  // namespace
