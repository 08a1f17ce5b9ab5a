#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order 1, 2, 4, 8, 3, 6, ...
// of the powers of 2. The real parts give the even lines of its spectrum, the imaginary parts the odd ones; outputs n
// and 13-n are the sum and the difference of what these two give. The name of a pair tells the lines or outputs that it
// holds. common/real_inverse_13.h, the part of longer transforms, gives other signs of zeros.
template <class T, class Input, class Output>
void dft_real_inv_13(const Input& X, Output y) {
    using V = Pair<T>;
    constexpr auto k = Kernel<13, 7>::line;
    constexpr ComplexFactor k1 = k(1), k3 = k(3), k7 = k(7), k8 = k(8), k10 = k(10);
    constexpr double s = S<1, 3>;
    const V line1 = X.line(1), line2 = X.line(2), line3 = X.line(3);
    const V line4 = X.line(4), line5 = X.line(5), line6 = X.line(6);

    // The imaginary parts come first, as they take longer: twiddle factors, then a 3-point transform.
    const V im1_5 = seconds(line1, line5);
    const InDouble<V> im4_6 = seconds(line4, line6), im3_2 = seconds(line3, line2);
    const V c = s * exchanged(im3_2) + Factors(-0.5, 0.5) * im3_2, d = 0.5 * im4_6 + Factors(-s, s) * exchanged(im4_6);
    const V cd = c + d, g = minus_half(im1_5, conjugate(cd)), g_turned = s * exchanged(c - d);

    // Times the kernel's lines, and back. Here a pair is a line again.
    const V z1 = -k1 * plus_minus(cd, im1_5);
    const V z3 = -k3 * (g + g_turned);
    const V z5 = times_conjugate(k7, minus_plus(conjugate(g), g_turned));
    const V z = plus_minus(z5, z1), o = plus_half(z3, z), o_turned = s * exchanged(minus_plus(z1, z5));
    const V odd5_1 = minus_plus(conjugate(z3), z);
    const V odd2_3 = o + o_turned, odd6_4 = minus_plus(conjugate(o), o_turned);

    // The real parts: 2 x 3 without twiddle factors.
    const V x1_5 = firsts(line1, line5), x4_6 = firsts(line4, line6), x3_2 = firsts(line3, line2);
    const V sum = x4_6 + x3_2, total0_6 = sum_and_difference(x1_5 + sum);
    const V p = minus_half(x1_5, sum), q = s * (x4_6 - x3_2);
    const V a4_2 = sum_and_difference(p), b4_2 = sum_and_difference(exchanged(q));

    // Times the kernel's lines, and back.
    const V re4_2 = Factors(k8.re, k10.re) * a4_2 - Factors(k8.im, k10.im) * b4_2;
    const V im4_2 = Factors(s * k8.im, s * k10.im) * a4_2 + Factors(s * k8.re, s * k10.re) * b4_2;
    const V re0_6 = add_to_first(Factors(-1.0 / 12, Kernel<13, 7>::middle) * total0_6, X.re(0));
    const V e = minus_half(re0_6, re4_2);
    const V even5_1 = difference_and_sum(re0_6 + re4_2);
    const V even2_3 = difference_and_sum(plus_minus(e, im4_2)), even6_4 = difference_and_sum(minus_plus(e, im4_2));

    y[0] = total0_6.first() + X.re(0);
    write_pair(y, 5, 1, minus_plus(even5_1, odd5_1));
    write_pair(y, 8, 12, plus_minus(even5_1, odd5_1));
    write_pair(y, 2, 3, even2_3 - odd2_3);
    write_pair(y, 11, 10, even2_3 + odd2_3);
    write_pair(y, 6, 4, even6_4 - odd6_4);
    write_pair(y, 7, 9, even6_4 + odd6_4);
}

}  // namespace
