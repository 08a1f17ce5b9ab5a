#pragma once

#include "dft_real_fwd/length_03.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_3(const T (&x)[3], Output H) {
    Lines<3, T> X;
    dft_real_fwd_3(x, X);
    X.add_to(H);
}

}  // namespace kvtg
