/*
 * Passes the direction on to dft3 and stores its outputs in order.
 */
#pragma once

#include "dft_complex/arrays.h"

namespace {

template <Direction D, class Input, class Output>
void dft_complex_3(Input x, Output y) {
    const auto X = dft3<D>(x[0], x[1], x[2]);
    unroll<3>([&](auto k) { y[k] = X[k]; });
}

}  // namespace
