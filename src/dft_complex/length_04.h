/*
 * Passes the direction on to dft4 and stores its outputs in order.
 */
#pragma once

#include "dft_complex/arrays.h"

namespace {

template <Direction D, class Input, class Output>
void dft_complex_4(Input x, Output y) {
    const auto X = dft4<D>(x[0], x[1], x[2], x[3]);
    unroll<4>([&](auto k) { y[k] = X[k]; });
}

}  // namespace
