#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 7 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
void dft_real_fwd_14(const RealInput<T, 14>& x, Output& X) {
    Pair<T> z[7];
    unroll<7>([&](auto m) { z[m] = difference_and_sum(x[2 * m], x[(2 * m + 7) % 14]); });
    const Mirrored<7, Pair<T>> mirrored(z);

    const Pair<T> y0 = total<0, 1, 2, 3>(mirrored);
    const Complex y6(cosines<1, 0, 1, 2, 3>(mirrored), sines<1, 1, 5, 4>(mirrored));
    const Complex y5(cosines<2, 0, 1, 2, 3>(mirrored), sines<2, 1, 5, 4>(mirrored));
    const Complex y4(cosines<3, 0, 1, 2, 3>(mirrored), sines<3, 1, 5, 4>(mirrored));
    X.re(0) = y0.second();
    write_two_halves<14>(X, 6, y6);
    write_two_halves<14>(X, 5, y5);
    write_two_halves<14>(X, 4, y4);
    X.re(7) = y0.first();
}

}  // namespace
