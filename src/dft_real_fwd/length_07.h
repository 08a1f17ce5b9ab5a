#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

template <class T, class Output>
void dft_real_fwd_7(const RealInput<T, 7>& x, Output& X) {
    Pair<T> p[7];
    unroll<6>([&](auto i) { p[i + 1] = sum_and_difference(x[i + 1], x[6 - i]); });
    X.re(0) = line0_of_7(x[0], p);
    write_line(X, 1, line_of_7<1>(x[0], p));
    write_conjugate(X, 2, line_of_7<5>(x[0], p));
    write_line(X, 3, line_of_7<3>(x[0], p));
}

}  // namespace
