// The 32-point transform, for 64 points as well.
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// Four lines of one transform side by side, times exp(-2*pi*i*turn/N), each with a turn of its own.
template <int N, int... turn, class T>
Complex<Signed<T, Four>> twiddled(Complex<Signed<T, Four>> lines) {
    const auto cosines = signed_factors(C<turn, N>...), sines = signed_factors(S<turn, N>...);
    return Complex(cosines * lines.re + sines * lines.im, cosines * lines.im - sines * lines.re);
}

// 8 x 4: an 8-point transform of every fourth input, twiddle factors, then 4-point transforms across them.
template <class T, class Output>
void dft_real_fwd_32(const Four<T> (&x)[8], Output& X) {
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

    // Now the lines 1 to 4 of each transform stand side by side, with their imaginary parts negated. Line 4 is real;
    // its zeros are those that change no output, not even the sign of one that is zero.
    const V zero(-0.0, 0, 0, 0);
    const auto re = transposed(y1.re, y2.re, y3.re, y4), im = transposed(y1.im, y2.im, y3.im, zero);
    const auto lines = [&](int r) { return Complex(Signed(re[r]), Signed(im[r], 0b1111)); };

    // In the third transform line 4 meets -i, and the products of line 2 are rounded each on its own.
    Complex<Signed<T, Four>> t2 = twiddled<32, 2, 4, 6, 8>(lines(2));
    const V u = C<1, 8> * re[2], v = C<1, 8> * im[2];
    t2.re.held = diagonal(t2.re.held, V(u - v), t2.re.held, V(-0.0, -0.0, -0.0, -0.0));
    t2.im.held = diagonal(t2.im.held, V(u + v), t2.im.held, re[2]);

    const auto y = dft4(lines(0), twiddled<32, 1, 2, 3, 4>(lines(1)), t2, twiddled<32, 3, 6, 9, 12>(lines(3)));
    write_any_lines<1, 2, 3, 4>(X, y[0]);
    write_any_lines<9, 10, 11>(X, y[1]);
    write_any_lines<17, 18, 19, 20>(X, y[2]);
    write_any_lines<25, 26, 27>(X, y[3]);
}

}  // namespace
