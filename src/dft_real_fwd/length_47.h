#pragma once

#include "common/kernel.h"
#include "common/real_dft_23.h"
#include "common/real_inverse_23.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

constexpr Orders23 orders_47(bool hartley) {
    if (hartley)
        return {.cosines = {{{0, 0}, {0, 0}, {0, 4, 3, 0}, {0, 5, 5, 0}, {0, 3, 4, 0}}},
                .sines = {{{1, 1, 1, 3}, {1, 1}, {1, 1}, {1, 1}, {1, 1, 1, 3}}},
                .back_cosines = {{{0, 5}, {0, 0}, {0, 5}, {0, 0}, {0, 5}, {0, 0}}},
                .back_sines = {{{3, 1}, {4, 5}, {1, 2}, {1, 3}, {1, 5}}}};
    return {.cosines = {{{0, 0}, {0, 0}, {0, 4, 0, 0}, {0, 5, 0, 0}, {0, 3, 0, 0}}},
            .sines = {{{1, 1}, {1, 1, 1, 4}, {1, 1}, {1, 1, 1, 3}, {1, 1}}},
            .back_cosines = {{{0, 5}, {0, 0}, {0, 5}, {0, 0, 3, 0}, {0, 5, 4, 5}, {0, 0, 2, 0}}},
            .back_sines = {{{3, 1}, {4, 5}, {1, 1}, {1, 3}, {1, 5}}}};
}

// Lines 1 to 46 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 5. Its transforms are
// 2 x 23 without twiddle factors, and those of 23 points are convolutions again.
template <class T, class Output>
void dft_real_fwd_47(const RealInput<T, 47>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;
    P z[23];
    unroll<23>([&](auto m) {
        constexpr int n = powers<47, 25>[m];
        z[m] = {x[n], x[47 - n]};
    });
    const RealDft23<2, T> y(z);

    // The sums of the two transforms' lines are the even lines, their differences the odd ones. Times the kernel's, the
    // even ones give the real parts of the result and the odd ones, times -i, the imaginary parts.
    const P line0_23 = sum_and_difference(y.line0);
    const P start = add_to_first(Factors(-1.0 / 46, Kernel<47, 5>::middle) * line0_23, x[0]);
    V t[11];
    unroll<11>([&](auto q) {
        constexpr int n = y.number(q);
        constexpr auto k = Kernel<47, 5>::sum_line;
        constexpr ComplexFactor even = k(split_index<2, 23>(0, n)), odd = k(split_index<2, 23>(1, n));
        t[q] = times(even, odd, sum_and_difference_of_pairs(y.lines[q]));
    });

    // The 23-point transforms back, side by side.
    const auto back = inverse_23<22, orders_47(Output::hartley), true, true>(interleaved(start, P(-0.0, -0.0)), t);
    X.re(0) = line0_23.first() + x[0];
    write_line(X, 1, back.output0.first());
    unroll<11>([&](auto i) {
        constexpr int n = back.number(i);
        write_two_lines<47>(X, powers<47, 28>[n], powers<47, 28>[23 - n], interleaved(back.others[i]));
    });
}

}  // namespace
