// Two complex values in double precision side by side.
#pragma once

#include "common/complex.h"

namespace {

// The first value times c, the second times s.
inline Complex64x2 times(double c, double s, Complex64x2 a) { return Complex64x2(c, c, s, s) * a; }

// [a_0 - b_0, b_1 - a_1]
inline Complex64x2 opposite_differences(Complex64x2 a, Complex64x2 b) {
    return minus_plus_pairs(low_and_high(a, -a), b);
}

// [a - i*b, a + i*b] of a value [a, b], in an inverse transform the other way round.
template <Direction D>
Complex64x2 mirrored(Complex64x2 z) {
#ifdef __AVX__
    const __m256d a = lows(z, z).all, b = _mm256_permute4x64_pd(z.all, _MM_SHUFFLE(2, 3, 2, 3));
    return plus_signed(a, D == Direction::Inverse ? __m256d{-1, 1, 1, -1} : __m256d{1, -1, -1, 1}, b);
#else
    return {minus_i<D>(z.low(), z.high()), plus_i<D>(z.low(), z.high())};
#endif
}

// a beside -0, which changes no sum.
inline Complex64x2 alone(Complex64 a) { return {a, Complex64(-0.0, -0.0)}; }

}  // namespace
