#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// Two cosine sums of 11-point transforms beside their sine sums: sum j of the first places, and sum k of the second
// ones, whose terms may be stored backwards.
template <int j, int k, bool backwards, auto order, class W, std::size_t... i>
W sums_11(const W (&z)[6], std::index_sequence<i...>) {
    constexpr auto second = [](int n) { return k * (backwards ? 5 - n : n); };
    return (... + (Four(C<j * order[i].first, 11>, C<second(order[i].second), 11>, S<j * order[i].third, 11>,
                        S<second(order[i].fourth), 11>) *
                   place_by_place<order[i]>([&](auto n) { return InDouble<W>(z[n]); })));
}

// All outputs but output 0 are line 0 plus a cyclic convolution, 2 x 11, of the other lines in the order of the powers
// of 5. The real parts give the even lines of its spectrum, the imaginary parts the odd ones, side by side. On the way
// back the two take their terms in opposite orders: so the even line 2*j stands beside the odd line 21 - 2*j.
template <class T, class Input, class Output>
void dft_real_inv_23(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr std::make_index_sequence<6> six;

    // The first terms of the sums forth and back; the others follow in turn.
    using Beginnings = std::array<Terms, 5>;
    constexpr Beginnings begin_forth = {{{0, 0}, {0, 0}, {0, 0}, {0, 0, 0, 3}, {0, 0, 0, 3}}};
    constexpr Beginnings begin_back =
        Input::hartley ? Beginnings{{{0, 5, 3, 4}, {0, 0, 4, 0}, {0, 5, 0, 3}, {0, 0, 0, 2}, {0, 5, 0, 0}}}
                       : Beginnings{{{0, 4, 3, 0}, {0, 0, 4, 3}, {0, 0}, {0, 0}, {0, 3, 0, 4}}};

    const P line0(X.re(0), -0.0), none(-0.0, -0.0);  // adding -0.0 changes nothing
    P lines[11];
    unroll<11>([&](auto i) { lines[i] = X.line(powers<23, 18>[i]); });
    const Mirrored<11, P> mirrored(lines);
    const P sum = total<0, 1, 5, 3, 4, 2>(mirrored);
    V forth[6] = {V(mirrored.z0, none)};
    unroll<5>([&](auto i) { forth[i + 1] = V(mirrored.sum[i + 1], mirrored.difference[i + 1]); });

    V back[6];
    unroll<5>([&](auto i) {
        constexpr int j = i + 1, k = j == 5 ? 5 : 5 - j;
        constexpr std::array<Terms, 6> order = {{{0, 0}, {1, 1}, {5, 5}, {3, 3}, {4, 4}, {2, 2}}};
        const V sums = sums_11<j, k, false, beginning_with(begin_forth[i], order)>(forth, six);

        // Times the kernel's.
        constexpr ComplexFactor even = Kernel<23, 5>::line(2 * j), odd = Kernel<23, 5>::line(2 * k + 11);
        back[j] = Four(even.re, odd.im, -even.re, -odd.im) * sums +
                  Four(even.im, -odd.re, even.im, -odd.re) * pairs_exchanged(sums);
    });
    const V line0_11(P(Factors(-1.0 / 22, Kernel<23, 5>::middle) * sum + line0), none), line10_21 = back[5];
    back[0] = first_and_second(line0_11, line10_21), back[5] = first_and_second(line10_21, line0_11);

    y[0] = line0.first() + sum.first();
    constexpr auto number = [](int i) { return 23 - powers<23, 18>[i]; };
    const P all = back[0].low() + back[1].low() + back[2].low() + back[3].low() + back[4].low() + back[5].low();
    write_pair(y, number(0), 23 - number(0), difference_and_sum(all));
    unroll<5>([&](auto i) {
        constexpr int k = i + 1, n = number(k), m = number(11 - k);
        constexpr std::array<Terms, 6> order = {{{0, 0}, {1, 1}, {2, 2}, {3, 3}, {4, 4}, {5, 5}}};
        const V sums = sums_11<k, k, true, beginning_with(begin_back[i], order)>(back, six);
        write_pairs(y, n, 23 - n, m, 23 - m, difference_and_sum(sum_and_difference_of_pairs(sums)));
    });
}

}  // namespace
