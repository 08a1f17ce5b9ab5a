#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum.h"

namespace kvtg {

// 2 x 5 without twiddle factors: the 5-point transforms first.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_10(const T (&x)[10], Output&& X) {
    Pair<T> z[5];
    unroll<5>([&](auto m) { z[m] = {x[2 * m], x[(2 * m + 5) % 10]}; });

    const auto y = real_dft5(z);
    X.re(0) = y.y0.first() + y.y0.second();
    write_conjugate(X, 1, first(y.y4) - second(y.y4));
    write_conjugate(X, 2, first(y.y3) + second(y.y3));
    X.re(3) = y.y3.re.first() - y.y3.re.second();
    X.minus_im(3) = y.y3.im.second() - y.y3.im.first();
    write_line(X, 4, first(y.y4) + second(y.y4));
    X.re(5) = y.y0.first() - y.y0.second();
}

}  // namespace kvtg
