#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 3 x 11 without twiddle factors: the 11-point transforms a, b and c first, the last two side by side.
template <class T, class Output>
void dft_real_fwd_33(const RealInput<T, 33>& x, Output& X) {
    Pair<T> a[11];
    Four<T> bc[11];
    const auto z = [&](int i) { return Pair<T>(x[(11 + 3 * i) % 33], x[(22 + 3 * i) % 33]); };
    unroll<10>([&](auto i) {
        a[i + 1] = sum_and_difference(x[3 * i + 3], x[30 - 3 * i]);
        bc[i + 1] = sum_and_difference(z(i + 1), z(10 - i));
    });

    const Pair<T> bc0 = line0_of_11(z(0), bc);
    write_across_line0<33>(X, {line0_of_11(x[0], a), bc0.first(), bc0.second()});
    unroll<6>([&](auto i) {
        constexpr int k = i + 1;
        if constexpr (k == 5) return;
        const Pair<T> ak = line_of_11<k>(x[0], a);
        const Four<T> bck = line_of_11<k>(z(0), bc);
        write_thirds<33>(X, k, {ak, bck.low(), bck.high()}, k == 2);
    });
}

}  // namespace
