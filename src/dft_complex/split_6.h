// 6*q points as q x 2 x 3 without twiddle factors, q = 5 or 7: for the lengths 30 and 42, and the convolutions of 31
// and 43 points.
#pragma once

#include "dft_complex/convolution.h"

namespace {

// The inputs are place6<q>(a, b, c), and the output line6<q>(a, b, c) leaves a modulo q, b modulo 2 and c modulo 3.
template <int q>
inline constexpr auto place6 = [](int a, int b, int c) { return (6 * a + 3 * q * b + 2 * q * c) % (6 * q); };
template <int q>
inline constexpr auto line6 = [](int a, int b, int c) { return split_index<q, 6>(a, split_index<2, 3>(b, c)); };

// ---- In single precision the q-point transforms come first ----

// The lines (a, b, c) for c = 0 .. 2: of a = 0 in `first`, of a = 1 and 2, 3 and 4, ... in `others`. Those of b = 0 and
// of b = 1 stand side by side.
template <int q>
struct Lines6 {
    std::array<Complex32x2, 3> first;
    std::array<Complex32x4, 3> others[q / 2];
};

// The transform of the inputs index(a, b, c).
template <Direction D, int q, class Index>
Lines6<q> lines6(Input32 x, Index index) {
    Complex32x4 u[q];
    Complex32x2 v[q];
    unroll<q>([&](auto a) {
        u[a] = x.four(index(a, 0, 0), index(a, 1, 0), index(a, 0, 1), index(a, 1, 1));
        v[a] = x.two(index(a, 0, 2), index(a, 1, 2));
    });
    const auto U = short_dft<D>(u);
    const auto V = short_dft<D>(v);
    const auto rows = [](auto a, auto b, auto c) {
        return dft3<D>(sum_and_difference_of_pairs(a), sum_and_difference_of_pairs(b), sum_and_difference_of_pairs(c));
    };
    Lines6<q> X;
    X.first = rows(U[0].front(), U[0].back(), V[0]);
    unroll<q / 2>([&](auto i) {
        constexpr int a = 2 * i + 1;
        X.others[i] = rows(fronts(U[a], U[a + 1]), backs(U[a], U[a + 1]), Complex32x4(V[a], V[a + 1]));
    });
    return X;
}

template <Direction D, int q>
void split6(Input32 x, Output32 y) {
    const auto X = lines6<D, q>(x, place6<q>);
    unroll<3>([&](auto c) {
        y.store(X.first[c], line6<q>(0, 0, c), line6<q>(0, 1, c));
        unroll<q / 2>([&](auto i) {
            constexpr int a = 2 * i + 1, b = a + 1;
            y.store(X.others[i][c], line6<q>(a, 0, c), line6<q>(a, 1, c), line6<q>(b, 0, c), line6<q>(b, 1, c));
        });
    });
}

// A prime length p = 6*q + 1 in single precision: the convolution goes through two transforms of 6*q points,
// q x 2 x 3 and 3 x q x 2 without twiddle factors. `back` does the q-point transforms of the way back.
template <Direction D, int p, int g, class Back>
void convolution6(Input32 x, Output32 y, Back back) {
    constexpr int q = p / 6;
    const auto order = [](int a, int b, int c) { return powers<p, g>[place6<q>(a, b, c)]; };
    const auto X = lines6<D, q>(x, order);
    const Complex32x2 x0 = x.two(0);
    y.store(x0 + X.first[0], 0);

    Complex32x2 P[3];
    unroll<3>([&](auto c) { P[c] = times_lines<p, g, line6<q>(0, 0, c), line6<q>(0, 1, c), D>(X.first[c]); });
    const auto Y = dft3<D>(x0 + P[0], P[1], P[2]);
    Complex32x4 u[q] = {{Y[0], Y[1]}};
    Complex32x2 v[q] = {Y[2]};
    unroll<q / 2>([&](auto i) {
        constexpr int a = 2 * i + 1, b = a + 1;
        Complex32x4 P[3];
        unroll<3>([&](auto c) {
            P[c] = times_lines<p, g, line6<q>(a, 0, c), line6<q>(a, 1, c), line6<q>(b, 0, c), line6<q>(b, 1, c), D>(
                X.others[i][c]);
        });
        const auto Y = dft3<D>(P[0], P[1], P[2]);
        u[a] = fronts(Y[0], Y[1]), u[b] = backs(Y[0], Y[1]);
        v[a] = Y[2].front(), v[b] = Y[2].back();
    });
    const auto U = back(u);
    const auto V = back(v);
    unroll<q>([&](auto a) {
        y.store(sum_and_difference_of_pairs(U[a]), order(a, 0, 0), order(a, 1, 0), order(a, 0, 1), order(a, 1, 1));
        y.store(sum_and_difference_of_pairs(V[a]), order(a, 0, 2), order(a, 1, 2));
    });
}

// ---- In double precision the 2-point transforms come first ----

// The cosine and the sine sums of the q-point transforms: c[a][n] and s[a][n] make the lines a and -a of column n.
template <int q>
struct Columns6 {
    Complex64x2 c[q / 2 + 1][3], s[q / 2 + 1][3];
};

template <int q, class Index>
Columns6<q> columns6(Input64 x, Index index) {
    Columns6<q> columns;
    unroll<3>([&](auto n) {
        Complex64x2 z[q];
        unroll<q>([&](auto a) { z[a] = plus_minus_pairs(x.twice(index(a, 0, n)), x.twice(index(a, 1, n))); });
        const auto u = short_sum_form(z);
        unroll<q / 2 + 1>([&](auto a) { columns.c[a][n] = u.c[a], columns.s[a][n] = u.s[a]; });
    });
    return columns;
}

// The 3-point stage takes these sums, not the lines that they make.
template <Direction D, int q>
void split6(Input64 x, Output64 y) {
    const auto columns = columns6<q>(x, place6<q>);
    const auto& sums = columns.c[0];
    const auto X = dft3<D>(sums[0], sums[1], sums[2]);
    unroll<3>([&](auto n) { y.store(X[n], line6<q>(0, 0, n), line6<q>(0, 1, n)); });
    unroll<q / 2>([&](auto i) {
        constexpr int a = i + 1;
        const auto lines = [&](int n) { return Line<Complex64x2>{columns.c[a][n], columns.s[a][n]}; };
        join_thirds<D, 6 * q>(y, line6<q>(a, 0, 0), line6<q>(a, 1, 0), lines(0), lines(1), lines(2));
    });
}

}  // namespace
