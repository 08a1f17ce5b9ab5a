#pragma once

#include "dft_real_fwd/spectrum.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_7(const T (&x)[7], Output&& X) {
    constexpr double c1 = C<1, 7>, c2 = C<2, 7>, c3 = C<3, 7>, s1 = S<1, 7>, s2 = S<2, 7>, s3 = S<3, 7>;
    const T a1 = x[1] + x[6], a2 = x[2] + x[5], a3 = x[3] + x[4];
    const T b1 = x[1] - x[6], minus_b2 = x[5] - x[2], minus_b3 = x[4] - x[3];
    X.re(0) = x[0] + (a1 + a2 + a3);
    X.re(1) = x[0] + (c1 * a1 + c2 * a2 + c3 * a3);
    X.im(1) = s2 * minus_b2 - s1 * b1 + s3 * minus_b3;
    X.re(2) = x[0] + c2 * a1 + c3 * a2 + c1 * a3;
    X.minus_im(2) = s2 * b1 + s3 * minus_b2 + s1 * minus_b3;
    X.re(3) = x[0] + c3 * a1 + c1 * a2 + c2 * a3;
    X.im(3) = s2 * minus_b3 - s3 * b1 - s1 * minus_b2;
}

}  // namespace kvtg
