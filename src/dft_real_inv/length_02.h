#pragma once

#include "dft_real_inv/spectrum_input.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_2(const Input& X, Output y) {
    y[0] = X.re(0) + X.re(1);
    y[1] = X.re(0) - X.re(1);
}

}  // namespace
