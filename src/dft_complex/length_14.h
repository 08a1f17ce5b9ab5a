#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 2 x 7 without twiddle factors: the sums of the inputs half a length apart give the even outputs, their differences
// the odd ones.
template <Direction D, class Input, class Output>
KVTG_INLINE void dft_complex_14(Input x, Output y) {
    decltype(x.twice(0)) u[7];
    unroll<7>([&](auto j) { u[j] = sum_and_difference(x.twice(2 * j), x.twice((2 * j + 7) % 14)); });
    const auto X = dft7<D>(u);
    unroll<7>([&](auto k) { y.store(X[k], even_index(k, 14), odd_index(k, 14)); });
}

}  // namespace kvtg
