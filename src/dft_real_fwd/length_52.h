#pragma once

#include "common/real_dft_13.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// 4 x 13 without twiddle factors: four 13-point transforms side by side, then 4-point transforms across them.
template <class T, class Output>
void dft_real_fwd_52(const RealInput<T, 52>& x, Output& X) {
    using V = Four<T>;
    V z[13];
    unroll<13>([&](auto m) { z[m] = x.four(4 * m, 4 * m + 13, 4 * m + 26, 4 * m + 39); });
    const RealDft13<4, V> y(z);

    const Pair<T> ab = y.line0.low(), cd = y.line0.high(), sum = ab + cd;
    X.re(0) = sum.first() + sum.second();
    write_conjugate(X, 13, ab - cd);
    X.re(26) = sum.first() - sum.second();

    // Two lines of each 13-point transform at once.
    const auto write = [&](int k, int l) {
        const auto [a, b, c, d] = transposed(y.re[k], y.im[k], y.re[l], y.im[l]);
        const auto lines = dft4(a, b, c, d);
        unroll<4>(
            [&](auto r) { write_two_lines<52>(X, split_index<4, 13>(r, k), split_index<4, 13>(r, l), lines[r]); });
    };
    write(4, 12);
    write(10, 7);
    write(8, 2);
}

}  // namespace
