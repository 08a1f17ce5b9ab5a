#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

template <class T, class Output>
void dft_real_fwd_11(const RealInput<T, 11>& x, Output& X) {
    Pair<T> p[11];
    // The two indices add up to 11; p[0] is not filled, as x[0] is passed separately.
    unroll<10>([&](auto i) { p[i + 1] = sum_and_difference(x[i + 1], x[10 - i]); });
    X.re(0) = line0_of_11(x[0], p);
    write_line(X, 1, line_of_11<1>(x[0], p));
    write_line(X, 2, line_of_11<2>(x[0], p));
    write_conjugate(X, 3, line_of_11<8>(x[0], p));
    write_line(X, 4, line_of_11<4>(x[0], p));
    write_line(X, 5, line_of_11<5>(x[0], p));
}

}  // namespace
