#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 2: two 4-point transforms side by side, the even inputs first and the odd ones second.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_8(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto X = dft4<D>(x.two(0, 1), x.two(2, 3), x.two(4, 5), x.two(6, 7));
    const Complex32x4 even = {firsts(X[0], X[1]), firsts(X[2], X[3])};
    const Complex32x4 odd = twiddled<D, 1, 8>({seconds(X[0], X[1]), seconds(X[2], X[3])});
    y.store(even + odd, 0);
    y.store(even - odd, 4);
}

// 2 x 4 on pairs of neighbours: the sums of the inputs half a length apart give the even outputs, their differences the
// odd ones. Output k is number k*N/8 of N. As the even half of the 16-point transform it takes one difference the other
// way round in the inverse transform; only the sign of a zero shows it.
template <Direction D, int N, bool is_aligned>
KVTG_INLINE void store_dft8(Output64<is_aligned> y, const Complex64x2 (&x)[4]) {
    constexpr bool reversed = N == 16 && D == Direction::Inverse;
    const Complex64x2 a01 = x[0] + x[2], a23 = x[1] + x[3], b01 = x[0] - x[2], b23 = x[1] - x[3];
    y.store(sum_and_difference(a01 + a23), 0, N / 2);
    store_mirrored<D, N>(y, N / 4, a01 - a23);

    const Complex64x2 even = firsts(b01, b23), odd = C<1, 8> * seconds(b01, b23);
    const Complex64x2 turned = difference_and_sum(odd, exchanged(odd));
    store_mirrored<D, N>(y, N / 8, even + turned);
    if (reversed) store_mirrored<opposite(D), N>(y, 3 * N / 8, even - turned);
    else store_mirrored<D, N>(y, 3 * N / 8, opposite_differences(even, turned));
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_8(Input64<is_aligned> x, Output64<is_aligned> y) {
    store_dft8<D, 8>(y, {x.two(0, 1), x.two(2, 3), x.two(4, 5), x.two(6, 7)});
}

}  // namespace kvtg
