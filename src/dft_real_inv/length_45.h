#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 5 x 9 without twiddle factors: the 5-point transforms first, two of them at once. Of the 9-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, class Input, class Output>
void dft_real_inv_45(const Input& X, Output y) {
    using V = Four<T>;
    T line0[5];
    inverse_5(X.re(0), X.line(9), X.line(18), line0);
    const auto line1_4 = complex_inverse_5(every<9, 5>(X, 5, 20)), line7_3 = complex_inverse_5(every<9, 5>(X, 35, 15));

    const Pair<T> first3 = line7_3[0].high();
    const auto first0 = inverse_3_of_parts(line0[0], first3.first(), T(S<1, 3> * first3.second()));
    const auto first1_4_7 = dft3<Direction::Inverse>(line1_4[0].low(), line1_4[0].high(), line7_3[0].low());
    const auto multiples = in_order<1, 5>(join_thirds_9<1, 5>(first0, first1_4_7));

    const auto [line1, line4] = parts(line1_4, 1);
    const auto [line7, line3] = parts(line7_3, 1);
    const V sine3 = S<1, 3> * line3.im;
    write_fifths<9>(
        y, multiples,
        last_inverse_9<V, 1, 5>(V(line0[1], line0[2], line0[3], line0[4]), line3.re, sine3, line1, line4, line7));
}

}  // namespace
