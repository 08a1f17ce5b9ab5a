#pragma once

#include "dft_real_inv/length_05.h"
#include "dft_real_inv/length_28.h"

namespace kvtg {

// 5 x 7 without twiddle factors: the 5-point transforms first, two of them at once. Of the 7-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, bool line3_first = false, class Input, class Output>
KVTG_INLINE void dft_real_inv_35(const Input& X, Output y) {
    T line0[5];
    inverse_5(X.re(0), X.line(7), X.line(14), line0);
    const SteppedLines<35, Input> lines{X, 0, 1};
    const auto line1_2 =
        inverse_5(lines.both(5, 10), lines.both(12, 17), lines.both(19, 24), lines.both(26, 31), lines.both(33, 3));
    const auto line3 = inverse_5(lines.line(15), lines.line(22), lines.line(29), lines.line(1), lines.line(8));

    Mirrored<7, T> first;
    Mirrored<7, Four<T>> others;
    first.z0 = line0[0], others.z0 = {line0[1], line0[2], line0[3], line0[4]};
    const auto set = [&](int k, Pair<T> y0, Complex<Four<T>> y1234) __attribute__((always_inline)) {
        first.sum[k] = y0.first(), first.difference[k] = y0.second();
        others.sum[k] = y1234.re, others.difference[k] = y1234.im;
    };
    const auto [line1, line2] = parts(line1_2[1], line1_2[2], line1_2[3], line1_2[4]);
    set(1, line1_2[0].low(), line1), set(2, line1_2[0].high(), line2);
    set(3, line3[0], parts(line3[1], line3[2], line3[3], line3[4]));
    write_fifths<7>(y, last_inverse_7<line3_first>(first), last_inverse_7<line3_first>(others));
}

}  // namespace kvtg
