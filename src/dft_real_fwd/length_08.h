#pragma once

#include "dft_real_fwd/length_04.h"

namespace kvtg {

// The sums of the inputs half a length apart give the even lines, their differences the odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_8(const T (&x)[8], Output&& X) {
    T p[4], q[4];
    unroll<4>([&](auto j) { p[j] = x[j] + x[j + 4], q[j] = x[j] - x[j + 4]; });

    dft_real_fwd_4(p, EvenLines<Output>{X});

    const T u = C<1, 8> * q[1], v = C<1, 8> * q[3];  // each rounded on its own
    const T d = u - v, t = u + v;
    X.re(1) = q[0] + d;
    X.re(3) = q[0] - d;
    X.minus_im(1) = q[2] + t;
    X.minus_im(3) = t - q[2];
}

}  // namespace kvtg
