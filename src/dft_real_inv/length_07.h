/*
 * Hands the whole spectrum to inverse_7, which writes the outputs itself.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_7(const Input& X, Output y) {
    inverse_7<T>(X, y);
}

}  // namespace
