#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// The other outputs are line 0 plus a cyclic convolution of the other lines in the order of the powers of 3. The
// transforms for it are 3 x 5 x 2 without twiddle factors. The real parts of the lines give the even lines of the
// convolution's spectrum, the imaginary parts the odd ones, side by side.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_31(const Input& X, Output y) {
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

    // The line of the kernel's spectrum that leaves i, j and k modulo 2, 3 and 5; the odd ones times -i.
    constexpr auto kernel = [](int i, int j, int k) consteval {
        const ComplexFactor line = Kernel<31, 3>::line(at<2, 15>(i, at<3, 5>(j, k)));
        return i == 0 ? line : ComplexFactor{line.im, -line.re};
    };

    // Back: the 2-point and the 3-point transforms of lines 4 and 3, and of line 0.
    const Complex<V> z0(lows(c1, c2), lows(s1, s2)), z1(re_c - im_s, re_s + im_c), z2(re_c + im_s, re_s - im_c);
    const Complex<V> p0 = times(kernel(0, 0, 4), kernel(1, 0, 4), kernel(0, 0, 3), kernel(1, 0, 3), z0);
    const Complex<V> p1 = times(kernel(0, 1, 4), kernel(1, 1, 4), kernel(0, 1, 3), kernel(1, 1, 3), z1);
    const Complex<V> p2 = times(kernel(0, 2, 4), kernel(1, 2, 4), kernel(0, 2, 3), kernel(1, 2, 3), z2);
    const auto dft2 = [](Complex<V> z) { return Complex<V>(sum_and_difference(z.re), sum_and_difference(z.im)); };
    const auto [a, b, c] = dft3<Direction::Forward>(dft2(p0), dft2(p2), dft2(p1));

    constexpr ComplexFactor k10 = kernel(0, 1, 0), k25 = kernel(1, 1, 0);
    const P p = difference_and_sum(P(add_to_first(Factors(-1.0 / 30, Kernel<31, 3>::middle) * sum.low(), X.re(0))));
    const P re10 = Factors(k10.re, k25.re) * sum.high() - Factors(k10.im, k25.im) * im_sum;
    const P im10 = Factors(k10.im, k25.im) * sum.high() + Factors(k10.re, k25.re) * im_sum;
    const P q = sum_and_difference(re10), turned = S<1, 3> * sum_and_difference(im10), m = minus_half(p, q);

    // And the 5-point transforms, the last two side by side.
    Mirrored<5, P> first;
    first.z0 = p + q;
    first.sum[1] = a.re.low(), first.sum[2] = a.re.high();
    first.difference[1] = a.im.low(), first.difference[2] = a.im.high();
    Mirrored<5, V> others;
    others.z0 = V(m - turned, m + turned);
    others.sum[1] = lows(b.re, c.re), others.sum[2] = highs(b.re, c.re);
    others.difference[1] = lows(b.im, c.im), others.difference[2] = highs(b.im, c.im);

    const auto write = [&](int n, P y0, V y12) __attribute__((always_inline)) {
        const int* power = &powers<31, 21>[6 * n];
        write_pair(y, power[0], 31 - power[0], y0);
        write_pair(y, power[10], 31 - power[10], y12.low());
        write_pair(y, power[20], 31 - power[20], y12.high());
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

}  // namespace kvtg
