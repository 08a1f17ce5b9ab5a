#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum.h"

namespace kvtg {

// 4 x 3 without twiddle factors: the 4-point transforms first. Of their lines y0, y1, y2 and y3, y1 is the conjugate
// of y3.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_12(const T (&x)[12], Output&& X) {
    T y0[3], y2[3];
    Complex<T> y3[3];
    unroll<3>([&](auto m) {
        const T a = x[4 * m], b = x[(4 * m + 3) % 12], c = x[(4 * m + 6) % 12], d = x[(4 * m + 9) % 12];
        y0[m] = (a + c) + (b + d);
        y2[m] = (a + c) - (b + d);
        y3[m] = {a - c, b - d};
    });

    const T sum0 = y0[1] + y0[2];
    X.re(0) = y0[0] + sum0;
    X.re(4) = y0[0] - 0.5 * sum0;
    X.minus_im(4) = S<1, 3> * (y0[1] - y0[2]);

    const T sum2 = y2[1] + y2[2];
    X.re(6) = y2[0] + sum2;
    X.re(2) = y2[0] - 0.5 * sum2;
    X.im(2) = S<1, 3> * (y2[1] - y2[2]);

    const auto [line3, line7, line11] = dft3<Direction::Forward>(y3[0], y3[1], y3[2]);
    write_line(X, 3, line3);
    write_conjugate(X, 5, line7);
    write_conjugate(X, 1, line11);
}

}  // namespace kvtg
