#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// Two values times w_16^j and w_16^k.
template <Direction D, int j, int k>
KVTG_INLINE Complex32x2 times_root16(Complex32x2 a) {
    return times(root<D, 16, j>, root<D, 16, k>, a);
}

// 4 x 2: two 4-point transforms side by side, the even inputs first and the odd ones second.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_8(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto X = dft4<D>(x.two(0, 1), x.two(2, 3), x.two(4, 5), x.two(6, 7));
    const Complex32x2 z01 = firsts(X[0], X[1]), z23 = firsts(X[2], X[3]);
    const Complex32x2 t01 = times_root16<D, 0, 2>(seconds(X[0], X[1]));
    const Complex32x2 t23 = times_root16<D, 4, 6>(seconds(X[2], X[3]));
    y.store(z01 + t01, 0, 1);
    y.store(z23 + t23, 2, 3);
    y.store(z01 - t01, 4, 5);
    y.store(z23 - t23, 6, 7);
}

// 2 x 4: the sums of the inputs half a length apart give the even outputs, their differences the odd ones.
// `in_16` is for the even half of the 16-point transform, whose inverse takes one difference the other way round;
// only the sign of a zero shows it.
template <Direction D, bool in_16 = false>
KVTG_INLINE std::array<Complex64, 8> dft8(const Complex64 (&x)[8]) {
    constexpr double h = C<1, 8>;
    constexpr bool reversed = in_16 && D == Direction::Inverse;
    Complex64 a[4], b[4];
    unroll<4>([&](auto j) { a[j] = x[j] + x[j + 4], b[j] = x[j] - x[j + 4]; });

    const auto even = dft4<D>(a[0], a[1], a[2], a[3]);

    const Complex64 g1 = h * b[1], g3 = h * b[3];
    const Complex64 minus = g1 - g3, plus = g1 + g3;
    const Complex64 p = b[0] + minus, q = b[2] + plus;
    const Complex64 m = b[0] - minus, r = reversed ? b[2] - plus : plus - b[2];
    constexpr Direction turn = reversed ? Direction::Forward : D;

    return {even[0], minus_i<D>(p, q),   even[1], minus_i<turn>(m, r),
            even[2], plus_i<turn>(m, r), even[3], plus_i<D>(p, q)};
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_8(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto X = dft8<D>({x[0], x[1], x[2], x[3], x[4], x[5], x[6], x[7]});
    unroll<8>([&](auto k) { y[k] = X[k]; });
}

}  // namespace kvtg
