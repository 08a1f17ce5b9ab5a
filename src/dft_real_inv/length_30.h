#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// 3 x 5 x 2 without twiddle factors. Up to the last step there are two transforms of length 15, of the even lines and
// of the odd ones, side by side: lines k and k + 15 meet the same constants.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_30(const Input& X, Output y) {
    const SteppedLines<30, Input> lines{X, 0, 1};
    const auto line = [&](int k) { return opposite_lines<30, T>(X, k); };

    // 3-point transforms of the lines k, k + 10 and k + 20. The first is real; of the others, two are conjugates.
    const Pair<T> line0(X.re(0), X.re(15)), re(lines.re(10), lines.re(25)), c = minus_half(line0, re);
    const Pair<T> s(lines.im_times(S<1, 3>, 10), lines.im_times(S<1, 3>, 25));
    const std::array<Pair<T>, 3> first = {line0 + re, c - s, c + s};
    const auto second = dft3<Direction::Inverse>(line(6), line(16), line(26));
    const auto third = dft3<Direction::Inverse>(line(12), line(22), line(2));

    last_inverse_2<15, T>(y, join_thirds_5(first, second, third));
}

}  // namespace kvtg
