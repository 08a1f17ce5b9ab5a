#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

template <class T, class Output>
void dft_real_fwd_3(const RealInput<T, 3>& x, Output& X) {
    const T a = x[1] + x[2], b = x[1] - x[2];
    X.re(0) = x[0] + a;
    write_conjugate(X, 1, Pair(x[0] - 0.5 * a, S<1, 3> * b));
}

}  // namespace
