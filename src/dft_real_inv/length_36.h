#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 4 x 9 without twiddle factors: the 4-point transforms first, two at once, then four 9-point ones side by side.
template <class T, class Input, class Output>
void dft_real_inv_36(const Input& X, Output y) {
    using V = Four<T>;
    const V line0 = inverse_4(X.re(0), X.line(9), X.re(18));
    const auto [line3, line1] = complex_inverse_4(every<9, 4>(X, 12, 4));
    const auto [line4, line7] = complex_inverse_4(every<9, 4>(X, 16, 28));
    const V sine3 = S<1, 3> * line3.im;
    write_quarters<9, T>(y, last_inverse_9<V>(line0, line3.re, sine3, line1, line4, line7));
}

}  // namespace
