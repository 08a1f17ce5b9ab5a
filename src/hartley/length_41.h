/*
 * 41-point Hartley transform from the forward network, which is told so by a template argument.
 */
#pragma once

#include "dft_real_fwd/length_41.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T>
KVTG_INLINE void hartley_41(const T (&x)[41], RealOutput<T> H) {
    constexpr bool hartley = true;
    Lines<41, T> X;
    dft_real_fwd_41<hartley>(x, X);
    X.add_to(H);
}

}  // namespace kvtg
