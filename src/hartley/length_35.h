/*
 * 35-point Hartley transform: the inverse network, with line3_first set, reads seventeen mirrored
 * pairs.
 */
#pragma once

#include "dft_real_inv/length_35.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_35(const T (&x)[35], Output H) {
    constexpr bool line3_first = true;
    dft_real_inv_35<T, line3_first>(MirroredPairs<35, T>{x}, H);
}

}  // namespace kvtg
