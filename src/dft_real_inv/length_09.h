/*
 * Writes the outputs of inverse_9 from their groups: 0 alone, 3 with 6, the rest as neighbours.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_9(const Input& X, Output y) {
    const Outputs9<T> outputs = inverse_9<T>(X);
    y[0] = outputs.y0;
    write_pair(y, 3, 6, outputs.y36);
    // For i = 1 this writes outputs 4 and 5.
    unroll<3>([&](auto i) { write_pair(y, 3 * i + 1, 3 * i + 2, outputs.y12_45_78[i]); });
}

}  // namespace
