/*
 * Returns sum and difference, which are the same for both directions.
 */
#pragma once

#include "dft_complex/arrays.h"

namespace {

template <Direction D, class Input, class Output>
void dft_complex_2(Input x, Output y) {
    const auto a = x[0], b = x[1];
    y[0] = a + b;
    y[1] = a - b;
}

}  // namespace
