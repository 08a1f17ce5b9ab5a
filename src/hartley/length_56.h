/*
 * 56-point Hartley transform by the inverse network with line3_first set; x[0] and x[28] stay
 * unpaired.
 */
#pragma once

#include "dft_real_inv/length_56.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_56(const T (&x)[56], Output H) {
    constexpr bool line3_first = true;
    dft_real_inv_56<T, line3_first>(MirroredPairs<56, T>{x}, H);
}

}  // namespace kvtg
