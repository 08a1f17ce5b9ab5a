/*
 * Two-point Hartley transform: neither input has a mirror partner, so both enter unsummed.
 */
#pragma once

#include "dft_real_inv/length_02.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_2(const T (&x)[2], Output H) {
    dft_real_inv_2<T>(MirroredPairs<2, T>{x}, H);
}

}  // namespace kvtg
