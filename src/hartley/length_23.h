#pragma once

#include "dft_real_inv/length_23.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_23(const T (&x)[23], Output H) {
    constexpr Orders23 orders = {.cosines = orders_23.cosines,
                                 .sines = orders_23.sines,
                                 .back_cosines = {{{0, 5}, {0, 0}, {0, 5}, {0, 0}, {0, 5}, {0, 0}}},
                                 .back_sines = {{{3, 1}, {4, 5}, {1, 2}, {1, 3}, {1, 5}}}};
    dft_real_inv_23<T, orders>(MirroredPairs<23, T>{x}, H);
}

}  // namespace kvtg
