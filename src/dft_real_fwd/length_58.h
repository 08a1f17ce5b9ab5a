#pragma once

#include "common/real_dft_29.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

constexpr ForwardOrders29 orders_58(bool hartley) {
    ForwardOrders29 orders;
    if (hartley) {
        orders.imaginary = every_line({0, 2, 1, 3}, {1, 3, 2});
        orders.imaginary.cosines[1] = {{{0, 0}, {1, 1}, {3, 3}, {2, 2}}};
        orders.imaginary.cosines[2] = {{{0, 0}, {3, 3}, {1, 1}, {2, 2}}};
        orders.imaginary.sines[1] = {{{1, 1}, {2, 3}, {3, 2}}};
        orders.imaginary.sines[3] = {{{1, 1}, {3, 2}, {2, 3}}};
    }
    return orders;
}

// 2 x 29 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
void dft_real_fwd_58(const RealInput<T, 58>& x, Output& X) {
    const auto z = [&](int n) { return difference_and_sum(x[2 * n % 58], x[(2 * n + 29) % 58]); };
    const RealDft29<2, orders_58(Output::hartley), T> y(z);
    const Pair<T> line0 = z(0) + y.sum;
    X.re(0) = line0.second();
    X.re(29) = line0.first();
    unroll<14>([&](auto i) {
        constexpr int n = y.number(i);
        write_two_lines<58>(X, split_index<2, 29>(1, n), split_index<2, 29>(0, n), y.lines[i]);
    });
}

}  // namespace
