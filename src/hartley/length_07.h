/*
 * Seven-point Hartley transform: the inverse network reads x[0] and three mirrored pairs.
 */
#pragma once

#include "dft_real_inv/length_07.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_7(const T (&x)[7], Output H) {
    dft_real_inv_7<T>(MirroredPairs<7, T>{x}, H);
}

}  // namespace kvtg
