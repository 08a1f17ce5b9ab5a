#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

template <class T, class Output>
void dft_real_fwd_5(const RealInput<T, 5>& x, Output& X) {
    const RealDft5Pairs<T> z(x.values);
    X.re(0) = z.line0;
    write_line(X, 1, z.line1);
    write_conjugate(X, 2, z.line3);
}

}  // namespace
