#pragma once

#include "dft_real_fwd/length_23.h"

namespace kvtg {

// The other lines are x_0 plus a cyclic convolution of the inputs in the order of the powers of 5. Its transforms are
// 2 x 23 without twiddle factors, and those of 23 points are convolutions again.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_47(const T (&x)[47], Output&& X) {
    using P = Pair<T>;
    using V = Four<T>;
    P z[23];
    unroll<23>([&](auto m) {
        constexpr int n = powers<47, 25>[m];
        z[m] = {x[n], x[47 - n]};
    });
    const RealDft23<2, P> y(z);

    // The sums of the two transforms' lines are the even lines, their differences the odd ones. Times the kernel's, the
    // even ones give the real parts of the result and the odd ones, times -i, the imaginary parts.
    const P line0_23 = sum_and_difference(y.line0);
    const P start = add_to_first(Factors(-1.0 / 46, -Kernel<47, 5>::middle) * line0_23, x[0]);
    V t[11];
    unroll<11>([&](auto q) {
        constexpr int n = y.number(q);
        constexpr ComplexFactor even = Kernel<47, 5>::line(at<2, 23>(0, n)), odd = Kernel<47, 5>::line(at<2, 23>(1, n));
        const Four<double> re(even.re, even.re, odd.im, odd.im), im(-even.im, even.im, odd.re, -odd.re);
        const V line(y.lines[q].low() + y.lines[q].high(), y.lines[q].low() - y.lines[q].high());
        t[q] = re * line + im * exchanged(line);
    });

    // The 23-point transforms back, side by side, are convolutions of 2 x 11 points. Some of their sums begin with
    // another term than the others.
    constexpr std::make_index_sequence<5> five;
    constexpr std::make_index_sequence<6> six;
    const Mirrored<11, V> forth(t);
    const V sum = total<0, 1, 6, 3, 7, 9>(forth);
    const Wide<V> line0_11 = first_and_second(Wide<V>(sum), cosines<0, 0, 1, 6, 3, 7, 9>(forth));
    Mirrored<11, V> back;
    back.z0 = add_to_first(Factors(-1.0 / 22, Kernel<23, 5>::middle) * line0_11, start);
    unroll<5>([&](auto i) {
        constexpr std::array<Terms, 6> cosine_terms = {{{0, 0}, {1, 1}, {6, 6}, {3, 3}, {7, 7}, {9, 9}}};
        constexpr std::array<Terms, 5> sine_terms = {{{1, 1}, {6, 6}, {3, 3}, {7, 7}, {9, 9}}};
        constexpr Terms first_cosine[] = {{0, 0}, {0, 0}, {0, 7, 0, 0}, {0, 6, 0, 0}, {0, 3, 0, 0}};
        constexpr Terms first_sine[] = {{1, 1}, {1, 1, 1, 7}, {1, 1}, {1, 1, 1, 3}, {1, 1}};

        constexpr int f = i + 1;
        const V cosine = cosines<f, beginning_with(first_cosine[i], cosine_terms)>(forth, six);
        const V sine = sines<f, beginning_with(first_sine[i], sine_terms)>(forth, five);
        constexpr ComplexFactor even = Kernel<23, 5, 22>::line(2 * f), odd = Kernel<23, 5, 22>::line(11 - 2 * f);
        const Factors p(even.re, odd.im), q(even.im, odd.re);
        back.sum[f] = p * cosine + q * sine;
        back.difference[f] = q * cosine - p * sine;
    });

    X.re(0) = line0_23.first() + x[0];
    write_line(X, 1, start + sum.first());
    const auto write = [&](int u, V even_odd) __attribute__((always_inline)) {
        const auto line = [](int n) { return powers<47, 28>[powers<23, 5>[n]]; };
        write_two_lines<47>(X, line(at<2, 11>(1, u)), line(at<2, 11>(0, u)), interleaved(sum_and_difference(even_odd)));
    };
    write(0, total<Terms{0, 5}, Terms{1, 4}, Terms{2, 3}, Terms{3, 2}, Terms{4, 1}, Terms{5, 0}>(back));
    unroll<5>([&](auto i) {
        constexpr std::array<Terms, 6> cosine_terms = {{{0, 5}, {1, 4}, {2, 3}, {3, 2}, {4, 1}, {5, 0}}};
        constexpr std::array<Terms, 5> sine_terms = {{{1, 5}, {2, 4}, {3, 3}, {4, 2}, {5, 1}}};
        constexpr Terms first_cosine[] = {{0, 0}, {0, 5}, {0, 0, 3, 0}, {0, 5, 4, 5}, {0, 0, 2, 0}};
        constexpr Terms first_sine[] = {{3, 1}, {4, 5}, {1, 1}, {1, 3}, {1, 5}};

        constexpr int u = i + 1;
        const V cosine = cosines<u, beginning_with(first_cosine[i], cosine_terms)>(back, six);
        const V sine = sines<u, beginning_with(first_sine[i], sine_terms)>(back, five);
        write(u, cosine + sine);
        write(-u, cosine - sine);
    });
}

}  // namespace kvtg
