#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Lines 1 to 30 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 3. The transforms for
// it are 2 x 3 x 5 without twiddle factors. The even lines of the spectrum, times the kernel's, give the real parts of
// the result, and the odd ones the imaginary parts, side by side.
template <class T, class Output>
void dft_real_fwd_31(const RealInput<T, 31>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;

    // Forth: the 3-point transforms, of which lines 0 and 1 are needed, and the 2-point ones across them. Real parts
    // are in z, imaginary parts in w, negated.
    V z[5];
    P w[5];
    unroll<5>([&](auto n) {
        const auto input = [&](int i) {
            const int r = powers<31, 3>[(10 * i + 6 * n) % 30];
            return P(x[r], x[31 - r]);
        };
        const auto [line0, line1] = real_dft3(input(0), input(1), input(2));
        z[n] = sum_and_difference(V(line0, line1.re)), w[n] = sum_and_difference(line1.im);
    });

    // The 5-point transforms: line 0, and lines 4 and 3, which are c + i*s, side by side.
    const Mirrored<5, V> re(z);
    const Mirrored<5, P> im(w);
    const V sum = total<0, 1, 2>(re), c1 = cosines<1, 0, 1, 2>(re), c2 = cosines<2, 0, 1, 2>(re);
    const V s1 = sines<1, 1, 2>(re), s2 = sines<2, 1, 2>(re), re_c = highs(c1, c2), re_s = highs(s1, s2);
    const P im_sum = total<0, 1, 2>(im);
    const V im_c(cosines<1, 0, 2, 1>(im), cosines<2, 0, 1, 2>(im)), im_s(sines<1, 1, 2>(im), sines<2, 1, 2>(im));

    // Back: the 3-point transforms of lines 4 and 3, and of line 0.
    Complex<V> y[3] = {{lows(c1, c2), lows(s1, s2)}, {re_c + im_s, re_s - im_c}, {re_c - im_s, re_s + im_c}};
    unroll<3>([&](auto j) {
        y[j] = times(real_kernel_31(0, j, 4), real_kernel_31(1, j, 4), real_kernel_31(0, j, 3), real_kernel_31(1, j, 3),
                     y[j]);
    });
    const auto [a, b, c] = dft3<Direction::Inverse>(y[0], y[1], y[2]);

    constexpr double h = S<1, 3>;
    constexpr ComplexFactor k10 = real_kernel_31(0, 1, 0), k25 = real_kernel_31(1, 1, 0);
    const P p = add_to_first(Factors(-1.0 / 30, Kernel<31, 3>::middle) * sum.low(), x[0]);
    const P q = Factors(k10.re, k25.re) * sum.high() + Factors(k10.im, k25.im) * im_sum, m = minus_half(p, q);
    const P turned = Factors(h * k10.im, h * k25.im) * sum.high() - Factors(h * k10.re, h * k25.re) * im_sum;

    // And the 5-point transforms, the last two side by side. They give real and imaginary parts as neighbours.
    const Mirrored<5, P> first(p + q, Complex(a.re.low(), a.im.low()), Complex(a.re.high(), a.im.high()));
    const Mirrored<5, V> others(V(m - turned, m + turned), Complex(lows(b.re, c.re), lows(b.im, c.im)),
                                Complex(highs(b.re, c.re), highs(b.im, c.im)));

    const auto write = [&](int n, P y0, V y12) {
        const int* line = &powers<31, 21>[6 * n];
        write_any_line<31>(X, line[0], y0);
        write_two_lines<31>(X, line[10], line[20], y12);
    };
    X.re(0) = sum.low().first() + x[0];
    write(0, total<0, 1, 2>(first), total<0, 1, 2>(others));
    {
        const P c = cosines<1, 0, 1, 2>(first), s = sines<1, 1, 2>(first);
        const V d = cosines<1, 0, 1, 2>(others), t = sines<1, 1, 2>(others);
        write(1, c + s, d + t);
        write(4, c - s, d - t);
    }
    {
        const P c = cosines<2, Terms{0, 0}, Terms{1, 2}, Terms{2, 1}>(first), s = sines<2, 1, 2>(first);
        const V d = cosines<2, 0, 1, 2>(others), t = sines<2, 1, 2>(others);
        write(2, c + s, d + t);
        write(3, c - s, d - t);
    }
}

}  // namespace
