#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/dft_16.h"

namespace {

// The spectrum of 16 values as an intermediate result. A line is [a, b]: line 5 is a + i*b, the others are a - i*b.
template <class T>
struct Lines16 {
    T real[9];
    Pair<T> line[8];

    T& re(int k) { return real[k]; }
};

template <class T>
void write_line(Lines16<T>& X, int k, Pair<T> line) {
    X.line[k] = line;
}
template <class T>
void write_conjugate(Lines16<T>& X, int k, Pair<T> line) {
    X.line[k] = line;
}

// Lines 1 to 16 are x_0 plus a cyclic convolution of the inputs in the order 1, 3, 9, 10, 13, ... of the powers of 3.
// The values side by side belong to a single transform: the name of a pair tells the lines that it holds, some of them
// as their conjugates. Where there are several, RealDft17 has these side by side.
template <class T, class Output>
void dft_real_fwd_17(const RealInput<T, 17>& x, Output& X) {
    using V = Pair<T>;
    constexpr auto k = Kernel<17, 3>::line;
    constexpr ComplexFactor k1 = k(1), k2 = k(2), k3 = k(3), k4 = k(4), k5 = k(5), k6 = k(6), k7 = k(7);

    V sequence[8];
    Lines16<T> lines;
    unroll<8>([&](auto i) { sequence[i] = {x[powers<17, 3>[2 * i]], x[powers<17, 3>[2 * i + 1]]}; });
    dft_real_fwd_16(sequence, lines);
    const auto& [a, z] = lines;

    // A line [a, b] times a factor: `straight` meets [a, b] and `crossed` [b, a].
    const auto product = [](Factors straight, Factors crossed, Pair<double> line) {
        return straight * line + crossed * exchanged(line);
    };

    // Times the kernel's. The even lines give the real parts.
    const V p0_8 = add_to_first(Factors(-1.0 / 16, Kernel<17, 3>::middle) * V(a[0], a[8]), x[0]);
    const V y2 = product({k2.re, k2.re}, {k2.im, -k2.im}, z[2]);
    const V y4 = product({k4.re, -k4.re}, {k4.im, k4.im}, z[4]);
    const V y6 = product({k6.re, -k6.re}, {k6.im, k6.im}, z[6]);

    const V p = sum_and_difference(p0_8), plus = p + y4, minus = p - y4, sum = y2 + y6;
    const V uv = C<1, 8> * conjugate_difference(y2, y6);
    const V turned = plus_minus(uv, exchanged(uv));
    const V even = firsts(plus, minus), odd = seconds(plus, minus);
    const V re1_2 = even + sum, re4_8 = even - sum, re3_7 = odd + turned, re5_6 = odd - turned;

    // The odd lines give the imaginary parts.
    const V y1 = product({k1.im, -k1.im}, {-k1.re, -k1.re}, z[1]);
    const V y3 = product({-k3.im, k3.im}, {k3.re, k3.re}, z[3]);
    const V y5 = product({k5.im, k5.im}, {k5.re, -k5.re}, z[5]);
    const V y7 = product({k7.im, k7.im}, {-k7.re, k7.re}, z[7]);

    const V y17 = y1 + y7, y53 = minus_plus(y5, y3), im1_4 = y17 + y53;
    const V vu = C<1, 8> * (y17 - y53), im8_2 = plus_minus(vu, exchanged(vu));

    const V pr = y1 - y7, qt = exchanged(plus_minus(y5, y3));
    const V g = plus_minus(pr, qt), h = minus_plus(pr, qt);
    constexpr double c = C<1, 16>, s = S<1, 16>;
    const Pair<double> im3_5 = product({c, c}, {s, -s}, g), im7_6 = product({s, s}, {c, -c}, h);

    X.re(0) = a[0] + x[0];
    write_two_lines<17>(X, 1, 15, re1_2, im1_4, im8_2);
    write_two_lines<17>(X, 9, 13, exchanged(re4_8), im8_2, im1_4);
    write_two_lines<17>(X, 3, 5, firsts(re3_7, re5_6), im3_5, im3_5);
    write_two_lines<17>(X, 10, 11, seconds(re3_7, re5_6), im7_6, im7_6);
}

}  // namespace
