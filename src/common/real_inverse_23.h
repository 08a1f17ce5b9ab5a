// Two inverse transforms of 23 lines with real outputs, side by side, as convolutions.
#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"

namespace {

// Each sum of a 23-point transform takes its terms in turn, but begins with one of its own. These are the first ones,
// in the sums for the lines 1 to 5 of the convolution's spectrum, and in those of the way back.
struct Orders23 {
    std::array<Terms, 5> cosines, sines;
    std::array<Terms, 6> back_cosines;
    std::array<Terms, 5> back_sines;
};

// Output 0, in the first place, and the others: each output number(i) beside output 23 - number(i).
template <int r, class V>
struct Outputs23 {
    V output0;
    std::array<V, 11> others;

    static constexpr int number(int i) { return 23 - r * powers<23, 18>[i] % 23; }
};

// The outputs are line 0 plus a cyclic convolution of the other lines in the order of the powers of 5, 2 x 11: the real
// parts give what the outputs n and 23-n have in common, the imaginary parts what they differ in, side by side. V is a
// Four; line0 is beside -0.0, which changes nothing, and lines[i] is twice line 18^i. The total of the imaginary parts
// meets the middle line of the kernel; in single precision it may stay double before.
template <int r, Orders23 orders, bool exact_first = false, bool exact_second = false, class V>
Outputs23<r, V> inverse_23(V line0, const V (&lines)[11]) {
    constexpr std::make_index_sequence<5> five;
    constexpr std::make_index_sequence<6> six;
    const Mirrored<11, V> forth(lines);
    const V sum = total<0, 1, 5, 3, 4, 2>(forth);
    InDouble<V> line0_11 = sum;
    if constexpr (exact_first || exact_second) {
        const InDouble<V> exact = first_and_second(line0_11, cosines<0, 0, 1, 5, 3, 4, 2>(forth));
        line0_11 = low_and_high(exact_first ? exact : line0_11, exact_second ? exact : line0_11);
    }
    Mirrored<11, V> back;
    back.z0 = Factors(-1.0 / 22, Kernel<23, 5, r>::middle) * line0_11 + line0;
    unroll<5>([&](auto i) {
        constexpr std::array<Terms, 6> cosine_terms = {{{0, 0}, {1, 1}, {5, 5}, {3, 3}, {4, 4}, {2, 2}}};
        constexpr std::array<Terms, 5> sine_terms = {{{1, 1}, {5, 5}, {3, 3}, {4, 4}, {2, 2}}};
        constexpr int k = i + 1;
        const V cosine = cosines<k, beginning_with(orders.cosines[i], cosine_terms)>(forth, six);
        const V sine = sines<k, beginning_with(orders.sines[i], sine_terms)>(forth, five);

        // Times the kernel's.
        constexpr ComplexFactor even = Kernel<23, 5, r>::line(2 * k), odd = Kernel<23, 5, r>::line(2 * k + 11);
        const Factors p(even.re, odd.im), q(even.im, -odd.re);
        back.sum[k] = p * cosine + q * sine;
        back.difference[k] = q * cosine - p * sine;
    });

    constexpr std::array<Terms, 6> cosine_terms = {{{0, 5}, {1, 4}, {2, 3}, {3, 2}, {4, 1}, {5, 0}}};
    constexpr std::array<Terms, 5> sine_terms = {{{1, 5}, {2, 4}, {3, 3}, {4, 2}, {5, 1}}};
    Outputs23<r, V> y;
    y.output0 = line0 + sum;
    y.others[0] = difference_and_sum(total<beginning_with(orders.back_cosines[0], cosine_terms)>(back, six));
    unroll<5>([&](auto i) {
        constexpr int n = i + 1;
        const V cosine = cosines<n, beginning_with(orders.back_cosines[n], cosine_terms)>(back, six);
        const V sine = sines<n, beginning_with(orders.back_sines[i], sine_terms)>(back, five);
        y.others[n] = difference_and_sum(V(cosine + sine));
        y.others[11 - n] = difference_and_sum(V(cosine - sine));
    });
    return y;
}

}  // namespace
