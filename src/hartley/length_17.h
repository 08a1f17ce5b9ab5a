/*
 * Seventeen-point Hartley transform: the inverse network reads x[0] and eight mirrored pairs.
 */
#pragma once

#include "dft_real_inv/length_17.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_17(const T (&x)[17], Output H) {
    dft_real_inv_17<T>(MirroredPairs<17, T>{x}, H);
}

}  // namespace kvtg
