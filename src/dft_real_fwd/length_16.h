#pragma once

#include "dft_real_fwd/length_08.h"

namespace kvtg {

// The sums of the inputs half a length apart give the even lines, their differences the odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_16(const T (&x)[16], Output&& X) {
    constexpr double c = C<1, 16>, s = S<1, 16>;
    T p[8], q[8];
    unroll<8>([&](auto j) { p[j] = x[j] + x[j + 8], q[j] = x[j] - x[j + 8]; });

    dft_real_fwd_8(p, EvenLines<Output>{X});

    // (q_j - i*q_(j+4)) * exp(-2*pi*i*j/16) for j = 2, 1 and 3.
    const T u = C<1, 8> * q[2], v = C<1, 8> * q[6];  // each rounded on its own
    const T d = u - v, t = u + v;
    const T c1 = c * q[1] - s * q[5], s1 = s * q[1] + c * q[5];
    const T c3 = s * q[3] - c * q[7], s3 = c * q[3] + s * q[7];

    const T e1 = q[0] + d, e3 = q[0] - d, g1 = q[4] + t, g3 = t - q[4];
    X.re(1) = e1 + (c1 + c3);
    X.re(7) = e1 - (c1 + c3);
    X.minus_im(1) = g1 + (s1 + s3);
    X.minus_im(7) = (s1 + s3) - g1;
    X.re(3) = e3 - (s3 - s1);
    X.re(5) = e3 + (s3 - s1);
    X.minus_im(3) = g3 + (c1 - c3);
    X.im(5) = g3 - (c1 - c3);
}

}  // namespace kvtg
