/*
 * 25-point Hartley transform: the inverse network reads x[0] and twelve mirrored pairs.
 */
#pragma once

#include "dft_real_inv/length_25.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_25(const T (&x)[25], Output H) {
    dft_real_inv_25<T>(MirroredPairs<25, T>{x}, H);
}

}  // namespace kvtg
