#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 15 x 3: the columns x_j, x_(j+3), ..., x_(j+42), side by side, then twiddle factors and the rows.
template <Direction D>
void dft_complex_45(Input32 x, Output32 y) {
    Complex32x4 z[15];
    unroll<15>([&](auto n) { z[n] = x.four(3 * n, 3 * n + 1, 3 * n + 2, -1); });
    join_rows<D, 3>(y, dft15<D>(z));
}

// 5 x 9 without twiddle factors.
template <Direction D>
void dft_complex_45(Input64 x, Output64 y) {
    split9<D, 5, 4>(x, y);
}

}  // namespace
