// Two transforms of 23 real values side by side, as convolutions.
#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"

namespace {

// The middle line of a real spectrum is a plain sum, which then meets the kernel. In single precision the first of two
// transforms rounds it before that, the second one goes on with the double sum.
template <class T>
Four<double> middle_line(Four<T> rounded, Four<double> exact) {
    return low_and_high(Four<double>(rounded), exact);
}

// x + a + b. In the second place, which has the imaginary parts, b may come before a.
template <bool b_first, class V, class W>
V add_both(V x, W a, W b) {
    if (b_first) return x + first_and_second(a, b) + first_and_second(b, a);
    return x + a + b;
}

// The spectrum of v times that of a kernel, whose lines are given.
template <class V, bool b_first = false>
struct ConvolvedLines5 {
    V line0;
    InDouble<V> exact_line0;
    Complex<V> line1, line2;

    ConvolvedLines5(const V (&v)[5], ComplexFactor k1, ComplexFactor k2) {
        constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
        const V p1 = v[1] + v[4], p2 = v[2] + v[3], q1 = v[1] - v[4], q2 = v[2] - v[3];
        const V a1 = v[0] + c1 * p1 + c2 * p2, b1 = s1 * q1 + s2 * q2;
        const V a2 = add_both<b_first>(v[0], c2 * p1, c1 * p2), b2 = s2 * q1 - s1 * q2;
        line0 = v[0] + p1 + p2, exact_line0 = InDouble<V>(v[0]) + p1 + p2;
        line1 = Complex(k1.re * a1 + k1.im * b1, k1.im * a1 - k1.re * b1);
        line2 = Complex(k2.re * a2 + k2.im * b2, k2.im * a2 - k2.re * b2);
    }
};

// The lines but the first are x_0 plus a cyclic convolution of the inputs in the order of the powers of 5, 2 x 11: the
// sums of the inputs n and 23 - n give the real parts, their differences the imaginary parts, side by side. Some sums
// have other orders where the transform is a part of the inverse one of 47 points.
template <int r, class T, bool in_inverse = false>
struct RealDft23 {
    using V = Four<T>;

    Pair<T> line0;
    V lines[11];
    static constexpr int number(int q) { return r * powers<23, 18>[q] % 23; }  // of lines[q]

    explicit RealDft23(const Pair<T> (&x)[23]) {
        V t[11];
        unroll<11>([&](auto i) {
            constexpr int n = powers<23, 18>[i];
            t[i] = sum_and_difference(x[n], x[23 - n]);
        });
        const Mirrored<11, V> mirrored(t);
        const V sum = total<0, 2, 1, 5, 3, 4>(mirrored);
        const InDouble<V> line0_11 =
            first_and_second(InDouble<V>(sum), middle_line(sum, cosines<0, 0, 2, 1, 5, 3, 4>(mirrored)));
        const V start = add_to_first(Factors(-1.0 / 22, Kernel<23, 5, r>::middle) * line0_11, x[0]);
        line0 = sum.first() + x[0];

        const Complex<V> line10 = convolved_line<10, 5, 0, 2>(mirrored);
        const Complex<V> line9 = convolved_line<9, 3, 1, 2>(mirrored);
        const Complex<V> line7 = convolved_line<7, 2, 5, 4>(mirrored);
        const Complex<V> line3 = convolved_line<3, 2, 3, 2>(mirrored);
        const Complex<V> line6 = convolved_line<6, 2, 0, 5>(mirrored);

        // The 11-point transform back is a convolution too, 2 x 5: of the real parts and of the imaginary parts.
        constexpr auto k = Kernel<11, 6>::line;
        constexpr ComplexFactor k1 = k(1), k3 = k(3), k6 = k(6), k8 = k(8);
        const ConvolvedLines5<V, in_inverse> even({line10.re, line9.re, line7.re, line3.re, line6.re}, k8, k6);
        const ConvolvedLines5<V> odd({-line10.im, line9.im, -line7.im, line3.im, -line6.im}, {-k3.im, k3.re},
                                     {-k1.im, k1.re});
        const V p0 = start - 1.0 / 10 * even.line0;
        const V p5 = -Kernel<11, 6>::middle * middle_line(odd.line0, odd.exact_line0);

        lines[0] = start + even.line0;
        constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
        const auto back = [&](V y0, Complex<V> y1, Complex<V> y2, V a2, V& z0, V& z1, V& z2, V& z3, V& z4) {
            const V a1 = y0 + c1 * y1.re + c2 * y2.re, b1 = s1 * y1.im + s2 * y2.im, b2 = s2 * y1.im - s1 * y2.im;
            z0 = y0 + y1.re + y2.re, z1 = a1 + b1, z4 = a1 - b1, z2 = a2 + b2, z3 = a2 - b2;
        };
        const Complex<V> sum1 = even.line1 + odd.line1, sum2 = even.line2 + odd.line2;
        const Complex<V> difference1 = even.line1 - odd.line1, difference2 = even.line2 - odd.line2;
        back(p0 + p5, sum1, sum2, add_both<false>(V(p0 + p5), c2 * sum1.re, c1 * sum2.re), lines[1], lines[9], lines[4],
             lines[3], lines[5]);
        back(p0 - p5, difference1, difference2,
             add_both<!in_inverse>(V(p0 - p5), c2 * difference1.re, c1 * difference2.re), lines[10], lines[2], lines[7],
             lines[8], lines[6]);
    }

 private:
    // Line f of the spectrum of t, times the kernel's: line 2f for the real parts, line 2f - 11 for the imaginary ones.
    // The terms are added in their turn, but the sines begin with first_sine. Inside the inverse transform, the sums in
    // third place begin with others.
    template <int f, int first_sine, int third_cosine, int third_sine>
    static Complex<V> convolved_line(const Mirrored<11, V>& t) {
        constexpr ComplexFactor cosine = Kernel<23, 5, r>::line(2 * f);
        constexpr ComplexFactor sine = Kernel<23, 5, r>::line(2 * f - 11);
        const Factors re(cosine.re, sine.im), im(cosine.im, -sine.re);

        constexpr std::array<Terms, 6> cosine_terms = {{{0, 0}, {2, 2}, {1, 1}, {5, 5}, {3, 3}, {4, 4}}};
        constexpr std::array<Terms, 5> sine_terms = {{{2, 2}, {1, 1}, {5, 5}, {3, 3}, {4, 4}}};
        constexpr Terms c{0, 0, in_inverse ? third_cosine : 0, 0};
        constexpr Terms s{first_sine, first_sine, in_inverse ? third_sine : first_sine, first_sine};
        const V a = cosines<f, beginning_with(c, cosine_terms)>(t, std::make_index_sequence<6>());
        const V b = sines<f, beginning_with(s, sine_terms)>(t, std::make_index_sequence<5>());
        return Complex(re * a + im * b, im * a - re * b);
    }
};

}  // namespace
