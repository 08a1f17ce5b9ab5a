/*
 * Hands the inputs as four pairs to the overload that takes an array.
 */
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

template <class T, class Output>
void dft_real_fwd_8(const RealInput<T, 8>& x, Output& X) {
    dft_real_fwd_8({x.pair(0), x.pair(2), x.pair(4), x.pair(6)}, X);
}

}  // namespace
