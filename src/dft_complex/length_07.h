#pragma once

#include "dft_complex/convolution.h"

namespace {

// The outputs but the first are a cyclic convolution of the inputs in the order of the powers of 3, through two 6-point
// transforms, 2 x 3 and back without twiddle factors.
template <Direction D>
void dft_complex_7(Input32 x, Output32 y) {
    const Complex32x2 x0 = x.two(0);
    const auto A =
        dft3<Direction::Forward>(plus_minus_pairs(x.twice(1), x.twice(6)), plus_minus_pairs(x.twice(2), x.twice(5)),
                                 plus_minus_pairs(x.twice(4), x.twice(3)));
    const auto c = dft3<Direction::Inverse>(x0 + times_lines<7, 3, 0, 3>(A[0]), times_lines<7, 3, 4, 1>(A[1]),
                                            times_lines<7, 3, 2, 5>(A[2]));
    const Complex32x2 even = lows(c[0], c[2]), odd = highs(c[0], c[2]);
    const auto mirrored = [](int k) { return D == Direction::Inverse ? 7 - k : k; };
    y.store(A[0] + x0, 0);
    y.store(even + odd, mirrored(1), mirrored(2));
    y.store(even - odd, mirrored(6), mirrored(5));
    y.store(sum_and_difference_of_pairs(c[1]), mirrored(4), mirrored(3));
}

// The cosine sum and the sine sum of each line side by side.
template <Direction D>
void dft_complex_7(Input64 x, Output64 y) {
    store_lines<D>(y, line_form7({x.twice(0), x.twice(1), x.twice(2), x.twice(3), x.twice(4), x.twice(5), x.twice(6)}));
}

}  // namespace
