// What the complex networks in double precision compute with: two complex values side by side, and lines in two parts.
#pragma once

#include "common/complex.h"

namespace {

// ---- Two values ----

// The first value times c, the second times s.
inline Complex64x2 times(double c, double s, Complex64x2 a) { return Complex64x2(c, c, s, s) * a; }

// [a_0 - b_0, b_1 - a_1]
inline Complex64x2 opposite_differences(Complex64x2 a, Complex64x2 b) {
    return minus_plus_pairs(low_and_high(a, -a), b);
}

// [a - i*b, a + i*b] of a value [a, b], in an inverse transform the other way round.
template <Direction D>
Complex64x2 mirrored(Complex64x2 z) {
#ifdef __AVX2__
    const __m256d a = lows(z, z).all, b = _mm256_permute4x64_pd(z.all, _MM_SHUFFLE(2, 3, 2, 3));
    return plus_signed(a, D == Direction::Inverse ? __m256d{-1, 1, 1, -1} : __m256d{1, -1, -1, 1}, b);
#else
    return {minus_i<D>(z.low(), z.high()), plus_i<D>(z.low(), z.high())};
#endif
}

// a beside -0, which changes no sum.
inline Complex64x2 alone(Complex64 a) { return {a, Complex64(-0.0, -0.0)}; }

// ---- Lines ----

// A line of a spectrum in two parts. The real parts of the inputs and the imaginary ones are two real sequences that
// are transformed side by side, so that a line has a real part and an imaginary part for each of the two. These are
// also the cosine sum c and the sine sum s that make two outputs, c - i*s and c + i*s. Single precision has them, too.
template <class V>
using Line = Complex<V>;

// ---- Products with constants ----

// s and K as one constant, rounded on its own.
constexpr ComplexFactor operator*(double s, ComplexFactor K) { return {s * K.re, s * K.im}; }

// Of two lines side by side the first one times v, the second one times w.
template <class V = Complex64x2>
Line<V> times(ComplexFactor v, ComplexFactor w, Line<V> a) {
    return {times(v.re, w.re, a.re) - times(v.im, w.im, a.im), times(v.im, w.im, a.re) + times(v.re, w.re, a.im)};
}
inline Line<Complex64x2> times_conjugate(ComplexFactor v, ComplexFactor w, Line<Complex64x2> a) {
    return {times(v.re, w.re, a.re) + times(v.im, w.im, a.im), times(v.im, w.im, a.re) - times(v.re, w.re, a.im)};
}

// Both factors as one value.
struct ComplexFactors {
    ComplexFactor first, second;
};
constexpr ComplexFactors operator*(double s, ComplexFactors K) { return {s * K.first, s * K.second}; }
template <class V>
Line<V> operator*(ComplexFactors K, Line<V> a) {
    return times(K.first, K.second, a);
}

// ---- Two lines side by side, rearranged in both parts ----

inline Line<Complex64x2> lows(Line<Complex64x2> a, Line<Complex64x2> b) { return {lows(a.re, b.re), lows(a.im, b.im)}; }
inline Line<Complex64x2> highs(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {highs(a.re, b.re), highs(a.im, b.im)};
}
inline Line<Complex64x2> low_and_high(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {low_and_high(a.re, b.re), low_and_high(a.im, b.im)};
}
inline Line<Complex64x2> pairs_exchanged(Line<Complex64x2> a) { return {pairs_exchanged(a.re), pairs_exchanged(a.im)}; }
inline Line<Complex64x2> sum_and_difference_of_pairs(Line<Complex64x2> a) {
    return {sum_and_difference_of_pairs(a.re), sum_and_difference_of_pairs(a.im)};
}

// ---- A line with its two parts side by side ----

struct PackedLine {
    Complex64x2 parts;

    PackedLine() = default;
    PackedLine(Complex64x2 parts) : parts(parts) {}
};

// Two of them as two lines side by side.
inline Line<Complex64x2> two_lines(PackedLine a, PackedLine b) {
    return {lows(a.parts, b.parts), highs(a.parts, b.parts)};
}

inline PackedLine operator+(PackedLine a, PackedLine b) { return a.parts + b.parts; }
inline PackedLine operator-(PackedLine a, PackedLine b) { return a.parts - b.parts; }
inline PackedLine operator*(double s, PackedLine a) { return s * a.parts; }

template <Direction D = Direction::Forward>
PackedLine plus_i(PackedLine a, PackedLine b) {
    const Complex64x2 turned = pairs_exchanged(b.parts);
    return D == Direction::Inverse ? plus_minus_pairs(a.parts, turned) : minus_plus_pairs(a.parts, turned);
}

inline PackedLine operator*(ComplexFactor K, PackedLine a) {
    return K.re * a.parts + times(-K.im, K.im, pairs_exchanged(a.parts));
}
inline PackedLine times_conjugate(ComplexFactor K, PackedLine a) {
    return times(K.re, -K.re, a.parts) + K.im * pairs_exchanged(a.parts);
}

}  // namespace
