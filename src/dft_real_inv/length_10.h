#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_10(const Input& X, Output y) {
    const Halves<5, T> Z(X);
    last_inverse_5<3>(Z.even0, Z.even[1], Z.even[2], SteppedOutputs<10, Output>{y, 0, 6});
    last_inverse_5<3>(Z.odd0, Z.odd[1], Z.odd[2], SteppedOutputs<10, Output>{y, 5, 6});
}

}  // namespace kvtg
