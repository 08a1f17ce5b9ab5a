/*
 * Runs two 9-point transforms side by side on the spectrum's halves.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 2 x 9 without twiddle factors.
template <class T, class Input, class Output>
void dft_real_inv_18(const Input& X, Output y) {
    using V = Pair<T>;
    const auto [re0, re, im] = halves<9, T>(X);
    const Complex line1(re[1], im[1]), line4(re[4], im[4]), line7(re[2], -im[2]);
    write_halves<9, T>(y, last_inverse_9<V, 4, 2>(re0, re[3], V(S<1, 3> * im[3]), line1, line4, line7));
}

}  // namespace
