#pragma once

#include "common/real_dft_17.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 17 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
void dft_real_fwd_34(const RealInput<T, 34>& x, Output& X) {
    Pair<T> z[17];
    unroll<17>([&](auto n) { z[n] = difference_and_sum(x[2 * n], x[(2 * n + 17) % 34]); });
    const RealDft17<1, 2, Pair<T>> y(z);

    X.re(0) = y.line0.second();
    X.re(17) = y.line0.first();
    const auto write = [&](int n, auto re, auto im) { write_two_halves<34>(X, n, Complex<decltype(im)>(re, im)); };
    write(1, y.re[0], y.im2);
    write(3, y.re[1], y.im3);
    write(9, y.re[2], y.im4);
    write(7, y.re[3], y.minus_im5);  // formed as the conjugate of line 10
    write(13, y.re[4], y.im6);
    write(5, y.re[5], y.im7);
    write(2, y.re[6], y.im0);
    write(6, y.re[7], y.im1);
}

}  // namespace
