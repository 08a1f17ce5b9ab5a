#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Lines 1 to 36 are x_0 plus a cyclic convolution of the inputs in the order 1, 2, 4, 8, 16, 32, ... of the powers of
// 2. The transforms there and back are 4 x 9 without twiddle factors, 3 x 3 within, four 9-point transforms side by
// side.
template <class T, class Output>
void dft_real_fwd_37(const RealInput<T, 37>& x, Output& X) {
    using V = Four<T>;
    constexpr double s = S<1, 3>;

    // Lines 0 and 2 of the 4-point transforms, and the parts of line 1, which is a - i*b.
    V z[9];
    unroll<9>([&](auto n) {
        const auto y = [&](int m) { return x[powers<37, 2>[(9 * m + 4 * n) % 36]]; };
        const Pair<T> p(y(0), y(1)), q(y(2), y(3));
        z[n] = {sum_and_difference(p + q), p - q};
    });

    // 9-point transforms. The complex one needs twice as many lines as the real ones, so it takes two places.
    const auto lines = [](Complex<V> z) {
        const V plus = plus_i(z.re, z.im), minus = minus_i(z.re, z.im);
        return Complex<V>(low_and_high(z.re, firsts(plus, minus)), low_and_high(z.im, seconds(plus, minus)));
    };
    const auto [sum0, a0] = real_dft3(z[0], z[3], z[6]);
    const auto [sum1, a1] = real_dft3(z[1], z[4], z[7]);
    const auto [sum2, a2] = real_dft3(z[2], z[5], z[8]);
    constexpr ComplexFactor w4 = root<-4, 9>, w7 = root<-7, 9>, w8 = root<-8, 9>;
    const auto [line0_18_9, a] = real_dft3(sum0, sum1, sum2);
    const Complex<V> line12_6_15_3 = lines(a);
    const auto [line4_14_13_17, line16_2_11_7, line8_10_1_5] = dft3<Direction::Inverse, Complex<V>>(
        lines(a0), times(w4, w4, w4, w8, lines(a1)), times(w8, w8, w8, w7, lines(a2)));

    // Times the kernel's lines, then 4-point transforms of each line k with 18 - k, two at once. The even lines make
    // two sequences, for the real parts of the result, and the odd ones two, for the imaginary parts. The factors have
    // the signs, and the sign of b tells the conjugates.
    constexpr auto k = Kernel<37, 2>::sum_line;
    constexpr ComplexFactor k9 = k(9), factors[4][4] = {{k(12), conjugate(k(6)), conjugate(k(15)), k(3)},
                                                        {k(4), conjugate(k(14)), conjugate(k(1)), k(17)},
                                                        {k(16), conjugate(k(2)), k(11), conjugate(k(7))},
                                                        {conjugate(k(8)), k(10), conjugate(k(13)), k(5)}};
    const auto convolved = [](const ComplexFactor(&k)[4], V a, V b, Four<double> sign) {
        const Four<double> re(k[0].re, k[1].re, k[2].re, k[3].re), im(k[0].im, k[1].im, k[2].im, k[3].im);
        const V p = sum_and_difference(V(re * a + sign * im * b)), q = sum_and_difference(V(im * a - sign * re * b));
        return Complex<V>(diagonal(p, p, p, q), diagonal(q, q, q, V(-p)));
    };
    const auto with_third = [](V a, V b) { return diagonal(a, a, b, a); };
    const Complex<V> y0 = convolved(factors[0], line12_6_15_3.re, line12_6_15_3.im, {1, 1, 1, -1});
    const Complex<V> y1 = convolved(factors[1], with_third(line4_14_13_17.re, line8_10_1_5.re),
                                    with_third(line4_14_13_17.im, line8_10_1_5.im), {1, 1, -1, 1});
    const Complex<V> y2 = convolved(factors[2], line16_2_11_7.re, line16_2_11_7.im, {1, 1, -1, 1});
    const Complex<V> y3 = convolved(factors[3], with_third(line8_10_1_5.re, line4_14_13_17.re),
                                    with_third(line8_10_1_5.im, line4_14_13_17.im), {1, 1, -1, 1});

    const Pair<T> a0_18 = line0_18_9.low(), a9 = line0_18_9.high();
    const Pair<T> p0_18 = add_to_first(Factors(-1.0 / 36, Kernel<37, 2>::middle) * a0_18, x[0]);
    const Pair<T> p9 = conjugate(k9) * a9;
    const V line0(sum_and_difference(p0_18), p9);

    // Back: a 3-point transform, twiddle factors, then 3-point transforms across them, all with real results. These
    // have one result that is a single sum: the first, in the last sequence the last.
    const auto three = [](V line0, Complex<V> z) {
        const V m = minus_half(line0, z.re), sum = line0 + z.re, last = m + z.im;
        return std::array<V, 3>{diagonal(sum, sum, sum, last), m - z.im, diagonal(last, last, last, sum)};
    };
    // z * (c - i*e), its imaginary part times s and with a sign.
    const auto twiddled = [](Complex<V> z, Four<double> c, Four<double> e, Four<double> sign) {
        return Complex<V>(c * z.re + e * z.im, s * c * sign * z.im - s * e * sign * z.re);
    };
    // Only the last sequence has a factor. The sum im stays double in the others.
    const auto untwiddled = [&](Complex<V> z, Four<double> im, double c, Four<double> sign) {
        const Complex<V> last = twiddled(z, {c, c, c, c}, {-s, -s, -s, -s}, sign);
        const V others = s * sign * im;
        return Complex<V>(diagonal(z.re, z.re, z.re, last.re), diagonal(others, others, others, last.im));
    };
    const auto [b0, b1, b2] = three(line0, untwiddled(y0, y0.im, 0.5, {1, 1, 1, -1}));
    const auto [c0, c1, c2] = dft3<Direction::Inverse>(y1, y2, y3);
    const Four<double> im = 1.0 * y1.im + (y2.im + y3.im);
    const auto [f0, f3, f6] = three(b0, untwiddled(c0, im, -0.5, {1, 1, -1, 1}));
    const auto [f4, f7, f1] = three(
        b1, twiddled(c1, {C<2, 9>, C<2, 9>, C<4, 9>, C<1, 9>}, {S<2, 9>, S<2, 9>, S<4, 9>, S<1, 9>}, {1, 1, -1, 1}));
    const auto [f8, f5, f2] = three(
        b2, twiddled(c2, {C<4, 9>, C<4, 9>, C<8, 9>, C<2, 9>}, {S<4, 9>, S<4, 9>, S<8, 9>, S<2, 9>}, {-1, -1, 1, -1}));

    X.re(0) = a0_18.first() + x[0];
    const V results[9] = {f0, f1, f2, f3, f4, f5, f6, f7, f8};
    unroll<9>([&](auto n) {
        constexpr int line = powers<37, 19>[4 * n], other = powers<37, 19>[4 * n + 9];
        write_two_lines<37>(X, line, other, interleaved(results[n].low(), results[n].high()));
    });
}

}  // namespace
