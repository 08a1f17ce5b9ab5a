#pragma once

#include "dft_complex/convolution.h"

namespace kvtg {

// 4 x 4 on pairs of neighbours: the columns x_j, x_(j+4), x_(j+8), x_(j+12), two side by side, then the rows.
KVTG_INLINE std::array<Complex32x2, 8> dft16(const std::array<Complex32x2, 8>& x) {
    constexpr Direction D = Direction::Forward;
    const auto p = dft4<D>(x[0], x[2], x[4], x[6]), q = dft4<D>(x[1], x[3], x[5], x[7]);
    const auto Y = dft4<D>(firsts(p[0], p[1]), twiddled<D, 16, 0, 1>(seconds(p[0], p[1])),
                           twiddled<D, 16, 0, 2>(firsts(q[0], q[1])), twiddled<D, 16, 0, 3>(seconds(q[0], q[1])));
    const auto Z = dft4<D>(firsts(p[2], p[3]), twiddled<D, 16, 2, 3>(seconds(p[2], p[3])),
                           twiddled<D, 16, 4, 6>(firsts(q[2], q[3])), twiddled<D, 16, 6, 9>(seconds(q[2], q[3])));
    return {Y[0], Z[0], Y[1], Z[1], Y[2], Z[2], Y[3], Z[3]};
}

// The convolution goes through two forward 16-point transforms. x_0 enters at line 0 and so reaches every output.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_17(Input32<is_aligned> x, Output32<is_aligned> y) {
    const Complex32x2 x0 = x.two(0);
    std::array<Complex32x2, 8> u, P;
    unroll<8>([&](auto n) { u[n] = x.two(powers<17, 3>[2 * n], powers<17, 3>[2 * n + 1]); });
    const auto U = dft16(u);
    unroll<8>([&](auto k) { P[k] = times_lines<17, 3, -2 * k, -2 * k - 1>(U[k]); });
    P[0] = P[0] + x0;
    const auto Y = dft16(P);
    y.store(U[0] + x0, 0);
    unroll<8>([&](auto n) {
        constexpr int first = 2 * n + (D == Direction::Inverse ? 8 : 0);
        y.store(Y[n], powers<17, 3>[first], powers<17, 3>[first + 1]);
    });
}

// The lines of the spectrum of w_17^(3^j), doubled: each stands for its conjugate line as well.
template <int k>
inline constexpr Factor kernel17 = {2 * rounded(rader_line(17, 3, -k).re), 2 * rounded(rader_line(17, 3, -k).im)};

KVTG_INLINE Line<Complex64> conjugate(Line<Complex64> a) { return {a.re, {-a.im.both}}; }

// a + exp(-2*pi*i/8)*b - i*c + exp(-6*pi*i/8)*d, conjugated, and a + exp(-6*pi*i/8)*b + i*c + exp(-2*pi*i/8)*d.
KVTG_INLINE std::array<Line<Complex64>, 2> odd_lines8(Complex64 a, Complex64 b, Complex64 c, Complex64 d) {
    const Complex64 minus = C<1, 8> * (b - d), plus = C<1, 8> * (b + d);
    return {{{a + minus, c + plus}, {a - minus, c - plus}}};
}

// The sums of x_k and x_(17-k) meet the cosines in a cyclic convolution of length 8, their differences the sines in a
// negacyclic one: the even and the odd lines of the 16-point spectrum.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_17(const Complex64 (&x)[17], Output64<is_aligned> y) {
    constexpr double h = C<1, 8>, c = C<1, 16>, s = S<1, 16>;
    Complex64 a[8], b[8], cosine[8], sine[8];
    unroll<8>([&](auto n) {
        constexpr int k = powers<17, 3>[n];
        a[n] = x[k] + x[17 - k];
        b[n] = x[k] - x[17 - k];
    });

    {
        const Complex64 a04 = a[0] + a[4], a15 = a[1] + a[5], a26 = a[2] + a[6], a37 = a[3] + a[7];
        const Complex64 a0246 = a04 + a26, a1357 = a15 + a37, dc = a0246 + a1357;
        const auto odd = odd_lines8(a[0] - a[4], a[1] - a[5], a[2] - a[6], a[3] - a[7]);
        y[0] = x[0] + dc;

        const Complex64 line0 = x[0] - 0.0625 * dc, line8 = rounded(exact_sqrt(17) / 16) * (a0246 - a1357);
        const auto line2 = times_conjugate(kernel17<2>, odd[0]), line6 = kernel17<6> * odd[1];
        const auto line4 = times_conjugate(kernel17<4>, Line<Complex64>{a04 - a26, a15 - a37});

        const Complex64 plus = line0 + line8, minus = line0 - line8;
        const Complex64 even[4] = {plus + line4.re, minus + line4.im, plus - line4.re, minus - line4.im};
        const Complex64 re = line2.re - line6.re, im = line2.im + line6.im;
        const Complex64 turned[4] = {line2.re + line6.re, h * (im + re), line2.im - line6.im, h * (im - re)};
        unroll<4>([&](auto n) { cosine[n] = even[n] + turned[n], cosine[n + 4] = even[n] - turned[n]; });
    }
    {
        const auto v = odd_lines8(b[0], b[2], b[4], b[6]), w = odd_lines8(b[1], b[3], b[5], b[7]);
        const auto w1 = Factor{c, s} * w[0], w3 = Factor{s, -c} * w[1];
        const auto line1 = times_conjugate(kernel17<1>, v[0] + w1), line7 = kernel17<7> * (v[0] - w1);
        const auto line3 = kernel17<3> * (v[1] + w3), line5 = times_conjugate(kernel17<5>, v[1] - w3);

        const auto p = line1 - conjugate(line7), q = line3 - conjugate(line5);
        sine[0] = p.im + q.im;
        sine[4] = q.re - p.re;
        sine[2] = h * ((p.im - q.im) - (p.re + q.re));
        sine[6] = -h * ((p.im - q.im) + (p.re + q.re));
        const auto r = line1 + conjugate(line7), t = line3 + conjugate(line5);
        sine[1] = c * (r.im - t.re) - s * (r.re - t.im);
        sine[5] = -c * (r.re - t.im) - s * (r.im - t.re);
        sine[3] = s * (r.im + t.re) - c * (r.re + t.im);
        sine[7] = -s * (r.re + t.im) - c * (r.im + t.re);
    }
    unroll<8>([&](auto n) {
        constexpr int k = powers<17, 3>[n];
        y[k] = plus_i<D>(cosine[n], sine[n]);
        y[17 - k] = minus_i<D>(cosine[n], sine[n]);
    });
}

}  // namespace kvtg
