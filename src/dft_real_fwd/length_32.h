#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// 8 x 4: an 8-point transform of every fourth input, twiddle factors, then 4-point transforms across them. All lines
// are formed as conjugates.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_32(const Four<T> (&x)[8], Output&& X) {
    using V = Four<T>;

    // The lines 0 to 4 of the four 8-point transforms, side by side.
    V p[4], q[4];
    unroll<4>([&](auto j) { p[j] = x[j] + x[j + 4], q[j] = x[j] - x[j + 4]; });
    const V q1 = C<1, 8> * q[1], q3 = C<1, 8> * q[3], q_sum = q1 + q3, q_difference = q1 - q3;
    const V y0 = (p[0] + p[2]) + (p[1] + p[3]), y4 = (p[0] + p[2]) - (p[1] + p[3]);
    const Complex<V> y1(q[0] + q_difference, q[2] + q_sum), y2(p[0] - p[2], p[1] - p[3]);
    const Complex<V> y3(q[0] - q_difference, q_sum - q[2]);

    const Pair<T> sum = y0.low() + y0.high();
    X.re(0) = sum.first() + sum.second();
    write_conjugate(X, 8, y0.low() - y0.high());
    X.re(16) = sum.first() - sum.second();

    // Now the lines 1 to 4 of each transform stand side by side.
    const V zero(0, 0, 0, 0);
    const auto re = transposed(y1.re, y2.re, y3.re, y4), im = transposed(y1.im, y2.im, y3.im, zero);
    const Complex<V> a(re[0], im[0]);
    const Complex<V> b = twiddled(twiddle_cosines<1, 32>(), twiddle_sines<1, 32>(), re[1], im[1]);
    const Complex<V> d = twiddled(twiddle_cosines<3, 32>(), twiddle_sines<3, 32>(), re[3], im[3]);

    // In the third transform line 4 meets -i, and the products of line 2 are rounded each on its own.
    const Complex<V> t = twiddled(twiddle_cosines<2, 32>(), twiddle_sines<2, 32>(), re[2], im[2]);
    const V u = C<1, 8> * re[2], v = C<1, 8> * im[2];
    const Complex<V> c(diagonal(t.re, u - v, t.re, zero), diagonal(t.im, u + v, t.im, re[2]));

    const Complex<V> even = a + c, odd = b + d, even_turned = a - c, odd_turned = b - d;
    write_any_lines<31, 30, 29, 28>(X, even.re + odd.re, even.im + odd.im);
    write_any_lines<23, 22, 21, 20>(X, even_turned.re - odd_turned.im, even_turned.im + odd_turned.re);
    write_any_lines<17, 18, 19>(X, even.re - odd.re, odd.im - even.im);
    write_any_lines<25, 26, 27>(X, even_turned.re + odd_turned.im, odd_turned.re - even_turned.im);
}

}  // namespace kvtg
