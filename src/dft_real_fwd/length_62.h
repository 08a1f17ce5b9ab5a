#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 31 without twiddle factors: the 31-point transforms first, that of the even inputs and that of the odd ones side
// by side. They are done as at 31 points, but the r of the kernel is 2.
template <class T, class Output>
void dft_real_fwd_62(const RealInput<T, 62>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;

    // Forth: the 3-point transforms, of which lines 0 and 1 are needed, and the 2-point ones across them. The imaginary
    // parts are negated.
    V z[5], re[5], im[5];
    unroll<5>([&](auto n) {
        const auto input = [&](int i) {
            const int r = 2 * powers<31, 3>[(10 * i + 6 * n) % 30];
            return V(x[r], x[62 - r], x[(r + 31) % 62], x[(93 - r) % 62]);
        };
        const auto [line0, line1] = real_dft3(input(0), input(1), input(2));
        z[n] = sum_and_difference(line0), re[n] = sum_and_difference(line1.re), im[n] = sum_and_difference(line1.im);
    });
    const Mirrored<5, V> line0(z), line1_re(re), line1_im(im);

    // Line 0 of the 5-point transforms, and back through the 3-point ones. Line 15 of the odd inputs stays double.
    const V sum = total<0, 1, 2>(line0), sum_re = total<0, 1, 2>(line1_re), sum_im = total<0, 1, 2>(line1_im);
    const Four<double> rounded = sum, exact = Four<double>(line0.z0) + line0.sum[1] + line0.sum[2];
    const Four<double> line0_15 = diagonal(rounded, rounded, rounded, exact);
    const P x0(x[0], x[31]);
    const V p = add_to_first(Factors(-1.0 / 30, Kernel<31, 3, 2>::middle) * line0_15, x0);

    constexpr double h = S<1, 3>;
    constexpr ComplexFactor k10 = real_kernel_31<2>(0, 1, 0), k25 = real_kernel_31<2>(1, 1, 0);
    const V q = Factors(k10.re, k25.re) * sum_re + Factors(k10.im, k25.im) * sum_im, m = minus_half(p, q);
    const V turned = Factors(h * k10.im, h * k25.im) * sum_re - Factors(h * k10.re, h * k25.re) * sum_im;
    Mirrored<5, V> outputs[3];
    outputs[0].z0 = p + q, outputs[1].z0 = m - turned, outputs[2].z0 = m + turned;

    // The same with lines 4 and 3, which are c + i*s.
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Complex<V> a(cosines<k, 0, 1, 2>(line0), sines<k, 1, 2>(line0));
        const Complex<V> b(cosines<k, 0, 1, 2>(line1_re), sines<k, 1, 2>(line1_re));
        const Complex<V> c(k == 1 ? cosines<k, 0, 2, 1>(line1_im) : cosines<k, 0, 1, 2>(line1_im),
                           sines<k, 1, 2>(line1_im));
        Complex<V> y[3] = {a, minus_i(b, c), plus_i(b, c)};
        unroll<3>([&](auto j) {
            constexpr ComplexFactor even = real_kernel_31<2>(0, j, 5 - k), odd = real_kernel_31<2>(1, j, 5 - k);
            y[j] = times(even, odd, even, odd, y[j]);
        });
        const auto lines = dft3<Direction::Inverse>(y[0], y[1], y[2]);
        unroll<3>([&](auto j) { outputs[j].sum[k] = lines[j].re, outputs[j].difference[k] = lines[j].im; });
    });

    // The 5-point transforms, and the 2-point ones across the two halves. The sine sums are formed negated: that
    // decides the sign of a zero.
    const P line0_31 = sum.first() + x0;
    X.re(0) = line0_31.first() + line0_31.second();
    X.re(31) = line0_31.first() - line0_31.second();
    unroll<3>([&](auto j) {
        const auto place = [=](int i, int k) {
            return split_index<2, 31>(i, 2 * powers<31, 21>[(10 * j + 6 * k) % 30] % 31);
        };
        const V y0 = total<0, 1, 2>(outputs[j]);
        write_two_lines<62>(X, place(0, 0), place(1, 0), V(y0.low() + y0.high(), y0.low() - y0.high()));
        unroll<2>([&](auto i) {
            constexpr int k = i + 1;
            const V c = j == 0 && k == 2 ? cosines<k, Terms{0, 0}, Terms{1, 2}, Terms{2, 1}>(outputs[j])
                                         : cosines<k, 0, 1, 2>(outputs[j]);
            const V minus_s = sines<-k, 1, 2>(outputs[j]), y = c - minus_s, z = c + minus_s, even = lows(y, z),
                    odd = highs(y, z);
            write_two_lines<62>(X, place(0, k), place(0, 5 - k), V(even + odd));
            write_two_lines<62>(X, place(1, k), place(1, 5 - k), V(even - odd));
        });
    });
}

}  // namespace
