#pragma once

#include "dft_complex/arrays.h"

namespace {

// The 5-point transform of single values adds up y_0 from left to right in single precision.
template <class V>
V dc_of_5(V x0, V a1, V a2) {
    return x0 + (a1 + a2);
}
inline Pair<float> dc_of_5(Pair<float> x0, Pair<float> a1, Pair<float> a2) { return x0 + a1 + a2; }

// m - i*(s*a + t*b) and m + i*(s*a + t*b), in an inverse transform the other way round. In double precision each
// product is turned on its own: only the sign of a zero shows it.
template <Direction D, class V>
std::array<V, 2> mirrored_lines(V m, double s, V a, double t, V b) {
    const V sine = s * a + t * b;
    return {minus_i<D>(m, sine), plus_i<D>(m, sine)};
}
template <Direction D>
std::array<Complex64, 2> mirrored_lines(Complex64 m, double s, Complex64 a, double t, Complex64 b) {
    const Complex64 turned = i_times<Direction::Forward>(s, a) + i_times<Direction::Forward>(t, b);
    if (D == Direction::Inverse) return {m + turned, m - turned};
    return {m - turned, m + turned};
}

// Cosine sums of x_1 + x_4 and x_3 + x_2, sine sums of their differences.
template <Direction D, class V>
std::array<V, 5> dft5(const V (&x)[5]) {
    constexpr double c1 = C<1, 5>, c2 = -C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V a1 = x[1] + x[4], a2 = x[3] + x[2];
    const V b1 = x[1] - x[4], b2 = x[3] - x[2];

    const V m1 = c1 * a1 + x[0] - c2 * a2;
    const V m2 = x[0] - c2 * a1 + c1 * a2;
    const V p1 = i_times<D>(s2, b2) - i_times<D>(s1, b1);
    const auto [X2, X3] = mirrored_lines<D>(m2, s2, b1, s1, b2);
    return {dc_of_5(x[0], a1, a2), m1 + p1, X2, X3, m1 - p1};
}

template <Direction D, class Input, class Output>
void dft_complex_5(Input x, Output y) {
    const auto X = dft5<D>({x[0], x[1], x[2], x[3], x[4]});
    unroll<5>([&](auto k) { y[k] = X[k]; });
}

}  // namespace
