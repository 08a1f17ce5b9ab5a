#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 4 x 7 without twiddle factors: the 4-point transforms first, of the lines j, j + 7, j + 14 and j + 21 for every
// fourth j. Of those, the first is real, and the last three are conjugates of others.
template <class T, class Input, class Output>
void dft_real_inv_28(const Input& X, Output y) {
    Mirrored<7, Four<T>> Z;  // all four outputs side by side
    Z.z0 = inverse_4(X.re(0), X.line(7), X.re(14));
    unroll<3>([&](auto i) {
        constexpr int j = 4 * (i + 1);
        const auto [re, im] = complex_inverse_4(every<7, 4>(X, j));
        Z.sum[i + 1] = re, Z.difference[i + 1] = im;
    });
    write_quarters<7, T>(y, last_inverse_7<!Input::hartley>(Z));
}

}  // namespace
