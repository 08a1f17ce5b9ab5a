#pragma once

#include "dft_complex/length_13.h"

namespace {

// 4 x 13 without twiddle factors, the 4-point transforms first. Of the result, k has the lines that leave k modulo 13,
// side by side.
template <Direction D, class Order = NaturalOrder>
std::array<Complex32x4, 13> lines4x13(Input32 x, const Order& order = {}) {
    Complex32x4 u[13];
    split_quarters<D>(x, u, order);
    return single_dft13<D, 4>(u);
}

template <Direction D>
void dft_complex_52(Input32 x, Output32 y) {
    store_quarters(y, lines4x13<D>(x));
}

// In double precision the 13-point transforms come first. These are the ones of the columns j and j + 1, side by side.
template <class Order = NaturalOrder>
Sums13<4, Complex64x2> columns4x13(Input64 x, int j, const Order& order = {}) {
    Complex64x2 z[13];
    load_columns<4>(x, z, j, order);
    return sums13<4>(z);
}

template <Direction D>
void dft_complex_52(Input64 x, Output64 y) {
    const auto U = columns4x13(x, 0), V = columns4x13(x, 2);
    join_quarters<D, 13>(y, U.line0, V.line0);
    unroll<6>([&](auto n) { join_quarters<D, 13>(y, U.line(n), {U.c[n], U.s[n]}, {V.c[n], V.s[n]}); });
}

}  // namespace
