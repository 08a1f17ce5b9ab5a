/*
 * Runs a 29-point transform through inverse_29 with its own summation orders, then writes output 0
 * and 14 pairs.
 */
#pragma once

#include "common/real_inverse_29.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

constexpr InverseOrders29 inverse_29_orders() {
    // Orders that are not assigned below keep their defaults.
    InverseOrders29 orders;
    auto& [cosines, sines] = orders.back_even;
    cosines[0] = cosines[3] = {{{2, 0}, {1, 3}, {3, 1}, {0, 2}}};
    cosines[1] = cosines[2] = {{{0, 0}, {2, 3}, {1, 1}, {3, 2}}};
    sines[1] = sines[2] = {{{2, 3}, {1, 1}, {3, 2}}};
    sines[3] = {{{2, 2}, {1, 3}, {3, 1}}};
    return orders;
}

template <class T, class Input, class Output>
void dft_real_inv_29(const Input& X, Output y) {
    const auto outputs = inverse_29<1, inverse_29_orders()>(Pair<T>(-0.0, X.re(0)), [&](int k) { return X.line(k); });
    y[0] = outputs.output0.second();
    unroll<14>([&](auto i) { write_pair(y, outputs.number(i, 0), outputs.number(i, 1), outputs.others[i]); });
}

}  // namespace
