#pragma once

#include "dft_real_fwd/length_19.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_19(const T (&x)[19], Output H) {
    Lines<19, T> X;
    dft_real_fwd_19(x, X);
    X.add_to(H);
}

}  // namespace kvtg
