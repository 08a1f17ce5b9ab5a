#pragma once

#include "dft_real_fwd/length_04.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_4(const T (&x)[4], Output H) {
    Lines<4, T> X;
    dft_real_fwd_4(x, X);
    X.add_to(H);
}

}  // namespace kvtg
