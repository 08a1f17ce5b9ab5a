#pragma once

#include "dft_complex/length_13.h"

namespace kvtg {

// 4 x 13 without twiddle factors, the 4-point transforms first. z(n) has input n in all places; of the result, k has
// the lines that leave k modulo 13, side by side.
template <Direction D, class Input>
KVTG_INLINE std::array<Complex32x4, 13> lines4x13(Input z) {
    Complex32x4 u[13];
    split_quarters<D>(z, u);
    return single_dft13<D, 4>(u);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_52(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto X = lines4x13<D>([&](int n) { return x.everywhere(n); });
    unroll<13>([&](auto k) { y.store(X[k], at<4, 13>(0, k), at<4, 13>(1, k), at<4, 13>(2, k), at<4, 13>(3, k)); });
}

// In double precision the 13-point transforms come first. These are the ones of the inputs that leave j and j + 1
// modulo 4, side by side; z(m, n) has the inputs m and n.
template <int j, class Input>
KVTG_INLINE Sums13<Complex64x2> columns4x13(Input z) {
    Complex64x2 u[13];
    unroll<13>([&](auto n) { u[n] = z((4 * n + 13 * j) % 52, (4 * n + 13 * j + 13) % 52); });
    return sums13<4>(u);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_52(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto input = [&](int m, int n) { return x.two(m, n); };
    const auto U = columns4x13<0>(input), V = columns4x13<2>(input);
    join_four<D, 13>(y, U.dc, V.dc);
    unroll<6>([&](auto n) {
        constexpr int k = -4 * powers<13, 7>[n];
        join_four<D, 13>(y, k, Complex(U.c[n], U.s[n]), Complex(V.c[n], V.s[n]));
    });
}

}  // namespace kvtg
