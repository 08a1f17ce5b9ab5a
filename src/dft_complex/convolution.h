// What the convolutions of complex networks have in common. Most inverse transforms are the forward one with the
// outputs k and p - k exchanged.
#pragma once

#include "common/kernel.h"
#include "dft_complex/kernels.h"

namespace kvtg {

// ---- In single precision ----

// Line k of the kernel's spectrum, in an inverse transform its conjugate.
template <int p, int g, int k, Direction D, int root = 1>
inline constexpr ComplexFactor kernel_line = [] {
    constexpr ExactComplex line = Kernel<p, g, root>::exact_line(k);
    return ComplexFactor{rounded(line.re), D == Direction::Inverse ? -rounded(line.im) : rounded(line.im)};
}();

// The values times the lines j, k, ... of the kernel's spectrum.
template <int p, int g, int j, int k, Direction D = Direction::Forward>
KVTG_INLINE Complex32x2 times_lines(Complex32x2 a) {
    return times(kernel_line<p, g, j, D>, kernel_line<p, g, k, D>, a);
}
template <int p, int g, int j, int k, int l, int m, Direction D = Direction::Forward, int root = 1>
KVTG_INLINE Complex32x4 times_lines(Complex32x4 a) {
    return times(kernel_line<p, g, j, D, root>, kernel_line<p, g, k, D, root>, kernel_line<p, g, l, D, root>,
                 kernel_line<p, g, m, D, root>, a);
}

// ---- In double precision ----

// The real parts of the inputs and the imaginary ones are two real sequences, transformed side by side. A line of their
// spectra has a real part and an imaginary part for each of the two.
template <class V>
using Line = Complex<V>;

template <class V>
KVTG_INLINE Line<V> operator*(ComplexFactor K, Line<V> a) {
    return {K.re * a.re - K.im * a.im, K.im * a.re + K.re * a.im};
}

template <class V>
KVTG_INLINE Line<V> times_conjugate(ComplexFactor K, Line<V> a) {
    return {K.re * a.re + K.im * a.im, K.im * a.re - K.re * a.im};
}

// The first value of each part times v, the second one times w.
template <class V = Complex64x2>
KVTG_INLINE Line<V> times(ComplexFactor v, ComplexFactor w, Line<V> a) {
    return {times(v.re, w.re, a.re) - times(v.im, w.im, a.im), times(v.im, w.im, a.re) + times(v.re, w.re, a.im)};
}
KVTG_INLINE Line<Complex64x2> times_conjugate(ComplexFactor v, ComplexFactor w, Line<Complex64x2> a) {
    return {times(v.re, w.re, a.re) + times(v.im, w.im, a.im), times(v.im, w.im, a.re) - times(v.re, w.re, a.im)};
}

// [a + b, a - b] of both parts of a line [a, b].
KVTG_INLINE Line<Complex64x2> sum_and_difference(Line<Complex64x2> z) {
    return {sum_and_difference(z.re), sum_and_difference(z.im)};
}

// The other rearrangements of both parts.
KVTG_INLINE Line<Complex64x2> firsts(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {firsts(a.re, b.re), firsts(a.im, b.im)};
}
KVTG_INLINE Line<Complex64x2> seconds(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {seconds(a.re, b.re), seconds(a.im, b.im)};
}
KVTG_INLINE Line<Complex64x2> first_and_second(Line<Complex64x2> a, Line<Complex64x2> b) {
    return {first_and_second(a.re, b.re), first_and_second(a.im, b.im)};
}
KVTG_INLINE Line<Complex64x2> exchanged(Line<Complex64x2> a) { return {exchanged(a.re), exchanged(a.im)}; }

// s and K as one constant, rounded on its own.
constexpr ComplexFactor operator*(double s, ComplexFactor K) { return {s * K.re, s * K.im}; }

// A factor for each of two lines side by side.
struct ComplexFactors {
    ComplexFactor first, second;
};
constexpr ComplexFactors operator*(double s, ComplexFactors K) { return {s * K.first, s * K.second}; }
template <class V>
KVTG_INLINE Line<V> operator*(ComplexFactors K, Line<V> a) {
    return times(K.first, K.second, a);
}

constexpr ComplexFactor minus_i_times(ComplexFactor K) { return {K.im, -K.re}; }

// A line with its two parts side by side.
struct WideLine {
    Complex64x2 parts;

    WideLine() = default;
    KVTG_INLINE WideLine(Complex64x2 parts) : parts(parts) {}
};

KVTG_INLINE WideLine operator+(WideLine a, WideLine b) { return a.parts + b.parts; }
KVTG_INLINE WideLine operator-(WideLine a, WideLine b) { return a.parts - b.parts; }
KVTG_INLINE WideLine operator*(double s, WideLine a) { return s * a.parts; }

template <Direction D>
KVTG_INLINE WideLine plus_i(WideLine a, WideLine b) {
    const Complex64x2 turned = exchanged(b.parts);
    return D == Direction::Inverse ? sum_and_difference(a.parts, turned) : difference_and_sum(a.parts, turned);
}

KVTG_INLINE WideLine operator*(ComplexFactor K, WideLine a) {
    return K.re * a.parts + times(-K.im, K.im, exchanged(a.parts));
}
KVTG_INLINE WideLine times_conjugate(ComplexFactor K, WideLine a) {
    return times(K.re, -K.re, a.parts) + K.im * exchanged(a.parts);
}

// A 3-point transform of real sequences: line 0, and line 1 that stands for its conjugate, too.
template <class V>
KVTG_INLINE std::pair<V, Line<V>> real_dft3(V a, V b, V c) {
    return {a + (b + c), {a - 0.5 * (b + c), S<1, 3> * (c - b)}};
}

// The way back: a + b, and a plus the real part of b times each of the other two cube roots of 1. b_im comes times
// sqrt(3)/2.
template <class V>
KVTG_INLINE std::array<V, 3> real_outputs3(V a, V b, V b_im) {
    const V m = a - 0.5 * b;
    return {a + b, m + b_im, m - b_im};
}

// The same with b still to be multiplied. sqrt(3)/2 is a part of the constants that make the imaginary parts.
template <class Factor, class V>
KVTG_INLINE std::array<V, 3> real_outputs3(V a, Factor K, Line<V> b) {
    return real_outputs3(a, (K * b).re, ((S<1, 3> * K) * b).im);
}

// The sums of a 5-point transform back to real sequences: line 0 and the lines 1 and 2, which stand for their mirror
// images, too.
template <class V>
KVTG_INLINE PairForm<5, V> real_sums5(V dc, Line<V> p, Line<V> q) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    return {.c = {dc + p.re + q.re, dc + c1 * p.re + c2 * q.re, dc + c2 * p.re + c1 * q.re},
            .s = {V(), s1 * p.im + s2 * q.im, s2 * p.im - s1 * q.im}};
}

}  // namespace kvtg
