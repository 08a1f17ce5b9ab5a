#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_03.h"

namespace kvtg {

// 3 x 5 without twiddle factors: the 3-point transforms first.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_15(const Input& X, Output y) {
    T a[3];
    dft_real_inv_3<T>(SteppedLines<15, Input>{X, 0, 5}, a);
    const Pair<T> line7 = X.line(7), line2 = X.line(2), line4 = X.line(4), line1 = X.line(1);
    const auto b = complex_inverse_3(X.line(3), conjugate(line7 + line2), conjugate(line7) - conjugate(line2));
    const auto c = complex_inverse_3(X.line(6), line1 + conjugate(line4), conjugate(line4 - conjugate(line1)));
    unroll<3>([&](auto j) { last_inverse_5(a[j], b[j], c[j], SteppedOutputs<15, Output>{y, 10 * j, 6}); });
}

}  // namespace kvtg
