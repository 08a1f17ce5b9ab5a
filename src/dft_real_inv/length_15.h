#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_03.h"

namespace kvtg {

// 3 x 5 without twiddle factors: the 3-point transforms first.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_15(const Input& X, Output y) {
    T a[3];
    dft_real_inv_3<T>(SteppedLines<15, Input>{X, 0, 5}, a);
    const auto b = inverse_3<15, T>(X, 3), c = inverse_3<15, T>(X, 6);
    unroll<3>([&](auto j) { last_inverse_5(a[j], b[j], c[j], SteppedOutputs<15, Output>{y, 10 * j, 6}); });
}

}  // namespace kvtg
