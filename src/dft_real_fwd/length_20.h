#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 4 x 5 without twiddle factors: the 5-point transforms a, b, c and d first, two at once.
template <class T, class Output>
void dft_real_fwd_20(const RealInput<T, 20>& x, Output& X) {
    Pair<T> ab[5], cd[5];
    unroll<5>([&](auto t) {
        // Indices count modulo 20: t = 4 stands for inputs 16, 1, 6 and 11.
        ab[t] = x.pair(4 * t, 4 * t + 5);
        cd[t] = x.pair(4 * t + 10, 4 * t + 15);
    });
    const auto y = real_dft5(ab), z = real_dft5(cd);

    const Pair<T> sum = y.y0 + z.y0;
    X.re(0) = sum.first() + sum.second();
    write_conjugate(X, 5, y.y0 - z.y0);
    X.re(10) = sum.first() - sum.second();

    // These lines are 4 modulo 5; 14 and 19 lie past the middle and give 6 and 1 as conjugates.
    const auto [line4, line9, line14, line19] = dft4(y.y4, z.y4);
    write_line(X, 4, line4);
    write_line(X, 9, line9);
    write_conjugate(X, 6, line14);
    write_conjugate(X, 1, line19);

    const auto [line8, line13, line18, line3] = dft4(y.y3, z.y3);
    write_line(X, 8, line8);
    write_conjugate(X, 7, line13);
    write_conjugate(X, 2, line18);
    write_line(X, 3, line3);
}

}  // namespace
