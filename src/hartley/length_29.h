#pragma once

#include "dft_real_fwd/length_29.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T>
KVTG_INLINE void hartley_29(const T (&x)[29], RealOutput<T> H) {
    Lines<29, T> X;
    dft_real_fwd_29<T, true>(x, X);
    X.add_to(H);
}

}  // namespace kvtg
