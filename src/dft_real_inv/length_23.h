#pragma once

#include "common/real_inverse_23.h"
#include "dft_real_inv/kernels.h"

namespace kvtg {

inline constexpr Orders23 orders_23 = {.cosines = {{{0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 0}}},
                                       .sines = {{{1, 3}, {1, 1}, {1, 1}, {1, 1}, {1, 3}}},
                                       .back_cosines = {{{0, 5}, {0, 1}, {0, 5}, {0, 5}, {0, 5}, {0, 2}}},
                                       .back_sines = {{{3, 5}, {4, 2}, {1, 5}, {1, 5}, {1, 1}}}};

template <class T, Orders23 orders = orders_23, class Input, class Output>
KVTG_INLINE void dft_real_inv_23(const Input& X, Output y) {
    Pair<T> lines[11];
    unroll<11>([&](auto i) { lines[i] = SteppedLines<23, Input>{X, 0, 1}.line(powers<23, 18>[i]); });
    const auto outputs = inverse_23<1, orders>(Pair<T>(X.re(0), -0.0), lines);
    y[0] = outputs.output0.first();
    unroll<11>([&](auto i) {
        constexpr int n = outputs.number(i);
        write_pair(y, n, 23 - n, outputs.others[i]);
    });
}

}  // namespace kvtg
