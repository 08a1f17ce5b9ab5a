#pragma once

#include "dft_real_inv/half_spectrum.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_4(const Input& X, Output y) {
    const T even = X.re(0) + X.re(2), odd = X.re(0) - X.re(2);
    y[0] = even + X.re(1);
    y[1] = odd - X.im(1);
    y[2] = even - X.re(1);
    y[3] = odd + X.im(1);
}

}  // namespace kvtg
