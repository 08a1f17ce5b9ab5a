// The outputs of a prime length p, but for the first, are x_0 plus a cyclic convolution: of the inputs, in the order of
// the powers of a generator, with the kernel w_p^(g^j). A transform of length p - 1, a product with the spectrum of the
// kernel and a transform back compute it. Most inverse transforms are the forward one with the outputs k and p - k
// exchanged.
#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// g^n modulo p, for two rounds of n.
template <int p, int g>
inline constexpr auto powers = [] {
    std::array<int, 2 * p - 2> powers{1};
    for (int n = 1; n < 2 * p - 2; n++) powers[n] = powers[n - 1] * g % p;
    return powers;
}();

// ---- In single precision ----

// Two values times the lines j and k of the kernel's spectrum, in an inverse transform times their conjugates.
template <int p, int g, int j, int k, Direction D = Direction::Forward>
KVTG_INLINE Complex32x2 times_lines(Complex32x2 a) {
    constexpr ExactComplex J = rader_line(p, g, j), K = rader_line(p, g, k);
    constexpr double sign = D == Direction::Inverse ? -1 : 1;
    return times({rounded(J.re), sign * rounded(J.im)}, {rounded(K.re), sign * rounded(K.im)}, a);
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

// s and K as one constant, rounded on its own.
constexpr ComplexFactor operator*(double s, ComplexFactor K) { return {s * K.re, s * K.im}; }

constexpr ComplexFactor minus_i_times(ComplexFactor K) { return {K.im, -K.re}; }

}  // namespace kvtg
