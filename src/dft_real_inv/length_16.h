/*
 * Writes the pairs that inverse_16 returns; outputs 10 and 11 come from pair 5.
 */
#pragma once

#include "dft_real_inv/inverse_16.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_16(const Input& X, Output y) {
    const auto outputs = inverse_16<T>(X);
    write_all<16>(y, [&](int n) { return outputs[n / 2]; });
}

}  // namespace
