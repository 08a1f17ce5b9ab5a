/*
 * Turns a spectrum into 46 real outputs: one inverse_23 call transforms the even and the odd lines
 * together, and sums and differences of its two halves give the outputs.
 */
#pragma once

#include "common/kernel.h"
#include "common/real_inverse_23.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

constexpr Orders23 orders_46(bool hartley) {
    Orders23 orders = {.cosines = {{{0, 0}, {0, 0}, {0, 0, 0, 5}, {0, 0, 0, 3}, {0, 0, 0, 5}}},
                       .sines = {{{1, 3, 1, 1}, {1, 1}, {1, 1}, {1, 1}, {1, 3, 1, 1}}},
                       .back_cosines = {{{0, 1}, {0, 5}, {0, 1}, {0, 5}, {0, 3}, {0, 5}}},
                       .back_sines = {{{1, 5}, {4, 2}, {1, 5}, {1, 5}, {1, 1}}}};
    if (hartley) {
        // Only the orders of the sums back change here; the first two stay.
        orders.back_cosines = {{{0, 5}, {0, 0}, {0, 5}, {0, 0}, {0, 5}, {0, 0}}};
        orders.back_sines = {{{1, 5}, {4, 1}, {1, 5}, {1, 5}, {1, 2}}};
    }
    return orders;
}

// 23 x 2 without twiddle factors: the 23-point transforms of the even and of the odd lines are done side by side.
template <class T, class Input, class Output>
void dft_real_inv_46(const Input& X, Output y) {
    using V = Four<T>;
    V both[11];
    unroll<11>([&](auto i) {
        constexpr int k = 2 * powers<23, 18>[i];
        both[i] = X.both(k, k + 23);
    });
    constexpr bool exact = Input::format != Format::Pack;
    const auto outputs = inverse_23<2, orders_46(Input::hartley), false, exact>(V(X.re(0), -0.0, X.re(23), -0.0), both);

    write_pair(y, 0, 23, sum_and_difference(outputs.output0.first()));
    unroll<11>([&](auto i) {
        // Odd lines change sign at odd outputs, so a + b belongs to the even one of n and n + 23:
        // n = 3 gives 26 and 20, and a - b goes to 3 and 43.
        constexpr int n = outputs.number(i), even = n % 2 ? n + 23 : n;
        const Pair<T> a = outputs.others[i].low(), b = outputs.others[i].high();
        write_pair(y, even, 46 - even, a + b);
        write_pair(y, (even + 23) % 46, (69 - even) % 46, a - b);
    });
}

}  // namespace
