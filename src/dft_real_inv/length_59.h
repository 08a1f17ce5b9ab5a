#pragma once

#include "common/kernel.h"
#include "common/real_dft_29.h"
#include "common/real_inverse_29.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

constexpr ForwardOrders29 inverse_59_forth() {
    ForwardOrders29 orders;
    orders.first_two.cosines[3] = {{{0, 0}, {1, 1, 2, 1}, {2, 2, 1, 2}, {3, 3}}};
    orders.first_two.sines[1] = orders.last_two.sines[1] = {{{1, 1}, {2, 2, 2, 3}, {3, 3, 3, 2}}};
    orders.imaginary = every_line({0, 1, 3, 2}, {1, 3, 2});
    orders.imaginary.cosines[0] = orders.imaginary.cosines[3] = {{{0, 0}, {1, 2}, {3, 1}, {2, 3}}};
    orders.imaginary.cosines[2] = {{{0, 0}, {1, 3}, {3, 1}, {2, 2}}};
    orders.imaginary.sines[1] = {{{2, 2}, {1, 1}, {3, 3}}};
    return orders;
}

constexpr InverseOrders29 inverse_59_back() {
    InverseOrders29 orders = inverse_29_within();
    orders.odd.cosines[1] = {{{0, 0}, {3, 1, 3, 3}, {1, 3, 1, 1}, {2, 2}}};
    return orders;
}

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 2. Its
// transforms are 2 x 29 without twiddle factors, and those of 29 points are convolutions again.
template <class T, class Input, class Output>
void dft_real_inv_59(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;

    // The real parts give the even lines of the spectrum, the imaginary parts the odd ones, which lack a factor i.
    const auto z = [&](int n) { return X.line(powers<59, 4>[n]); };
    const RealDft29<1, inverse_59_forth(), T> spectrum(z);
    const P line0_29 = z(0) + spectrum.sum;
    y[0] = line0_29.first() + X.re(0);

    // Times the kernel's. The sums of lines half a length apart give the even outputs, their differences the odd ones.
    const P start = add_to_first(Factors(-1.0 / 58, Kernel<59, 2, 58>::middle) * line0_29, X.re(0));
    V products[29];
    unroll<14>([&](auto i) {
        constexpr int n = spectrum.number(i), k = 15 * n % 29, sign = i < 7 ? 1 : -1;
        constexpr ComplexFactor e = Kernel<59, 2, 58>::line(n % 2 ? n + 29 : n),
                                o = Kernel<59, 2, 58>::line(n % 2 ? n : n + 29);
        const InDouble<V> line = spectrum.lines[i];
        const V product = Four<double>(e.re, sign * e.re, -o.im, -sign * o.im) * line +
                          Four<double>(-e.im, sign * e.im, -o.re, sign * o.re) * exchanged(line);
        products[i < 7 ? k : 29 - k] = {product.low() + product.high(), product.low() - product.high()};
    });

    // Back through two 29-point transforms.
    const auto line = [&](int k) { return products[k]; };
    const auto outputs =
        inverse_29<2, inverse_59_back(), true, true>(interleaved(P(-0.0, -0.0), difference_and_sum(start)), line);
    write_pair(y, 1, 58, seconds(outputs.output0.low(), outputs.output0.high()));
    unroll<14>([&](auto i) {
        constexpr int n = powers<59, 30>[split_index<2, 29>(0, outputs.number(i, 0))];
        constexpr int m = powers<59, 30>[split_index<2, 29>(0, outputs.number(i, 1))];
        write_pairs(y, n, m, 59 - n, 59 - m, outputs.others[i]);
    });
}

}  // namespace
