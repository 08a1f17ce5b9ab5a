#pragma once

#include "dft_complex/splits.h"

namespace {

// In a forward transform line 3 adds up its sines in the other order, in an inverse one the lines 1 and 5 do. In single
// precision that holds for the real parts, and the imaginary parts have the order that these do not have.
template <Direction D>
constexpr bool usual_sines(int k) {
    return (k != 3) == (D == Direction::Forward);
}

// 5 x 11 without twiddle factors: the 5-point transforms first.
template <Direction D>
void dft_complex_55(Input32 x, Output32 y) {
    constexpr auto dft11 = [](const Complex32x4(&z)[11]) {
        return outputs<D>(sum_form11<6, 3, 7, 9>(Mirrored(z), [](int k, Complex32x4 usual, Complex32x4 other) {
            return usual_sines<D>(k) ? first_and_second(usual, other) : first_and_second(other, usual);
        }));
    };
    split_without_twiddles<5, 11, dft5<D, Complex32x4>, dft11>(x, y);
}

// The 11-point transforms first, up to their cosine and sine sums. These go through the 5-point ones: those of two
// lines side by side, and the cosines of the last line beside its sines.
template <Direction D>
void dft_complex_55(Input64 x, Output64 y) {
    using V = Complex64x2;
    const auto choose = [](int k, auto usual, auto other) { return usual_sines<D>(k) ? usual : other; };
    Complex64 line0[5];
    V c12[5], s12[5], c34[5], s34[5], line5[5];
    unroll<2>([&](auto i) {
        constexpr int n = 2 * i + 1, m = n + 1;
        V z[11];
        unroll<11>([&](auto j) { z[j] = x.two(split_index<5, 11>(n, 5 * j), split_index<5, 11>(m, 5 * j)); });
        const auto u = sum_form11<6, 3, 7, 9>(Mirrored(z), choose);
        line0[n] = u.c[0].low(), line0[m] = u.c[0].high();
        c12[n] = lows(u.c[1], u.c[2]), c12[m] = highs(u.c[1], u.c[2]);
        s12[n] = lows(u.s[1], u.s[2]), s12[m] = highs(u.s[1], u.s[2]);
        c34[n] = lows(u.c[3], u.c[4]), c34[m] = highs(u.c[3], u.c[4]);
        s34[n] = lows(u.s[3], u.s[4]), s34[m] = highs(u.s[3], u.s[4]);
        line5[n] = lows(u.c[5], u.s[5]), line5[m] = highs(u.c[5], u.s[5]);
    });
    Complex64 z[11];
    unroll<11>([&](auto j) { z[j] = x[5 * j]; });
    const auto u = sum_form11<6, 3, 7, 9>(Mirrored(z), choose);
    line0[0] = u.c[0];
    c12[0] = {u.c[1], u.c[2]}, s12[0] = {u.s[1], u.s[2]};
    c34[0] = {u.c[3], u.c[4]}, s34[0] = {u.s[3], u.s[4]};
    line5[0] = {u.c[5], u.s[5]};

    const auto X = dft5<D>(line0);
    unroll<5>([&](auto k) { y[11 * k] = X[k]; });
    const auto join = [&](auto k, const V(&c)[5], const V(&s)[5]) {
        join_row(sum_form<Line0::PairsFirst>(c), sum_form<Line0::PairsFirst>(s),
                 [&](int m, int sign, V cosine, V sine) {
                     store_mirrored<D, 55>(y, split_index<5, 11>(m, sign * k), split_index<5, 11>(m, sign * (k + 1)),
                                           cosine, sine);
                 });
    };
    join(1, c12, s12);
    join(3, c34, s34);
    join_mirrored<D, 55>(y, sum_form<Line0::PairsFirst>(line5), [](int m) { return split_index<5, 11>(m, 5); });
}

}  // namespace
