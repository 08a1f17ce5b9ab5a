/*
 * Twelve-point Hartley transform by the inverse network; x[0] and x[6] stay unpaired.
 */
#pragma once

#include "dft_real_inv/length_12.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_12(const T (&x)[12], Output H) {
    dft_real_inv_12<T>(MirroredPairs<12, T>{x}, H);
}

}  // namespace kvtg
