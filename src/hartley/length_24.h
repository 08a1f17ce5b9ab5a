#pragma once

#include "dft_real_fwd/length_24.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_24(const T (&x)[24], Output H) {
    Lines<24, T> X;
    dft_real_fwd_24(x, X);
    X.add_to(H);
}

}  // namespace kvtg
