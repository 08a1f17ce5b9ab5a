// What the networks compute with: values of two parts, which add and turn like complex numbers. The parts are single
// elements, pairs or lanes of them.
#pragma once

#include "common/complex.h"
#include "dct4/lanes.h"

namespace kvtg::dct4 {

template <class V>
using Phasor = Complex<V>;

// The conjugates of a - b and of a - i*b: the last difference taken the other way round, never a negation.
template <class V>
KVTG_INLINE Phasor<V> conj_minus(Phasor<V> a, Phasor<V> b) {
    return {a.re - b.re, b.im - a.im};
}
template <class V>
KVTG_INLINE Phasor<V> conj_minus_i(Phasor<V> a, Phasor<V> b) {
    return {a.re + b.im, b.re - a.im};
}

// a plus and minus the conjugate of b
template <class V>
KVTG_INLINE Phasor<V> plus_conj(Phasor<V> a, Phasor<V> b) {
    return {a.re + b.re, a.im - b.im};
}
template <class V>
KVTG_INLINE Phasor<V> minus_conj(Phasor<V> a, Phasor<V> b) {
    return {a.re - b.re, a.im + b.im};
}

// The product of two pairs of floats is one too; with a double it would be rounded later.
KVTG_INLINE Pair<float> operator*(Pair<float> a, Pair<float> b) { return a.both * b.both; }

// z turned by the angle with this cosine and this sine
template <class Factor, class V>
KVTG_INLINE Phasor<V> turned(Phasor<V> z, Factor cos, Factor sin) {
    return {cos * z.re - sin * z.im, sin * z.re + cos * z.im};
}

// A constant in the precision that a value has.
KVTG_INLINE float constant(double c, float) { return c; }
KVTG_INLINE float constant(double c, FloatLanes) { return c; }
KVTG_INLINE double constant(double c, double) { return c; }
KVTG_INLINE double constant(double c, DoubleLanes) { return c; }
KVTG_INLINE Pair<float> constant(double c, Pair<float>) { return {float(c), float(c)}; }
KVTG_INLINE Pair<double> constant(double c, Pair<double>) { return {c, c}; }

// z turned by k/m of a full turn
template <int k, int m, class V>
KVTG_INLINE Phasor<V> turned(Phasor<V> z) {
    return turned(z, constant(C<k, m>, z.re), constant(S<k, m>, z.re));
}

}  // namespace kvtg::dct4
