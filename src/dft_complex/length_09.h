#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// The 9-point transform, 3 x 3. The outputs k, k + 3 and k + 6 are the lines b, b + 3 and b + 6, where b is 0, r or t
// for k = 0, 1 or 2: r and t leave 1 and 2 modulo 3.
template <Direction D, int r, int t = 2 * r>
KVTG_INLINE std::array<Complex32x4, 9> dft9(const Complex32x4 (&x)[9]) {
    std::array<Complex32x4, 3> column[3];
    unroll<3>([&](auto j) { column[j] = dft3<D>(x[j], x[j + 3], x[j + 6]); });
    std::array<Complex32x4, 9> y;
    unroll<3>([&](auto k) {
        if constexpr (k > 0) {
            constexpr int b = k == 1 ? r : t;
            column[1][k] = turned<D, 9, b>(column[1][k]);
            column[2][k] = turned<D, 9, 2 * b>(column[2][k]);
        }
        const auto row = dft3<D>(column[0][k], column[1][k], column[2][k]);
        unroll<3>([&](auto n) { y[k + 3 * n] = row[n]; });
    });
    return y;
}

// 3 x 3: the columns x_j, x_(j+3), x_(j+6), twiddle factors, then the rows; two columns or rows side by side.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_9(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto p = dft3<D>(x.two(0, 1), x.two(3, 4), x.two(6, 7));
    const auto q = dft3<D>(x.twice(2), x.twice(5), x.twice(8));
    const auto Y = dft3<D>(firsts(p[0], p[1]), twiddled<D, 9, 0, 1>(seconds(p[0], p[1])),
                           twiddled<D, 9, 0, 2>(seconds(q[0], q[1])));
    const Complex32x2 turned = twiddled<D, 9, 2, 4>(seconds(p[2], q[2]));
    const auto Z = dft3<D>(p[2], turned, seconds(turned, turned));
    unroll<3>([&](auto k) {
        y.store(Y[k], 3 * k, 3 * k + 1);
        y.store(Z[k], 3 * k + 2);
    });
}

// The 9-point transform with the root w_9^r up to its cosine and sine sums, 3 x 3.
template <int r, class V>
KVTG_INLINE PairForm<9, V> pair_form9(const V (&x)[9]) {
    constexpr double h = S<1, 3>;
    V T[3], M[3], G[3];
    unroll<3>([&](auto j) {
        const V sum = x[j + 3] + x[j + 6];
        T[j] = x[j] + sum;
        M[j] = x[j] - 0.5 * sum;
        G[j] = h * (x[j + 3] - x[j + 6]);
    });
    const V U1 = C<r, 9> * M[1] - S<r, 9> * G[1], V1 = S<r, 9> * M[1] + C<r, 9> * G[1];
    const V U2 = C<2 * r, 9> * M[2] - S<2 * r, 9> * G[2], V2 = S<2 * r, 9> * M[2] + C<2 * r, 9> * G[2];
    const V T12 = T[1] + T[2], U12 = U1 + U2, V12 = V1 + V2;

    const V P = M[0] - 0.5 * U12, Q = 0.5 * V12 - G[0];
    const V E = h * (V2 - V1), F = h * (U1 - U2);
    return {.c = {T[0] + T12, M[0] + U12, P - E, T[0] - 0.5 * T12, P + E},
            .s = {V(), G[0] + V12, Q + F, h * (T[1] - T[2]), F - Q}};
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_9(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto X = outputs<D>(pair_form9<1>({x[0], x[1], x[2], x[3], x[4], x[5], x[6], x[7], x[8]}));
    unroll<9>([&](auto k) { y[k] = X[k]; });
}

}  // namespace kvtg
