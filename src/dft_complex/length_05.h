#pragma once

#include "dft_complex/short_transforms.h"

namespace {

// Cosine and sine sums of x_j + x_(5-j) and x_j - x_(5-j).
template <Direction D, class Input, class Output>
void dft_complex_5(Input x, Output y) {
    const auto X = dft5<D>({x[0], x[1], x[2], x[3], x[4]});
    unroll<5>([&](auto k) { y[k] = X[k]; });
}

}  // namespace
