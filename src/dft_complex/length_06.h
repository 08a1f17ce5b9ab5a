#pragma once

#include "dft_complex/arrays.h"

namespace {

// 2 x 3 without twiddle factors: the sums of the inputs half a length apart give the even outputs, their differences
// the odd ones.
template <Direction D, class Input, class Output>
void dft_complex_6(Input x, Output y) {
    const auto X = dft3<D>(plus_minus_pairs(x.twice(0), x.twice(3)), plus_minus_pairs(x.twice(2), x.twice(5)),
                           plus_minus_pairs(x.twice(4), x.twice(1)));
    y.store(X[0], 0, 3);
    y.store(X[1], 4, 1);
    y.store(X[2], 2, 5);
}

}  // namespace
