/*
 * Turns a spectrum into 52 real outputs: its lines are grouped by what they leave modulo 4, and
 * outputs_52 joins the groups.
 */
#pragma once

#include "dft_real_inv/inverse_52.h"

namespace {

// 4 x 13 without twiddle factors: the 13-point transforms first.
template <class T, class Input, class Output>
void dft_real_inv_52(const Input& X, Output y) {
    using V = Four<T>;
    Pairs13<V> re, im;
    unroll<3>([&](auto i) {
        constexpr int j = 4 * pairs_13[i][0], k = 4 * pairs_13[i][1];
        const auto z = parts(X.both(j, j + 26), X.both(k, k + 26));
        re[i] = z.re, im[i] = z.im;
    });
    // These lines, 13, 17, 21, ..., leave 1 modulo 4; those that leave 3 are their conjugates.
    const auto odd = complex_spectrum<T>(CircularLines<52, Input>{X, 13, 4});
    const Outputs52<T> outputs = outputs_52<T>({X.re(0), X.re(26)}, spectrum_3_4(re, im), X.line(13), odd);

    std::array<V, 13> quarters = {outputs.multiples};
    unroll<3>([&](auto i) {
        constexpr int n = 2 * pairs_13[i][0] % 13, m = 2 * pairs_13[i][1] % 13;
        const auto& others = outputs.others[i];
        // Transposed, each register holds one place, such as n or 13 - n, from all four of others.
        const auto four = transposed(others[0], others[1], others[2], others[3]);
        quarters[n] = four[0], quarters[m] = four[1], quarters[13 - n] = four[2], quarters[13 - m] = four[3];
    });
    write_quarters<13, T>(y, quarters);
}

}  // namespace
