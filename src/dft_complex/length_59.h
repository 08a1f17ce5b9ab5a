#pragma once

#include "dft_complex/chirp.h"
#include "dft_complex/dft_29.h"
#include "dft_complex/splits_with_twiddles.h"

namespace {

// The inverse 4-point transform of a and b, which zeros follow.
inline std::array<Complex32x4, 4> dft4_of_2(Complex32x4 a, Complex32x4 b) {
    return {a + b, minus_i<Direction::Inverse>(a, b), a - b, plus_i<Direction::Inverse>(a, b)};
}

// 4 x 4, four transforms side by side.
template <Direction D>
KVTG_PART std::array<Complex32x4, 16> dft16_of_quarters(const Complex32x4 (&x)[16]) {
    Complex32x4 u[4][4];
    unroll<4>([&](auto j) {
        const auto X = dft4<D>(x[j], x[j + 4], x[j + 8], x[j + 12]);
        unroll<4>([&](auto k) {
            if constexpr (j * k == 0) u[k][j] = X[k];
            else if constexpr (j * k == 4) u[k][j] = i_times<D>(-1, X[k]);
            else if constexpr (j * k == 2) u[k][j] = minus_i<D>(C<1, 8> * X[k], C<1, 8> * X[k]);
            else if constexpr (j * k == 6) u[k][j] = plus_i<D>(-C<1, 8> * X[k], -C<1, 8> * X[k]);
            else u[k][j] = root<j * k, 16, D> * X[k];
        });
    });
    std::array<Complex32x4, 16> y;
    unroll<4>([&](auto k) {
        const auto X = dft4<D>(u[k][0], u[k][1], u[k][2], u[k][3]);
        unroll<4>([&](auto j) { y[k + 4 * j] = X[j]; });
    });
    return y;
}

// The convolution goes through two 128-point transforms, 8 x 16.
template <Direction D>
void dft_complex_59(Input32 x, Output32 y) {
    using enum Direction;
    const auto forth = [](const Complex32x4(&z)[15]) {
        const auto columns = [&](auto i) {
            const auto even = dft4_of_2(z[i], z[i + 8]);
            if constexpr (i == 3) return join_dft8<Inverse>(even, {z[7], z[7], z[7], z[7]});
            else return join_dft8<Inverse>(even, dft4_of_2(z[i + 4], z[i + 12]));
        };
        return dft_of_columns<Inverse, 8, 16, dft16_of_quarters<Inverse>>(columns);
    };
    const auto back = [](const auto& Z) {
        const auto columns = [&](int i) {
            return dft8_of_halves<Forward>(
                {Z[i], Z[i + 4], Z[i + 8], Z[i + 12], Z[i + 16], Z[i + 20], Z[i + 24], Z[i + 28]});
        };
        return dft_of_columns<Forward, 8, 16, dft16_of_quarters<Forward>>(columns);
    };
    chirp_convolution<D, 59, 128>(x, y, forth, back);
}

// The way back from line 0 and lines that stand for their mirror images, too: y_n is line 0 plus the real parts of
// lines[i][j] times exp(2*pi*i*k*n/29), k = 2^(4*j + 7*i). For n > 0 that is a convolution.
inline std::array<Complex64x2, 29> signal29(Complex64x2 line0, const Line<Complex64x2> (&lines)[2][7]) {
    using V = Complex64x2;
    V a[7], b[7];
    Line<V> odd[7];
    unroll<7>([&](auto j) {
        const Line<V> p = lines[0][j], q = lines[1][j], turned = {q.im, p.im};
        a[j] = p.re + q.re, b[j] = p.re - q.re;
        // Turned by j/7: that moves the outputs by one place.
        if constexpr (j == 0) odd[j] = turned;
        else odd[j] = root<j, 7> * turned;
    });
    const auto A = sums7(a), B = sums7(b);
    const auto W = dft7<Direction::Forward>(odd);

    // Times the kernel, and the 4-point transforms of the way back.
    const auto odd_line = [&](auto k) { return kernel29<split_index<4, 7>(1, k + 1), 28> * W[k]; };
    Mirrored<7, V> z[4];
    const V rest = line0 - Kernel<29, 2>::mean * A.c[0], line14 = Kernel<29, 2>::middle * B.c[0];
    const auto line21 = odd_line(std::integral_constant<int, 6>());
    z[0].z0 = rest + line14 + line21.re, z[1].z0 = rest - line14 - line21.im;
    z[2].z0 = rest + line14 - line21.re, z[3].z0 = rest - line14 + line21.im;
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const auto p = times_conjugate(kernel29<split_index<4, 7>(0, k), 28>, A[k]);
        const auto q = times_conjugate(kernel29<split_index<4, 7>(2, k), 28>, B[k]);
        const auto r = odd_line(i), t = odd_line(std::integral_constant<int, 5 - i>());
        const auto Z = dft4<Direction::Inverse>(p, r, q, Line<V>{t.re, -t.im});
        unroll<4>([&](auto n) { z[n].sum[k] = Z[n].re, z[n].difference[k] = Z[n].im; });
    });

    std::array<V, 29> y;
    y[0] = line0 + A.c[0];
    unroll<4>([&](auto n) {
        const auto X = signal7(z[n]);
        unroll<7>([&](auto j) { y[powers<29, 15>[(7 * n + 28 - 4 * j) % 28]] = X[j]; });
    });
    return y;
}

// The convolution goes through two 58-point transforms, 2 x 29 and back without twiddle factors, and the 29-point
// ones are convolutions again.
template <Direction D>
void dft_complex_59(Input64 x, Output64 y) {
    using V = Complex64x2;
    using K = Kernel<59, 2>;
    const auto X = spectrum29([&](int n) { return x.two(powers<59, 4>[n], 59 - powers<59, 4>[n]); });

    // The even lines make the cosine sums of the outputs, the odd ones the sine sums.
    const V lines_0_29 = sum_and_difference_of_pairs(X.line0);
    const Complex64 x0 = x[0], line0 = lines_0_29.low(), line29 = lines_0_29.high();
    Line<V> lines[2][7];
    unroll<2>([&](auto i) {
        unroll<7>([&](auto j) {
            // Line k of the way there, which takes every second of 58 inputs, is line k/2 of the way back, which makes
            // neighbouring outputs.
            constexpr int k = 2 * powers<29, 2>[(4 * j + 7 * i) % 28] % 29;
            constexpr ComplexFactor even = K::sum_line(split_index<2, 29>(0, k)),
                                    odd = K::sum_line(split_index<2, 29>(1, k));
            lines[i][j] = times(even, odd, sum_and_difference_of_pairs(X.lines[i][j]));
        });
    });
    const auto Y = signal29(V(x0 - K::mean * line0, K::middle * line29), lines);

    y[0] = x0 + line0;
    y[1] = plus_i<D>(Y[0].low(), Y[0].high());
    y[58] = minus_i<D>(Y[0].low(), Y[0].high());
    unroll<14>([&](auto i) {
        constexpr int m = 2 * i + 1, n = m + 1, a = powers<59, 29>[m], b = powers<59, 29>[n];
        const V c = lows(Y[m], Y[n]), s = highs(Y[m], Y[n]);
        y.store(plus_i<D>(c, s), a, b);
        y.store(minus_i<D>(c, s), 59 - a, 59 - b);
    });
}

}  // namespace
