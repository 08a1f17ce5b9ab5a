/*
 * Thirteen-point Hartley transform: the inverse network reads x[0] and six mirrored pairs.
 */
#pragma once

#include "dft_real_inv/length_13.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_13(const T (&x)[13], Output H) {
    dft_real_inv_13<T>(MirroredPairs<13, T>{x}, H);
}

}  // namespace kvtg
