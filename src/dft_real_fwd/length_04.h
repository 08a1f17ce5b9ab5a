#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

template <class T, class Output>
void dft_real_fwd_4(const RealInput<T, 4>& x, Output& X) {
    const T even = x[0] + x[2], odd = x[1] + x[3];
    X.re(0) = even + odd;
    write_conjugate(X, 1, Pair<T>(x[0] - x[2], x[1] - x[3]));
    X.re(2) = even - odd;
}

}  // namespace
