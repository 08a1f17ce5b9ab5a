#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Lines 1 to 12 are x_0 plus a cyclic convolution of the inputs in the order 1, 2, 4, 8, 3, ... of the powers of 2.
// The values side by side belong to a single transform. Where there are several, common/real_dft_13.h has these side by
// side.
template <class T, class Output>
void dft_real_fwd_13(const RealInput<T, 13>& x, Output& X) {
    using V = Pair<T>;
    constexpr auto k = Kernel<13, 2>::line;
    constexpr ComplexFactor k1 = k(1), k4 = k(4), k7 = k(7), k9 = k(9), k10 = k(10);
    constexpr double s = S<1, 3>;

    // The spectrum of the inputs, 4 x 3 without twiddle factors, two transforms at once. Lines 1, 7 and 10 are a + i*b,
    // 4 and 9 are a - i*b.
    const auto [t01, z01] = real_dft3(Pair(x[1], x[8]), Pair(x[3], x[11]), Pair(x[9], x[7]));
    const auto [t23, z23] = real_dft3(Pair(x[12], x[5]), Pair(x[10], x[2]), Pair(x[4], x[6]));
    const V line0_6 = sum_and_difference(t01 + t23), line9 = t01 - t23;
    const V re = z01.re + z23.re, im = z01.im + z23.im;
    const V a4_10 = sum_and_difference(re), b4_10 = plus_minus(im, exchanged(im));
    const V re_difference = z01.re - z23.re, im_difference = exchanged(z23.im - z01.im);
    const V re1_im7 = re_difference + im_difference;
    const V re7_im1 = conjugate_difference(re_difference, im_difference);

    // Times the kernel's. The even lines give the real parts.
    const V p0_6 = add_to_first(Factors(-1.0 / 12, Kernel<13, 2>::middle) * line0_6, x[0]);
    const V re4_10 = Factors(k4.re, k10.re) * a4_10 + Factors(k4.im, -k10.im) * b4_10;
    const V im4_10 = Factors(k4.im, -k10.im) * a4_10 - Factors(k4.re, k10.re) * b4_10;
    const V sums = sum_and_difference(re4_10), p01 = sum_and_difference(p0_6);
    const V g = minus_half(p01, sums), g_turned = s * difference_and_sum(im4_10);
    const V re1_5 = p01 + sums, re3_2 = g + g_turned, re4_6 = g - g_turned;

    // The odd lines give the imaginary parts. The name of a pair tells the lines that it holds, some of them as their
    // conjugates.
    const Pair<double> a = re1_im7, b = re7_im1, c = line9;
    const V y1_7 = Factors(k1.im, k7.im) * a + Factors(k1.re, -k7.re) * exchanged(b);
    const V y7_1 = Factors(k7.im, -k1.im) * b + Factors(k7.re, k1.re) * exchanged(a);
    const V y9 = Factors(k9.im, -k9.im) * c - k9.re * exchanged(c);
    const V p = minus_plus(y1_7, y7_1), q = plus_minus(y1_7, y7_1), turned = s * exchanged(q);
    const Pair<double> w = p;
    const V h = Factors(s, s * 0.5) * firsts(w, w) + Factors(-0.5, s * s) * seconds(w, w);
    const V sum_h = firsts(q, h), m = minus_plus_half(y9, sum_h), m_turned = first_and_second(turned, h);
    const V im1_2 = plus_minus(sum_h, y9), im3_6 = m + m_turned;
    const V im4_5 = conjugate_difference(m, m_turned);

    X.re(0) = line0_6.first() + x[0];
    write_two_lines<13>(X, 1, 5, re1_5, im1_2, im4_5);
    write_two_lines<13>(X, 3, 2, re3_2, im3_6, im1_2);
    write_two_lines<13>(X, 9, 7, re4_6, im4_5, im3_6);
}

}  // namespace
