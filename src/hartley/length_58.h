/*
 * 58-point Hartley transform by the forward network, with orders built at compile time.
 */
#pragma once

#include "dft_real_fwd/length_58.h"
#include "hartley/hartley.h"

namespace kvtg {

// every_line has to come first: it assigns the whole of `imaginary` and would wipe out the four
// entries set after it.
constexpr ForwardOrders29 hartley_58_orders() {
    ForwardOrders29 orders;
    orders.imaginary = every_line({0, 2, 1, 3}, {1, 3, 2});
    orders.imaginary.cosines[1] = {{{0, 0}, {1, 1}, {3, 3}, {2, 2}}};
    orders.imaginary.cosines[2] = {{{0, 0}, {3, 3}, {1, 1}, {2, 2}}};
    orders.imaginary.sines[1] = {{{1, 1}, {2, 3}, {3, 2}}};
    orders.imaginary.sines[3] = {{{1, 1}, {3, 2}, {2, 3}}};
    return orders;
}

template <class T>
KVTG_INLINE void hartley_58(const T (&x)[58], RealOutput<T> H) {
    Lines<58, T> X;
    dft_real_fwd_58<hartley_58_orders()>(x, X);
    X.add_to(H);
}

}  // namespace kvtg
