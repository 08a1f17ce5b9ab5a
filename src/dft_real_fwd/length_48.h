#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// The lines 0 to 8 of 16 real values. Lines 3, 6 and 7 are re + i*im, the others re - i*im.
template <class V>
struct RealDft16 {
    V re[9], im[8];

    explicit RealDft16(const V (&z)[16]) {
        constexpr double c = C<1, 16>, s = S<1, 16>;
        V a[8], b[8];
        unroll<8>([&](auto j) { a[j] = z[j] + z[j + 8], b[j] = z[j] - z[j + 8]; });

        const RealDft8<V> even(a);
        re[0] = even.line0, re[8] = even.line4;
        re[2] = even.p1, im[2] = even.q1;
        re[4] = even.p2, im[4] = even.q2;
        re[6] = even.p3, im[6] = even.minus_q3;

        const V b2 = C<1, 8> * b[2], b6 = C<1, 8> * b[6];  // each rounded on its own
        const V p = b[0] - (b6 - b2), q = b[4] + (b6 + b2), p_turned = b[0] + (b6 - b2), q_turned = b[4] - (b6 + b2);
        const V re1 = s * b[5] - c * b[1], im1 = s * b[1] + c * b[5];
        const V re3 = s * b[3] - c * b[7], im3 = c * b[3] + s * b[7];
        re[1] = p - (re1 - re3), im[1] = q + (im1 + im3);
        re[7] = p + (re1 - re3), im[7] = q - (im1 + im3);
        re[3] = p_turned + (im1 - im3), im[3] = q_turned + (re1 + re3);
        re[5] = p_turned - (im1 - im3), im[5] = q_turned - (re1 + re3);
    }
};

// 16 x 3 without twiddle factors: the 16-point transforms first, side by side. A register has a fourth place, which is
// not used.
template <class T, class Output>
void dft_real_fwd_48(const RealInput<T, 48>& x, Output& X) {
    using V = Four<T>;
    V z[16];
    unroll<16>([&](auto m) { z[m] = {x[3 * m], x[(3 * m + 16) % 48], x[(3 * m + 32) % 48], 0}; });
    const RealDft16<V> y(z);

    write_thirds<48>(X, 3, 6, Complex(y.re[3], y.im[3]), Complex(y.re[6], y.im[6]));
    write_thirds<48>(X, 15, 12, Complex(y.re[1], y.im[1]), Complex(y.re[4], y.im[4]));
    write_thirds<48>(X, 14, 11, Complex(y.re[2], y.im[2]), Complex(y.re[5], y.im[5]), conjugates);

    const auto [a, b, c, unused] = transposed(y.re[7], y.im[7], y.re[0], y.re[8]);
    write_thirds<48>(X, 7, {a.low(), b.low(), c.low()}, conjugates);

    const Pair<T> sum = b.high() + c.high(), line0_24 = a.high() + sum;
    const Complex line32_8(a.high() - 0.5 * sum, S<1, 3> * (b.high() - c.high()));
    X.re(0) = line0_24.first();
    X.re(24) = line0_24.second();
    write_conjugate(X, 16, first_value(line32_8));
    write_line(X, 8, second_value(line32_8));
}

}  // namespace
