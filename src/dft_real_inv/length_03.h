/*
 * Takes three real outputs from inverse_3 and copies them in their natural order.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_3(const Input& X, Output y) {
    const auto outputs = inverse_3<3, T>(X);
    for (int n : {0, 1, 2}) y[n] = outputs[n];
}

}  // namespace
