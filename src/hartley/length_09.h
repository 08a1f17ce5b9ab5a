#pragma once

#include "dft_real_fwd/length_09.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_9(const T (&x)[9], Output H) {
    Lines<9, T> X;
    dft_real_fwd_9(x, X);
    X.add_to(H);
}

}  // namespace kvtg
