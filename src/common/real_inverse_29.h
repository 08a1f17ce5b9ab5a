// The inverse transform of 29 lines with real outputs, as a convolution.
#pragma once

#include "common/kernel.h"
#include "common/real_sums_7.h"

namespace {

// The orders of the sums in the 7-point transforms, forth and back, for the even lines of the convolution's spectrum
// and for the odd ones.
struct InverseOrders29 {
    Orders7 even = every_line({0, 3, 1, 2}, {3, 1, 2}), odd = even, back_even = even, back_odd = even;

    constexpr InverseOrders29() { even.sines[1] = {{{2, 2}, {3, 3}, {1, 1}}}; }
};

// The orders of the 29-point transforms within longer inverse ones.
constexpr InverseOrders29 inverse_29_within() {
    InverseOrders29 orders;
    auto& [even_cosines, even_sines] = orders.back_even;
    for (auto& order : even_cosines) order = {{{2, 0}, {1, 3}, {3, 1}, {0, 2}}};
    even_cosines[2] = {{{2, 0}, {3, 3}, {1, 1}, {0, 2}}};
    even_sines[1] = even_sines[2] = {{{1, 1}, {2, 3}, {3, 2}}};
    even_sines[3] = {{{2, 2}, {1, 3}, {3, 1}}};
    orders.back_odd.sines[1] = {{{3, 3}, {2, 1}, {1, 2}}};
    return orders;
}

// Output 0, in the second place, and the others: each output number(i, 0) beside output number(i, 1).
template <int r, class V>
struct Outputs29 {
    V output0;
    std::array<V, 14> others;

    static constexpr int number(int i, int j) {
        const int n = r * powers<29, 15>[j ? split_index<4, 7>(0, 4 * i) : split_index<4, 7>(3, 4 * i)] % 29;
        return i < 7 ? n : 29 - n;
    }
};

// The outputs are line 0 plus a cyclic convolution of the other lines in the order of the powers of 2. Its transforms
// are 4 x 7 without twiddle factors. V is a pair or, for two transforms at once, a Four; line0 is behind -0.0, which
// changes nothing, and line(k) gives twice line k. In single precision the sum that meets the middle line of the kernel
// may stay double before.
template <int r, InverseOrders29 orders, bool exact_first = false, bool exact_second = false, class V, class Line>
Outputs29<r, V> inverse_29(V line0, Line line) {
    constexpr auto kernel = [](int j, int k) { return Kernel<29, 2, r>::line(split_index<4, 7>(j, k)); };

    // The 7-point transforms. The real parts give the even lines of the convolution's spectrum, those that leave 2 and
    // 0 modulo 4, the imaginary parts the odd ones.
    V re[7], im[7];
    unroll<7>([&](auto n) {
        constexpr const int* k = &powers<29, 2>[4 * n];
        const V a = line(k[0]), b = line(k[7]), c = line(k[15]);
        re[n] = difference_and_sum(firsts(a, b)), im[n] = seconds(a, c);
    });
    const Mirrored<7, V> even_lines(re), odd_lines(im);
    const Sums7<V> even = ordered_sums_7<orders.even>(even_lines), odd = ordered_sums_7<orders.odd>(odd_lines);

    // Times the kernel's, and the 2-point transforms of the odd lines.
    InDouble<V> line14_0 = even.line0;
    if constexpr (exact_first || exact_second) {
        constexpr std::make_index_sequence<4> four;
        const InDouble<V> exact = first_and_second(cosines<0, orders.even.cosines[0]>(even_lines, four), line14_0);
        line14_0 = low_and_high(exact_first ? exact : line14_0, exact_second ? exact : line14_0);
    }
    constexpr ComplexFactor k7 = kernel(3, 0);
    Mirrored<7, V> a, b;
    a.z0 = Factors(Kernel<29, 2, r>::middle, -1.0 / 28) * line14_0 + line0;
    b.z0 = Factors(-k7.re, k7.re) * odd.line0 + k7.im * exchanged(odd.line0);
    unroll<3>([&](auto i) {
        constexpr int n = i + 1;
        constexpr ComplexFactor k0 = kernel(0, n), k1 = kernel(1, n), k2 = kernel(2, n), k3 = kernel(3, n);
        const V c = even.cosines[n], s = even.sines[n];
        a.sum[n] = Factors(k2.re, k0.re) * c + Factors(k2.im, k0.im) * s;
        a.difference[n] = Factors(k2.re, k0.re) * s - Factors(k2.im, k0.im) * c;

        constexpr double co = C<split_index<4, 7>(1, n), 28>, si = S<split_index<4, 7>(1, n), 28>;
        const V d = odd.cosines[n], t = odd.sines[n];
        const InDouble<V> u = seconds(d, t);
        const V p = firsts(d, t), q = co * u + Factors(-si, si) * exchanged(u);
        const InDouble<V> difference = p - q, sum = p + q;
        const V line1 = k1.im * difference + Factors(-k1.re, k1.re) * exchanged(difference);
        const V line3 = k3.im * sum + Factors(-k3.re, k3.re) * exchanged(sum);
        const V lines_sum = line1 + line3, lines_difference = line1 - line3;
        b.sum[n] = exchanged(first_and_second(lines_sum, lines_difference));
        b.difference[n] = first_and_second(lines_difference, lines_sum);
    });

    // And back.
    const Sums7<V> back_even = ordered_sums_7<orders.back_even>(a), back_odd = ordered_sums_7<orders.back_odd>(b);
    V even_outputs[7] = {back_even.line0}, odd_outputs[7] = {back_odd.line0};
    unroll<3>([&](auto i) {
        constexpr int n = i + 1;
        const V c = back_even.cosines[n], s = back_even.sines[n], d = back_odd.cosines[n], t = back_odd.sines[n];
        even_outputs[n] = c + s, even_outputs[7 - n] = c - s;
        odd_outputs[n] = minus_plus(d, t), odd_outputs[7 - n] = plus_minus(d, t);
    });
    Outputs29<r, V> outputs = {even.line0 + line0, {}};
    unroll<7>([&](auto n) {
        const V common = difference_and_sum(exchanged(even_outputs[n]));
        outputs.others[n] = common + odd_outputs[n];
        outputs.others[n + 7] = common - odd_outputs[n];
    });
    return outputs;
}

}  // namespace
