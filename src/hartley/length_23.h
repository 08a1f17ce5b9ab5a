/*
 * Computes the 23-point Hartley transform by the inverse network, with a table of its own.
 */
#pragma once

#include "dft_real_inv/length_23.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_23(const T (&x)[23], Output H) {
    // Only `back` is replaced; `forth` is taken over from beginnings_23.
    constexpr Beginnings23 beginnings = {
        .forth = beginnings_23.forth, .back = {{{0, 5, 3, 4}, {0, 0, 4, 0}, {0, 5, 0, 3}, {0, 0, 0, 2}, {0, 5, 0, 0}}}};
    dft_real_inv_23<T, beginnings>(MirroredPairs<23, T>{x}, H);
}

}  // namespace kvtg
