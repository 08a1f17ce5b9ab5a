#pragma once

#include "dft_real_fwd/spectrum.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_5(const T (&x)[5], Output&& X) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const T a1 = x[1] + x[4], a2 = x[2] + x[3];
    const T b1 = x[1] - x[4], minus_b2 = x[3] - x[2];
    X.re(0) = x[0] + (a1 + a2);
    X.re(1) = x[0] + (c1 * a1 + c2 * a2);
    X.im(1) = s2 * minus_b2 - s1 * b1;
    X.re(2) = x[0] + c2 * a1 + c1 * a2;
    X.minus_im(2) = s1 * minus_b2 + s2 * b1;
}

}  // namespace kvtg
