/*
 * Eighteen-point Hartley transform by the inverse network; x[0] and x[9] stay unpaired.
 */
#pragma once

#include "dft_real_inv/length_18.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_18(const T (&x)[18], Output H) {
    dft_real_inv_18<T>(MirroredPairs<18, T>{x}, H);
}

}  // namespace kvtg
