#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 3 x 5 without twiddle factors: the 3-point transforms first.
template <class T, class Output>
void dft_real_fwd_15(const RealInput<T, 15>& x, Output& X) {
    T y0[5];
    Pair<T> y2[5];
    unroll<5>([&](auto g) {
        // For g = 4 the inputs are 12, 2 and 7.
        const Pair<T> a = sum_and_difference(x[(3 * g + 5) % 15], x[(3 * g + 10) % 15]);
        y0[g] = x[3 * g] + a.first(), y2[g] = line2_of_3(x[3 * g], a);
    });

    write_across_line0<15>(X, y0);

    const Mirrored<5, Pair<T>> mirrored(y2);
    write_line(X, 5, total<0, 1, 2>(mirrored));
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Pair<T> cosine = cosines<k, 0, 1, 2>(mirrored), sine = sines<k, 1, 3>(mirrored);
        // The line is 2 modulo 3 and -k modulo 5: k = 1 gives 14 here and 11 below, the conjugates
        // of 1 and 4.
        write_any_line<15>(X, split_index<3, 5>(2, -k), plus_i(cosine, sine));
        write_any_line<15>(X, split_index<3, 5>(2, k), minus_i(cosine, sine));
    });
}

}  // namespace
