#pragma once

#include "dft_real_fwd/length_26.h"

namespace kvtg {

// 3 x 13 without twiddle factors: the 13-point transforms first, side by side. A register has a fourth place, which is
// not used.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_39(const T (&x)[39], Output&& X) {
    Four<T> z[13];
    unroll<13>([&](auto m) { z[m] = {x[3 * m], x[(3 * m + 13) % 39], x[(3 * m + 26) % 39], 0}; });
    const auto [line0, re, im] = RealDft13<3, Four<T>>(z);

    const T first = line0.low().first();
    const Pair<T> others = sum_and_difference(line0.low().second(), line0.high().first());
    X.re(0) = first + others.first();
    write_conjugate(X, 13, line2_of_3(first, others));

    // Two lines of each transform stand side by side.
    const auto write = [&](int k, int l, const std::array<Four<T>, 3>& lines) {
        unroll<3>([&](auto r) { write_two_lines<39>(X, at<3, 13>(r, k), at<3, 13>(r, l), lines[r]); });
    };
    const auto [a3_6, b3_6, c3_6, unused1] = transposed(re[3], im[3], re[6], im[6]);
    const auto [a9_2, b9_2, c9_2, unused2] = transposed(re[9], im[9], re[2], im[2]);
    const auto [a1_8, b1_8, c1_8, unused3] = transposed(re[1], im[1], re[8], im[8]);
    write(3, 6, dft3<Direction::Forward>(a3_6, b3_6, c3_6));
    write(9, 2, dft3<Direction::Forward>(a9_2, b9_2, c9_2));
    const auto [line27_21, line38_5, line25_31] = conjugate_dft3(a1_8, b1_8, c1_8);
    write_two_lines<39>(X, 27, 21, line27_21);
    write_two_lines<39>(X, 38, 5, line38_5);
    write_two_lines<39>(X, 25, 31, line25_31);
}

}  // namespace kvtg
