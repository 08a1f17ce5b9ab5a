#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 5 x 11 without twiddle factors: the 11-point transforms first, one alone and the others two by two.
template <class T, class Output>
void dft_real_fwd_55(const RealInput<T, 55>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;
    const auto z = [&](int r, int m) { return x[(11 * r + 5 * m) % 55]; };
    P a[11];
    // c holds transform 4 before 3, so whoever reads its halves must swap them back, as the dft5
    // calls do.
    V b[11], c[11];  // transforms 1 and 2, 4 and 3
    unroll<10>([&](auto i) {
        // Entry 11 - m repeats the sum of entry m with the opposite difference. Entry 0 stays
        // unset, as input 0 travels in x[0], b0 and c0.
        constexpr int m = i + 1, n = 11 - m;
        const auto both = [&](int r) { return sum_and_difference(z(r, m), z(r, n)); };
        a[m] = both(0), b[m] = V(both(1), both(2)), c[m] = V(both(4), both(3));
    });
    const P b0(z(1, 0), z(2, 0)), c0(z(4, 0), z(3, 0));

    const P z12 = line0_of_11(b0, b), z43 = line0_of_11(c0, c);
    write_across_line0<55>(X, {line0_of_11(x[0], a), z12.first(), z12.second(), z43.second(), z43.first()});

    // Line k of each 11-point transform, as [re, im].
    const auto line = [](auto k, auto x0, const auto(&p)[11]) {
        if constexpr (k == 9 || k == 10) return line_sums<-k, 11, 1, 6, 3, 7, 9, 0>(x0, p);
        else return line_sums<-k, 11, 0, 1, 6, 3, 7, 9>(x0, p);
    };
    const auto two = [&](auto k, auto l) {
        const V z0(P(line(k, x[0], a)), P(line(l, x[0], a)));
        const V b_k = line(k, b0, b), b_l = line(l, b0, b), c_k = line(k, c0, c), c_l = line(l, c0, c);
        const auto lines = dft5<Part::Real>(z0, lows(b_k, b_l), highs(b_k, b_l), highs(c_k, c_l), lows(c_k, c_l));
        unroll<5>(
            [&](auto r) { write_two_lines<55>(X, split_index<5, 11>(r, k), split_index<5, 11>(r, l), lines[r]); });
    };
    two(std::integral_constant<int, 10>(), std::integral_constant<int, 9>());
    two(std::integral_constant<int, 3>(), std::integral_constant<int, 5>());
    const std::integral_constant<int, 4> k;
    const V b_k = line(k, b0, b), c_k = line(k, c0, c);
    const auto lines = dft5<Part::Real, true>(P(line(k, x[0], a)), b_k.low(), b_k.high(), c_k.high(), c_k.low());
    // 15 leaves 0 modulo 5 and 4 modulo 11. Others, such as 37, exceed half the length and need
    // write_any_line.
    write_line(X, 15, lines[0]);
    unroll<4>([&](auto r) { write_any_line<55>(X, split_index<5, 11>(r + 1, k), lines[r + 1]); });
}

}  // namespace
