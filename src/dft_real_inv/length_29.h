#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// The other outputs are line 0 plus a cyclic convolution of the other lines in the order of the powers of 2. The
// transforms for it are 4 x 7 without twiddle factors, two side by side. Lines are formed as conjugates.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_29(const Input& X, Output y) {
    using V = Pair<T>;
    constexpr auto kernel = Kernel<29, 2>::line;

    // The 7-point transforms. The real parts give the even lines of the convolution's spectrum, those that leave 2 and
    // 0 modulo 4, the imaginary parts the odd ones.
    const SteppedLines<29, Input> lines{X, 0, 1};
    V re[7], im[7];
    unroll<7>([&](auto n) {
        const int* k = &powers<29, 2>[4 * n];
        const V a = lines.line(k[0]), b = lines.line(k[7]), c = lines.line(k[15]);
        re[n] = difference_and_sum(firsts(a, b)), im[n] = seconds(a, c);
    });
    const Mirrored<7, V> even(re), odd(im);
    const V line14_0 = total<0, 3, 1, 2>(even), line7 = total<0, 3, 1, 2>(odd);

    // Times the kernel's, and the 2-point transforms of the odd lines.
    constexpr ComplexFactor k7 = kernel(7);
    Mirrored<7, V> a, b;
    a.z0 = Factors(Kernel<29, 2>::middle, -1.0 / 28) * line14_0 + Pair<double>(-0.0, X.re(0));
    b.z0 = Factors(-k7.re, k7.re) * line7 + k7.im * exchanged(line7);
    unroll<3>([&](auto i) {
        constexpr int n = i + 1;
        constexpr ComplexFactor k0 = kernel(at<4, 7>(0, n)), k1 = kernel(at<4, 7>(1, n));
        constexpr ComplexFactor k2 = kernel(at<4, 7>(2, n)), k3 = kernel(at<4, 7>(3, n));
        const V c = cosines<n, 0, 3, 1, 2>(even), s = n == 1 ? sines<n, 2, 3, 1>(even) : sines<n, 3, 1, 2>(even);
        a.sum[n] = Factors(k2.re, k0.re) * c + Factors(k2.im, k0.im) * s;
        a.difference[n] = Factors(k2.re, k0.re) * s - Factors(k2.im, k0.im) * c;

        const V d = cosines<n, 0, 3, 1, 2>(odd), t = sines<n, 1, 3, 2>(odd);
        const V p = firsts(d, t), q = twiddled<at<4, 7>(1, n), 28>(seconds(d, t));
        const V line1 = times(k1.im, k1.re, p - q), line3 = times(k3.im, k3.re, p + q);
        const V sum = line1 + line3, difference = line1 - line3;
        b.sum[n] = second_and_first(difference, sum);
        b.difference[n] = first_and_second(difference, sum);
    });

    // And back. The transforms of the even lines have orders of their own.
    constexpr Terms line0{0, 0}, line1{1, 1}, line2_3{2, 3}, line3_2{3, 2}, line1_3{1, 3}, line3_1{3, 1};
    V even_outputs[7] = {total<Terms{2, 0}, line1_3, line3_1, Terms{0, 2}>(a)}, odd_outputs[7] = {total<0, 3, 1, 2>(b)};
    unroll<3>([&](auto i) {
        constexpr int n = i + 1;
        const V c = n == 3 ? cosines<n, Terms{2, 0}, line1_3, line3_1, Terms{0, 2}>(a)
                           : cosines<n, line0, line2_3, line1, line3_2>(a);
        const V s = n == 3 ? sines<n, Terms{2, 2}, line1_3, line3_1>(a) : sines<n, line2_3, line1, line3_2>(a);
        even_outputs[n] = c + s, even_outputs[7 - n] = c - s;
        const V d = cosines<n, 0, 3, 1, 2>(b), t = sines<n, 1, 3, 2>(b);
        odd_outputs[n] = minus_plus(d, t), odd_outputs[7 - n] = plus_minus(d, t);
    });
    y[0] = line14_0.second() + X.re(0);
    unroll<7>([&](auto n) {
        constexpr int k = powers<29, 15>[at<4, 7>(3, 4 * n)], m = powers<29, 15>[at<4, 7>(0, 4 * n)];
        const V common = minus_plus(exchanged(even_outputs[n]), even_outputs[n]);
        write_pair(y, k, m, common + odd_outputs[n]);
        write_pair(y, 29 - k, 29 - m, common - odd_outputs[n]);
    });
}

}  // namespace kvtg
