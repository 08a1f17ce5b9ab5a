// What a real inverse network reads and writes. It reads every line twice its size, because a line k and its mirror
// image N-k, which is not stored, add up to that: X.re(k) is 2*R_k and X.im(k) is 2*I_k. Only R_0 and, for even N,
// R_(N/2) have no mirror image and come as they are.
//
// Constants are double, inputs and named intermediates have the type T of the elements. So in single precision a
// product with a constant, and the sum that takes it in, are formed in double and rounded once, where they are named.
#pragma once

#include "common/half_spectrum.h"

namespace kvtg {

template <Format F, int N, class T>
struct HalfSpectrum {
    static constexpr Format format = F;  // a few networks sum in an order that depends on it

    T R[N / 2 + 1], I[(N + 1) / 2];

    KVTG_INLINE T re(int k) const { return k == 0 || 2 * k == N ? R[k] : 2 * R[k]; }
    KVTG_INLINE T im(int k) const { return 2 * I[k]; }

    // s * im(k), but without a doubled value that could overflow.
    KVTG_INLINE double im_times(double s, int k) const { return 2 * s * I[k]; }
};

}  // namespace kvtg
