// A line of a spectrum in two parts. The real parts of the inputs and the imaginary ones are two real sequences that
// are transformed side by side, so that a line has a real part and an imaginary part for each of the two. These are
// also the cosine sum c and the sine sum s that make two outputs, c - i*s and c + i*s.
#pragma once

#include "dft_complex/complex32x4.h"
#include "dft_complex/complex64x2.h"

namespace {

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

inline Line<Complex64x2> firsts(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {firsts(a.re, b.re), firsts(a.im, b.im)};
}
inline Line<Complex64x2> seconds(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {seconds(a.re, b.re), seconds(a.im, b.im)};
}
inline Line<Complex64x2> first_and_second(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {first_and_second(a.re, b.re), first_and_second(a.im, b.im)};
}
inline Line<Complex64x2> exchanged(Line<Complex64x2> a) { return {exchanged(a.re), exchanged(a.im)}; }
inline Line<Complex64x2> sum_and_difference(Line<Complex64x2> a) {
    return {sum_and_difference(a.re), sum_and_difference(a.im)};
}

// ---- A line with its two parts side by side ----

struct WideLine {
    Complex64x2 parts;

    WideLine() = default;
    WideLine(Complex64x2 parts) : parts(parts) {}
};

inline WideLine operator+(WideLine a, WideLine b) { return a.parts + b.parts; }
inline WideLine operator-(WideLine a, WideLine b) { return a.parts - b.parts; }
inline WideLine operator*(double s, WideLine a) { return s * a.parts; }

template <Direction D>
WideLine plus_i(WideLine a, WideLine b) {
    const Complex64x2 turned = exchanged(b.parts);
    return D == Direction::Inverse ? sum_and_difference(a.parts, turned) : difference_and_sum(a.parts, turned);
}

inline WideLine operator*(ComplexFactor K, WideLine a) {
    return K.re * a.parts + times(-K.im, K.im, exchanged(a.parts));
}
inline WideLine times_conjugate(ComplexFactor K, WideLine a) {
    return times(K.re, -K.re, a.parts) + K.im * exchanged(a.parts);
}

}  // namespace
