#pragma once

#include "dft_complex/convolution.h"

namespace {

// The convolution goes through two forward 40-point transforms, 10 x 4 and 4 x 10.
template <Direction D>
void dft_complex_41(Input32 x, Output32 y) {
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<41, 6>;
    Complex32x4 z[10], P[10];
    unroll<10>([&](auto i) {
        constexpr int n = 4 * i;
        z[i] = x.four(order[n], order[n + 1], order[n + 2], order[n + 3]);
    });
    const Complex32x4 x0 = x.four(0, -1, -1, -1);
    const auto Z = dft10<forward>(z);
    unroll<3>([&](auto i) {
        constexpr int k = 4 * i;  // 8 and 9 have idle lines beside them
        const auto rows = transposed(Z[k], Z[k + 1], Z[(k + 2) % 10], Z[(k + 3) % 10]);
        auto A = dft4<forward>(twiddled_rows<forward, k, 40>(rows));
        if (k == 0) y.store((A[0] + x0).front(), 0);
        unroll<4>([&](auto n) {
            constexpr int l = 10 * n + k;
            A[n] = times_lines<41, 6, l, l + 1, l + 2, l + 3>(A[n]);
        });
        if (k == 0) A[0] = A[0] + x0;
        const auto [e, f, g, h] = twiddled_rows<forward, k, 40>(dft4<forward>(A));
        const auto lines = transposed(e, f, g, h);
        unroll<(k == 8 ? 2 : 4)>([&](auto n) { P[k + n] = lines[n]; });
    });
    const auto Y = dft10<forward>(P);
    unroll<10>([&](auto i) {
        constexpr int n = 4 * i + (D == Direction::Inverse ? 20 : 0);
        y.store(Y[i], order[n], order[n + 1], order[n + 2], order[n + 3]);
    });
}

template <int k>
inline constexpr ComplexFactor kernel41 = Kernel<41, 6>::line(k);

// The first 40-point transform, 5 x 8 without twiddle factors, leaves out the lines that are mirror images of others.
// The even lines meet the cosines and the odd ones the sines.
template <Direction D>
void dft_complex_41(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<41, 6>;

    // The 5-point transforms: line 0, and the lines 1 and 2 side by side.
    const Complex64 x0 = x[0];
    Complex64 dc[8];
    Line<V> z[8];
    unroll<8>([&](auto j) {
        constexpr double q = rounded(exact_sqrt(5) / 4), s1 = S<1, 5>, s2 = S<2, 5>;
        const auto element = [&](int m) { return x.twice(order[(5 * j + 8 * m) % 40]); };
        const V a0 = element(0), a1 = element(1) + element(4), a2 = element(2) + element(3);
        const V b1 = element(1) - element(4), b2 = element(2) - element(3);
        dc[j] = (a0 + (a1 + a2)).low();
        z[j].re = a0 - 0.25 * (a1 + a2) + times(q, -q, a1 - a2);
        z[j].im = times(-s1, -s2, b1) + times(-s2, s1, b2);
    });

    // The 8-point transforms: u has the lines 0, 25, 10, 35 and 20, even[k] those that leave 2*k modulo 8.
    const auto u = sum_form8(dc);
    Line<V> a[4], b[4];
    unroll<4>([&](auto j) { a[j] = z[j] + z[j + 4], b[j] = z[j] - z[j + 4]; });
    const auto even = dft4<forward>(a[0], a[1], a[2], a[3]);
    const Line<V> h1 = C<1, 8> * b[1], h3 = C<1, 8> * b[3], minus = h1 - h3, plus = h1 + h3;
    const Line<V> p = b[0] + minus, q = b[2] + plus, r = b[0] - minus, t = plus - b[2];
    y[0] = x0 + u.c[0];

    // The even lines go back through 4 x 5 without twiddle factors.
    const Complex64 line0 = x0 - Kernel<41, 6>::mean * u.c[0], line20 = Kernel<41, 6>::middle * u.c[4];
    const auto line10 = times_conjugate(kernel41<10>, u[2]);
    const V ends = {line0 + line20, line0 - line20}, middle = {line10.re, line10.im};
    const auto rows =
        dft4<forward>(times(kernel41<16>, kernel41<32>, even[0]), times(kernel41<26>, kernel41<2>, even[1]),
                      times(kernel41<36>, kernel41<12>, even[2]), times(kernel41<6>, kernel41<22>, even[3]));
    std::array<V, 5> cosine[2];
    unroll<2>([&](auto n) {
        constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
        const V dc = n == 0 ? ends + middle : ends - middle;
        const Line<V> a = highs(rows[2 * n], rows[2 * n + 1]), b = lows(rows[2 * n], rows[2 * n + 1]);
        const SumForm<5, V> sums = {.c = {dc + (a.re + b.re), dc + c1 * a.re + c2 * b.re, dc + c2 * a.re + c1 * b.re},
                                    .s = {V(), s1 * a.im - s2 * b.im, s2 * a.im + s1 * b.im}};
        cosine[n] = real_outputs(sums);
    });

    // The odd lines go back through two 5-point transforms, of the lines 1, 9, .., 33 and of the lines 19, 27, .., 11.
    const Line<V> w1_17 = times(kernel41<1>, kernel41<17>, minus_i(p, q));
    const Line<V> w9_33 = times_conjugate(kernel41<9>, kernel41<33>, plus_i(p, q));
    const Line<V> w11_27 = times(kernel41<11>, kernel41<27>, minus_i(r, t));
    const Line<V> w19_3 = times_conjugate(kernel41<19>, kernel41<3>, plus_i(r, t));
    const Line<V> w25_35 = times_conjugate(kernel41<25>, kernel41<35>, {{u.c[1], u.c[3]}, {u.s[1], u.s[3]}});
    const auto odd = sum_form_sqrt5({lows(w1_17, w19_3), low_and_high(w9_33, w11_27), highs(w1_17, w25_35),
                                     low_and_high(w25_35, w19_3), pairs_exchanged(low_and_high(w11_27, w9_33))});

    // The first transform minus, and plus, the conjugate of the second.
    Line<V> sine[5] = {{difference_and_sum_of_pairs(odd.c[0].re), sum_and_difference_of_pairs(odd.c[0].im)}};
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Line<V> c = {difference_and_sum_of_pairs(odd.c[k].re), sum_and_difference_of_pairs(odd.c[k].im)};
        const Line<V> s = {sum_and_difference_of_pairs(odd.s[k].re), difference_and_sum_of_pairs(odd.s[k].im)};
        sine[k] = minus_i(c, s), sine[5 - k] = plus_i(c, s);
    });

    unroll<2>([&](auto n) {
        unroll<5>([&](auto k) {
            constexpr int l = split_index<4, 5>(2 * n, k), m = split_index<4, 5>(2 * n + 1, k);
            // Place 0 is not turned and place 10 by a quarter: a product with 0 would make a NaN of an infinity.
            const V c = cosine[n][(5 - k) % 5];
            const V s = l == 0    ? low_and_high(sine[0].im, (root<m, 40> * sine[0]).im)
                        : l == 10 ? low_and_high(-sine[0].re, (root<m, 40> * sine[0]).im)
                                  : times(root<l, 40>, root<m, 40>, sine[k]).im;
            y.store(plus_i<D>(c, s), order[l], order[m]);
            y.store(minus_i<D>(c, s), order[l + 20], order[m + 20]);
        });
    });
}

}  // namespace
