#pragma once

#include "dft_real_inv/inverse_11.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// 4 x 11 without twiddle factors: the 4-point transforms first, two at once, then four 11-point ones side by side.
template <class T, class Input, class Output>
void dft_real_inv_44(const Input& X, Output y) {
    using V = Four<T>;
    // Line 1 comes last: the sums need it last.
    const auto [line2, line5] = complex_inverse_4(every<11, 4>(X, 8, 20));
    const auto [line3, line4] = complex_inverse_4(every<11, 4>(X, 12, 16));
    const auto line1 = complex_inverse_4(every<11, 4>(X, 4));
    const V line0 = inverse_4(X.re(0), X.line(11), X.re(22));
    const auto outputs = outputs_11(convolution_11<4>(line0, std::array{line1, line2, line3, line4, line5}));
    write_quarters<11, T>(y, in_order<4>(outputs));
}

}  // namespace
