/*
 * Fifteen-point Hartley transform: the inverse network reads x[0] and seven mirrored pairs.
 */
#pragma once

#include "dft_real_inv/length_15.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_15(const T (&x)[15], Output H) {
    dft_real_inv_15<T>(MirroredPairs<15, T>{x}, H);
}

}  // namespace kvtg
