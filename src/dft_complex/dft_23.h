// The 23-point transform that longer ones are made of.
#pragma once

#include "dft_complex/convolution.h"

namespace {

// Whether the even and the odd lines meet before the last transforms of a convolution's way back or behind them.
enum class Meet { Before, Behind };

// The way back from b and five lines that stand for their conjugates, too: y_n is b plus the real parts of line[k]
// times exp(-2*pi*i*k*n/11), k = 1..5. For n > 0 that is another convolution, of length 2 x 5 without twiddle factors.
template <Line0 order0, Meet meet = Meet::Before, int r = 1, class V>
std::array<V, 11> signal11(V b, const std::array<Line<V>, 6>& line) {
    using K = Kernel<11, 2, r>;
    const auto u = sum_form<order0>({line[2].re, line[1].re, line[5].re, line[3].re, line[4].re});
    const auto v = sum_form<order0>({-line[2].im, line[4].im, line[3].im, line[5].im, line[1].im});

    const V base = b - K::mean * u.c[0], line5 = -K::middle * v.c[0];
    constexpr ComplexFactor K2 = K::line(2), K4 = K::line(4), K7 = K::line(7), K9 = K::line(9);
    const auto line2 = K2 * u[1];
    const auto line4 = K4 * u[2];
    const auto line7 = K7 * Line<V>{v.s[1], v.c[1]};
    const auto line9 = K9 * Line<V>{v.s[2], v.c[2]};

    std::array<V, 5> even, odd;
    if constexpr (meet == Meet::Before) {
        even = real_outputs(real_sums5(base - line5, line2 - line7, line4 - line9));
        odd = real_outputs(real_sums5(base + line5, line2 + line7, line4 + line9));
    } else {
        const auto p = real_outputs(real_sums5(base, line2, line4));
        const auto q = real_outputs(real_sums5(line5, line7, line9));
        unroll<5>([&](auto n) { even[n] = p[n] - q[n], odd[n] = p[n] + q[n]; });
    }
    std::array<V, 11> y{b + u.c[0]};
    unroll<10>([&](auto n) { y[r * powers<11, 6>[n + 1] % 11] = n % 2 ? odd[4 * n % 5] : even[4 * n % 5]; });
    return y;
}

template <int r>
using Sums23 = PackedSums<lines_from<23, 2, 23 - r>>;

// The 23-point transform up to its cosine and sine sums. z[n] is the sum of x_k and x_(23-k) beside their difference,
// for k = 2^-n. The sums meet the cosines and the differences the sines in cyclic convolutions of length 11: the even
// and the odd lines of a 22-point spectrum.
template <int r, Line0 order0, Meet meet = Meet::Before, int r11 = 1>
Sums23<r> sums23(Complex64 x0, const Complex64x2 (&z)[11]) {
    using V = Complex64x2;
    using K = Kernel<23, 5, r>;
    const auto Z = sum_form<order0>(z);
    std::array<Line<V>, 6> lines;
    unroll<5>([&](auto n) {
        constexpr int k = n + 1;
        constexpr ComplexFactor even = K::sum_line(split_index<2, 11>(0, k)),
                                odd = K::sum_line(split_index<2, 11>(1, k));
        lines[k] = times(even, odd, Z[k]);
    });
    const Complex64 line0 = Z.c[0].low(), line11 = Z.c[0].high();
    return {x0 + line0, signal11<order0, meet, r11>(V(x0 - K::mean * line0, K::middle * line11), lines)};
}

}  // namespace
