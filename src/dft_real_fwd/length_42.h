#pragma once

#include "dft_real_fwd/dft_21.h"

namespace {

// 2 x 21 without twiddle factors: the even lines are the sums of the two transforms' lines, the odd ones their
// differences.
template <class T, class Output>
void dft_real_fwd_42(const RealInput<T, 42>& x, Output& X) {
    using V = Four<T>;
    Pair<T> z[21];
    unroll<21>([&](auto n) { z[n] = x.pair(2 * n, 2 * n + 21); });
    const RealDft21<T> y(z);
    X.re(0) = y.line0.first() + y.line0.second();
    X.re(21) = y.line0.first() - y.line0.second();

    const auto write = [&](int n, int m) {
        const V even = lows(y.line[n], y.line[m]), odd = highs(y.line[n], y.line[m]);
        write_two_lines<42>(X, split_index<2, 21>(0, -n), split_index<2, 21>(0, -m), even + odd);
        write_two_lines<42>(X, split_index<2, 21>(1, -n), split_index<2, 21>(1, -m), even - odd);
    };
    write(7, 15);
    write(1, 8);
    write(9, 16);
    write(2, 3);
    write(10, 17);
}

}  // namespace
