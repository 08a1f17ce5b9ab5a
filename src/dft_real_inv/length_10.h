#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 2 x 5 without twiddle factors.
template <class T, class Input, class Output>
void dft_real_inv_10(const Input& X, Output y) {
    const auto Z = halves<5, T>(X);
    std::array<Pair<T>, 5> outputs = {total<0, 1, 2>(Z)};
    unroll<2>([&](auto i) {
        constexpr int m = 2 * i + 1;  // 3, not 2: the sign of a zero depends on it
        const Pair<T> c = cosines<m, 0, 1, 2>(Z), s = sines<m, 1, 2>(Z);
        outputs[m] = c - s;
        outputs[5 - m] = c + s;
    });
    write_halves<5, T>(y, outputs);
}

}  // namespace
