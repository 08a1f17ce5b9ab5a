#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 3 x 7 without twiddle factors: the 7-point transforms first.
template <class T, class Output>
void dft_real_fwd_21(const RealInput<T, 21>& x, Output& X) {
    T line0[3];
    Pair<T> line6[3], line5[3], line3[3];
    unroll<3>([&](auto r) {
        // For r = 2 the inputs start at 14, 17, 20, 2.
        const auto z = [&](int i) { return x[(7 * r + 3 * i) % 21]; };
        Pair<T> p[7];
        unroll<6>([&](auto i) { p[i + 1] = sum_and_difference(z(i + 1), z(6 - i)); });
        line0[r] = line0_of_7(z(0), p);
        line6[r] = line_of_7<6>(z(0), p), line5[r] = line_of_7<5>(z(0), p), line3[r] = line_of_7<3>(z(0), p);
    });
    write_across_line0<21>(X, line0);
    write_thirds<21>(X, 6, line6);
    write_thirds<21>(X, 3, line3);
    write_thirds<21>(X, 5, line5, conjugates);
}

}  // namespace
