#pragma once

#include "common/mirrored.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// 2 x 11 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_22(const T (&x)[22], Output&& X) {
    Pair<T> z[11];
    unroll<11>([&](auto n) { z[n] = difference_and_sum(x[2 * n], x[(2 * n + 11) % 22]); });
    const Mirrored<11, Pair<T>> mirrored(z);

    const Pair<T> line11_0 = total<0, 1, 6, 3, 7, 9>(mirrored);
    X.re(0) = line11_0.second();
    X.re(11) = line11_0.first();

    const Complex line21_10(cosines<1, 0, 1, 6, 3, 7, 9>(mirrored), sines<1, 1, 6, 3, 7, 9>(mirrored));
    write_conjugate(X, 1, first(line21_10));
    write_line(X, 10, second(line21_10));
    const Complex line19_8(cosines<3, 0, 1, 6, 3, 7, 9>(mirrored), sines<3, 1, 6, 3, 7, 9>(mirrored));
    write_conjugate(X, 3, first(line19_8));
    write_line(X, 8, second(line19_8));
    const Complex line5_16(cosines<5, 0, 1, 6, 3, 7, 9>(mirrored), sines<6, 1, 6, 3, 7, 9>(mirrored));
    write_line(X, 5, first(line5_16));
    write_conjugate(X, 6, second(line5_16));
    const Complex line15_4(cosines<7, 0, 1, 6, 3, 7, 9>(mirrored), sines<7, 7, 1, 6, 3, 9>(mirrored));
    write_conjugate(X, 7, first(line15_4));
    write_line(X, 4, second(line15_4));
    const Complex line13_2(cosines<9, 0, 1, 6, 3, 7, 9>(mirrored), sines<9, 3, 1, 6, 7, 9>(mirrored));
    write_conjugate(X, 9, first(line13_2));
    write_line(X, 2, second(line13_2));
}

}  // namespace kvtg
