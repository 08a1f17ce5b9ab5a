#pragma once

#include "dft_real_inv/length_23.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_23(const T (&x)[23], Output H) {
    constexpr Orders23 orders = {{0, 0, 0, 0, 0}, {4, 0, 3, 2, 0}, true};
    dft_real_inv_23<T, orders>(MirroredPairs<23, T>{x}, H);
}

}  // namespace kvtg
