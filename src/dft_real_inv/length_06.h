/*
 * Runs two 3-point transforms side by side on the spectrum's halves, then merges them in
 * write_halves.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 2 x 3 without twiddle factors.
template <class T, class Input, class Output>
void dft_real_inv_6(const Input& X, Output y) {
    const auto [re0, re, im] = halves<3, T>(X);
    write_halves<3, T>(y, inverse_3_of_parts(re0, re[1], Pair<T>(S<1, 3> * im[1])));
}

}  // namespace
