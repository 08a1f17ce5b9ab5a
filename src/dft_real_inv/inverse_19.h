// The 19-point transform, by itself and as a part of longer ones.
#pragma once

#include "common/kernel.h"
#include "common/registers.h"

namespace {

// Output 0, in the first place, and the others: each n of these beside 19 - n. With another r than 1 the outputs have r
// times these numbers.
inline constexpr int places_19[9] = {1, 7, 11, 4, 9, 6, 16, 17, 5};
template <class V>
struct Outputs19 {
    V output0;
    std::array<V, 9> others;
};

struct RoundedSum {
    template <class V>
    auto operator()(V a, V b) const {
        return 1.0 * V(a + b);
    }
};

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order 1, 2, 4, 8, 16, ... of
// the powers of 2, 2 x 9. The real parts give the even lines of its spectrum, the imaginary parts the odd ones, side by
// side. V is a pair or, for two transforms at once, a Four; line0 is beside -0.0, which changes nothing. In a longer
// transform the kernel has another r, and the total, which the kernel's lines 0 and 9 meet, may be rounded otherwise.
template <int r = 1, class V, class Sum = RoundedSum>
Outputs19<V> inverse_19(V line0, const std::array<V, 9>& lines, Sum total_of = {}) {
    constexpr auto k = Kernel<19, 2, r>::line;
    constexpr ComplexFactor k2 = k(2), k6 = k(6), k8 = k(8), k14 = k(14);
    constexpr ComplexFactor k11 = k(11), k13 = k(13), k15 = k(15), k17 = k(17);
    constexpr double s = S<1, 3>;

    // The spectrum, 3 x 3: a line is a + i*b.
    const auto every_third = [](V line, V sum, V difference) {
        return std::array<V, 3>{line + sum, minus_half(line, sum), s * difference};
    };
    const auto [line1, line2, line3, line4, line5, line6, line7, line8, line9] = lines;
    const auto [sum0, re0, im0] = every_third(line1, plus_minus(line7, line8), minus_plus(line8, line7));
    const auto [sum1, c1, s1] = every_third(line2, plus_minus(line3, line5), minus_plus(line3, line5));
    const auto [sum2, c2, s2] = every_third(line4, line6 + line9, line6 - line9);
    const V re1 = Factors(C<1, 9>, -C<4, 9>) * c1 + Factors(-S<1, 9>, S<4, 9>) * s1;
    const V im1 = Factors(S<1, 9>, S<4, 9>) * c1 + Factors(C<1, 9>, C<4, 9>) * s1;
    const V re2 = Factors(C<2, 9>, C<1, 9>) * c2 + Factors(-S<2, 9>, S<1, 9>) * s2;
    const V im2 = Factors(S<2, 9>, S<1, 9>) * c2 + Factors(C<2, 9>, -C<1, 9>) * s2;

    const V sum12 = plus_minus(sum2, sum1), re12 = re1 + re2, im12 = im1 + im2;
    const V a0_9 = sum0 + sum12, a6_15 = minus_half(sum0, sum12), b6_15 = s * minus_plus(sum1, sum2);
    const V a2_17 = re0 + re12, b2_17 = im0 + im12;
    const V re = minus_half(re0, re12), re_turned = s * (re1 - re2);
    const V im = minus_half(im0, im12), im_turned = s * (im1 - im2);
    const V a8_11 = re - im_turned, b8_11 = im + re_turned, a14_13 = re + im_turned, b14_13 = im - re_turned;

    // Times the kernel's, with the signs that suit the way back.
    const V p0_9 = Factors(-1.0 / 18, -Kernel<19, 2, r>::middle) * total_of(sum0, sum12) + line0;
    const V p6_15 = Factors(k6.re, k15.im) * a6_15 + Factors(k6.im, k15.re) * b6_15;
    const V q6_15 = Factors(k6.im, -k15.re) * a6_15 + Factors(-k6.re, k15.im) * b6_15;
    const V p2_17 = Factors(k2.re, k17.im) * a2_17 + Factors(k2.im, k17.re) * b2_17;
    const V q2_17 = Factors(-k2.im, k17.re) * a2_17 + Factors(k2.re, -k17.im) * b2_17;
    const V p8_11 = Factors(k8.re, -k11.im) * a8_11 + Factors(k8.im, -k11.re) * b8_11;
    const V q8_11 = Factors(-k8.im, -k11.re) * a8_11 + Factors(k8.re, k11.im) * b8_11;
    const V p14_13 = Factors(k14.re, k13.im) * a14_13 + Factors(k14.im, -k13.re) * b14_13;
    const V q14_13 = Factors(-k14.im, k13.re) * a14_13 + Factors(k14.re, k13.im) * b14_13;

    // Back: the differences and the sums of the even and odd lines go through 9-point transforms, 3 x 3, side by side.
    const V d = difference_and_sum(p0_9), e = sum_and_difference(p6_15), h = minus_half(d, e);
    const V h_turned = s * plus_minus(q6_15, exchanged(q6_15));
    const V w0 = d + e, w1 = minus_plus(h, h_turned), w2 = plus_minus(h, h_turned);

    const V p2 = difference_and_sum(first_and_second(p2_17, p8_11)), p14 = sum_and_difference(p14_13);
    const V p8 = sum_and_difference(first_and_second(p8_11, p2_17)), p = p14 + p8;
    const V q2 = difference_and_sum(first_and_second(q2_17, q8_11)), q14 = minus_plus(exchanged(q14_13), q14_13);
    const V q8 = sum_and_difference(first_and_second(q8_11, q2_17)), q = minus_plus(q8, q14);
    const V g = minus_half(p2, p), g_turned = s * plus_minus(q8, q14), i = minus_half(q2, q), i_turned = s * (p8 - p14);
    const V g1 = g + g_turned, i1 = i - i_turned, g2 = g - g_turned, i2 = i + i_turned;

    const V t0 = p2 + p, t0_turned = s * (1.0 * q2 + q), m0 = minus_half(w0, t0);  // the sum stays double
    const V t1 = C<2, 9> * g1 - S<2, 9> * i1, t1_turned = s * C<2, 9> * i1 + s * S<2, 9> * g1, m1 = minus_half(w1, t1);
    const V t2 = S<4, 9> * i2 - C<4, 9> * g2, t2_turned = s * S<4, 9> * g2 + s * C<4, 9> * i2, m2 = plus_half(w2, t2);
    return {line0 + a0_9,
            {w0 + t0, m0 + t0_turned, m0 - t0_turned, w1 + t1, m1 + t1_turned, m1 - t1_turned, w2 - t2, m2 + t2_turned,
             m2 - t2_turned}};
}

}  // namespace
