#pragma once

#include "dft_complex/arrays.h"

namespace kvtg {

// y_0 is summed in another order in each precision.
KVTG_INLINE Pair<float> dc_of_5(Pair<float> x0, Pair<float> a1, Pair<float> a2) { return x0 + a1 + a2; }
KVTG_INLINE Complex64 dc_of_5(Complex64 x0, Complex64 a1, Complex64 a2) { return x0 + (a1 + a2); }

// i*(s*a + t*b), turned after the sum or before it: only the sign of a zero shows which.
KVTG_INLINE Pair<float> turned_sum(double s, Pair<float> a, double t, Pair<float> b) {
    return i_times<Direction::Forward>(1, s * a + t * b);
}
KVTG_INLINE Complex64 turned_sum(double s, Complex64 a, double t, Complex64 b) {
    return i_times<Direction::Forward>(s, a) + i_times<Direction::Forward>(t, b);
}

// The pair form.
template <Direction D, class Input, class Output>
KVTG_INLINE void dft_complex_5(Input x, Output y) {
    using V = decltype(x[0]);
    constexpr double c1 = C<1, 5>, c2 = -C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V x0 = x[0], a1 = x[1] + x[4], a2 = x[3] + x[2];
    const V b1 = x[1] - x[4], b2 = x[3] - x[2];

    const V m1 = c1 * a1 + x0 - c2 * a2;
    const V m2 = x0 - c2 * a1 + c1 * a2;
    const V p1 = i_times<D>(s2, b2) - i_times<D>(s1, b1);
    const V p2 = turned_sum(s2, b1, s1, b2);

    y[0] = dc_of_5(x0, a1, a2);
    y[1] = m1 + p1;
    y[4] = m1 - p1;
    constexpr bool inverse = D == Direction::Inverse;
    y[inverse ? 3 : 2] = m2 - p2;
    y[inverse ? 2 : 3] = m2 + p2;
}

}  // namespace kvtg
