#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 3 x 5 without twiddle factors: the 3-point transforms first.
template <class T, class Input, class Output>
void dft_real_inv_15(const Input& X, Output y) {
    const auto a = inverse_3<15, T>(X);
    const auto b = complex_inverse_3<15, T>(X, 3), c = complex_inverse_3<15, T>(X, 6);
    unroll<3>([&](auto j) { last_inverse_5(a[j], b[j], c[j], SteppedOutputs<15, Output>{y, 10 * j, 6}); });
}

}  // namespace
