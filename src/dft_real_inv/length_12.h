#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_03.h"

namespace kvtg {

// 4 x 3 without twiddle factors, the 3-point transforms first. That of the lines 9, 1 and 5 is the conjugate of that of
// the lines 3, 7 and 11.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_12(const Input& X, Output y) {
    T a[3], c[3];
    dft_real_inv_3<T>(SteppedLines<12, Input>{X, 0, 4}, a);
    dft_real_inv_3<T>(SteppedLines<12, Input>{X, 6, 4}, c);
    const Pair<T> line5 = X.line(5), line1 = X.line(1);
    const auto b = complex_inverse_3(X.line(3), conjugate(line5 + line1), conjugate(line5) - conjugate(line1));
    unroll<3>([&](auto j) { inverse_4(a[j], b[j], c[j], SteppedOutputs<12, Output>{y, 4 * j, 9}); });
}

}  // namespace kvtg
