#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// Line 0 comes last in the first two sums and first in the third.
template <class T, class Output>
KVTG_INLINE void inverse_5(T line0, Pair<T> line1, Pair<T> line2, Output y) {
    y[0] = line1.first() + line2.first() + line0;
    write_mirrored<1, 5, T>(y, add_to_first(CS<1, 5>() * line1 + CS<2, 5>() * line2, line0));
    write_mirrored<2, 5, T>(y, add_to_first(CS<2, 5>() * line1, line0) + CS<4, 5>() * line2);
}

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_5(const Input& X, Output y) {
    inverse_5(X.re(0), X.line(1), X.line(2), y);
}

}  // namespace kvtg
