#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 4 x 3 without twiddle factors: the 4-point transforms first. Of their lines y0, y1, y2 and y3, y1 is the conjugate
// of y3.
template <class T, class Output>
void dft_real_fwd_12(const RealInput<T, 12>& x, Output& X) {
    Pair<T> y02[3], y3[3];
    unroll<3>([&](auto m) {
        const Pair<T> ab = x.pair(4 * m, 4 * m + 3), cd = x.pair(4 * m + 6, 4 * m + 9);
        y02[m] = sum_and_difference(ab + cd);
        y3[m] = ab - cd;
    });

    const Pair<T> sum = y02[1] + y02[2], line0_6 = y02[0] + sum;
    const Complex line8_2(y02[0] - 0.5 * sum, S<1, 3> * (y02[1] - y02[2]));
    X.re(0) = line0_6.first();
    write_conjugate(X, 4, first_value(line8_2));
    write_line(X, 2, second_value(line8_2));
    X.re(6) = line0_6.second();

    const auto [line3, line7, line11] = dft3(y3[0], y3[1], y3[2]);
    write_line(X, 3, line3);
    write_conjugate(X, 5, line7);
    write_conjugate(X, 1, line11);
}

}  // namespace
