#pragma once

#include "dft_complex/dft_13.h"

namespace {

// Here every p x q is without twiddle factors.

// The inverse 13-point transform of the way back in single precision. Its convolution goes through 4 x 3 both ways, the
// first time without the lines that are mirror images of others.
inline std::array<Complex32x4, 13> back13(const std::array<Complex32x4, 13>& x) {
    using V = Complex32x4;
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<13, 2>;
    V a[3], b[3], c[3], d[3];
    unroll<3>([&](auto n) {
        const auto z = [&](int m) { return x[order[4 * n + 3 * m + 2]]; };
        const V even = z(0) + z(2), odd = z(1) + z(3);
        a[n] = even + odd, b[n] = even - odd, c[n] = z(0) - z(2), d[n] = z(1) - z(3);
    });
    const auto [U0, U4] = spectrum3(a[0], a[1], a[2]);
    const auto [U6, U10] = spectrum3(b[0], b[1], b[2]);
    const auto [u, U] = spectrum3(c[0], c[1], c[2]);
    const auto [w, W] = spectrum3(d[0], d[1], d[2]);

    // Times the kernel. The lines 7 and 10 stand for their mirror images.
    const V z0 = x[0] - Kernel<13, 2>::mean * U0, z6 = Kernel<13, 2, 4>::middle * U6;
    const auto z1 = kernel13<1, 4> * minus_i<forward>(U, W);
    const auto z2 = times_conjugate(kernel13<2, 4>, U10);
    const auto z3 = kernel13<3, 4> * Line<V>{u, w};
    const auto z4 = kernel13<4, 4> * U4;
    const auto z5 = times_conjugate(kernel13<5, 4>, plus_i<forward>(U, W));

    // The 4-point transforms: a is that of the lines 3*n, b the sum of the two others, c their difference times i. Each
    // has two parts, which make output j with + i and output j + 2 with - i.
    std::array<V, 13> y;
    y[0] = x[0] + U0;
    const auto store = [&](int j, Line<V> a, Line<V> b, Line<V> c) {
        unroll<2>([&](auto i) {
            constexpr Direction sign = i ? Direction::Inverse : forward;
            const V z = plus_i<sign>(a.re, a.im), w = plus_i<sign>(b.re, b.im), t = plus_i<sign>(c.re, c.im);
            const auto X = real_outputs3(z, w, S<1, 3> * t);
            unroll<3>([&](auto n) { y[order[(18 - split_index<4, 3>(j + 2 * i, n)) % 12]] = X[n]; });
        });
    };
    store(0, {z0 + z6, z3.im}, {z4.re + z2.re, z1.im + z5.im}, {z2.im - z4.im, z1.re - z5.re});
    store(1, {z0 - z6, z3.re}, {z4.re - z2.re, -(z1.re + z5.re)}, {-(z2.im + z4.im), z1.im - z5.im});
    return y;
}

// The convolution goes through a forward 52-point transform, 4 x 13, and an inverse one, 13 x 4. The kernel of an
// inverse transform has another r.
template <Direction D>
void dft_complex_53(Input32 x, Output32 y) {
    constexpr Direction forward = Direction::Forward, back = Direction::Inverse;
    constexpr auto order = powers<53, 2>;
    const Complex32x4 x0 = x.four(0, -1, -1, -1);
    auto Z = lines4x13<forward>(x, order);
    y.store((Z[0] + x0).front(), 0);
    unroll<13>([&](auto k) { Z[k] = times_quarters<53, 2, k, forward, (D == Direction::Inverse ? 52 : 1)>(Z[k]); });
    Z[0] = x0 + Z[0];
    join_quarters<back>(y, back13(Z), [](int n, int j) { return powers<53, 27>[(13 * n + 4 * j) % 52]; });
}

// The way back from line 0 and lines that stand for their mirror images, too: y_n is dc plus the real parts of line[j]
// times exp(-2*pi*i*k*n/13), k = 7^j. Its convolution goes through 4 x 3 both ways.
inline std::array<Complex64x2, 13> signal13(Complex64x2 dc, const Line<Complex64x2> (&line)[6]) {
    using V = Complex64x2;
    constexpr Direction forward = Direction::Forward;
    const auto& [a, b, c, d, e, f] = line;
    const auto [U0, U4] = spectrum3(a.re + d.re, c.re + f.re, e.re + b.re);
    const auto [U6, U10] = spectrum3(a.re - d.re, c.re - f.re, e.re - b.re);
    const auto [u, U] = spectrum3(a.im, -c.im, e.im);
    const auto [w, W] = spectrum3(-d.im, f.im, b.im);

    // Times the kernel; the lines 6 and 7 are negated.
    const V z0 = dc - Kernel<13, 2>::mean * U0, z6 = -Kernel<13, 2, 2>::middle * U6;
    const auto z1 = kernel13<1, 2> * plus_i<forward>(W, U), z7 = kernel13<7, 2> * minus_i<forward>(W, U);
    const auto z4 = kernel13<4, 2> * U4, z10 = kernel13<10, 2> * U10;
    const auto z9 = kernel13<9, 2> * Line<V>{w, u};

    std::array<V, 13> y;
    y[0] = dc + U0;
    const auto store = [&](int j, V p, Line<V> q) {
        const auto X = real_outputs3(p, q.re, S<1, 3> * q.im);
        unroll<3>([&](auto n) { y[powers<13, 2>[split_index<4, 3>(j, n) + 1]] = X[n]; });
    };
    store(0, z0 - z6 + z9.re, (z4 + z10) + (z1 - z7));
    store(1, z0 + z6 - z9.im, plus_i<forward>(z4 - z10, z1 + z7));
    store(2, z0 - z6 - z9.re, (z4 + z10) - (z1 - z7));
    store(3, z0 + z6 + z9.im, minus_i<forward>(z4 - z10, z1 + z7));
    return y;
}

template <int k>
inline constexpr ComplexFactor kernel53 = Kernel<53, 2>::line(k);

// The first 52-point transform is 13 x 4. Its even lines meet the cosines and go back through 2 x 13, the odd ones meet
// the sines. Of these, the lines that leave 1 modulo 4 have their two parts side by side; the others are their mirror
// images.
template <Direction D>
void dft_complex_53(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<53, 2>;
    const Complex64 x0 = x[0];
    const auto U = columns4x13(x, 0, order), W = columns4x13(x, 2, order);

    // Times the kernel.
    const V lines_0_26 = sum_and_difference_of_pairs(U.line0 + W.line0);
    const Complex64 line0 = x0 - Kernel<53, 2>::mean * lines_0_26.low();
    const Complex64 line26 = Kernel<53, 2>::middle * lines_0_26.high();
    y[0] = x0 + lines_0_26.low();
    Line<V> even[6];  // the sums and the differences of the lines 4*7^n and 4*7^n + 26
    V odd[13];        // the lines 4*n + 1
    odd[3] = times_conjugate(kernel53<13>, PackedLine(U.line0 - W.line0)).parts;
    unroll<6>([&](auto n) {
        constexpr int k = 4 * powers<13, 7>[n], l = split_index<4, 13>(1, k), m = split_index<4, 13>(1, -k);
        const Line<V> sums = {sum_and_difference_of_pairs(U.c[n] + W.c[n]),
                              sum_and_difference_of_pairs(U.s[n] + W.s[n])};
        even[n] = sum_and_difference_of_pairs(
            times(kernel53<split_index<4, 13>(0, k)>, kernel53<split_index<4, 13>(2, k)>, sums));
        const PackedLine c = U.c[n] - W.c[n], s = U.s[n] - W.s[n];
        odd[l / 4] = times_conjugate(kernel53<l>, minus_i<forward>(c, s)).parts;
        odd[m / 4] = times_conjugate(kernel53<m>, plus_i<forward>(c, s)).parts;
    });

    const auto cosine = signal13(V(line0 + line26, line0 - line26), even);
    const auto sums = sums13<1>(odd);
    PackedLine sine[13];
    sine[0] = sums.line0;
    unroll<6>([&](auto n) {
        constexpr int k = powers<13, 7>[n];
        const PackedLine c = sums.c[n], s = sums.s[n];
        sine[k] = plus_i<forward>(c, s);
        sine[13 - k] = minus_i<forward>(c, s);
    });

    // The sums l and l + 13 side by side. Those of the odd lines are turned by a quarter, and by 1/52 for every l.
    unroll<13>([&](auto n) {
        constexpr int l = 2 * n;
        const V c = cosine[l % 13], s = (root<l + 13, 52> * sine[l % 13]).parts;
        y.store(plus_i<D>(c, s), order[l], order[l + 13]);
        y.store(minus_i<D>(c, s), order[l + 26], order[l + 39]);
    });
}

}  // namespace
