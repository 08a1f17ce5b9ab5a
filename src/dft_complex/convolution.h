// Every output of a prime length p but the first is a term of a cyclic convolution of the inputs, in the order of the
// powers of a generator g. In all these lengths an inverse transform is the forward one with the outputs k and p - k
// exchanged.
#pragma once

#include <bit>

#include "dft_complex/kernels.h"

namespace kvtg {

// g^n modulo p, for two rounds of n.
template <int p, int g>
inline constexpr auto powers = [] {
    std::array<int, 2 * p - 2> powers{1};
    for (int n = 1; n < 2 * p - 2; n++) powers[n] = powers[n - 1] * g % p;
    return powers;
}();

// Two values times the lines j and k of a convolution's spectrum, in an inverse transform the conjugates. Zero parts are
// multiplied like the others.
template <int p, int g, int j, int k, Direction D = Direction::Forward>
KVTG_INLINE Complex32x2 times_lines(Complex32x2 a) {
    constexpr ExactComplex J = rader_line(p, g, j), K = rader_line(p, g, k);
    constexpr float sign = D == Direction::Inverse ? -1 : 1;
    constexpr float c = rounded(J.re), s = sign * rounded(J.im), d = rounded(K.re), t = sign * rounded(K.im);
    return {a.parts * __m128{c, c, d, d} + swapped(a) * __m128{-s, s, -t, t}};
}

// In double precision the real parts of the inputs and the imaginary ones are two real sequences, transformed side by
// side. A line of their spectra has a real part and an imaginary part for each of the two.
template <class V>
struct Line {
    V re, im;
};

template <class V>
KVTG_INLINE Line<V> operator+(Line<V> a, Line<V> b) {
    return {a.re + b.re, a.im + b.im};
}

template <class V>
KVTG_INLINE Line<V> operator-(Line<V> a, Line<V> b) {
    return {a.re - b.re, a.im - b.im};
}

struct Factor {
    double re, im;
};

template <class V>
KVTG_INLINE Line<V> operator*(Factor K, Line<V> a) {
    return {K.re * a.re - K.im * a.im, K.im * a.re + K.re * a.im};
}

template <class V>
KVTG_INLINE Line<V> times_conjugate(Factor K, Line<V> a) {
    return {K.re * a.re + K.im * a.im, K.im * a.re - K.re * a.im};
}

// Some constants have always been a unit of the last place off the nearest value. They stay, and so do all results:
// this moves x by so many units away from zero.
constexpr double moved(double x, int units) { return std::bit_cast<double>(std::bit_cast<std::int64_t>(x) + units); }

}  // namespace kvtg
