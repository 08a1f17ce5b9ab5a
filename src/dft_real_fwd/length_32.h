/*
 * Loads the 32 reals in order, four to a register, for the overload taking registers.
 */
#pragma once

#include "dft_real_fwd/dft_32.h"

namespace {

template <class T, class Output>
void dft_real_fwd_32(const RealInput<T, 32>& x, Output& X) {
    dft_real_fwd_32({x.four(0), x.four(4), x.four(8), x.four(12), x.four(16), x.four(20), x.four(24), x.four(28)}, X);
}

}  // namespace
