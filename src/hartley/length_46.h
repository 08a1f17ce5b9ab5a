/*
 * 46-point Hartley transform by the inverse network; x[0] and x[23] stay unpaired.
 */
#pragma once

#include "dft_real_inv/length_46.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_46(const T (&x)[46], Output H) {
    // The first two tables are those of orders_46; only the two `back` tables are set here.
    constexpr Orders23 orders = {.cosines = orders_46.cosines,
                                 .sines = orders_46.sines,
                                 .back_cosines = {{{0, 5}, {0, 0}, {0, 5}, {0, 0}, {0, 5}, {0, 0}}},
                                 .back_sines = {{{1, 5}, {4, 1}, {1, 5}, {1, 5}, {1, 2}}}};
    dft_real_inv_46<T, orders>(MirroredPairs<46, T>{x}, H);
}

}  // namespace kvtg
