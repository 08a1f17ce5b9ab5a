/*
 * Computes 13 points as x0 and a cyclic convolution of length 12 over the other inputs, taken in
 * the order of the powers of 2 modulo 13. The Input32 overload runs the same transforms for both
 * directions, which differ only in where outputs go. The Input64 one, in either build, makes
 * outputs k and 13 - k together from shared cosine and sine sums.
 */
#pragma once

#include "common/real_dft_13.h"
#include "dft_complex/dft_13.h"

namespace {

// The convolution goes through two 12-point transforms, 4 x 3 and back without twiddle factors.
template <Direction D>
void dft_complex_13(Input32 x, Output32 y) {
    constexpr Direction forward = Direction::Forward, back = Direction::Inverse;
    Complex32x4 columns[3];
    unroll<3>([&](auto n) {
        // The exponent reaches 17, so powers has to go on past its period of 12.
        const auto z = [&](int m) { return x.everywhere(powers<13, 2>[4 * n + 3 * m]); };
        columns[n] = dft4_of_copies<forward>(z(0), z(1), z(2), z(3));
    });
    const Complex32x4 x0 = alone(x.two(0));
    const auto A = dft3<forward>(columns[0], columns[1], columns[2]);
    y.store((A[0] + x0).front(), 0);

    const auto B =
        dft3<back>(times_quarters<13, 2, 0>(A[0]) + x0, times_quarters<13, 2, 1>(A[1]), times_quarters<13, 2, 2>(A[2]));
    // 7 is the inverse of 2 modulo 13, and 7^6 is -1, so the inverse swaps k and 13 - k: n = j = 0
    // gives 1 or 12.
    join_quarters<back>(y, B,
                        [](int n, int j) { return powers<13, 7>[3 * n + 4 * j + (D == Direction::Inverse ? 6 : 0)]; });
}

#ifdef __AVX2__
// One transform alone computes two lines side by side: the lines 4 and 2 make the cosine sums, 1 and 5 the sine sums.
template <Direction D>
void dft_complex_13(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr ComplexFactor K1 = kernel13<1>, K3 = kernel13<3>, K5 = kernel13<5>;
    constexpr double h = S<1, 3>;
    V z[13];
    unroll<13>([&](auto n) { z[n] = x.twice(n); });
    const auto [column0, column1, column2, column3] = columns_13(z);
    const auto [t0, z0] = column0;
    const auto [t1, z1] = column1;
    const auto [t2, z2] = column2;
    const auto [t3, z3] = column3;
    const Complex64 x0 = x[0];

    const V lines_0_6 = plus_minus_pairs(t0 + t2, t1 + t3);
    const V re = plus_minus_pairs(z0.re - z2.re, z3.im - z1.im), im = minus_plus_pairs(z2.im - z0.im, z1.re - z3.re);
    const V line3 = times(K3.re, K3.im, t0 - t2) + times(-K3.im, K3.re, t1 - t3);
    const V a15 = times(K1.re, K5.re, re) + times(-K1.im, K5.im, im);
    const V b15 = times(K1.im, K5.im, re) + times(K1.re, -K5.re, im);
    const auto [a42, b42] = times_conjugate(
        kernel13<4>, kernel13<2>,
        {plus_minus_pairs(z0.re + z2.re, z1.re + z3.re), plus_minus_pairs(z1.im + z3.im, z0.im + z2.im)});

    const Complex64 a1 = a15.low(), a3 = line3.low(), a5 = a15.high();
    const Complex64 b1 = b15.low(), b3 = line3.high(), b5 = b15.high();
    const Complex64 u = b3 - 0.5 * (b1 + b5), v = h * (a5 - a1);
    const Complex64 f = h * (b1 - b5) - 0.5 * (a1 + a5);
    // As h * h is 3/4, b1 and b5 cancel in g - w, which leaves a1 + a5 - a3.
    const Complex64 g = h / 2 * (b1 - b5) + h * h * (a1 + a5), w = 0.5 * f + a3;

    y[0] = x0 + lines_0_6.low();
    const V base = sum_and_difference_of_pairs(
        V{x0 - Kernel<13, 2>::mean * lines_0_6.low(), Kernel<13, 2>::middle * lines_0_6.high()});
    const V a = sum_and_difference_of_pairs(a42), b = h * difference_and_sum_of_pairs(b42), rest = base - 0.5 * a;

    const auto store = [&](int n, int m, V cosines, V sines) {
        // The three calls fill 1, 5, 12, 8, then 10, 11, 3, 2, then 9, 7, 4, 6.
        const int k = powers<13, 7>[n], l = powers<13, 7>[m];
        y.store(plus_i<D>(cosines, sines), k, l);
        y.store(minus_i<D>(cosines, sines), 13 - k, 13 - l);
    };
    store(0, 3, base + a, {b3 + (b1 + b5), g - w});
    store(2, 5, rest + b, {-(u + v), a3 - f});
    store(4, 1, rest - b, {u - v, w + g});
}
#else
template <Direction D>
void dft_complex_13(Input64 x, Output64 y) {
    const auto X = sums13<1>({x[0], x[1], x[2], x[3], x[4], x[5], x[6], x[7], x[8], x[9], x[10], x[11], x[12]});
    y[0] = X.line0;
    unroll<6>([&](auto n) { store_mirrored<D, 13>(y, X.line(n), X.c[n], X.s[n]); });
}
#endif

}  // namespace
