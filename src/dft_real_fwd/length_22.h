#pragma once

#include "common/sums_11.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// 2 x 11 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_22(const T (&x)[22], Output&& X) {
    Pair<T> z[11];
    unroll<11>([&](auto n) { z[n] = difference_and_sum(x[2 * n], x[(2 * n + 11) % 22]); });
    const MirroredSums11<Pair<T>> mirrored(z);
    const auto &a = mirrored.sum, &b = mirrored.difference;

    const Pair<T> total = z[0] + a[1] + a[6] + a[3] + a[7] + a[9];
    X.re(0) = total.second();
    X.re(11) = total.first();

    const Complex line21_10(cosines_11<1, 1, 6, 3, 7, 9>(z[0], a), sines_11<1, 1, 6, 3, 7, 9>(b));
    write_conjugate(X, 1, first(line21_10));
    write_line(X, 10, second(line21_10));
    const Complex line19_8(cosines_11<3, 1, 6, 3, 7, 9>(z[0], a), sines_11<3, 1, 6, 3, 7, 9>(b));
    write_conjugate(X, 3, first(line19_8));
    write_line(X, 8, second(line19_8));
    const Complex line5_16(cosines_11<5, 1, 6, 3, 7, 9>(z[0], a), sines_11<6, 1, 6, 3, 7, 9>(b));
    write_line(X, 5, first(line5_16));
    write_conjugate(X, 6, second(line5_16));
    const Complex line15_4(cosines_11<7, 1, 6, 3, 7, 9>(z[0], a), sines_11<7, 7, 1, 6, 3, 9>(b));
    write_conjugate(X, 7, first(line15_4));
    write_line(X, 4, second(line15_4));
    const Complex line13_2(cosines_11<9, 1, 6, 3, 7, 9>(z[0], a), sines_11<9, 3, 1, 6, 7, 9>(b));
    write_conjugate(X, 9, first(line13_2));
    write_line(X, 2, second(line13_2));
}

}  // namespace kvtg
