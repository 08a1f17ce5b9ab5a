/*
 * Forms the sum and the difference of two inputs, both real lines.
 */
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

template <class T, class Output>
void dft_real_fwd_2(const RealInput<T, 2>& x, Output& X) {
    X.re(0) = x[0] + x[1];
    X.re(1) = x[0] - x[1];
}

}  // namespace
