#pragma once

#include "dft_real_fwd/length_16.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_16(const T (&x)[16], Output H) {
    Lines<16, T> X;
    dft_real_fwd_16(x, X);
    X.add_to(H);
}

}  // namespace kvtg
