#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Lines 1 to 18 are x_0 plus a cyclic convolution of the inputs in the order 1, 2, 4, 8, 16, 13, ... of the powers
// of 2. The even lines of its spectrum give the real parts and the odd ones the imaginary parts, side by side. Where
// there are several transforms, RealDft19 has these side by side as well.
template <class T, class Output>
void dft_real_fwd_19(const RealInput<T, 19>& x, Output& X) {
    using V = Pair<T>;
    constexpr auto k = Kernel<19, 2>::line;
    constexpr ComplexFactor k2 = k(2), k6 = k(6), k8 = k(8), k14 = k(14);
    constexpr ComplexFactor k11 = k(11), k13 = k(13), k15 = k(15), k17 = k(17);
    constexpr double s = S<1, 3>;

    // The spectrum of the inputs, 2 x 9 without twiddle factors: a line is a + i*b.
    V z[9];
    unroll<9>([&](auto j) {
        constexpr int n = powers<19, 4>[j];
        z[j] = {x[n], x[19 - n]};
    });
    const auto y = real_dft9(z);
    const V a0_9 = sum_and_difference(y.y0), a6_15 = sum_and_difference(y.y6.re), b6_15 = sum_and_difference(y.y6.im);
    const V a2_11 = sum_and_difference(y.y2.re), b2_11 = sum_and_difference(y.y2.im);
    const V a8_17 = sum_and_difference(y.y8.re), b8_17 = sum_and_difference(y.y8.im);
    const V a14_13 = sum_and_difference(y.y5.re), b14_13 = plus_minus(y.y5.im, exchanged(y.y5.im));
    const V a2_17 = first_and_second(a2_11, a8_17), b2_17 = first_and_second(b2_11, b8_17);
    const V a8_13 = first_and_second(a8_17, a14_13), b8_13 = first_and_second(b8_17, b14_13);
    const V a14_11 = first_and_second(a14_13, a2_11), b14_11 = first_and_second(b14_13, b2_11);

    // Times the kernel's: p is the real part of the even line and the imaginary part of the odd one, q the other part,
    // both with the signs that suit the way back.
    const V p0 = add_to_first(Factors(-1.0 / 18, -Kernel<19, 2>::middle) * a0_9, x[0]);
    const V p6_15 = Factors(-k6.re, k15.im) * a6_15 + Factors(k6.im, k15.re) * b6_15;
    const V q6_15 = Factors(s * k6.im, -s * k15.re) * a6_15 + Factors(s * k6.re, s * k15.im) * b6_15;
    const V p2_17 = Factors(k2.re, k17.im) * a2_17 + Factors(-k2.im, k17.re) * b2_17;
    const V q2_17 = Factors(k2.im, k17.re) * a2_17 + Factors(k2.re, -k17.im) * b2_17;
    const V p8_13 = Factors(k8.re, k13.im) * a8_13 + Factors(-k8.im, k13.re) * b8_13;
    const V q8_13 = Factors(k8.im, -k13.re) * a8_13 + Factors(k8.re, k13.im) * b8_13;
    const V p14_11 = Factors(k14.re, -k11.im) * a14_11 + Factors(-k14.im, -k11.re) * b14_11;
    const V q14_11 = Factors(-k14.im, -k11.re) * a14_11 + Factors(-k14.re, k11.im) * b14_11;

    // Back, 3 x 3: 3-point transforms of the lines 0, 6, 15, 9 and of the others.
    const V h = plus_half(p0, p6_15);
    const V w0 = conjugate_difference(p0, p6_15);
    const V w1 = conjugate_difference(h, q6_15), w2 = h + q6_15;

    const V p = plus_minus(p8_13, p14_11), q = q8_13 - q14_11;
    const V g = minus_half(p2_17, p), g_turned = s * (q8_13 + q14_11);
    const V i = minus_half(q2_17, q), i_turned = s * minus_plus(p8_13, p14_11);
    const V g1 = g - g_turned, i1 = i_turned + i, g2 = g + g_turned, i2 = i - i_turned;

    // Twiddle factors, then 3-point transforms across them.
    const V t0 = p2_17 + p, t0_turned = s * (Pair<double>(q2_17) + q);  // the sum stays double
    const V t1 = Factors(C<2, 9>, -C<4, 9>) * g1 + Factors(S<2, 9>, S<4, 9>) * i1;
    const V t1_turned = Factors(s * C<2, 9>, -s * C<4, 9>) * i1 - Factors(s * S<2, 9>, s * S<4, 9>) * g1;
    const V t2 = C<1, 9> * g2 + S<1, 9> * i2, t2_turned = s * C<1, 9> * i2 - s * S<1, 9> * g2;
    const V m0 = minus_half(w0, t0), m1 = minus_plus_half(w1, t1), m2 = minus_plus_half(w2, t2);

    X.re(0) = a0_9.first() + x[0];
    const V re4_im2 = plus_minus(t1, w1), re2_im4 = plus_minus(t2, w2);
    const V re6_im3 = m1 + t1_turned, re3_im6 = m2 + t2_turned;
    const V re9_im5 = conjugate_difference(m1, t1_turned);
    const V re5_im9 = conjugate_difference(m2, t2_turned);
    write_line(X, 1, w0 + t0);
    write_line(X, 2, first_and_second(re2_im4, re4_im2));
    write_conjugate(X, 3, first_and_second(re3_im6, re6_im3));
    write_line(X, 4, first_and_second(re4_im2, re2_im4));
    write_conjugate(X, 5, first_and_second(re5_im9, re9_im5));
    write_conjugate(X, 6, first_and_second(re6_im3, re3_im6));
    write_line(X, 7, minus_plus(m0, t0_turned));
    write_conjugate(X, 8, plus_minus(m0, t0_turned));
    write_line(X, 9, first_and_second(re9_im5, re5_im9));
}

}  // namespace
