#pragma once

#include "common/real_inverse_29.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

constexpr InverseOrders29 inverse_58_orders() {
    InverseOrders29 orders = inverse_29_within();
    orders.odd.cosines[1] = {{{0, 0}, {3, 3, 1, 3}, {1, 1, 3, 1}, {2, 2}}};
    orders.odd.cosines[3] = {{{0, 0}, {3, 3, 2, 1}, {1, 1, 3, 3}, {2, 2, 1, 2}}};
    return orders;
}

// 2 x 29 without twiddle factors: the 29-point transforms first, side by side.
template <class T, class Input, class Output>
void dft_real_inv_58(const Input& X, Output y) {
    const auto both = [&](int k) { return X.both(2 * k, 2 * k + 29); };
    // Adding -0.0 changes no value, not even the sign of a zero.
    const Four<T> line0(-0.0, X.re(0), -0.0, X.re(29));
    const auto outputs = inverse_29<2, inverse_58_orders(), false, true>(line0, both);
    const auto write = [&](int n, int m, Four<T> values) {
        write_pair(y, split_index<2, 29>(0, n), split_index<2, 29>(0, m), values.low() + values.high());
        write_pair(y, split_index<2, 29>(1, n), split_index<2, 29>(1, m), values.low() - values.high());
    };
    const Pair<T> output0 = seconds(outputs.output0.low(), outputs.output0.high());
    write_pair(y, 0, 29, sum_and_difference(output0));
    unroll<14>([&](auto i) { write(outputs.number(i, 0), outputs.number(i, 1), outputs.others[i]); });
}

}  // namespace
