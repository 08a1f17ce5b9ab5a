#pragma once

#include "common/real_dft_23.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 23 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
void dft_real_fwd_46(const RealInput<T, 46>& x, Output& X) {
    Pair<T> z[23];
    unroll<23>([&](auto n) { z[n] = sum_and_difference(x[2 * n], x[(2 * n + 23) % 46]); });
    const RealDft23<2, T> y(z);

    X.re(0) = y.line0.first();
    X.re(23) = y.line0.second();
    unroll<11>([&](auto q) {
        constexpr int n = y.number(q);
        write_two_lines<46>(X, split_index<2, 23>(0, n), split_index<2, 23>(1, n), y.lines[q]);
    });
}

}  // namespace
