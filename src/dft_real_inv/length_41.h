#pragma once

#include "common/kernel.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// Lines j and k of a spectrum of length 40, side by side, times the kernel's. A mirrored product is line 40 - j or 40 -
// k, the conjugate.
template <int j, int k, bool mirrored_j = false, bool mirrored_k = false, class T>
Four<T> products_41(Four<T> lines) {
    constexpr ComplexFactor a = Kernel<41, 6>::sum_line(j), b = Kernel<41, 6>::sum_line(k);
    constexpr double s = mirrored_j ? -1 : 1, t = mirrored_k ? -1 : 1;
    return Four(a.re, s * a.re, b.re, t * b.re) * lines + Four(-a.im, s * a.im, -b.im, t * b.im) * exchanged(lines);
}

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 6. Its
// first transform is one of real values: the real parts of the lines give its even lines, the imaginary parts the odd
// ones.
template <class T, class Input, class Output>
void dft_real_inv_41(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr Direction inverse = Direction::Inverse;
    constexpr double c = C<1, 8>;

    // 5 x 4 without twiddle factors for the even lines, 5 x 8 with them for the odd ones: four 5-point transforms of
    // real values side by side in both. Their lines 1 and 2 go on together, and line 0, which is real, by itself.
    V re[5], im[5];
    unroll<5>([&](auto i) {
        const auto both = [&](int n, int m) { return X.both(powers<41, 6>[n % 40], powers<41, 6>[m % 40]); };
        constexpr int n = 4 * i, m = 16 * i;
        re[i] = firsts(both(n, n + 10), both(n + 5, n + 15));
        im[i] = seconds(both(m, m + 2), both(m + 1, m + 3));
    });
    const Mirrored<5, V> a(re), b(im);
    const V a_cosines1 = cosines<1, 0, 1, 2>(a), a_cosines2 = cosines<2, 0, 1, 2>(a);
    const V a_sines1 = sines<1, 1, 2>(a), a_sines2 = sines<2, 1, 2>(a);
    const auto [a0, a1, a2, a3] = transposed(a_cosines1, a_sines1, a_cosines2, a_sines2);
    const auto [line8_16, line38_6, line28_36, line18_26] = dft4<inverse>(a0, a1, a2, a3);

    const V total_a = total<0, 1, 2>(a);
    const P line0_20 = sum_and_difference(total_a.low() + total_a.high());
    const P line10 = conjugate(total_a.low() - total_a.high());

    const V b_cosines1 = cosines<1, 0, 1, 2>(b), usual = cosines<2, 0, 1, 2>(b), other = cosines<2, 0, 2, 1>(b);
    const V b_cosines2 = diagonal(usual, usual, other, usual);
    const V b_sines1 = sines<1, 1, 2>(b), b_sines2 = sines<2, 1, 2>(b);
    const auto [b0, b1, b2, b3] = transposed(b_cosines1, b_sines1, b_cosines2, b_sines2);
    const auto [line37_39, line27_29, line17_19, line7_9] =
        dft4<inverse>(b0, twiddled<3, 1, 40>(b1), twiddled<6, 2, 40>(b2), twiddled<9, 3, 40>(b3));

    const V total_b = total<0, 1, 2>(b);
    const P b0_2 = firsts(total_b.low(), total_b.high());
    const P b1_3 = difference_and_sum(P(c * seconds(total_b.low(), total_b.high())));
    const P line5 = conjugate(b0_2 + b1_3), line15 = b0_2 - b1_3;

    // Times the kernel's.
    const P p0_20 = Factors(-1.0 / 40, Kernel<41, 6>::middle) * line0_20 + P(X.re(0), -0.0);
    const P p10 = products_41<10, 10>(twice(line10)).low();
    const V p5_15 = products_41<5, 15>(V(line5, line15));
    const V p8_16 = products_41<8, 16>(line8_16), p2_34 = products_41<38, 6, true, true>(line38_6);
    const V p12_36 = products_41<28, 36, true>(line28_36), p18_26 = products_41<18, 26>(line18_26);
    const V p37_39 = products_41<37, 39>(line37_39), p13_29 = products_41<27, 29, true>(line27_29);
    const V p23_21 = products_41<17, 19, true, true>(line17_19), p7_31 = products_41<7, 9, false, true>(line7_9);

    // Back, 5 x 8 without twiddle factors: the 5-point transforms first. Some of their sums have an order of their own.
    T line0[5], line20[5];
    last_inverse_5(p0_20.first(), p8_16.low(), p8_16.high(), line0);
    inverse_5(p0_20.second(), p12_36.high(), p12_36.low(), SteppedOutputs<5, T*>{line20, 0, 3});
    const auto lines10 = complex_inverse_5(std::array{p10, p18_26.low(), p18_26.high(), p2_34.high(), p2_34.low()},
                                           [](P usual, P other) { return first_and_second(other, usual); });
    const auto lines5_15 = complex_inverse_5(
        std::array{p5_15, lows(p13_29, p23_21), highs(p23_21, p7_31), highs(p13_29, p37_39), lows(p37_39, p7_31)},
        [](V usual, V other) { return diagonal(usual, other, usual, usual); });

    y[0] = line0_20.first() + X.re(0);
    unroll<5>([&](auto j) {
        const auto [even01, even23] = inverse_4(P(line0[j], line20[j]), lines10[j]);
        const P line5 = lines5_15[j].low(), line15 = lines5_15[j].high(), sum = plus_minus(line5, line15);
        const P turned = difference_and_sum(exchanged(P(c * minus_plus(line5, line15))));
        const P odd01 = firsts(sum, turned), odd23 = seconds(sum, turned);
        const auto place = [&](int i) { return powers<41, 7>[split_index<8, 5>(i, j)]; };
        write_pair(y, place(0), place(1), plus_minus(even01, odd01));
        write_pair(y, place(2), place(3), even23 - odd23);
        write_pair(y, place(4), place(5), minus_plus(even01, odd01));
        write_pair(y, place(6), place(7), even23 + odd23);
    });
}

}  // namespace
