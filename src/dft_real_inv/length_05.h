#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_5(const Input& X, Output y) {
    inverse_5(X.re(0), X.line(1), X.line(2), y);
}

}  // namespace
