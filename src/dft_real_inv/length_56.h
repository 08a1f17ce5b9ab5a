#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 8 x 7 without twiddle factors: the 8-point transforms first. That of the lines 0, 7, 14, ... is real, and the last
// three are conjugates of others. Then 7-point transforms, four at once.
template <class T, class Input, class Output>
void dft_real_inv_56(const Input& X, Output y) {
    using V = Four<T>;
    const auto line0 = inverse_8<T>(CircularLines<56, Input>{X, 0, 7});
    const auto lines1_2 = complex_inverse_8(every<7, 8>(X, 8, 16));
    const auto lines3 = complex_inverse_8(every<7, 8>(X, 24));

    std::array<V, 7> outputs[2];
    unroll<2>([&](auto i) {
        constexpr int n = 4 * i;
        const auto [line1, line2] = parts(lines1_2, n);
        const auto line3 = parts(lines3, n);
        outputs[i] = last_inverse_7<Input::hartley>(V(line0[2 * i], line0[2 * i + 1]), line1, line2, line3);
    });
    write_four_by_four<7, 2>(y, outputs);
}

}  // namespace
