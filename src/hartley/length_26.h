#pragma once

#include "dft_real_fwd/length_26.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void hartley_26(const T (&x)[26], Output H) {
    Lines<26, T> X;
    dft_real_fwd_26(x, X);
    X.add_to(H);
}

}  // namespace kvtg
