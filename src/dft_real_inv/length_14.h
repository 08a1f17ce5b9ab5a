#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 2 x 7 without twiddle factors.
template <class T, class Input, class Output>
void dft_real_inv_14(const Input& X, Output y) {
    const auto Z = halves<7, T>(X);
    std::array<Pair<T>, 7> outputs = {total<0, 1, 2, 3>(Z)};
    unroll<3>([&](auto i) {
        constexpr int m = i == 0 ? 1 : i + 3, j = m == 5 ? 3 : 2, k = 5 - j;  // one sine sum takes line 3 before line 2
        const Pair<T> c = cosines<m, 0, 1, 2, 3>(Z), s = sines<m, 1, j, k>(Z);
        outputs[m] = c - s;
        outputs[7 - m] = c + s;
    });
    write_halves<7, T>(y, outputs);
}

}  // namespace
