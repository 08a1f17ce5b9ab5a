#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/length_16.h"

namespace kvtg {

// The spectrum of 16 values as an intermediate result. A line is [a, b]: line 5 is a + i*b, the others are a - i*b.
template <class T>
struct Lines16 {
    T real[9];
    Pair<T> line[8];

    KVTG_INLINE T& re(int k) { return real[k]; }
};

template <class T>
KVTG_INLINE void write_line(Lines16<T>& X, int k, Pair<T> line) {
    X.line[k] = line;
}
template <class T>
KVTG_INLINE void write_conjugate(Lines16<T>& X, int k, Pair<T> line) {
    X.line[k] = line;
}

// The other lines are x_0 plus a cyclic convolution of the inputs in the order 1, 3, 9, 10, 13, ... of the powers of 3.
// The name of a pair tells the lines that it holds.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_17(const T (&x)[17], Output&& X) {
    using V = Pair<T>;
    constexpr auto k = Kernel<17, 3>::line;
    constexpr ComplexFactor k1 = k(1), k2 = k(2), k3 = k(3), k4 = k(4), k5 = k(5), k6 = k(6), k7 = k(7);

    Lines16<T> lines;
    dft_real_fwd_16<T>({x[1], x[3], x[9], x[10], x[13], x[5], x[15], x[11],
                        x[16], x[14], x[8], x[7], x[4], x[12], x[2], x[6]}, lines);
    const auto& [a, z] = lines;

    // Times the kernel's. The even lines give the real parts.
    const V p0_8 = add_to_first(Factors(-1.0 / 16, Kernel<17, 3>::middle) * V(a[0], a[8]), x[0]);
    const V y2 = k2.re * z[2] + Factors(k2.im, -k2.im) * exchanged(z[2]);
    const V y4 = Factors(k4.re, -k4.re) * z[4] + k4.im * exchanged(z[4]);
    const V y6 = Factors(k6.re, -k6.re) * z[6] + k6.im * exchanged(z[6]);

    const V p = sum_and_difference(p0_8), plus = p + y4, minus = p - y4, sum = y2 + y6;
    const V uv = C<1, 8> * (first_and_second(y2, y6) - first_and_second(y6, y2));
    const V turned = plus_minus(uv, exchanged(uv));
    const V even = firsts(plus, minus), odd = seconds(plus, minus);
    const V re1_2 = even + sum, re4_8 = even - sum, re3_7 = odd + turned, re5_6 = odd - turned;

    // The odd lines give the imaginary parts.
    const V y1 = Factors(k1.im, -k1.im) * z[1] - k1.re * exchanged(z[1]);
    const V y3 = Factors(-k3.im, k3.im) * z[3] + k3.re * exchanged(z[3]);
    const V y5 = k5.im * z[5] + Factors(k5.re, -k5.re) * exchanged(z[5]);
    const V y7 = k7.im * z[7] + Factors(-k7.re, k7.re) * exchanged(z[7]);

    const V y17 = y1 + y7, y53 = minus_plus(y5, y3), im1_4 = y17 + y53;
    const V vu = C<1, 8> * (y17 - y53), im2_8 = minus_plus(exchanged(vu), vu);

    const V pr = y1 - y7, qt = exchanged(plus_minus(y5, y3));
    const V g = plus_minus(pr, qt), h = minus_plus(pr, qt);
    constexpr double c = C<1, 16>, s = S<1, 16>;
    const Pair<double> im3_5 = c * g + Factors(s, -s) * exchanged(g), im7_6 = s * h + Factors(c, -c) * exchanged(h);

    X.re(0) = a[0] + x[0];
    write_line(X, 1, firsts(re1_2, im1_4));
    write_conjugate(X, 2, second_and_first(re1_2, im2_8));
    write_line(X, 3, firsts(Pair<double>(re3_7), im3_5));
    write_conjugate(X, 4, first_and_second(re4_8, im1_4));
    write_line(X, 5, first_and_second(Pair<double>(re5_6), im3_5));
    write_conjugate(X, 6, seconds(Pair<double>(re5_6), im7_6));
    write_conjugate(X, 7, second_and_first(Pair<double>(re3_7), im7_6));
    write_conjugate(X, 8, seconds(re4_8, im2_8));
}

}  // namespace kvtg
