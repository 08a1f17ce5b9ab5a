#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_6(const Input& X, Output y) {
    const Halves<3, T> Z(X);
    inverse_3(Z.even0, Z.even[1], SteppedOutputs<6, Output>{y, 0, 4});
    inverse_3(Z.odd0, Z.odd[1], SteppedOutputs<6, Output>{y, 3, 4});
}

}  // namespace kvtg
