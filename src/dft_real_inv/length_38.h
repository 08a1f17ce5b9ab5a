#pragma once

#include "dft_real_inv/inverse_19.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// 2 x 19 without twiddle factors: the 19-point transforms last, side by side.
template <class T, class Input, class Output>
void dft_real_inv_38(const Input& X, Output y) {
    using V = Four<T>;
    std::array<V, 9> lines;
    unroll<9>([&](auto i) {
        constexpr int k = 2 * i + 2;
        lines[i] = sum_and_difference_of_pairs(X.both(k, k + 19));
    });

    // One sum of the second transform is not rounded.
    const auto total = [](V a, V b) {
        const Four<double> rounded = 1.0 * V(a + b);
        return low_and_high(rounded, first_and_second(rounded, 1.0 * a + b));
    };
    const auto outputs = inverse_19<2>(V(X.re(0) + X.re(19), -0.0, X.re(0) - X.re(19), -0.0), lines, total);
    write_pair(y, 0, 19, outputs.output0.first());
    unroll<9>([&](auto i) {
        constexpr int n = 2 * places_19[i];
        write_pairs(y, n, 38 - n, (n + 19) % 38, (57 - n) % 38, outputs.others[i]);
    });
}

}  // namespace
