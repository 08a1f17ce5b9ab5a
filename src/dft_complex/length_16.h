#pragma once

#include "dft_complex/length_08.h"

namespace kvtg {

// 4 x 4 on pairs of neighbours: the columns x_j, x_(j+4), x_(j+8), x_(j+12), two side by side, then the rows.
template <Direction D>
KVTG_INLINE std::array<Complex32x2, 8> dft16(const Complex32x2 (&x)[8]) {
    const auto p = dft4<D>(x[0], x[2], x[4], x[6]), q = dft4<D>(x[1], x[3], x[5], x[7]);
    const auto Y = dft4<D>(firsts(p[0], p[1]), times_root16<D, 0, 1>(seconds(p[0], p[1])),
                           times_root16<D, 0, 2>(firsts(q[0], q[1])), times_root16<D, 0, 3>(seconds(q[0], q[1])));
    const auto Z = dft4<D>(firsts(p[2], p[3]), times_root16<D, 2, 3>(seconds(p[2], p[3])),
                           times_root16<D, 4, 6>(firsts(q[2], q[3])), times_root16<D, 6, 9>(seconds(q[2], q[3])));
    return {Y[0], Z[0], Y[1], Z[1], Y[2], Z[2], Y[3], Z[3]};
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_16(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x2 pairs[8];
    unroll<8>([&](auto n) { pairs[n] = x.two(2 * n, 2 * n + 1); });
    const auto X = dft16<D>(pairs);
    unroll<8>([&](auto k) { y.store(X[k], 2 * k, 2 * k + 1); });
}

// 2 x 8: the sums of the inputs half a length apart give the even outputs, their differences the odd ones.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_16(Input64<is_aligned> x, Output64<is_aligned> y) {
    constexpr double h = C<1, 8>, c = C<1, 16>, s = S<1, 16>;
    constexpr Direction forward = Direction::Forward;
    Complex64 a[8], b[8];
    unroll<8>([&](auto j) { a[j] = x[j] + x[j + 8], b[j] = x[j] - x[j + 8]; });

    const auto even = dft8<D, true>(a);
    unroll<8>([&](auto k) { y[2 * k] = even[k]; });

    const Complex64 hb2 = h * b[2], hb6 = h * b[6];
    const Complex64 k0 = b[0] + (hb2 - hb6), k1 = b[0] - (hb2 - hb6), k4 = b[4] + (hb2 + hb6);
    const Complex64 u1 = c * b[1] - s * b[5], u2 = s * b[1] + c * b[5];
    const Complex64 u3 = c * b[3] + s * b[7], u4 = s * b[3] - c * b[7];

    const Complex64 f1 = k0 + (u1 + u4), g1 = k4 + (u2 + u3), f7 = k0 - (u1 + u4);
    y[1] = minus_i<D>(f1, g1);
    y[15] = plus_i<D>(f1, g1);

    // The inverse takes its differences the other way round instead of turning the other way.
    Complex64 g7, f3, g3, f5, g5;
    if constexpr (D == Direction::Forward) {
        const Complex64 k5 = (hb2 + hb6) - b[4];
        g7 = (u2 + u3) - k4;
        f3 = k1 - (u3 - u2), g3 = k5 + (u1 - u4);
        f5 = k1 + (u3 - u2), g5 = k5 - (u1 - u4);
    } else {
        const Complex64 k5 = b[4] - (hb2 + hb6);
        g7 = k4 - (u2 + u3);
        f3 = k1 + (u2 - u3), g3 = k5 - (u1 - u4);
        f5 = k1 - (u2 - u3), g5 = k5 + (u1 - u4);
    }
    y[7] = minus_i<forward>(f7, g7);
    y[9] = plus_i<forward>(f7, g7);
    y[3] = minus_i<forward>(f3, g3);
    y[13] = plus_i<forward>(f3, g3);
    y[5] = plus_i<forward>(f5, g5);
    y[11] = minus_i<forward>(f5, g5);
}

}  // namespace kvtg
