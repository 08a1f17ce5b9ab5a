#pragma once

#include "dft_real_inv/inverse_11.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// 5 x 11 without twiddle factors: the 5-point transforms first, two of them at once. Of the 11-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, class Input, class Output>
void dft_real_inv_55(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    T line0[5];
    inverse_5(X.re(0), X.line(11), X.line(22), line0);
    const auto lines1_2 = complex_inverse_5(every<11, 5>(X, 5, 10));
    const auto lines3_4 = complex_inverse_5(every<11, 5>(X, 15, 20));
    const auto lines5 = complex_inverse_5(every<11, 5>(X, 25));

    const auto [line1, line2] = parts(lines1_2, 1);
    const auto [line3, line4] = parts(lines3_4, 1);
    const auto line5 = parts(lines5, 1);
    const std::array<P, 5> first = {lines1_2[0].low(), lines1_2[0].high(), lines3_4[0].low(), lines3_4[0].high(),
                                    lines5[0]};
    const auto outputs0 = outputs_11(convolution_11<5>(line0[0], first));
    const auto outputs = outputs_11(
        convolution_11<5>(V(line0[1], line0[2], line0[3], line0[4]), std::array{line1, line2, line3, line4, line5}));
    write_fifths<11>(y, in_order<5>(outputs0), in_order<5>(outputs));
}

}  // namespace
