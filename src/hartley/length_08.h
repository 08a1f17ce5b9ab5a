#pragma once

#include "dft_real_fwd/length_08.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_8(const T (&x)[8], Output H) {
    Lines<8, T> X;
    dft_real_fwd_8(x, X);
    X.add_to(H);
}

}  // namespace kvtg
