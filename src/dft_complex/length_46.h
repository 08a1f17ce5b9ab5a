#pragma once

#include "dft_complex/dft_23.h"
#include "dft_complex/splits_with_twiddles.h"

namespace {

// The 11-point transforms of x_k + x_(23-k), in front, and of x_k - x_(23-k), in the back: the even and the odd lines
// of the 22-point spectrum.
inline SumForm<11, Complex32x4> sum_form11_of_46(const Mirrored<11, Complex32x4>& z) {
    SumForm<11, Complex32x4> y;
    y.c[0] = total<2, 4, 3, 5, 1, 0>(z);
    unroll<5>([&](auto i) {
        constexpr int k = i + 1;
        y.c[k] = cosines<k, 2, 4, 3, 5, 1, 0>(z);
        y.s[k] = sines<k, 2, 4, 3, 5, 1>(z);
    });
    return y;
}

// As signal11 with Meet::Behind, but in single precision, and y_n has the real parts of line[k] times
// exp(2*pi*i*k*n/11).
inline std::array<Complex32x4, 11> single_signal11(Complex32x4 b, const std::array<Line<Complex32x4>, 6>& line) {
    using V = Complex32x4;
    using K = Kernel<11, 2, 2>;
    constexpr ComplexFactor K1 = K::line(1), K3 = K::line(3), K6 = K::line(6), K8 = K::line(8);
    const auto u = sum_form_sqrt5({line[1].re, line[2].re, line[4].re, line[3].re, line[5].re});
    const auto v = sum_form_sqrt5({line[1].im, -line[2].im, line[4].im, line[3].im, line[5].im});
    const auto line2 = K8 * u[1], line4 = K6 * u[2];
    const auto line3 = times_conjugate(K3, Line<V>{v.s[1], v.c[1]});
    const auto line1 = times_conjugate(K1, Line<V>{v.s[2], v.c[2]});
    const auto p = real_outputs(real_sums5(b - K::mean * u.c[0], line2, line4));
    const auto q = real_outputs(real_sums5(K::middle * v.c[0], line3, line1));
    std::array<V, 11> y{b + u.c[0]};
    unroll<10>([&](auto n) {
        constexpr int k = 11 - 2 * powers<11, 6>[n] % 11, m = n % 5;
        y[k] = n % 2 ? p[m] + q[m] : p[m] - q[m];
    });
    return y;
}

// 23 x 2 with twiddle factors: the 23-point transforms side by side.
template <Direction D>
void dft_complex_46(Input32 x, Output32 y) {
    using V = Complex32x4;
    using K = Kernel<23, 5>;
    const auto z = [&](int n) { return x.two(2 * n, 2 * n + 1); };
    V pairs[11];
    unroll<11>([&](auto n) {
        constexpr int k = powers<23, 9>[n];
        pairs[n] = {z(k) + z(23 - k), z(k) - z(23 - k)};
    });

    // The convolution: the sums meet the even lines of the kernel's spectrum and the differences the odd ones.
    const auto Z = sum_form11_of_46(Mirrored(pairs));
    std::array<Line<V>, 6> lines;
    unroll<5>([&](auto i) {
        constexpr int k = i + 1;
        constexpr ComplexFactor even = K::sum_line(2 * k), odd = K::sum_line(2 * k + 11);
        const auto line = times(even, odd, Z[k]);
        lines[k] = {plus_minus_i_fours(line.re), plus_minus_i_fours(line.im)};
    });
    const Complex32x2 line0 = Z.c[0].front(), line11 = Z.c[0].back();
    const auto Y = single_signal11(plus_minus_i_fours({z(0) - K::mean * line0, K::middle * line11}), lines);
    join_columns2<D, 23, [](int n) { return powers<23, 14>[split_index<2, 11>(0, n)]; }>(y, z(0) + line0, Y);
}

// 2 x 23 without twiddle factors: the 23-point transforms first. They meet in their cosine and sine sums.
template <Direction D>
void dft_complex_46(Input64 x, Output64 y) {
    Complex64x2 u[11], v[11];
    unroll<11>([&](auto n) {
        constexpr int k = 2 * powers<23, 12>[n], m = 46 - k;
        u[n] = plus_minus_pairs(x.twice(k), x.twice(m));
        v[n] = plus_minus_pairs(x.twice((k + 23) % 46), x.twice((m + 23) % 46));
    });
    const auto U = sums23<2, Line0::PairsFirst>(x[0], u), V = sums23<2, Line0::PairsFirst>(x[23], v);
    join_halves<D>(y, U, V);
}

}  // namespace
