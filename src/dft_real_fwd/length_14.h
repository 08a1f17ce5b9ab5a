#pragma once

#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// 2 x 7 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_14(const T (&x)[14], Output&& X) {
    constexpr double c1 = C<1, 7>, c2 = C<2, 7>, c3 = C<3, 7>, s1 = S<1, 7>, s2 = S<2, 7>, s3 = S<3, 7>;
    Pair<T> z[7];
    unroll<7>([&](auto m) { z[m] = difference_and_sum(x[2 * m], x[(2 * m + 7) % 14]); });

    const Pair<T> a1 = z[1] + z[6], a2 = z[2] + z[5], a3 = z[3] + z[4];
    const Pair<T> b1 = z[1] - z[6], minus_b2 = z[5] - z[2], minus_b3 = z[4] - z[3];
    const Pair<T> y0 = z[0] + a1 + a2 + a3;
    const Complex y6(z[0] + c1 * a1 + c2 * a2 + c3 * a3, s1 * b1 - s2 * minus_b2 - s3 * minus_b3);
    const Complex y5(z[0] + c2 * a1 + c3 * a2 + c1 * a3, s2 * b1 + s3 * minus_b2 + s1 * minus_b3);
    const Complex y4(z[0] + c3 * a1 + c1 * a2 + c2 * a3, s3 * b1 + s1 * minus_b2 - s2 * minus_b3);

    X.re(0) = y0.second();
    write_conjugate(X, 1, first(y6));
    write_conjugate(X, 2, second(y5));
    write_conjugate(X, 3, first(y4));
    write_line(X, 4, second(y4));
    write_line(X, 5, first(y5));
    write_line(X, 6, second(y6));
    X.re(7) = y0.first();
}

}  // namespace kvtg
