#pragma once

#include "dft_complex/short_transforms.h"

namespace {

// 4 x 2: two 4-point transforms side by side, the even inputs first and the odd ones second.
template <Direction D>
void dft_complex_8(Input32 x, Output32 y) {
    const auto X = dft4<D>(x.two(0, 1), x.two(2, 3), x.two(4, 5), x.two(6, 7));
    const Complex32x4 even = {lows(X[0], X[1]), lows(X[2], X[3])};
    const Complex32x4 odd = twiddled<D, 1, 8>({highs(X[0], X[1]), highs(X[2], X[3])});
    y.store(even + odd, 0);
    y.store(even - odd, 4);
}

// 2 x 4: the sums of the inputs half a length apart give the even outputs, their differences the odd ones.
template <Direction D>
void dft_complex_8(Input64 x, Output64 y) {
    store_dft8<D, 8>(y, {x.two(0, 1), x.two(2, 3), x.two(4, 5), x.two(6, 7)});
}

}  // namespace
