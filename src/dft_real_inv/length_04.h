#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_4(const Input& X, Output y) {
    const auto [y01, y23] = inverse_4(Pair<T>(X.re(0), X.re(2)), X.line(1));
    write_four(y, 0, y01, y23);
}

}  // namespace
