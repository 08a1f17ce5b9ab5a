#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_5(const T (&x)[5], Output&& X) {
    const Pair<T> outer = sum_and_difference(x[1], x[4]), inner = sum_and_difference(x[3], x[2]);
    X.re(0) = x[0] + (outer.first() + inner.first());
    write_line(X, 1, add_to_first(CS<-1, 5>() * outer + CS<2, 5>() * inner, x[0]));
    write_conjugate(X, 2, add_to_first(CS<2, 5>() * outer, x[0]) + CS<1, 5>() * inner);
}

}  // namespace kvtg
