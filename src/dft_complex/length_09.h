#pragma once

#include "dft_complex/splits.h"

namespace {

// The 9-point transform, 3 x 3. The outputs k, k + 3 and k + 6 are the lines b, b + 3 and b + 6, where b is 0, r or t
// for k = 0, 1 or 2: r and t leave 1 and 2 modulo 3.
template <Direction D, int r, int t = 2 * r>
std::array<Complex32x4, 9> dft9(const Complex32x4 (&x)[9]) {
    std::array<Complex32x4, 3> column[3];
    unroll<3>([&](auto j) { column[j] = dft3<D>(x[j], x[j + 3], x[j + 6]); });
    std::array<Complex32x4, 9> y;
    unroll<3>([&](auto k) {
        if constexpr (k > 0) {
            constexpr int b = k == 1 ? r : t;
            column[1][k] = root<b, 9, D> * column[1][k];
            column[2][k] = root<2 * b, 9, D> * column[2][k];
        }
        const auto row = dft3<D>(column[0][k], column[1][k], column[2][k]);
        unroll<3>([&](auto n) { y[k + 3 * n] = row[n]; });
    });
    return y;
}

// 3 x 3: the columns x_j, x_(j+3), x_(j+6), side by side, then twiddle factors and the rows, as well.
template <Direction D>
void dft_complex_9(Input32 x, Output32 y) {
    const auto z = [&](int j) { return x.four(j, j + 1, j + 2, -1); };
    const auto u = dft3<D>(z(0), z(3), z(6));
    const auto columns = transposed(u[0], u[1], u[2], u[2]);
    const auto X = dft3<D>(columns[0], twiddled_column<D, 1, 9>(columns[1]), twiddled_column<D, 2, 9>(columns[2]));
    unroll<3>([&](auto n) { y.store(X[n], 3 * n, 3 * n + 1, 3 * n + 2, -1); });
}

// The 9-point transform up to its cosine and sine sums, 3 x 3. Output k is line r*k.
template <int r, class V>
SumForm<9, V> sum_form9(const V (&x)[9]) {
    constexpr double h = S<1, 3>;
    V sum[3];
    Line<V> line[3];
    unroll<3>([&](auto j) {
        const auto [c, s] = sum_form<Line0::FromX0>({x[j], x[j + 3], x[j + 6]});
        sum[j] = c[0], line[j] = {c[1], s[1]};
    });
    const auto [c0, s0] = line[0];
    const auto [c1, s1] = root<-r, 9> * line[1];
    const auto [c2, s2] = root<-2 * r, 9> * line[2];
    const V sum12 = sum[1] + sum[2], c12 = c1 + c2, s12 = s1 + s2;

    const V p = c0 - 0.5 * c12, q = 0.5 * s12 - s0, t = h * (s2 - s1), u = h * (c1 - c2);
    return {.c = {sum[0] + sum12, c0 + c12, p - t, sum[0] - 0.5 * sum12, p + t},
            .s = {V(), s0 + s12, q + u, h * (sum[1] - sum[2]), u - q}};
}

// One transform alone has the columns 1 and 2 side by side, then the cosine and the sine sum of a line.
template <Direction D>
void dft_complex_9(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr double h = S<1, 3>;
    const auto first = sum_form<Line0::FromX0>({x[0], x[3], x[6]});
    const auto others = sum_form<Line0::FromX0>({x.two(1, 2), x.two(4, 5), x.two(7, 8)});
    const V sums = sum_and_difference_of_pairs(others.c[0]);
    y[0] = first.c[0] + sums.low();

    store_mirrored<D, 9>(y, 3, alone(first.c[0]) + times(-0.5, h, sums));

    const V u0 = {first.c[1], first.s[1]};
    const auto [c, s] = times(root<-1, 9>, root<-2, 9>, others[1]);
    const V u1 = lows(c, s), u2 = highs(c, s), sum = u1 + u2;
    store_mirrored<D, 9>(y, 1, u0 + sum);
    store_turned<D, 9>(y, 2, 4, opposite_differences(u0, 0.5 * sum), h * opposite_differences(u1, u2));
}

}  // namespace
