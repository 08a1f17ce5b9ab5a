/*
 * 28-point Hartley transform by the inverse network; x[0] and x[14] stay unpaired.
 */
#pragma once

#include "dft_real_inv/length_28.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_28(const T (&x)[28], Output H) {
    dft_real_inv_28<T, false>(MirroredPairs<28, T>{x}, H);
}

}  // namespace kvtg
