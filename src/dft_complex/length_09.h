#pragma once

#include "dft_complex/splits.h"

namespace {

// 3 x 3: the columns x_j, x_(j+3), x_(j+6), side by side, then twiddle factors and the rows, as well.
template <Direction D>
void dft_complex_9(Input32 x, Output32 y) {
    const auto z = [&](int j) { return x.four(j, j + 1, j + 2, -1); };
    const auto u = dft3<D>(z(0), z(3), z(6));
    const auto columns = transposed(u[0], u[1], u[2], u[2]);
    const auto X = dft3<D>(columns[0], twiddled_column<D, 1, 9>(columns[1]), twiddled_column<D, 2, 9>(columns[2]));
    unroll<3>([&](auto n) { y.store(X[n], 3 * n, 3 * n + 1, 3 * n + 2, -1); });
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
