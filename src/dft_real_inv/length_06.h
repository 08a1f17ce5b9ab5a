#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_6(const Input& X, Output y) {
    const Halves<3, T> Z(X);
    const Pair<T> c = Z.re[0] - 0.5 * Z.re[1], s = S<1, 3> * Z.im[1];
    write_halves<3, T>(y, {Z.re[0] + Z.re[1], c - s, c + s});
}

}  // namespace kvtg
