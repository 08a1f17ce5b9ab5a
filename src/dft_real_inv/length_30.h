#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 3 x 5 x 2 without twiddle factors. Up to the last step there are two transforms of length 15, of the even lines and
// of the odd ones, side by side: lines k and k + 15 meet the same constants.
template <class T, class Input, class Output>
void dft_real_inv_30(const Input& X, Output y) {
    const auto line = [&](int k) { return opposite_lines<30, T>(X, k); };

    // 3-point transforms of the lines k, k + 10 and k + 20. The first is real; of the others, two are conjugates.
    const Pair<T> line0(X.re(0), X.re(15)), re(X.re(10), X.re(25));
    const Pair<T> s(X.im_times(S<1, 3>, 10), X.im_times(S<1, 3>, 25));
    const auto first = inverse_3_of_parts(line0, re, s);
    const auto second = dft3<Direction::Inverse>(line(6), line(16), line(26));
    const auto third = dft3<Direction::Inverse>(line(12), line(22), line(2));

    last_inverse_2<15, T>(join_thirds_15(first, second, third), y);
}

}  // namespace
