// Phasors, as the networks of the type-IV DCT call their complex values, and how they turn.
#pragma once

#include "common/complex.h"
#include "common/lanes.h"

namespace {

template <class V>
using Phasor = Complex<V>;

// The conjugate of a - i*b: the last difference taken the other way round, never a negation.
template <class V>
Phasor<V> conjugate_minus_i(Phasor<V> a, Phasor<V> b) {
    return {a.re + b.im, b.re - a.im};
}

// The product of two pairs of floats is one too; with a double it would be rounded later.
inline Pair<float> operator*(Pair<float> a, Pair<float> b) { return a.all * b.all; }

// z turned by the angle that `factor` has, whose parts are a cosine and a sine
template <class V>
Phasor<V> turned(Phasor<V> z, Phasor<V> factor) {
    return {factor.re * z.re - factor.im * z.im, factor.im * z.re + factor.re * z.im};
}

// A constant in the precision of V, for all that a V holds
template <class V>
V constant(double c) {
    if constexpr (std::is_floating_point_v<V>) return c;
    else if constexpr (std::is_class_v<V>) return V(c, c);
    else return spread<V>(c);
}

// The factor that turns by k/m of a full turn
template <int k, int m, class V>
Phasor<V> turn() {
    return {constant<V>(C<k, m>), constant<V>(S<k, m>)};
}

// The factors for k(l)/m of a full turn in the lanes l = first, first + 1, ...
template <int m, class V, int first, class K>
Phasor<V> lane_turns(K k) {
    return {constant_lanes<V, first>([=](auto l) { return C<k(l), m>; }),
            constant_lanes<V, first>([=](auto l) { return S<k(l), m>; })};
}

template <int k, int m, class V>
Phasor<V> turned(Phasor<V> z) {
    return turned(z, turn<k, m, V>());
}

}  // namespace
