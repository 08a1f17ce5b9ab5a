/*
 * 42-point Hartley transform by the inverse network; x[0] and x[21] stay unpaired.
 */
#pragma once

#include "dft_real_inv/length_42.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_42(const T (&x)[42], Output H) {
    dft_real_inv_42<T, false>(MirroredPairs<42, T>{x}, H);
}

}  // namespace kvtg
