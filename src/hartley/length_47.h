#pragma once

#include "dft_real_fwd/length_47.h"
#include "hartley/hartley.h"

namespace kvtg {

template <class T>
KVTG_INLINE void hartley_47(const T (&x)[47], RealOutput<T> H) {
    // All four tables are set here, none borrowed. They are a template argument, so they must be
    // constant expressions.
    constexpr Orders23 orders = {.cosines = {{{0, 0}, {0, 0}, {0, 4, 3, 0}, {0, 5, 5, 0}, {0, 3, 4, 0}}},
                                 .sines = {{{1, 1, 1, 3}, {1, 1}, {1, 1}, {1, 1}, {1, 1, 1, 3}}},
                                 .back_cosines = {{{0, 5}, {0, 0}, {0, 5}, {0, 0}, {0, 5}, {0, 0}}},
                                 .back_sines = {{{3, 1}, {4, 5}, {1, 2}, {1, 3}, {1, 5}}}};
    Lines<47, T> X;
    dft_real_fwd_47<orders>(x, X);
    X.add_to(H);
}

}  // namespace kvtg
