#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 11 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
void dft_real_fwd_22(const RealInput<T, 22>& x, Output& X) {
    Pair<T> z[11];
    unroll<11>([&](auto n) { z[n] = difference_and_sum(x[2 * n], x[(2 * n + 11) % 22]); });
    const Mirrored<11, Pair<T>> mirrored(z);

    const Pair<T> line11_0 = total<0, 1, 6, 3, 7, 9>(mirrored);
    X.re(0) = line11_0.second();
    X.re(11) = line11_0.first();

    write_two_halves<22>(X, -1, Complex(cosines<1, 0, 1, 6, 3, 7, 9>(mirrored), sines<1, 1, 6, 3, 7, 9>(mirrored)));
    write_two_halves<22>(X, -3, Complex(cosines<3, 0, 1, 6, 3, 7, 9>(mirrored), sines<3, 1, 6, 3, 7, 9>(mirrored)));
    write_two_halves<22>(X, -6, Complex(cosines<6, 0, 1, 6, 3, 7, 9>(mirrored), sines<6, 1, 6, 3, 7, 9>(mirrored)));
    write_two_halves<22>(X, -7, Complex(cosines<7, 0, 1, 6, 3, 7, 9>(mirrored), sines<7, 7, 1, 6, 3, 9>(mirrored)));
    write_two_halves<22>(X, -9, Complex(cosines<9, 0, 1, 6, 3, 7, 9>(mirrored), sines<9, 3, 1, 6, 7, 9>(mirrored)));
}

}  // namespace
