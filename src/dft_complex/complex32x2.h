// What the complex networks in single precision compute with: two values side by side.
#pragma once

#include "common/complex.h"

namespace {

struct Complex32x2 {
    __m128 all;  // [re, im, re, im]
};

inline Complex32x2 operator+(Complex32x2 a, Complex32x2 b) { return {a.all + b.all}; }
inline Complex32x2 operator-(Complex32x2 a, Complex32x2 b) { return {a.all - b.all}; }
inline Complex32x2 operator*(double s, Complex32x2 a) { return {_mm_set1_ps(float(s)) * a.all}; }

// Both values with re and im exchanged.
inline Complex32x2 exchanged(Complex32x2 a) { return {_mm_shuffle_ps(a.all, a.all, _MM_SHUFFLE(2, 3, 0, 1))}; }

template <Direction D>
Complex32x2 i_times(double s, Complex32x2 a) {
    const float f = D == Direction::Inverse ? -s : s;
    return {__m128{-f, f, -f, f} * exchanged(a).all};
}

template <Direction D>
Complex32x2 plus_i(Complex32x2 a, Complex32x2 b) {
    if (D == Direction::Forward) return {_mm_addsub_ps(a.all, exchanged(b).all)};
    return {plus_signed(a.all, __m128{1, -1, 1, -1}, exchanged(b).all)};
}

// The first value times c, the second times s.
inline Complex32x2 times(double c, double s, Complex32x2 a) {
    return {__m128{float(c), float(c), float(s), float(s)} * a.all};
}

// The first value times v, the second times w: full products, also where a part of a factor is 0 or 1.
inline Complex32x2 times(ComplexFactor v, ComplexFactor w, Complex32x2 a) {
    const float v_re = v.re, v_im = v.im, w_re = w.re, w_im = w.im;
    return {a.all * __m128{v_re, v_re, w_re, w_re} + exchanged(a).all * __m128{-v_im, v_im, -w_im, w_im}};
}

// The two values times the roots of j*first/N and j*(first + 1)/N.
template <Direction D, int j, int first, int N>
Complex32x2 twiddled(Complex32x2 a) {
    return times(root<j * first, N, D>, root<j * first + j, N, D>, a);
}

// The first, or the second, of the two values of a and of b.
inline Complex32x2 lows(Complex32x2 a, Complex32x2 b) { return {_mm_movelh_ps(a.all, b.all)}; }
inline Complex32x2 highs(Complex32x2 a, Complex32x2 b) { return {_mm_movehl_ps(b.all, a.all)}; }

// The real all of a beside the imaginary all of b.
inline Complex32x2 first_and_second(Complex32x2 a, Complex32x2 b) {
    const __m128 re = _mm_castsi128_ps(_mm_set1_epi64x(0xffffffff));
    return {_mm_or_ps(_mm_and_ps(re, a.all), _mm_andnot_ps(re, b.all))};
}

inline Complex32x2 second_negated(Complex32x2 a) { return {_mm_xor_ps(a.all, __m128{0.0f, 0.0f, -0.0f, -0.0f})}; }

// [a_0 + b_0, a_1 - b_1]
inline Complex32x2 plus_minus_pairs(Complex32x2 a, Complex32x2 b) {
    return {plus_signed(a.all, __m128{1, 1, -1, -1}, b.all)};
}

// Two butterflies whose inputs stand side by side in a and in b: [a_0 + a_1, b_0 - b_1] and [a_0 - a_1, b_0 + b_1].
inline std::array<Complex32x2, 2> butterflies(Complex32x2 a, Complex32x2 b) {
    const Complex32x2 x = lows(a, b), y = second_negated(highs(a, b));
    return {x + y, x - y};
}

// The second before the first.
inline Complex32x2 pairs_exchanged(Complex32x2 a) {
    const __m128d both = _mm_castps_pd(a.all);
    return {_mm_castpd_ps(_mm_shuffle_pd(both, both, 1))};
}

// [a + b, a - b] of a value [a, b].
inline Complex32x2 sum_and_difference_of_pairs(Complex32x2 z) { return plus_minus_pairs(pairs_exchanged(z), z); }

// One 4-point transform of inputs that stand in both places: the outputs 0 and 1, and 2 and 3.
template <Direction D>
std::array<Complex32x2, 2> dft4_of_copies(Complex32x2 a, Complex32x2 b, Complex32x2 c, Complex32x2 d) {
    const Complex32x2 even = plus_minus_pairs(a, c), odd = plus_minus_pairs(b, d);
    // The difference times -i, in an inverse transform times i.
    const __m128 sign = D == Direction::Inverse ? __m128{0.0f, 0.0f, -0.0f, 0.0f} : __m128{0.0f, 0.0f, 0.0f, -0.0f};
    const Complex32x2 turned = {_mm_xor_ps(_mm_shuffle_ps(odd.all, odd.all, _MM_SHUFFLE(2, 3, 1, 0)), sign)};
    return {even + turned, even - turned};
}

}  // namespace
