/*
 * Transforms 21 complex values in either direction, with one overload for Input32 and one for
 * Input64. Input 7*j + 3*n modulo 21 is entry n of column j, so the 7-point stage sees a line
 * number only modulo 7 and the 3-point stage only modulo 3. The first overload forms the 7-point
 * outputs, the second passes line forms on to join_thirds.
 */
#pragma once

#include "dft_complex/splits.h"

namespace {

// A 7-point transform of values that stand in both places: y_0, y_1 with y_3, y_6 with y_4, y_2 with y_5.
template <Direction D>
std::array<Complex32x2, 4> dft7_of_copies(const Complex32x2 (&x)[7]) {
    constexpr double c1 = C<1, 7>, c2 = C<2, 7>, c3 = C<3, 7>, s1 = S<1, 7>, s2 = S<2, 7>, s3 = S<3, 7>;
    const Complex32x2 a1 = x[1] + x[6], a2 = x[2] + x[5], a3 = x[3] + x[4];
    const Complex32x2 b1 = x[1] - x[6], b2 = x[2] - x[5], b3 = x[3] - x[4];

    const Complex32x2 p13 = x[0] + times(c1, c3, a1) + times(c2, c1, a2) + times(c3, c2, a3);
    const Complex32x2 q13 = times(s1, s3, b1) + times(s2, -s1, b2) + times(s3, s2, b3);
    const Complex32x2 p2 = x[0] + c2 * a1 + c3 * a2 + c1 * a3;
    const Complex32x2 q2 = s2 * b1 - (s3 * b2 + s1 * b3);

    return {x[0] + (a1 + (a2 + a3)), minus_i<D>(p13, q13), plus_i<D>(p13, q13),
            lows(minus_i<D>(p2, q2), plus_i<D>(p2, q2))};
}

// 3 x 7 without twiddle factors: the 7-point transforms first, one alone and two side by side.
template <Direction D>
void dft_complex_21(Input32 x, Output32 y) {
    Complex32x2 u[7], v[7];
    // For j = 5 this reads x_15 twice, then x_1 and x_8.
    unroll<7>([&](auto j) { u[j] = x.twice(3 * j), v[j] = x.two((3 * j + 7) % 21, (3 * j + 14) % 21); });
    const auto U = dft7_of_copies<D>(u);
    const auto V = dft7<D>(v);
    // Only the first place counts; the second takes column 2 twice.
    const auto first = dft3<D>(U[0], V[0], highs(V[0], V[0]));
    unroll<3>([&](auto j) { y.store(first[j], split_index<3, 7>(j, 0)); });
    unroll<3>([&](auto i) {
        constexpr int k = std::array{1, 6, 2}[i], m = std::array{3, 4, 5}[i];
        const auto X = dft3<D>(U[i + 1], lows(V[k], V[m]), highs(V[k], V[m]));
        unroll<3>([&](auto j) { y.store(X[j], split_index<3, 7>(j, k), split_index<3, 7>(j, m)); });
    });
}

template <Direction D>
void dft_complex_21(Input64 x, Output64 y) {
    LineForm<7, Complex64x2> u[3];
    unroll<3>([&](auto j) {
        const auto z = [&](int n) { return x.twice((7 * j + 3 * n) % 21); };
        u[j] = line_form7({z(0), z(1), z(2), z(3), z(4), z(5), z(6)});
    });
    join_thirds<D>(y, u);
}

}  // namespace
