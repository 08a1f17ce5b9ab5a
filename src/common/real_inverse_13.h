// The inverse transform of 13 lines with real outputs, as a convolution.
#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"

namespace {

// What belongs to the lines or the outputs 1 to 6 of a 13-point transform, in these pairs. V is a pair or, for two
// transforms at once, a Four.
inline constexpr int pairs_13[3][2] = {{1, 5}, {4, 6}, {3, 2}};
template <class V>
using Pairs13 = std::array<V, 3>;

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines, which come at twice their size, in
// the order 1, 2, 4, 8, 3, 6, ... of the powers of 2, 3 x 4 without twiddle factors. This is the first half, the
// spectrum of the lines: the real parts give the lines 0, 2, 4 and 6, the imaginary parts 1, 3 and 5, which lack a
// factor i.
template <class V>
struct Spectrum12 {
    InDouble<V> line0_6;
    V re4_2, im4_2, line1, line3, line5;
};

// With the 3-point transforms first.
template <class V>
Spectrum12<V> spectrum_3_4(const Pairs13<V>& re, const Pairs13<V>& im) {
    constexpr double s = S<1, 3>;
    const auto [re1_5, re4_6, re3_2] = re;
    const V sum = re4_6 + re3_2, total = re1_5 + sum;
    const V cosines = minus_half(re1_5, sum), sines = s * (re4_6 - re3_2);

    const auto [im1_5, im4_6, im3_2] = im;
    const InDouble<V> x = im3_2, y = im4_6;
    const V a = s * exchanged(x) + Factors(-0.5, 0.5) * x, b = 0.5 * y + Factors(-s, s) * exchanged(y);
    const V ab = a + b, c = minus_half(im1_5, conjugate(ab)), turned = s * exchanged(a - b);
    return {sum_and_difference(total), sum_and_difference(cosines), sum_and_difference(exchanged(sines)),
            plus_minus(im1_5, ab),     conjugate(c + turned),       c - turned};
}

// With the 3-point transforms last. Here line 6 is not rounded before it is multiplied.
template <class V>
Spectrum12<V> spectrum_4_3(const Pairs13<V>& re, const Pairs13<V>& im) {
    constexpr double s = S<1, 3>;
    const V a = sum_and_difference(re[0]), b = sum_and_difference(re[1]), c = sum_and_difference(re[2]), sum = c + b;
    const V total = a + sum;

    const auto [im1_5, im4_6, im3_2] = im;
    const V d = minus_plus(im3_2, im4_6), e = minus_half(im1_5, d), turned = s * exchanged(plus_minus(im3_2, im4_6));
    return {first_and_second(1.0 * total, 1.0 * a + sum),
            minus_half(a, sum),
            Factors(-s, s) * (c - b),
            plus_minus(e, turned),
            conjugate(im1_5 + d),
            minus_plus(e, turned)};
}

// The spectra of the real parts and of the imaginary parts of 13 lines that have no conjugates among them.
template <class T, class Lines>
Spectrum12<Four<T>> complex_spectrum(const Lines& lines) {
    Pairs13<Four<T>> re_im, im_re;  // of the sums and of the differences of the lines j and -j
    unroll<3>([&](auto i) {
        constexpr int j = pairs_13[i][0], k = pairs_13[i][1];
        const Four<T> a = lines.both(j, k), b = lines.both(13 - j, 13 - k);
        re_im[i] = interleaved(a + b);
        im_re[i] = interleaved(exchanged(a - b));
    });
    return spectrum_4_3(re_im, im_re);
}

// The second half: what the outputs n and 13-n have in common and what they differ in, and output 0, in the first place
// and not yet rounded.
template <class V>
struct Outputs13 {
    InDouble<V> output0;
    Pairs13<V> common, difference;
};

// line0 is in the first place, beside -0.0, which changes nothing. With another r than 1 the outputs have r times the
// numbers in pairs_13.
template <int r = 1, class V>
Outputs13<V> outputs_13(V line0, const Spectrum12<V>& Z) {
    constexpr auto k = Kernel<13, 7, 2 * r>::line;
    constexpr ComplexFactor k1 = k(1), k2 = k(2), k3 = k(3), k4 = k(4), k5 = k(5);
    constexpr double s = S<1, 3>;

    const V p0_6 = Factors(-1.0 / 12, -Kernel<13, 7, 2 * r>::middle) * Z.line0_6 + line0;
    const V re = Factors(k4.re, -k2.re) * Z.re4_2 + Factors(k4.im, -k2.im) * Z.im4_2;
    const V im = Factors(s * k4.im, s * k2.im) * Z.re4_2 + Factors(-s * k4.re, -s * k2.re) * Z.im4_2;
    const V p = minus_half(p0_6, re);

    const InDouble<V> x = Z.line1, y = Z.line3, z = Z.line5;
    const V q1 = Factors(-k1.im, k1.im) * x + k1.re * exchanged(x);
    const V q3 = k3.re * y + Factors(k3.im, -k3.im) * exchanged(y);
    const V q5 = Factors(k5.im, -k5.im) * z - k5.re * exchanged(z);
    const V difference = exchanged(q1 - q5), q = plus_half(q3, conjugate(difference)), turned = s * (q1 + q5);
    return {line0 + Z.line0_6,
            {sum_and_difference(p + im), sum_and_difference(p - im), sum_and_difference(p0_6 + re)},
            {q + turned, conjugate_difference(turned, q), minus_plus(q3, difference)}};
}

}  // namespace
