#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 4 x 3 without twiddle factors: the 3-point transforms first, those of the lines 0, 4, 8 and of 6, 10, 2 side by side.
// That of the lines 9, 1 and 5 is the conjugate of that of the lines 3, 7 and 11.
template <class T, class Input, class Output>
void dft_real_inv_12(const Input& X, Output y) {
    const Pair<T> line0(X.re(0), X.re(6)), re(X.re(4), X.re(10));
    const Pair<T> sines = Pair(X.im_times(S<1, 3>, 4), X.im_times(S<1, 3>, 10));
    last_inverse_4<3, T>(inverse_3_of_parts(line0, re, sines), complex_inverse_3<12, T>(X, 3), y);
}

}  // namespace
