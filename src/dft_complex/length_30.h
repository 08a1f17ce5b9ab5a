#pragma once

#include "dft_complex/length_05.h"
#include "dft_complex/splits.h"

namespace {

// 6*q points as q x 2 x 3 without twiddle factors: the inputs are place6<q>(a, b, c), and the output line6<q>(a, b, c)
// leaves a modulo q, b modulo 2 and c modulo 3.
template <int q>
inline constexpr auto place6 = [](int a, int b, int c) { return (6 * a + 3 * q * b + 2 * q * c) % (6 * q); };
template <int q>
inline constexpr auto line6 = [](int a, int b, int c) { return split_index<q, 6>(a, split_index<2, 3>(b, c)); };

// ---- In single precision the q-point transforms come first ----

template <Direction D, class V>
std::array<V, 5> short_dft(const V (&x)[5]) {
    return dft5<D>(x);
}
template <Direction D, class V>
std::array<V, 7> short_dft(const V (&x)[7]) {
    return dft7<D>(x);
}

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

// ---- In double precision the 2-point transforms come first ----

template <class V>
SumForm<5, V> short_sum_form(const V (&x)[5]) {
    return sum_form<Line0::PairsFirst>(x);
}
template <class V>
SumForm<7, V> short_sum_form(const V (&x)[7]) {
    return sum_form7(x);
}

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

// These sums go through the 3-point stage on their own.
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

template <Direction D, class Input, class Output>
void dft_complex_30(Input x, Output y) {
    split6<D, 5>(x, y);
}

}  // namespace
