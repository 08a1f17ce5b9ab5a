#pragma once

#include "dft_real_fwd/kernels.h"

namespace kvtg {

// 2 x 7 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_14(const T (&x)[14], Output&& X) {
    Pair<T> z[7];
    unroll<7>([&](auto m) { z[m] = difference_and_sum(x[2 * m], x[(2 * m + 7) % 14]); });
    const Mirrored<7, Pair<T>> mirrored(z);

    const Pair<T> line7_0 = total<0, 1, 2, 3>(mirrored);
    X.re(0) = line7_0.second();
    X.re(7) = line7_0.first();
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        write_halves<14>(X, -k, Complex(cosines<k, 0, 1, 2, 3>(mirrored), sines<k, 1, 5, 4>(mirrored)));
    });
}

}  // namespace kvtg
