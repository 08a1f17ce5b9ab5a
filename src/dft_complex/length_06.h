#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 2 x 3 without twiddle factors: the sums of the inputs half a length apart give the even outputs, their differences
// the odd ones.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_6(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto X = dft3<D>(sum_and_difference(x.twice(0), x.twice(3)), sum_and_difference(x.twice(2), x.twice(5)),
                           sum_and_difference(x.twice(4), x.twice(1)));
    y.store(X[0], 0, 3);
    y.store(X[1], 4, 1);
    y.store(X[2], 2, 5);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_6(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto even = dft3<D>(x[0] + x[3], x[2] + x[5], x[4] + x[1]);
    const auto odd = dft3<D>(x[0] - x[3], x[2] - x[5], x[4] - x[1]);
    y[0] = even[0], y[3] = odd[0];
    y[4] = even[1], y[1] = odd[1];
    y[2] = even[2], y[5] = odd[2];
}

}  // namespace kvtg
