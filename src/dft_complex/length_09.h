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
            column[1][k] = turned<D, b, 9>(column[1][k]);
            column[2][k] = turned<D, 2 * b, 9>(column[2][k]);
        }
        const auto row = dft3<D>(column[0][k], column[1][k], column[2][k]);
        unroll<3>([&](auto n) { y[k + 3 * n] = row[n]; });
    });
    return y;
}

// 3 x 3: the columns x_j, x_(j+3), x_(j+6), side by side, then twiddle factors and the rows, as well.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_9(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto z = [&](int j) { return x.four(j, j + 1, j + 2, -1); };
    const auto u = dft3<D>(z(0), z(3), z(6));
    const auto columns = transposed(u[0], u[1], u[2], u[2]);
    const auto X = dft3<D>(columns[0], twiddled_column<D, 1, 9>(columns[1]), twiddled_column<D, 2, 9>(columns[2]));
    unroll<3>([&](auto n) { y.store(X[n], 3 * n, 3 * n + 1, 3 * n + 2, -1); });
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

// One transform alone has the columns 1 and 2 side by side, then the cosine and the sine sum of a line.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_9(Input64<is_aligned> x, Output64<is_aligned> y) {
    using V = Complex64x2;
    constexpr double h = S<1, 3>;
    const auto column = [](auto a, auto b, auto c) { return std::array{a + (b + c), a - 0.5 * (b + c), h * (b - c)}; };
    const auto [sum0, cosine0, sine0] = column(x[0], x[3], x[6]);
    const auto [sum12, cosine12, sine12] = column(x.two(1, 2), x.two(4, 5), x.two(7, 8));
    const V sums = sum_and_difference(sum12);
    y[0] = sum0 + sums.first();
    store_mirrored<D, 9>(y, 3, V(sum0, Complex64(-0.0, -0.0)) + times(-0.5, h, sums));

    const V c = times(C<1, 9>, C<2, 9>, cosine12) - times(S<1, 9>, S<2, 9>, sine12);
    const V s = times(S<1, 9>, S<2, 9>, cosine12) + times(C<1, 9>, C<2, 9>, sine12);
    const V u0 = {cosine0, sine0}, u1 = firsts(c, s), u2 = seconds(c, s);
    const V rest = opposite_differences(u0, 0.5 * (u1 + u2)), turned = h * exchanged(opposite_differences(u1, u2));
    store_mirrored<D, 9>(y, 1, u0 + (u1 + u2));
    store_mirrored<D, 9>(y, 2, difference_and_sum(rest, turned));
    store_mirrored<D, 9>(y, 4, sum_and_difference(turned, rest));
}

}  // namespace kvtg
