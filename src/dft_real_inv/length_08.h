/*
 * Writes the pairs that inverse_8 returns; outputs 6 and 7 come from pair 3.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_8(const Input& X, Output y) {
    const auto outputs = inverse_8<T>(X);
    write_all<8>(y, [&](int n) { return outputs[n / 2]; });
}

}  // namespace
