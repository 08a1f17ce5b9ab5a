// Values that are held negated where that saves a change of sign. The sum of two negated values is a negated sum, and
// that of a plain and a negated one a difference, so that no value changes its sign before it meets another one. That
// decides the signs of zeros: a network that is written with these instead of Pairs has them right.
//
// Which of the two values of a pair are negated is known when the network is compiled.
#pragma once

#include "common/complex.h"

namespace kvtg {

template <class T>
KVTG_INLINE Pair<T> with_signs(int negated, Pair<T> a) {
    return negated == 0 ? a : kvtg::negated(negated & 1, negated & 2, a);
}

template <class T>
struct Signed {
    Pair<T> held;
    int negated = 0;  // bit 0 for the first value, bit 1 for the second

    Signed() = default;
    KVTG_INLINE Signed(Pair<T> held, int negated = 0) : held(held), negated(negated) {}
    template <class U>
    KVTG_INLINE Signed(Signed<U> a) : held(a.held), negated(a.negated) {}
    KVTG_INLINE operator Pair<T>() const { return with_signs(negated, held); }
};

template <class T>
KVTG_INLINE Signed<T> operator-(Signed<T> a) {
    return {a.held, a.negated ^ 3};
}

template <class T, class U>
KVTG_INLINE auto operator+(Signed<T> a, Signed<U> b) {
    using V = decltype(a.held + b.held);
    const V x = a.held, y = b.held;
    const int only_a = a.negated & ~b.negated, only_b = b.negated & ~a.negated;
    const V sum = only_b == 3             ? x - y
                  : only_a == 3           ? y - x
                  : !only_a && only_b == 1 ? minus_plus(x, y)
                  : !only_b && only_a == 1 ? minus_plus(y, x)
                                          : with_signs(only_a, x) + with_signs(only_b, y);
    return Signed(sum, a.negated & b.negated);
}
template <class T, class U>
KVTG_INLINE auto operator-(Signed<T> a, Signed<U> b) {
    return a + -b;
}

template <class T>
KVTG_INLINE Signed<double> operator*(double s, Signed<T> a) {
    return s < 0 ? -Signed<double>(-s * a.held, a.negated) : Signed<double>(s * a.held, a.negated);
}

template <Direction D, class T>
KVTG_INLINE Signed<double> i_times(double s, Signed<T> a) {
    const int exchanged_signs = a.negated >> 1 | (a.negated & 1) << 1;
    return {s * exchanged(a.held), exchanged_signs ^ (D == Direction::Inverse ? 2 : 1)};
}

template <class T>
KVTG_INLINE Signed<T> minus_half(Signed<T> a, Signed<T> b) {
    const int only_a = a.negated & b.negated, only_b = ~a.negated & ~b.negated & 3;  // of a and -b/2
    if (only_b == 3) return minus_half(a.held, b.held);
    return {plus_half(with_signs(only_a, a.held), with_signs(only_b, b.held)), a.negated & ~b.negated};
}

}  // namespace kvtg
