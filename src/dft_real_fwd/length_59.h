#pragma once

#include "dft_real_fwd/length_58.h"

namespace kvtg {

// The orders in which the last 7-point transforms add up, those of the even and of the odd lines, for the outputs 1
// to 3.
struct Orders59 {
    std::array<Terms, 4> cosines_a;
    std::array<Terms, 3> sines_a;
    std::array<Terms, 4> cosines_b;
    std::array<Terms, 3> sines_b;
};
inline constexpr Orders59 orders_59[3] = {
    {{{{0, 0}, {3, 2, 1, 2}, {1, 1, 3, 1}, {2, 3}}},
     {{{1, 1}, {3, 2}, {2, 3}}},
     {{{0, 0}, {1, 3, 3, 2}, {3, 1, 1, 3}, {2, 2, 2, 1}}},
     {{{1, 2}, {3, 3}, {2, 1}}}},
    {{{{0, 0}, {3, 2}, {1, 1}, {2, 3}}},
     {{{1, 1}, {3, 2}, {2, 3}}},
     {{{0, 0}, {3, 3}, {1, 1}, {2, 2}}},
     {{{1, 1}, {3, 3}, {2, 2}}}},
    {{{{0, 1}, {3, 2, 2, 2}, {1, 3, 3, 3}, {2, 0, 1, 0}}},
     {{{2, 1}, {3, 2}, {1, 3}}},
     {{{0, 0}, {2, 3, 3, 1}, {3, 1, 1, 3}, {1, 2, 2, 2}}},
     {{{1, 1}, {3, 3}, {2, 2}}}},
};

// The other lines are x_0 plus a cyclic convolution of the inputs in the order of the powers of 2. Its transforms are
// 2 x 29 without twiddle factors, and those of 29 points are convolutions again.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_59(const T (&x)[59], Output&& X) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr std::make_index_sequence<3> three;
    constexpr std::make_index_sequence<4> four;

    const auto z = [&](int n) { return P(x[powers<59, 4>[n]], x[59 - powers<59, 4>[n]]); };
    const TwoRealDft29<true, T> y(z);
    const P line0_29 = sum_and_difference(z(0) + y.sum);
    X.re(0) = line0_29.first() + x[0];

    // The even lines of the spectrum, times the kernel's, give the real parts of the result, the odd ones the imaginary
    // parts, side by side.
    const P c0 = add_to_first(Factors(-1.0 / 58, -Kernel<59, 2>::middle) * line0_29, x[0]);
    V c[14];
    unroll<14>([&](auto i) __attribute__((always_inline)) {
        constexpr int n = y.number(i);
        constexpr ComplexFactor e = Kernel<59, 2>::line(n % 2 ? n + 29 : n),
                                o = Kernel<59, 2>::line(n % 2 ? n : n + 29);
        const P s = y.lines[i].low(), t = y.lines[i].high();
        const Wide<V> line = V(s + t, s - t);
        c[i] = Four<double>(e.re, e.re, o.im, o.im) * line + Four<double>(-e.im, e.im, o.re, -o.re) * exchanged(line);
    });

    // Back through two 29-point transforms: the 7-point transforms of their convolution first.
    V re[7], im[7];
    unroll<7>([&](auto q) {
        constexpr int i = (7 - q) % 7, j = (9 - q) % 7;
        re[q] = sum_and_difference(firsts(c[i], c[7 + j])), im[q] = seconds(c[i], c[7 + i]);
    });
    const Mirrored<7, V> even(re), odd(im);

    // Times the kernel's lines.
    constexpr auto kernel = [](int j, int k) { return Kernel<29, 2>::line(at<4, 7>(j, k)); };
    Mirrored<7, V> a, b;
    const V even0 = total<0, 3, 1, 2>(even), odd0 = total<0, 3, 1, 2>(odd);
    const Four<double> exact0 = 1.0 * even.z0 + even.sum[3] + even.sum[1] + even.sum[2];  // line 14 is not rounded
    a.z0 = add_to_first(Factors(-1.0 / 28, Kernel<29, 2>::middle) * first_and_second(Four<double>(even0), exact0), c0);
    constexpr ComplexFactor k7 = kernel(3, 0);
    b.z0 = -k7.im * odd0 + Factors(k7.re, -k7.re) * exchanged(odd0);
    unroll<3>([&](auto i) __attribute__((always_inline)) {
        constexpr int n = i + 1;
        constexpr ComplexFactor k0 = kernel(0, n), k1 = kernel(1, n), k2 = kernel(2, n), k3 = kernel(3, n);
        constexpr std::array<Terms, 3> sine1{{{2, 2, 2, 1}, {3, 3, 3, 3}, {1, 1, 1, 2}}};
        const V cosine = cosines<n, 0, 3, 1, 2>(even);
        const V sine = n == 1 ? sines<n, sine1>(even, three) : sines<n, 1, 3, 2>(even);
        a.sum[n] = Factors(k0.re, k2.re) * cosine + Factors(k0.im, k2.im) * sine;
        a.difference[n] = Factors(k0.im, k2.im) * cosine - Factors(k0.re, k2.re) * sine;

        constexpr std::array<Terms, 4> cosine2{{{0, 0}, {3, 3, 1, 3}, {1, 1, 3, 1}, {2, 2}}};
        const V d = n == 2 ? cosines<n, cosine2>(odd, four) : cosines<n, 0, 3, 1, 2>(odd), t = sines<n, 1, 3, 2>(odd);
        constexpr double co = C<at<4, 7>(1, n), 28>, si = S<at<4, 7>(1, n), 28>;
        const Wide<V> u = seconds(d, t);
        const V p = firsts(d, t), q = co * u + Factors(-si, si) * exchanged(u);
        const Wide<V> sum = p + q, difference = p - q;
        const V line1 = Factors(-k1.im, k1.im) * sum + k1.re * exchanged(sum);
        const V line3 = Factors(-k3.im, k3.im) * difference + k3.re * exchanged(difference);
        b.sum[n] = plus_minus(line1, line3), b.difference[n] = exchanged(minus_plus(line1, line3));
    });

    // And back.
    V outputs_a[7], outputs_b[7];
    outputs_a[0] = total<Terms{0, 1}, Terms{3, 2}, Terms{1, 3}, Terms{2, 0}>(a), outputs_b[0] = total<0, 3, 1, 2>(b);
    unroll<3>([&](auto i) __attribute__((always_inline)) {
        constexpr int n = i + 1;
        constexpr const Orders59& order = orders_59[i];
        const V c = cosines<n, order.cosines_a>(a, four), s = sines<n, order.sines_a>(a, three);
        outputs_a[n] = c - s, outputs_a[7 - n] = c + s;
        const V d = cosines<n, order.cosines_b>(b, four), t = sines<n, order.sines_b>(b, three);
        outputs_b[n] = minus_plus(d, t), outputs_b[7 - n] = plus_minus(d, t);
    });
    write_line(X, 1, c0 + even0.first());
    unroll<7>([&](auto i) {
        const auto line = [=](int m) { return powers<59, 15>[powers<29, 15>[at<4, 7>(m, 4 * i) + 15]]; };
        const V common = sum_and_difference(outputs_a[i]);
        write_two_lines<59>(X, line(0), line(1), interleaved(common + outputs_b[i]), true);
        write_two_lines<59>(X, line(2), line(3), interleaved(common - outputs_b[i]), true);
    });
}

}  // namespace kvtg
