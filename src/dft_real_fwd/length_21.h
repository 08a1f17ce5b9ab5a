#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum.h"

namespace kvtg {

template <class V>
struct RealDft7 {
    V y0;
    Complex<V> y6, y5, y3;
};

template <class V>
KVTG_INLINE RealDft7<V> real_dft7(const V (&z)[7]) {
    constexpr double c1 = C<1, 7>, c2 = C<2, 7>, c3 = C<3, 7>, s1 = S<1, 7>, s2 = S<2, 7>, s3 = S<3, 7>;
    const V a1 = z[1] + z[6], a2 = z[2] + z[5], a3 = z[3] + z[4];
    const V b1 = z[1] - z[6], minus_b2 = z[5] - z[2], minus_b3 = z[4] - z[3];
    return {z[0] + (a1 + a2 + a3),
            Complex(z[0] + (c1 * a1 + c2 * a2 + c3 * a3), s1 * b1 - s2 * minus_b2 - s3 * minus_b3),
            Complex(z[0] + c2 * a1 + c3 * a2 + c1 * a3, s3 * minus_b2 + s2 * b1 + s1 * minus_b3),
            Complex(z[0] + c3 * a1 + c1 * a2 + c2 * a3, s2 * minus_b3 - s3 * b1 - s1 * minus_b2)};
}

// 3 x 7 without twiddle factors, the 7-point transforms first: one alone and two side by side.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_21(const T (&x)[21], Output&& X) {
    T a[7];
    Pair<T> bc[7];
    unroll<7>([&](auto i) { a[i] = x[3 * i], bc[i] = {x[(7 + 3 * i) % 21], x[(14 + 3 * i) % 21]}; });
    const auto y = real_dft7(a);
    const auto z = real_dft7(bc);

    const T sum = z.y0.first() + z.y0.second(), difference = z.y0.first() - z.y0.second();
    X.re(0) = y.y0 + sum;
    X.re(7) = y.y0 - 0.5 * sum;
    X.minus_im(7) = S<1, 3> * difference;

    const auto [line6, line13, line20] = dft3<Direction::Forward>(y.y6, first(z.y6), second(z.y6));
    write_line(X, 6, line6);
    write_conjugate(X, 8, line13);
    write_conjugate(X, 1, line20);

    const auto [line3, line10, line17] = dft3<Direction::Forward>(y.y3, first(z.y3), second(z.y3));
    write_line(X, 3, line3);
    write_line(X, 10, line10);
    write_conjugate(X, 4, line17);

    // Lines 9, 2 and 5 subtract the other way round, which tells where a zero results.
    const Complex<T> b = first(z.y5), c = second(z.y5), bc_sum = b + c;
    const T re = y.y5.re - 0.5 * bc_sum.re, re_turned = S<1, 3> * (c.im - b.im);
    const T im = 0.5 * bc_sum.im - y.y5.im, im_turned = S<1, 3> * (b.re - c.re);
    write_conjugate(X, 9, y.y5 + bc_sum);
    X.re(2) = re - re_turned;
    X.im(2) = im_turned + im;
    X.re(5) = re + re_turned;
    X.minus_im(5) = im - im_turned;
}

}  // namespace kvtg
