#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 4 x 9 without twiddle factors: four 9-point transforms side by side, 3 x 3 within, then 4-point transforms across
// them.
template <class T, class Output>
void dft_real_fwd_36(const RealInput<T, 36>& x, Output& X) {
    using V = Four<T>;
    V z[9];
    unroll<9>([&](auto m) { z[m] = x.four(4 * m, 4 * m + 9, 4 * m + 18, 4 * m + 27); });
    const auto [sum0, a] = real_dft3(z[0], z[3], z[6]);
    const auto [sum1, b] = real_dft3(z[1], z[4], z[7]);
    const auto [sum2, c] = real_dft3(z[2], z[5], z[8]);

    // Lines 0 and 3.
    const V sum = sum1 + sum2, line0 = sum0 + sum, re3 = minus_half(sum0, sum), im3 = -S<1, 3> * (sum1 - sum2);

    // Lines 4, 7 and 8.
    const V b_re = C<1, 18> * b.re + S<1, 18> * b.im, b_im = C<1, 18> * b.im - S<1, 18> * b.re;
    // c_im is the negated imaginary part of the turned c, while b_im keeps its sign; hence the sum
    // b_im + c_im below, where the real parts are subtracted.
    const V c_re = C<1, 9> * c.re + S<1, 9> * c.im, c_im = S<1, 9> * c.re - C<1, 9> * c.im;
    const V re4 = a.re + (c_re - b_re), im4 = (b_im + c_im) - a.im;
    const V re = minus_half(a.re, c_re - b_re), re_turned = S<1, 3> * (b_im - c_im);
    const V im = plus_half(a.im, b_im + c_im), im_turned = S<1, 3> * (b_re + c_re);

    const Pair<T> even_odd = line0.low() + line0.high();
    X.re(0) = even_odd.first() + even_odd.second();
    write_conjugate(X, 9, line0.low() - line0.high());
    X.re(18) = even_odd.first() - even_odd.second();

    {
        // Now each register is one transform's [re4, im4, re7, im7].
        const auto [a, b, c, d] = transposed(re4, im4, V(re + re_turned), V(im_turned - im));
        const auto lines4_7 = dft4(a, b, c, d);
        unroll<4>(
            [&](auto r) { write_two_lines<36>(X, split_index<4, 9>(r, 4), split_index<4, 9>(r, 7), lines4_7[r]); });
    }
    {
        const auto [a, b, c, d] = transposed(V(re - re_turned), V(im_turned + im), re3, im3);
        auto lines8_3 = dft4(a, b, c, d);
        // Line 12 is written as its conjugate, line 24: that is faster.
        lines8_3[0] = negated(false, false, false, true, lines8_3[0]);
        unroll<4>([&](auto r) {
            write_two_lines<36>(X, split_index<4, 9>(r, 8), split_index<4, 9>(r, r == 0 ? 6 : 3), lines8_3[r]);
        });
    }
}

}  // namespace
