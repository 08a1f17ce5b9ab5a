#pragma once

#include "dft_real_inv/spectrum_input.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_3(const Input& X, Output y) {
    const T p = X.re(0) - 0.5 * X.re(1), q = X.im_times(S<1, 3>, 1);
    y[0] = X.re(0) + X.re(1);
    y[1] = p - q;
    y[2] = p + q;
}

}  // namespace kvtg
