#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// 4 x 3 without twiddle factors: the 3-point transforms first, those of the lines 0, 4, 8 and of 6, 10, 2 side by side.
// That of the lines 9, 1 and 5 is the conjugate of that of the lines 3, 7 and 11.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_12(const Input& X, Output y) {
    const SteppedLines<12, Input> a{X, 0, 4}, c{X, 6, 4};
    const Pair<T> line0(a.re(0), c.re(0)), re(a.re(1), c.re(1)), cosines = minus_half(line0, re);
    const Pair<T> sines = Pair(a.im_times(S<1, 3>, 1), c.im_times(S<1, 3>, 1));
    last_inverse_4<3, T>({line0 + re, cosines - sines, cosines + sines}, inverse_3<12, T>(X, 3), y);
}

}  // namespace kvtg
