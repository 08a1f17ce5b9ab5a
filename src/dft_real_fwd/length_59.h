#pragma once

#include "common/kernel.h"
#include "common/real_dft_29.h"
#include "common/real_inverse_29.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

constexpr ForwardOrders29 orders_59_forth() {
    ForwardOrders29 orders;
    for (Orders7* order : {&orders.first_two, &orders.last_two})
        order->cosines[0] = order->cosines[1] = {{{1, 1}, {2, 2}, {3, 3}, {0, 0}}};
    return orders;
}

// What isn't assigned keeps its default. The Hartley case returns early; the other one then
// overwrites cosines 1 and 3 of both back_even and back_odd, so those assignments must stay last.
constexpr InverseOrders29 orders_59_back(bool hartley) {
    InverseOrders29 orders;
    auto& [even_cosines, even_sines] = orders.back_even;
    even_cosines[0] = even_cosines[3] = {{{1, 0}, {2, 3}, {3, 1}, {0, 2}}};
    even_cosines[1] = even_cosines[2] = {{{0, 0}, {2, 3}, {1, 1}, {3, 2}}};
    even_sines[1] = even_sines[2] = {{{1, 1}, {2, 3}, {3, 2}}};
    even_sines[3] = {{{1, 2}, {2, 3}, {3, 1}}};
    orders.back_odd.cosines[1] = {{{0, 0}, {3, 1}, {1, 3}, {2, 2}}};
    orders.back_odd.cosines[3] = {{{0, 0}, {3, 2}, {1, 3}, {2, 1}}};
    orders.back_odd.sines[1] = {{{2, 1}, {3, 3}, {1, 2}}};
    if (hartley) {
        orders.even.sines[1] = {{{2, 2, 2, 3}, {3, 3, 3, 1}, {1, 1, 1, 2}}};
        orders.even.sines[2] = {{{3, 3, 3, 2}, {1, 1, 1, 3}, {2, 2, 2, 1}}};
        orders.odd.cosines[1] = {{{0, 0}, {3, 3, 3, 1}, {1, 1, 1, 3}, {2, 2}}};
        return orders;
    }
    orders.even.sines[1] = {{{2, 2, 1, 2}, {3, 3}, {1, 1, 2, 1}}};
    orders.odd.cosines[2] = {{{0, 0}, {3, 3, 1, 3}, {1, 1, 3, 1}, {2, 2}}};
    orders.back_even.cosines[1] = {{{0, 0}, {2, 3, 2, 1}, {1, 1, 1, 3}, {3, 2}}};
    orders.back_even.cosines[3] = {{{1, 0}, {2, 3, 2, 2}, {3, 1, 3, 3}, {0, 2, 0, 1}}};
    orders.back_odd.cosines[1] = {{{0, 0}, {3, 1, 2, 3}, {1, 3, 3, 1}, {2, 2, 1, 2}}};
    orders.back_odd.cosines[3] = {{{0, 0}, {3, 2, 1, 3}, {1, 3, 3, 1}, {2, 1, 2, 2}}};
    return orders;
}

// Lines 1 to 58 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 2. Its transforms are
// 2 x 29 without twiddle factors, and those of 29 points are convolutions again.
template <class T, class Output>
void dft_real_fwd_59(const RealInput<T, 59>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;

    // 59 - 4^n is 2^(2n + 29), because 2^29 is -1 modulo 59: n = 1 pairs x[4] with x[55].
    const auto z = [&](int n) { return P(x[powers<59, 4>[n]], x[59 - powers<59, 4>[n]]); };
    const RealDft29<2, orders_59_forth(), T> y(z);
    const P line0_29 = sum_and_difference(z(0) + y.sum);
    X.re(0) = line0_29.first() + x[0];

    // The even lines of the spectrum, times the kernel's, give the real parts of the result, the odd ones the imaginary
    // parts, side by side.
    const P c0 = add_to_first(Factors(-1.0 / 58, Kernel<59, 2>::middle) * line0_29, x[0]);
    // Only one of n and 29 - n gets a value, and c[0] none, so the inverse may ask only for lines
    // filled here.
    V c[29];
    unroll<14>([&](auto i) {
        constexpr int n = y.number(i), sign = i < 7 ? 1 : -1;
        constexpr ComplexFactor e = Kernel<59, 2>::line(n % 2 ? n + 29 : n),
                                o = Kernel<59, 2>::line(n % 2 ? n : n + 29);
        const P s = y.lines[i].low(), t = y.lines[i].high();
        const InDouble<V> line = V(s + t, s - t);
        // The low half is the even line's product, the high half the odd line's times -i, which
        // makes its inverse transform real. A sign of -1 conjugates both, as place 29 - n
        // requires.
        const V product = Four<double>(e.re, sign * e.re, o.im, sign * o.im) * line +
                          Four<double>(-e.im, sign * e.im, o.re, -sign * o.re) * exchanged(line);
        c[i < 7 ? n : 29 - n] = product;
    });

    // Back through two 29-point transforms.
    const auto line = [&](int k) { return c[2 * k % 29]; };
    const auto outputs =
        inverse_29<1, orders_59_back(Output::hartley), true, true>(interleaved(P(-0.0, -0.0), c0), line);
    write_line(X, 1, seconds(outputs.output0.low(), outputs.output0.high()));
    unroll<14>([&](auto i) {
        const auto number = [=](int j) { return powers<59, 15>[15 * outputs.number(i, j) % 29]; };
        write_two_lines<59>(X, number(0), number(1), interleaved(outputs.others[i]));
    });
}

}  // namespace
