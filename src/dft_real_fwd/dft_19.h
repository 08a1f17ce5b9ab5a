// The 19-point transform that longer ones are made of.
#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// A 19-point transform of real values as a convolution, 2 x 9. V holds a pair for each transform: at first the sequence
// of every second power of 2, 1, 4, 16, ..., beside their negatives, then an even line of the spectrum beside an odd
// one, which give the real parts beside the imaginary parts. The result has one line of each two that are conjugates:
// those of the numbers 1, 2, 4, 6, 7, 9, 11, 14 and 16 times r.
template <int r, class V>
struct RealDft19 {
    V lines[19], sum;  // sum: all inputs but x0, beside anything

    template <class X0>
    RealDft19(X0 x0, const V (&z)[9]) {
        constexpr auto k = Kernel<19, 2, r>::line;
        constexpr ComplexFactor k2 = k(2), k6 = k(6), k8 = k(8), k14 = k(14);
        constexpr ComplexFactor k5 = k(5), k11 = k(11), k15 = k(15), k17 = k(17);
        constexpr double s = S<1, 3>;
        constexpr auto line = [](int n) { return n * r % 19; };

        // A line of the spectrum is a + i*b.
        const auto y = real_dft9(z);
        const V a0_9 = sum_and_difference(y.y0);
        const V a6_15 = sum_and_difference(y.y6.re), b6_15 = sum_and_difference(y.y6.im);
        const V a2_11 = sum_and_difference(y.y2.re), b2_11 = sum_and_difference(y.y2.im);
        const V a8_17 = sum_and_difference(y.y8.re), b8_17 = sum_and_difference(y.y8.im);
        const V a14_5 = sum_and_difference(y.y5.re), b14_5 = sum_and_difference(y.y5.im);
        const V a2_17 = first_and_second(a2_11, a8_17), b2_17 = first_and_second(b2_11, b8_17);
        const V a8_5 = first_and_second(a8_17, a14_5), b8_5 = first_and_second(b8_17, b14_5);
        const V a14_11 = first_and_second(a14_5, a2_11), b14_11 = first_and_second(b14_5, b2_11);

        // Times the kernel's: p is the real part of the even line and the imaginary part of the odd one, q the other
        // part.
        const V p0_9 = add_to_first(Factors(-1.0 / 18, Kernel<19, 2, r>::middle) * a0_9, x0);
        const V p6_15 = Factors(k6.re, k15.im) * a6_15 + Factors(-k6.im, k15.re) * b6_15;
        const V q6_15 = Factors(s * k6.im, s * k15.re) * a6_15 + Factors(s * k6.re, -s * k15.im) * b6_15;
        const V p2_17 = Factors(k2.re, k17.im) * a2_17 + Factors(-k2.im, k17.re) * b2_17;
        const V q2_17 = Factors(k2.im, k17.re) * a2_17 + Factors(k2.re, -k17.im) * b2_17;
        const V p8_5 = Factors(k8.re, k5.im) * a8_5 + Factors(-k8.im, k5.re) * b8_5;
        const V q8_5 = Factors(k8.im, k5.re) * a8_5 + Factors(k8.re, -k5.im) * b8_5;
        const V p14_11 = Factors(k14.re, k11.im) * a14_11 + Factors(-k14.im, k11.re) * b14_11;
        const V q14_11 = Factors(k14.im, k11.re) * a14_11 + Factors(k14.re, -k11.im) * b14_11;

        // Back, 3 x 3: 3-point transforms of the lines 0, 6, 15, 9 and of the others.
        const V h = minus_half(p0_9, p6_15), w0 = p0_9 + p6_15, w1 = h - q6_15, w2 = h + q6_15;
        const V p = p8_5 + p14_11, q = q8_5 + q14_11;
        const V g = minus_half(p2_17, p), g_turned = s * (q8_5 - q14_11), g1 = g - g_turned, g2 = g + g_turned;
        const V i = minus_half(q2_17, q), i_turned = s * (p8_5 - p14_11), i1 = i + i_turned, i2 = i - i_turned;

        // Twiddle factors, then 3-point transforms across them.
        const Factors c1(C<2, 9>, C<1, 18>), s1(S<2, 9>, S<1, 18>);
        const V t0 = p2_17 + p, t0_turned = s * (1.0 * q2_17 + q);  // the sum stays double
        const V t1 = c1 * g1 + s1 * i1, t1_turned = s * c1 * i1 - s * s1 * g1;
        const V t2 = C<1, 9> * g2 + S<1, 9> * i2, t2_turned = s * C<1, 9> * i2 - s * S<1, 9> * g2;
        const V m0 = minus_half(w0, t0), m1 = minus_half(w1, conjugate(t1)), m2 = minus_half(w2, t2);

        const V y0 = m0 - t0_turned, z0 = m0 + t0_turned;
        const V x1 = plus_minus(t1, w1), z1 = m1 + t1_turned;
        const V y1 = conjugate_difference(m1, t1_turned);
        const V x2 = w2 + t2, y2 = m2 - t2_turned, z2 = m2 + t2_turned;
        sum = a0_9;
        lines[line(1)] = w0 + t0;
        lines[line(2)] = first_and_second(x2, x1);
        lines[line(4)] = first_and_second(x1, x2);
        lines[line(6)] = first_and_second(z1, y2);
        lines[line(7)] = first_and_second(y0, z0);
        lines[line(9)] = first_and_second(y1, z2);
        lines[line(11)] = first_and_second(z0, y0);
        lines[line(14)] = first_and_second(y2, y1);
        lines[line(16)] = first_and_second(z2, z1);
    }
};

}  // namespace
