#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 9 x 3, and 3 x 3 within: 9-point transforms of every third input, twiddle factors, then 3-point transforms across
// them.
template <class T, class Output>
void dft_real_fwd_27(const RealInput<T, 27>& x, Output& X) {
    using V = Four<T>;
    // The 9-point transforms stand side by side. A register has a fourth place, which is not used.
    V z[9];
    unroll<8>([&](auto q) { z[q] = x.four(3 * q); });
    z[8] = {x[24], x[25], x[26], x[0]};
    const auto [sum0, a0] = real_dft3(z[0], z[3], z[6]);
    const auto [sum1, a1] = real_dft3(z[1], z[4], z[7]);
    const auto [sum2, a2] = real_dft3(z[2], z[5], z[8]);
    const auto [y0, y6] = real_dft3(sum0, sum1, sum2);
    const auto [y8, y7, y4] = conjugate_dft3(a0, root<-1, 9> * a1, root<-2, 9> * a2);

    write_across_line0<27>(X, {y0.low().first(), y0.low().second(), y0.high().first()});

    // Now the lines 8, 7, 6 and 4 of each transform stand side by side. Line 4 turns the other way: where the others
    // have a conjugate, its signs differ.
    const auto line4_negated = [](auto a) { return negated(false, false, false, true, a); };
    const auto re = transposed(y8.re, y7.re, y6.re, y4.re), im = transposed(y8.im, y7.im, y6.im, y4.im);
    const Complex<V> a(re[0], im[0]);
    const Complex<V> b = times(root<-1, 27>, root<-2, 27>, root<-3, 27>, root<4, 27>, Complex(re[1], im[1]));
    const Complex<V> c =
        times(root<-2, 27>, root<-4, 27>, root<-6, 27>, root<-8, 27>, Complex(re[2], line4_negated(im[2])));

    const V sum_re = b.re + c.re, sum_im = b.im + line4_negated(c.im);
    const V m_re = minus_half(a.re, sum_re), m_im = minus_half(-line4_negated(a.im), -line4_negated(sum_im));
    const V turned_re = S<1, 3> * (c.im - line4_negated(b.im)), turned_im = S<1, 3> * (b.re - c.re);
    write_any_lines<26, 25, 24, 4>(X, a.re + sum_re, a.im + sum_im);
    write_any_lines<10, 11, 12, 13>(X, m_re + turned_re, m_im - turned_im);
    write_any_lines<19, 20, 21, 22>(X, m_re - turned_re, m_im + turned_im);
}

}  // namespace
