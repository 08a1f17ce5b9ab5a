#pragma once

#include "dft_complex/convolution.h"
#include "dft_complex/length_16.h"

namespace kvtg {

// The convolution goes through two forward 16-point transforms. x_0 enters at line 0 and so reaches every output.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_17(Input32<is_aligned> x, Output32<is_aligned> y) {
    constexpr auto order = powers<17, 3>;
    const auto z = [&](int n) { return x.four(order[n], order[n + 1], order[n + 2], order[n + 3]); };
    const Complex32x4 x0 = {x.two(0), {_mm_set1_ps(-0.0f)}};
    const auto U = dft16<Direction::Forward>(z(0), z(4), z(8), z(12));
    const auto X =
        dft16<Direction::Forward>(x0 + times_lines<17, 3, 0, 1, 2, 3>(U[0]), times_lines<17, 3, 4, 5, 6, 7>(U[1]),
                                  times_lines<17, 3, 8, 9, 10, 11>(U[2]), times_lines<17, 3, 12, 13, 14, 15>(U[3]));
    y.store((U[0] + x0).low(), 0);
    unroll<4>([&](auto i) {
        constexpr int n = 4 * i + (D == Direction::Inverse ? 8 : 0);
        y.store(X[i], order[n], order[n + 1], order[n + 2], order[n + 3]);
    });
}

template <int k>
inline constexpr ComplexFactor kernel17 = Kernel<17, 3>::line(k);

// a plus, and a minus, the conjugate of b.
template <class V>
KVTG_INLINE Line<V> plus_conjugate(Line<V> a, Line<V> b) {
    return {a.re + b.re, a.im - b.im};
}

template <class V>
KVTG_INLINE Line<V> minus_conjugate(Line<V> a, Line<V> b) {
    return {a.re - b.re, a.im + b.im};
}

// a + exp(-2*pi*i/8)*b - i*c + exp(-6*pi*i/8)*d, conjugated, and a + exp(-6*pi*i/8)*b + i*c + exp(-2*pi*i/8)*d.
KVTG_INLINE std::array<Line<Complex64>, 2> odd_lines8(Complex64 a, Complex64 b, Complex64 c, Complex64 d) {
    const Complex64 minus = C<1, 8> * (b - d), plus = C<1, 8> * (b + d);
    return {{{a + minus, c + plus}, {a - minus, c - plus}}};
}

// The sums of x_k and x_(17-k) meet the cosines in a cyclic convolution of length 8, their differences the sines in a
// negacyclic one: the even and the odd lines of the 16-point spectrum.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_17(Input64<is_aligned> x, Output64<is_aligned> y) {
    constexpr double h = C<1, 8>, c = C<1, 16>, s = S<1, 16>;
    const Complex64 x0 = x[0];
    Complex64 a[8], b[8], cosine[8], sine[8];
    unroll<8>([&](auto n) {
        constexpr int k = powers<17, 3>[n];
        a[n] = x[k] + x[17 - k];
        b[n] = x[k] - x[17 - k];
    });

    // The even lines of the sums and the odd lines of the differences; dc and u, v, w are transforms of 8 points.
    const Complex64 a04 = a[0] + a[4], a15 = a[1] + a[5], a26 = a[2] + a[6], a37 = a[3] + a[7];
    const Complex64 a0246 = a04 + a26, a1357 = a15 + a37, dc = a0246 + a1357;
    const auto u = odd_lines8(a[0] - a[4], a[1] - a[5], a[2] - a[6], a[3] - a[7]);
    const auto v = odd_lines8(b[0], b[2], b[4], b[6]), w = odd_lines8(b[1], b[3], b[5], b[7]);
    const auto w1 = ComplexFactor{c, s} * w[0], w3 = ComplexFactor{s, -c} * w[1];
    y[0] = x0 + dc;

    // Times the kernel.
    const Complex64 line0 = x0 - 0.0625 * dc, line8 = Kernel<17, 3>::middle * (a0246 - a1357);
    const auto line1 = times_conjugate(kernel17<1>, v[0] + w1), line7 = kernel17<7> * (v[0] - w1);
    const auto line2 = times_conjugate(kernel17<2>, u[0]), line6 = kernel17<6> * u[1];
    const auto line3 = kernel17<3> * (v[1] + w3), line5 = times_conjugate(kernel17<5>, v[1] - w3);
    const auto line4 = times_conjugate(kernel17<4>, Line<Complex64>{a04 - a26, a15 - a37});

    // The way back. The sines take longer and come first.
    const auto p = minus_conjugate(line1, line7), q = minus_conjugate(line3, line5);
    sine[0] = p.im + q.im;
    sine[4] = q.re - p.re;
    sine[2] = h * ((p.im - q.im) - (p.re + q.re));
    sine[6] = -h * ((p.im - q.im) + (p.re + q.re));
    const auto r = plus_conjugate(line1, line7), t = plus_conjugate(line3, line5);
    sine[1] = c * (r.im - t.re) - s * (r.re - t.im);
    sine[5] = -c * (r.re - t.im) - s * (r.im - t.re);
    sine[3] = s * (r.im + t.re) - c * (r.re + t.im);
    sine[7] = -s * (r.re + t.im) - c * (r.im + t.re);

    const Complex64 plus = line0 + line8, minus = line0 - line8;
    const Complex64 even[4] = {plus + line4.re, minus + line4.im, plus - line4.re, minus - line4.im};
    const Complex64 re = line2.re - line6.re, im = line2.im + line6.im;
    const Complex64 turned[4] = {line2.re + line6.re, h * (im + re), line2.im - line6.im, h * (im - re)};
    unroll<4>([&](auto n) { cosine[n] = even[n] + turned[n], cosine[n + 4] = even[n] - turned[n]; });

    unroll<8>([&](auto n) { store_mirrored<D, 17>(y, 17 - powers<17, 3>[n], cosine[n], sine[n]); });
}

}  // namespace kvtg
