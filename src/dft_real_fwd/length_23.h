#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// Line f of two 11-point transforms is a - i*b each, where a is a sum with cosines and b one with sines. Their terms n
// stand side by side, and each sum may have an order of its own. The lines are multiplied with those of the kernel's
// spectrum, the second one also with -i, and returned as real parts beside imaginary parts.
template <int f, Terms... n, class T>
Four<T> convolved_line_23(Pair<T> z0, const Four<double> (&terms)[6]) {
    const auto term = [&](auto c, auto s) {
        const Four<double> factors(C<f * c, 11>, C<f * c, 11>, S<f * s, 11>, S<f * s, 11>);
        return factors * (c == s ? terms[c] : low_and_high(terms[c], terms[s]));
    };
    const Four<double> first(Pair<double>(z0), Pair(-0.0, -0.0));  // adding -0.0 changes nothing
    const Four<T> ab =
        (first + ... + term(std::integral_constant<int, n.first>(), std::integral_constant<int, n.second>()));

    constexpr ComplexFactor k = Kernel<23, 5>::line(2 * f), l = Kernel<23, 5>::line(2 * f - 11);
    return Four<double>(k.re, l.im, -k.re, -l.im) * ab + Four<double>(k.im, -l.re, k.im, -l.re) * pairs_exchanged(ab);
}

// Lines 1 to 22 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 5, 2 x 11: the sums of
// the inputs n and 23 - n give the real parts, their differences the imaginary parts, side by side. Where there are two
// transforms, RealDft23 has these side by side as well, and adds up in another order.
template <class T, class Output>
void dft_real_fwd_23(const RealInput<T, 23>& x, Output& X) {
    using V = Pair<T>;
    using W = Four<T>;

    V t[11];
    unroll<11>([&](auto q) {
        constexpr int n = powers<23, 18>[q];
        t[q] = sum_and_difference(x[n], x[23 - n]);
    });
    const Mirrored<11, V> z(t);
    const V sum = total<0, 2, 1, 5, 3, 4>(z);
    const V start = add_to_first(Factors(-1.0 / 22, Kernel<23, 5>::middle) * sum, x[0]);

    Four<double> terms[6];
    unroll<5>([&](auto i) { terms[i + 1] = W(z.sum[i + 1], z.difference[i + 1]); });
    const W y10 = convolved_line_23<10, Terms{2, 2}, Terms{1, 5}, Terms{5, 1}, Terms{3, 3}, Terms{4, 4}>(z.z0, terms);
    const W y9 = convolved_line_23<9, Terms{2, 2}, Terms{1, 3}, Terms{5, 1}, Terms{3, 5}, Terms{4, 4}>(z.z0, terms);
    const W y7 = convolved_line_23<7, Terms{2, 2}, Terms{1, 1}, Terms{5, 5}, Terms{3, 3}, Terms{4, 4}>(z.z0, terms);
    const W y3 = convolved_line_23<3, Terms{2, 2}, Terms{1, 1}, Terms{5, 5}, Terms{3, 3}, Terms{4, 4}>(z.z0, terms);
    const W y6 = convolved_line_23<6, Terms{2, 2}, Terms{1, 1}, Terms{5, 5}, Terms{3, 3}, Terms{4, 4}>(z.z0, terms);

    // The 11-point transforms back are convolutions too, 2 x 5: the real parts give their even lines, the imaginary
    // parts the odd ones, side by side again.
    const auto conjugate = [](W y) { return negated(false, false, true, true, y); };
    const Mirrored<5, W> v({conjugate(y10), y9, conjugate(y7), y3, conjugate(y6)});
    const W line0 = total<0, 1, 2>(v);

    Mirrored<5, W> w;
    const auto set_line = [&](int n, ComplexFactor even, ComplexFactor odd, W a, W b) {
        const Four<double> re(even.re, even.re, odd.re, odd.re), im(even.im, even.im, odd.im, odd.im);
        w.sum[n] = sum_and_difference_of_pairs(W(re * a + im * b));
        w.difference[n] = sum_and_difference_of_pairs(W(im * a - re * b));
    };
    constexpr auto k = Kernel<11, 6>::line;
    constexpr ComplexFactor k1 = k(1), k3 = k(3), k6 = k(6), k8 = k(8);
    w.z0 = sum_and_difference_of_pairs(W(start - 1.0 / 10 * line0.low(), -Kernel<11, 6>::middle * line0.high()));
    set_line(1, k8, {-k3.im, k3.re}, cosines<1, 0, 1, 2>(v), sines<1, 1, 2>(v));
    set_line(2, k6, {-k1.im, k1.re}, cosines<2, 0, 1, 2>(v), sines<2, 1, 2>(v));

    const auto write = [&](int q, int r, W lines) {
        write_two_lines<23>(X, powers<23, 18>[q], powers<23, 18>[r], lines);
    };
    X.re(0) = sum.first() + x[0];
    write_any_line<23>(X, 1, V(start + line0.low()));
    write(1, 10, total<0, 1, 2>(w));
    {
        const W c = cosines<1, 0, 1, 2>(w), s = sines<1, 1, 2>(w);
        write(9, 2, c + s);
        write(5, 6, c - s);
    }
    {
        const W c = cosines<2, Terms{0, 0}, Terms{1, 1, 1, 2}, Terms{2, 2, 2, 1}>(w), s = sines<2, 1, 2>(w);
        write(4, 7, c + s);
        write(3, 8, c - s);
    }
}

}  // namespace
