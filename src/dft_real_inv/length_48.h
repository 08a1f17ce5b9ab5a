#pragma once

#include "dft_real_inv/inverse_16.h"

namespace {

// 16 x 3 without twiddle factors: the 16-point transforms first. That of the lines 0, 3, 6, ... is real, and that of
// the lines 32, 17, 2, ... is the conjugate of that of the lines 16, 1, 34, ...
template <class T, class Input, class Output>
void dft_real_inv_48(const Input& X, Output y) {
    const auto b = complex_inverse_16<T>(CircularLines<48, Input>{X, 16, 33});
    const auto a = inverse_16<T>(CircularLines<48, Input>{X, 0, 3});

    // 3-point transforms, four at once. Output n belongs to transform n % 16, which takes b's output 11 * n.
    std::array<Four<T>, 3> outputs[4];
    unroll<4>([&](auto i) {
        constexpr auto pair = [](int n) { return 11 * n % 16 / 2; };
        constexpr int n = 4 * i;
        const Four<T> even = lows(b[pair(n)], b[pair(n + 2)]), odd = highs(b[pair(n + 1)], b[pair(n + 3)]);
        const Four<T> line0(a[2 * i], a[2 * i + 1]);
        outputs[i] = last_inverse_3<48, 0>(line0, firsts(even, odd), seconds(even, odd));
    });
    write_four_by_four<3, 4>(y, outputs);
}

}  // namespace
