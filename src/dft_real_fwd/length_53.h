#pragma once

#include "common/kernel.h"
#include "common/real_dft_13.h"
#include "common/real_inverse_13.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Lines 1 to 52 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 2. Its transforms are
// 4 x 13 without twiddle factors, and those of 13 points are convolutions again.
//
// The real and the imaginary parts of the result come from two long chains of operations that don't need each other.
// Each step is done for both before the next one, so the processor works on both at once.
template <class T, class Output>
void dft_real_fwd_53(const RealInput<T, 53>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr auto kernel = [](int j, int k) { return Kernel<53, 2>::line(split_index<4, 13>(j, k)); };
    const auto line0 = [](P both) { return interleaved(both, P(-0.0, -0.0)); };
    struct Lines {
        Pairs13<V> re, im;
    } odd_values, even_lines, odd_lines;

    // Lines 0 and 2 of the 4-point transforms, and the parts of line 1, which is a - i*b.
    P even_value[13], odd_value[13];
    unroll<13>([&](auto n) {
        const auto y = [&](int m) { return x[powers<53, 2>[(13 * m + 4 * n) % 52]]; };
        const P ab(y(0), y(1)), cd(y(2), y(3));
        even_value[n] = sum_and_difference(ab + cd), odd_value[n] = ab - cd;
    });

    // The 13-point transforms of the two even lines, and those of a and b. The latter add up as an inverse transform
    // does; their lines are common - i*difference.
    const RealDft13<4, P> even(even_value);
    const Mirrored<13, P> mirrored(odd_value);
    unroll<3>([&](auto i) {
        constexpr int j = pairs_13[i][0], k = pairs_13[i][1];
        odd_values.re[i] = interleaved(mirrored.sum[j], mirrored.sum[k]);
        odd_values.im[i] = interleaved(mirrored.difference[j], mirrored.difference[k]);
    });
    const Outputs13<V> odd = outputs_13<3>(line0(odd_value[0]), spectrum_4_3(odd_values.re, odd_values.im));

    // Times the kernel's lines, and back through the 4-point transforms.
    const P even0 = add_to_first(Factors(-1.0 / 52, Kernel<53, 2>::middle) * even.line0, x[0]);
    unroll<3>([&](auto i) {
        constexpr bool conjugate = i == 1;  // lines 3 and 11 come from 10 and 2
        constexpr int f = conjugate ? -4 + 13 : 4, j = f * pairs_13[i][0] % 13, k = f * pairs_13[i][1] % 13;
        constexpr ComplexFactor factors[] = {kernel(0, j), kernel(0, k), kernel(2, j), kernel(2, k)};
        const Complex<V> lines(interleaved(even.re[j], even.re[k]), interleaved(even.im[j], even.im[k]));
        const Complex<V> z = times(factors[0], factors[1], factors[2], factors[3], lines);
        const V re = z.re, im = conjugate ? -z.im : z.im;
        even_lines.re[i] = sum_and_difference_of_pairs(re);
        even_lines.im[i] = sum_and_difference_of_pairs(im);
    });

    const P odd0 = odd.output0.first();
    constexpr ComplexFactor k13 = kernel(1, 0);
    const P product0 = Factors(k13.im, -k13.re) * firsts(odd0, odd0) - Factors(k13.re, k13.im) * seconds(odd0, odd0);
    unroll<3>([&](auto i) {
        // Lines j, k, -j and -k.
        constexpr int j = 11 * pairs_13[i][0] % 13, k = 11 * pairs_13[i][1] % 13;
        constexpr bool a = j == 3 * pairs_13[i][1] % 13, b = k == 3 * pairs_13[i][0] % 13;
        constexpr ComplexFactor factors[] = {kernel(1, j), kernel(1, k), kernel(1, -j), kernel(1, -k)};
        const V common = exchanged(odd.common[i]), difference = exchanged(odd.difference[i]);
        const Complex<V> lines(lows(common, common) + negated(a, b, !a, !b, highs(difference, difference)),
                               negated(a, b, !a, !b, lows(difference, difference)) - highs(common, common));
        const Complex<V> z = times(factors[0], factors[1], factors[2], factors[3], lines);
        const V sum = lows(z.im, z.re) + highs(z.im, z.re), minus_difference = highs(z.re, z.im) - lows(z.re, z.im);

        // The second transform has twiddle factors, which turn its outputs round by 3.
        const Factors c(-C<3 * j, 13>, -C<3 * k, 13>), s(S<3 * j, 13>, S<3 * k, 13>);
        odd_lines.re[i] = low_and_high(sum, V(c * sum - s * minus_difference));
        odd_lines.im[i] = low_and_high(minus_difference, V(s * sum + c * minus_difference));
    });

    // The 13-point transforms back, with their lines in an order of their own. With the lines f*n in the place of n and
    // the r of the kernel, the outputs r/f * n are in the place of n.
    const Spectrum12<V> even_spectrum = spectrum_3_4(even_lines.re, even_lines.im);
    const Spectrum12<V> odd_spectrum = spectrum_3_4(odd_lines.re, odd_lines.im);
    const Outputs13<V> real = outputs_13<5>(line0(sum_and_difference(even0)), even_spectrum);
    const Outputs13<V> imaginary = outputs_13<4>(line0(product0), odd_spectrum);

    T re[2][13], im[2][13];
    const auto read = [](const Outputs13<V>& outputs, T(&values)[2][13]) {
        const P first = V(outputs.output0).first();
        values[0][0] = first.first(), values[1][0] = first.second();
        const auto read_four = [&](int n, int m, V four) {
            values[0][n] = four.low().first(), values[0][m] = four.low().second();
            values[1][n] = four.high().first(), values[1][m] = four.high().second();
        };
        unroll<3>([&](auto i) {
            constexpr int n = 11 * pairs_13[i][0] % 13, m = 11 * pairs_13[i][1] % 13;
            read_four(n, m, outputs.common[i] - outputs.difference[i]);
            read_four(13 - n, 13 - m, outputs.common[i] + outputs.difference[i]);
        });
    };
    read(real, re);
    read(imaginary, im);

    X.re(0) = even.line0.first() + x[0];
    unroll<13>([&](auto n) {
        constexpr int line = powers<53, 10>[n];
        const V lines(re[0][n], im[0][n], re[1][n], im[1][(16 - n) % 13]);
        write_two_lines<53>(X, line, 30 * line % 53, lines);
    });
}

}  // namespace
