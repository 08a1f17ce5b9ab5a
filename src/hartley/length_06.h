#pragma once

#include "dft_real_fwd/length_06.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_6(const T (&x)[6], Output H) {
    Lines<6, T> X;
    dft_real_fwd_6(x, X);
    X.add_to(H);
}

}  // namespace kvtg
