#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// 2 x 9 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_18(const T (&x)[18], Output&& X) {
    Pair<T> z[9];
    unroll<9>([&](auto m) { z[m] = difference_and_sum(x[2 * m], x[(2 * m + 9) % 18]); });

    const auto y = real_dft9(z);
    X.re(0) = y.y0.second();
    write_conjugate(X, 1, first(y.y8));
    write_line(X, 2, second(y.y2));
    write_conjugate(X, 3, first(y.exact_y6));
    write_conjugate(X, 4, second(y.y5));
    write_line(X, 5, first(y.y5));
    write_line(X, 6, second(y.exact_y6));
    write_conjugate(X, 7, first(y.y2));
    write_line(X, 8, second(y.y8));
    X.re(9) = y.y0.first();
}

}  // namespace kvtg
