#pragma once

#include "common/kernel.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// The lines of the convolution's spectrum that leave j modulo 3 and k modulo 5, times those of the kernel's spectrum,
// and the 2-point transforms back. The odd lines come without their factor i.
template <int j, int k, class T>
Complex<Four<T>> product_62(Complex<Four<T>> lines) {
    constexpr int odd = split_index<2, 15>(1, split_index<3, 5>(j, k)), even = (odd + 15) % 30;
    constexpr ComplexFactor a = Kernel<31, 3, 2>::line(even), b = Kernel<31, 3, 2>::line(odd), ib = {-b.im, b.re};
    const Complex<Four<T>> products = times(a, ib, a, ib, lines);
    return {sum_and_difference(products.re), sum_and_difference(products.im)};
}

// 2 x 31 without twiddle factors: the 31-point transforms first, that of the even lines and that of the odd ones side
// by side. Their outputs but the first are line 0 plus a cyclic convolution of the other lines in the order of the
// powers of 3. The transforms for it are 3 x 5 x 2 without twiddle factors. The real parts of the lines give the even
// lines of the convolution's spectrum, the imaginary parts the odd ones, side by side as well.
template <class T, class Input, class Output>
void dft_real_inv_62(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;

    // Forth: the 3-point transforms, of which lines 0 and 1 are needed, and the 5-point ones across them.
    V z[5], re[5], im[5];
    unroll<5>([&](auto n) {
        const auto line = [&](int i) {
            const int k = 2 * powers<31, 3>[(10 * i + 6 * n) % 30];
            return X.both(k, k + 31);
        };
        const V sum = line(1) + line(2);
        z[n] = line(0) + sum, re[n] = minus_half(line(0), sum), im[n] = S<1, 3> * (line(2) - line(1));
    });
    const Mirrored<5, V> line0(z), line1_re(re), line1_im(im);

    // Back: the 3-point transforms. The imaginary parts of the odd lines have a sum that stays double.
    const V sum = total<0, 2, 1>(line0);
    const Four<double> rounded = sum, exact = Four<double>(line0.z0) + line0.sum[2] + line0.sum[1];
    const P first(X.re(0), X.re(31));
    const V constant =
        add_to_first(Factors(-1.0 / 30, -Kernel<31, 3, 2>::middle) * diagonal(rounded, rounded, rounded, exact), first);
    const Complex<V> line10 = product_62<1, 0, T>({total<0, 2, 1>(line1_re), total<0, 2, 1>(line1_im)});
    const auto [a0, a2, a1] = inverse_3_of_parts(sum_and_difference(constant), line10.re, V(S<1, 3> * line10.im));
    Mirrored<5, V> outputs[3];
    outputs[0].z0 = a0, outputs[1].z0 = a1, outputs[2].z0 = a2;
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Complex<V> a(cosines<k, 0, 2, 1>(line0), sines<k, 1, 2>(line0));
        Complex<V> b(cosines<k, 0, 2, 1>(line1_re), sines<k, 1, 2>(line1_re));
        Complex<V> c(cosines<k, 0, 2, 1>(line1_im), sines<k, 1, 2>(line1_im));
        // Two of them add up in another order, one of these only for the odd lines.
        if (k == 1) b.re = cosines<k, Terms{0, 0}, Terms{2, 2, 2, 1}, Terms{1, 1, 1, 2}>(line1_re);
        if (k == 2) c.re = cosines<k, Terms{0, 0}, Terms{1, 2}, Terms{2, 1}>(line1_im);
        const auto b012 = dft3<Direction::Forward>(product_62<0, 5 - k>(a), product_62<1, 5 - k>(plus_i(b, c)),
                                                   product_62<2, 5 - k>(minus_i(b, c)));
        unroll<3>([&](auto j) { outputs[j].sum[k] = b012[j].re, outputs[j].difference[k] = b012[j].im; });
    });

    // The 5-point transforms, and the outputs n and 31 - n of both 31-point transforms.
    const auto write = [&](int n, V outputs) {
        const int even = split_index<2, 31>(0, n), odd = split_index<2, 31>(1, n);
        write_pair(y, even, 62 - even, outputs.low() + outputs.high());
        write_pair(y, odd, 62 - odd, outputs.low() - outputs.high());
    };
    write_pair(y, 0, 31, sum_and_difference(P(sum.first() + first)));
    unroll<3>([&](auto j) {
        const auto place = [=](int k) { return powers<31, 3>[(10 * j + 6 * k) % 30 + 9]; };
        write(place(0), total<0, 1, 2>(outputs[j]));
        unroll<2>([&](auto i) {
            constexpr int k = i + 1;
            const V c = cosines<k, 0, 1, 2>(outputs[j]), s = sines<k, 1, 2>(outputs[j]);
            write(place(k), c - s);
            write(place(5 - k), c + s);
        });
    });
}

}  // namespace
