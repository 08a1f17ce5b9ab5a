#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum.h"

namespace kvtg {

// 2 x 3 without twiddle factors: the 3-point transforms first.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_6(const T (&x)[6], Output&& X) {
    const auto even = real_dft3(x[0], x[2], x[4]), odd = real_dft3(x[3], x[5], x[1]);
    X.re(0) = even.y0 + odd.y0;
    write_conjugate(X, 1, even.y2 - odd.y2);
    write_line(X, 2, even.y2 + odd.y2);
    X.re(3) = even.y0 - odd.y0;
}

}  // namespace kvtg
