/*
 * Hands the inputs as eight pairs to the overload in dft_16.h that takes an array.
 */
#pragma once

#include "dft_real_fwd/dft_16.h"

namespace {

template <class T, class Output>
void dft_real_fwd_16(const RealInput<T, 16>& x, Output& X) {
    dft_real_fwd_16({x.pair(0), x.pair(2), x.pair(4), x.pair(6), x.pair(8), x.pair(10), x.pair(12), x.pair(14)}, X);
}

}  // namespace
