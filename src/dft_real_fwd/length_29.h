#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Lines 1 to 28 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 2. The transforms for
// it are 4 x 7 without twiddle factors, the four 7-point transforms side by side. Where there are two transforms of 29
// points, RealDft29 has these side by side instead. In a Hartley transform the last 7-point transform
// adds up in an order of its own.
template <class T, class Output>
void dft_real_fwd_29(const RealInput<T, 29>& x, Output& X) {
    using V = Four<T>;
    constexpr bool hartley = Output::hartley;
    constexpr auto kernel = [](int j, int k) consteval { return Kernel<29, 2>::line(split_index<4, 7>(j, k)); };

    // The 7-point transforms side by side.
    V z[7];
    unroll<7>([&](auto j) {
        constexpr const int* n = &powers<29, 2>[4 * j];
        z[j] = {x[n[0]], x[n[7]], x[n[14]], x[n[21]]};
    });
    const Mirrored<7, V> forth(z);

    // The even lines of the spectrum, times the kernel's, give the real parts of the result, the odd ones the imaginary
    // parts. Those for an even power and those for an odd one come back through four 7-point transforms, side by side:
    // real even, imaginary even, real odd and imaginary odd.
    Mirrored<7, V> back;
    {
        const V y = total<1, 2, 3, 0>(forth);
        const Pair<T> line0_14 = sum_and_difference(y.low() + y.high()), line7 = y.low() - y.high();
        X.re(0) = line0_14.first() + x[0];

        constexpr ComplexFactor k7 = kernel(3, 0);
        const Pair<T> p0_14 = add_to_first(Factors(-1.0 / 28, Kernel<29, 2>::middle) * line0_14, x[0]);
        const Pair<T> p7 = k7.im * line7 + Factors(k7.re, -k7.re) * exchanged(line7);
        back.z0 = interleaved(sum_and_difference(p0_14), p7);
    }
    {
        // Lines 2, 4 and 6 of the 7-point transforms, side by side.
        const V c2 = cosines<2, 0, 1, 2, 3>(forth), s2 = sines<-2, 1, 2, 3>(forth);
        const V c4 = cosines<4, 0, 1, 2, 3>(forth), s4 = sines<-4, 1, 2, 3>(forth);
        const V c6 = cosines<6, 1, 2, 3, 0>(forth), s6 = sines<-6, 1, 2, 3>(forth);
        const auto re = transposed(c2, c4, c6, c6), im = transposed(s2, s4, s6, s6);
        const auto y = dft4(Complex(re[0], im[0]), Complex(re[1], im[1]), Complex(re[2], im[2]), Complex(re[3], im[3]));
        Complex<V> p[4];
        unroll<4>([&](auto j) { p[j] = times(kernel(j, 2), kernel(j, 4), kernel(j, 6), kernel(j, 6), y[j]); });
        const Complex<V> real_even = p[0] + p[2], real_odd = p[0] - p[2], imaginary_even = p[1] + p[3], d = p[1] - p[3];
        const Four<double> c(C<3, 7>, C<6, 7>, C<9, 7>, C<9, 7>), s(S<3, 7>, S<6, 7>, S<9, 7>, S<9, 7>);
        const Complex<V> imaginary_odd(Complex(-s * d.re - c * d.im, c * d.re - s * d.im));
        const auto sums = transposed(real_even.re, imaginary_even.im, real_odd.re, imaginary_odd.im);
        const auto differences = transposed(real_even.im, imaginary_even.re, real_odd.im, imaginary_odd.re);
        unroll<3>([&](auto i) { back.sum[i + 1] = sums[i], back.difference[i + 1] = differences[i]; });
    }

    V y[7] = {total<Terms{0, 0}, Terms{2, 3}, Terms{3, 2}, Terms{1, 1}>(back)};
    if (hartley) y[0] = diagonal(y[0], y[0], y[0], total<0, 1, 3, 2>(back));
    unroll<3>([&](auto i) {
        constexpr int t = i + 1;
        V c = cosines<t, Terms{0, 0}, Terms{2, 3}, Terms{3, 2}, Terms{1, 1}>(back), s = sines<t, 2, 3, 1>(back);
        if (hartley && t == 1) c = diagonal(c, c, c, V(cosines<t, 0, 1, 3, 2>(back)));
        if (hartley && t == 3) c = diagonal(c, c, c, V(cosines<t, 0, 2, 3, 1>(back)));
        if (t == 2) s = diagonal(s, V(sines<t, 1, 3, 2>(back)), s, hartley ? V(sines<t, 1, 3, 2>(back)) : s);
        y[t] = minus_plus(c, s);
        y[7 - t] = plus_minus(c, s);
    });
    unroll<7>([&](auto t) {
        constexpr int even = powers<29, 15>[2 * t], odd = powers<29, 15>[2 * t + 27];
        const V lines = diagonal(y[t], y[t], y[(t + 3) % 7], y[t]);
        write_two_lines<29>(X, t % 2 ? 29 - even : even, t % 2 ? 29 - odd : odd, lines);
    });
}

}  // namespace
