#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Lines 1 to 40 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 7. The way there is
// 8 x 5 without twiddle factors, the 5-point transforms first. The even lines of the spectrum, times the kernel's, go
// back 4 x 5 to the real parts of the result, the odd ones 4 x 5 with twiddle factors to the imaginary parts.
template <class T, class Output>
void dft_real_fwd_41(const RealInput<T, 41>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;

    // Lines 0, 1 and 2 of four 5-point transforms side by side.
    struct Lines {
        V line0, re1, im1, re2, im2;
    };
    const auto dft5 = [&](int first) {
        const auto y = [&](int i) {
            const int* n = &powers<41, 7>[(first + 8 * i) % 40];
            return V(x[n[0]], x[n[5]], x[n[10]], x[n[15]]);
        };
        const V y0 = y(0), a1 = y(1) + y(4), a2 = y(2) + y(3), minus_b1 = y(4) - y(1), b2 = y(2) - y(3);
        return Lines{a1 + a2 + y0, c1 * a1 + c2 * a2 + y0, s1 * minus_b1 - s2 * b2, y0 + c2 * a1 + c1 * a2,
                     s2 * minus_b1 + s1 * b2};
    };
    const Lines y = dft5(0), z = dft5(20);

    // The 8-point transforms across them: of line 0, and of lines 1 and 2 side by side. The name of a value tells the
    // lines of the spectrum that it holds, some of them as their conjugates.
    const V p = y.line0 + z.line0, q = y.line0 - z.line0;
    const P a0_20 = sum_and_difference(p.low() + p.high()), a10 = p.low() - p.high();
    const P q02 = firsts(q.low(), q.high()), turned = difference_and_sum(P(C<1, 8> * seconds(q.low(), q.high())));
    const P a5 = q02 - turned, a15 = q02 + turned;

    const auto u = transposed(y.re1 + z.re1, y.im1 + z.im1, y.re2 + z.re2, y.im2 + z.im2);
    const auto v = transposed(y.re1 - z.re1, y.im1 - z.im1, y.re2 - z.re2, y.im2 - z.im2);
    const auto [a16_8, a14_2, a4_12, a6_18] = dft4(u[0], u[1], u[2], u[3]);
    const V v1 = C<1, 8> * v[1], v3 = C<1, 8> * v[3], t1 = minus_i(v1, v1), t3 = plus_i(v3, v3);
    const V even = minus_i(v[0], v[2]), odd = t1 - t3, even_turned = plus_i(v[0], v[2]), odd_turned = t1 + t3;
    const V a1_17 = even + odd, a19_3 = even - odd;
    const V a11_13 = minus_i(even_turned, odd_turned), a9_7 = plus_i(even_turned, odd_turned);

    constexpr auto k = [](int line) consteval { return Kernel<41, 7>::line(line); };

    // The real parts. Four 5-point transforms of real values stand side by side: of every fourth even line, and of the
    // real and the imaginary parts of those between them. The second adds in another order, and so does the third in
    // one of its sums.
    V real[5];
    {
        const V y16_8 = times(k(16), conjugate(k(8)), a16_8), y4_12 = times(conjugate(k(4)), k(12), a4_12);
        const V y14_2 = times(conjugate(k(14)), k(2), a14_2), y6_18 = times(k(6), conjugate(k(18)), a6_18);
        const P p0_20 = add_to_first(Factors(-1.0 / 40, Kernel<41, 7>::middle) * a0_20, x[0]);
        const V line0(p0_20, times_conjugate(k(10), a10));
        const auto [a2, b2, a1, b1] = transposed(y16_8, y4_12, y14_2 + y6_18, exchanged(y14_2 - y6_18));

        const Four<double> z = line0, sign(1, 1, 1, -1);
        const Four<double> p1 = c1 * a1, p2 = c2 * a2, q1 = c2 * a1, q2 = c1 * a2;
        const V cosine1 = z + diagonal(p1, p2, p1, p1) + diagonal(p2, p1, p2, p2);
        const V cosine2 = diagonal(z, q1, z, z) + diagonal(q1, q2, q2, q1) + diagonal(q2, z, q1, q2);
        const V sine1 = s1 * sign * b1 - s2 * sign * b2, sine2 = s2 * sign * b1 + s1 * sign * b2;
        const V sum = diagonal(line0, a2, line0, line0) + a1 + diagonal(a2, line0, a2, a2);

        // The 4-point transforms across them.
        const V lines[5] = {sum, cosine1 + sine1, cosine2 + sine2, cosine2 - sine2, cosine1 - sine1};
        unroll<5>([&](auto i) {
            const V even = sum_and_difference(lines[i]), odd = highs(lines[i], lines[i]);
            real[i] = lows(even, even) + negated(false, true, true, false, odd);
        });
    }

    // The imaginary parts.
    V imaginary[5];
    {
        const V y1_7 = times(k(1), k(7), low_and_high(a1_17, a9_7));
        const V y19_13 = times(conjugate(k(19)), conjugate(k(13)), low_and_high(a19_3, a11_13));
        const V y11_17 = times(k(11), k(17), low_and_high(a11_13, a1_17));
        const V y9_3 = times(conjugate(k(9)), conjugate(k(3)), low_and_high(a9_7, a19_3));
        const V even = y1_7 - y19_13, odd = y11_17 - y9_3, even_turned = y1_7 + y19_13, odd_turned = y11_17 + y9_3;
        const auto [re1, im1, re2, im2] =
            transposed(even + odd, times(root<-1, 40>, root<-7, 40>, plus_i(even_turned, odd_turned)),
                       times(root<-2, 40>, root<-14, 40>, even - odd),
                       times(root<-3, 40>, root<-21, 40>, minus_i(even_turned, odd_turned)));

        const P y5 = times_conjugate(k(5), a5);
        const P y15 = k(15) * a15;
        const V line0 =
            interleaved(exchanged(minus_plus(y5, y15)), sum_and_difference(P(C<1, 8> * plus_minus(y5, y15))));

        // The 5-point transforms side by side. One of them adds line 0 last in another sum too; in the Hartley
        // transform two others do.
        const Four<double> z = line0, q1 = c2 * im1, q2 = c1 * im2;
        const V cosine1 = c1 * im1 + c2 * im2 + z, sine1 = s1 * re1 + s2 * re2;
        const V cosine2 = Output::hartley ? low_and_high(z, q2) + q1 + low_and_high(q2, z)
                                          : diagonal(z, q2, z, z) + q1 + diagonal(q2, z, q2, q2);
        const V sine2 = s2 * re1 - s1 * re2;
        imaginary[0] = im1 + im2 + line0;
        imaginary[1] = cosine1 + sine1, imaginary[4] = cosine1 - sine1;
        imaginary[2] = cosine2 + sine2, imaginary[3] = cosine2 - sine2;
    }

    // The outputs come in the order of the powers of 1/7.
    X.re(0) = a0_20.first() + x[0];
    unroll<5>([&](auto i) {
        const auto re = [&](int j) { return real[(3 * i + j) % 5]; };
        const V parts = diagonal(re(0), re(1), re(2), re(3));
        const int* line = &powers<41, 6>[8 * i];
        write_two_lines<41>(X, line[0], line[2], firsts(parts, imaginary[i]));
        write_two_lines<41>(X, line[1], line[3], seconds(parts, imaginary[i]));
    });
}

}  // namespace
