#pragma once

#include "dft_complex/dft_13.h"

namespace {

// 4 x 13 without twiddle factors: the 4-point transforms come first, in double precision the 13-point ones.
template <Direction D>
void dft_complex_52(Input32 x, Output32 y) {
    store_quarters(y, lines4x13<D>(x));
}

template <Direction D>
void dft_complex_52(Input64 x, Output64 y) {
    const auto U = columns4x13(x, 0), V = columns4x13(x, 2);
    join_quarters<D, 13>(y, U.line0, V.line0);
    unroll<6>([&](auto n) { join_quarters<D, 13>(y, U.line(n), U[n], V[n]); });
}

}  // namespace
