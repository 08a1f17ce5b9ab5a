#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 3. The
// transforms for it are 3 x 5 x 2 without twiddle factors. The real parts of the lines give the even lines of the
// convolution's spectrum, the imaginary parts the odd ones, side by side.
template <class T, class Input, class Output>
void dft_real_inv_31(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;

    // Forth: the 3-point transforms, of which lines 0 and 1 are needed. Real parts are in z, imaginary parts in w.
    V z[5];
    P w[5];
    unroll<5>([&](auto n) {
        const auto line = [&](int i) { return X.line(powers<31, 3>[(10 * i + 6 * n) % 30]); };
        const P sum = line(1) + line(2);
        z[n] = V(line(0) + sum, minus_half(line(0), sum)), w[n] = S<1, 3> * (line(2) - line(1));
    });

    // The 5-point transforms: line 0, and lines 4 and 3, which are c + i*s, side by side.
    const Mirrored<5, V> re(z);
    const Mirrored<5, P> im(w);
    const V sum = total<0, 2, 1>(re), c1 = cosines<1, 0, 2, 1>(re), c2 = cosines<2, 0, 2, 1>(re);
    const V s1 = sines<1, 1, 2>(re), s2 = sines<2, 1, 2>(re), re_c = highs(c1, c2), re_s = highs(s1, s2);
    const P im_sum = total<0, 2, 1>(im);
    const V im_c(cosines<1, 0, 2, 1>(im), cosines<2, Terms{0, 0}, Terms{1, 2}, Terms{2, 1}>(im));
    const V im_s(sines<1, 1, 2>(im), sines<2, 1, 2>(im));

    // Back: the 2-point and the 3-point transforms of lines 4 and 3, and of line 0.
    Complex<V> products[3] = {{lows(c1, c2), lows(s1, s2)}, {re_c - im_s, re_s + im_c}, {re_c + im_s, re_s - im_c}};
    unroll<3>([&](auto j) {
        products[j] = times(real_kernel_31(0, j, 4), real_kernel_31(1, j, 4), real_kernel_31(0, j, 3),
                            real_kernel_31(1, j, 3), products[j]);
        products[j] = {sum_and_difference(products[j].re), sum_and_difference(products[j].im)};
    });
    const auto [a, b, c] = dft3<Direction::Forward>(products[0], products[2], products[1]);

    constexpr ComplexFactor k10 = real_kernel_31(0, 1, 0), k25 = real_kernel_31(1, 1, 0);
    const P p = difference_and_sum(P(add_to_first(Factors(-1.0 / 30, -Kernel<31, 3>::middle) * sum.low(), X.re(0))));
    const P re10 = Factors(k10.re, k25.re) * sum.high() - Factors(k10.im, k25.im) * im_sum;
    const P im10 = Factors(k10.im, k25.im) * sum.high() + Factors(k10.re, k25.re) * im_sum;
    const P q = sum_and_difference(re10), turned = S<1, 3> * sum_and_difference(im10), m = minus_half(p, q);

    // And the 5-point transforms, the last two side by side.
    const Mirrored<5, P> first(p + q, Complex(a.re.low(), a.im.low()), Complex(a.re.high(), a.im.high()));
    const Mirrored<5, V> others(V(m - turned, m + turned), Complex(lows(b.re, c.re), lows(b.im, c.im)),
                                Complex(highs(b.re, c.re), highs(b.im, c.im)));

    const auto write = [&](int n, P y0, V y12) {
        const int* power = &powers<31, 21>[6 * n];
        write_pair(y, power[0], 31 - power[0], y0);
        write_pairs(y, power[10], 31 - power[10], power[20], 31 - power[20], y12);
    };
    y[0] = sum.low().first() + X.re(0);
    write(0, total<0, 1, 2>(first), total<0, 1, 2>(others));
    unroll<2>([&](auto i) {
        constexpr int n = i + 1;
        const P c = cosines<n, 0, 1, 2>(first), s = sines<n, 1, 2>(first);
        const V d = cosines<n, 0, 1, 2>(others), t = sines<n, 1, 2>(others);
        write(n, c + s, d + t);
        write(5 - n, c - s, d - t);
    });
}

}  // namespace
