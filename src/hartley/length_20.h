/*
 * Twenty-point Hartley transform by the inverse network; x[0] and x[10] stay unpaired.
 */
#pragma once

#include "dft_real_inv/length_20.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_20(const T (&x)[20], Output H) {
    dft_real_inv_20<T>(MirroredPairs<20, T>{x}, H);
}

}  // namespace kvtg
