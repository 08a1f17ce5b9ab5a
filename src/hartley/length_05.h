/*
 * Five-point Hartley transform: the inverse network reads x[0] and pairs (1,4), (2,3).
 */
#pragma once

#include "dft_real_inv/length_05.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_5(const T (&x)[5], Output H) {
    dft_real_inv_5<T>(MirroredPairs<5, T>{x}, H);
}

}  // namespace kvtg
