/*
 * 59-point Hartley transform by the forward network, with its own orders for the way back.
 */
#pragma once

#include "dft_real_fwd/length_59.h"
#include "hartley/hartley.h"

namespace kvtg {

// Starts from a copy of usual_59_back() and replaces three entries; the others stay as they are.
constexpr InverseOrders29 hartley_59_back() {
    InverseOrders29 orders = usual_59_back();
    orders.even.sines[1] = {{{2, 2, 2, 3}, {3, 3, 3, 1}, {1, 1, 1, 2}}};
    orders.even.sines[2] = {{{3, 3, 3, 2}, {1, 1, 1, 3}, {2, 2, 2, 1}}};
    orders.odd.cosines[1] = {{{0, 0}, {3, 3, 3, 1}, {1, 1, 1, 3}, {2, 2}}};
    return orders;
}

template <class T>
KVTG_INLINE void hartley_59(const T (&x)[59], RealOutput<T> H) {
    Lines<59, T> X;
    dft_real_fwd_59<forward_59_there(), hartley_59_back()>(x, X);
    X.add_to(H);
}

}  // namespace kvtg
