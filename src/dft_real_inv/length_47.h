#pragma once

#include "common/kernel.h"
#include "common/real_dft_23.h"
#include "common/real_inverse_23.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 5. Its
// transforms are 2 x 23 without twiddle factors: the real parts give the even lines, the imaginary parts the odd ones,
// side by side. Those of 23 points are convolutions again.
template <class T, class Input, class Output>
void dft_real_inv_47(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    P z[23];
    unroll<23>([&](auto m) { z[m] = X.line(powers<47, 42>[m]); });
    const RealDft23<1, T, true> spectrum(z);

    // The conjugate lines times the kernel's, of which the odd ones lack a factor i.
    const P start = add_to_first(Factors(-1.0 / 46, Kernel<47, 19>::middle) * spectrum.line0, X.re(0));
    V t[11];
    unroll<11>([&](auto q) {
        constexpr int n = 2 * spectrum.number(q);
        constexpr ComplexFactor even = Kernel<47, 19>::line(n), odd = Kernel<47, 19>::line(n + 23);
        const Four<double> re(even.re, -even.re, odd.im, -odd.im), im(even.im, even.im, -odd.re, -odd.re);
        t[q] = re * spectrum.lines[q] + im * exchanged(spectrum.lines[q]);
    });

    // The 23-point transforms back. Most of their sums begin with the first term, some with another one.
    constexpr Orders23 orders = {.cosines = {{{0, 0}, {0, 0}, {3, 0, 0, 0}, {5, 0, 0, 0}, {4, 0, 0, 0}}},
                                 .sines = {{{1, 1}, {1, 1, 4, 1}, {1, 1, 1, 3}, {1, 1, 3, 1}, {1, 4, 1, 1}}},
                                 .back_cosines = {{{0, 1}, {0, 5}, {0, 1}, {0, 5, 2, 5}, {0, 3, 2, 3}, {0, 5, 4, 5}}},
                                 .back_sines = {{{1, 5}, {4, 1, 4, 2}, {1, 5}, {1, 5}, {1, 2, 1, 1}}}};
    const auto back = inverse_23<2, orders, true, true>(interleaved(start, P(-0.0, -0.0)), t);
    y[0] = spectrum.line0.first() + X.re(0);
    write_pair(y, 1, 46, sum_and_difference(back.output0.first()));
    unroll<11>([&](auto i) {
        constexpr int n = powers<47, 42>[back.number(i)], m = powers<47, 42>[23 - back.number(i)];
        write_pairs(y, n, 47 - n, m, 47 - m, sum_and_difference(interleaved(back.others[i])));
    });
}

}  // namespace
