#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 5 x 7 without twiddle factors: the 5-point transforms first, two of them at once. Of the 7-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, class Input, class Output>
void dft_real_inv_35(const Input& X, Output y) {
    T line0[5];
    inverse_5(X.re(0), X.line(7), X.line(14), line0);
    const auto line1_2 = complex_inverse_5(every<7, 5>(X, 5, 10));
    const auto line3 = complex_inverse_5(every<7, 5>(X, 15));

    Mirrored<7, T> first;
    Mirrored<7, Four<T>> others;
    first.z0 = line0[0], others.z0 = {line0[1], line0[2], line0[3], line0[4]};
    const auto set = [&](int k, Pair<T> y0, Complex<Four<T>> y1234) {
        first.sum[k] = y0.first(), first.difference[k] = y0.second();
        others.sum[k] = y1234.re, others.difference[k] = y1234.im;
    };
    const auto [line1, line2] = parts(line1_2, 1);
    set(1, line1_2[0].low(), line1), set(2, line1_2[0].high(), line2);
    set(3, line3[0], parts(line3, 1));
    write_fifths<7>(y, last_inverse_7<Input::hartley>(first), last_inverse_7<Input::hartley>(others));
}

}  // namespace
