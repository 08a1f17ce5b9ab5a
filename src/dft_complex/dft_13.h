// The 13-point transform that longer ones are made of.
#pragma once

#include "common/real_dft_13.h"
#include "dft_complex/convolution.h"

namespace {

template <int k, int r = 1>
inline constexpr ComplexFactor kernel13 = Kernel<13, 2, r>::line(k);

template <int r, class V>
using Sums13 = Sums<lines_from<13, 7, r, 6>, V>;

// As a convolution through 12 points and back, up to the cosine and sine sums.
template <int r, class V>
Sums13<r, V> sums13(const V (&x)[13]) {
    constexpr double h = S<1, 3>;
    const InputSpectrum12<V> U(x);
    const V line0 = x[0] - Kernel<13, 2>::mean * U.line0, line6 = Kernel<13, 2, r>::middle * U.line6;
    const V even = line0 + line6, odd = line0 - line6;
    const auto [a1, b1] = kernel13<1, r> * U.line1;
    const auto [a2, b2] = times_conjugate(kernel13<2, r>, U.line10);
    const auto [a3, b3] = kernel13<3, r> * U.line3;
    const auto [a4, b4] = times_conjugate(kernel13<4, r>, U.line8);
    const auto [a5, b5] = times_conjugate(kernel13<5, r>, U.line7);

    Sums13<r, V> X;
    X.line0 = x[0] + U.line0;

    const V p = even - 0.5 * (a4 + a2), q = h * (b4 - b2);
    X.c[0] = even + (a4 + a2);
    X.c[2] = p + q;
    X.c[4] = p - q;
    const V m = odd - 0.5 * (a4 - a2), t = h * (b4 + b2);
    X.c[3] = odd + (a4 - a2);
    X.c[5] = m + t;
    X.c[1] = m - t;

    const V u = b3 - 0.5 * (b1 + b5), v = h * (a5 - a1);
    X.s[0] = b3 + (b1 + b5);
    X.s[2] = -(u + v);
    X.s[4] = u - v;
    const V f = h * (b1 - b5) - 0.5 * (a1 + a5);
    const V g = h / 2 * (b1 - b5) + h * h * (a1 + a5), w = 0.5 * f + a3;
    X.s[5] = a3 - f;
    X.s[3] = g - w;
    X.s[1] = w + g;
    return X;
}

#ifndef __AVX2__
// Two transforms at once need more registers than there are: one comes after the other.
template <int r>
Sums13<r, Complex64x2> sums13(const Complex64x2 (&x)[13]) {
    Complex64 a[13], b[13];
    unroll<13>([&](auto n) { a[n] = x[n].low(), b[n] = x[n].high(); });
    const auto A = sums13<r>(a), B = sums13<r>(b);
    Sums13<r, Complex64x2> X;
    X.line0 = {A.line0, B.line0};
    unroll<6>([&](auto n) { X.c[n] = {A.c[n], B.c[n]}, X.s[n] = {A.s[n], B.s[n]}; });
    return X;
}
#endif

// The same in single precision, with its lines completed. Here sqrt(3)/2 is a part of the constants that make b2 and
// b4.
template <Direction D, int r, class V>
std::array<V, 13> single_dft13(const V (&x)[13]) {
    constexpr double h = S<1, 3>;
    const InputSpectrum12<V> U(x);
    const V base = x[0] - Kernel<13, 2>::mean * U.line0, line6 = Kernel<13, 2, r>::middle * U.line6;
    const auto [a1, b1] = kernel13<1, r> * U.line1;
    constexpr ComplexFactor K2 = kernel13<2, r>, K4 = kernel13<4, r>;
    const V a2 = times_conjugate(K2, U.line10).re, b2 = times_conjugate(h * K2, U.line10).im;
    const auto [a3, b3] = kernel13<3, r> * U.line3;
    const V a4 = times_conjugate(K4, U.line8).re, b4 = times_conjugate(h * K4, U.line8).im;
    const auto [a5, b5] = times_conjugate(kernel13<5, r>, U.line7);

    const V even = base + a4, odd = a2 + line6, p = base - 0.5 * a4, q = 0.5 * a2 - line6;
    const V w = a3 + 0.5 * (a5 + a1), t = 0.5 * (b1 + b5), u = h * (b5 - b1), v = h * (a1 - a5);
    std::array<V, 13> X = {x[0] + U.line0};
    const V cosines[] = {even + odd, (p - b4) - (b2 - q), (p + b4) - (q + b2),
                         even - odd, (p - b4) + (b2 - q), (p + b4) + (q + b2)};
    const V sines[] = {(b5 + b1) + b3, w - u, (t - b3) + v, (a5 + a1) - a3, (b3 - t) + v, w + u};
    unroll<6>([&](auto n) {
        constexpr int k = r * powers<13, 7>[n] % 13;
        X[k] = plus_i<D>(cosines[n], sines[n]);
        X[13 - k] = minus_i<D>(cosines[n], sines[n]);
    });
    return X;
}

// 4 x 13 without twiddle factors, the 4-point transforms first. Of the result, k has the lines that leave k modulo 13,
// side by side.
template <Direction D, class Order = NaturalOrder>
std::array<Complex32x4, 13> lines4x13(Input32 x, const Order& order = {}) {
    Complex32x4 u[13];
    split_quarters<D>(x, u, order);
    return single_dft13<D, 4>(u);
}

// In double precision the 13-point transforms come first. These are the ones of the columns j and j + 1, side by side.
template <class Order = NaturalOrder>
Sums13<4, Complex64x2> columns4x13(Input64 x, int j, const Order& order = {}) {
    Complex64x2 z[13];
    load_columns<4>(x, z, j, order);
    return sums13<4>(z);
}

}  // namespace
