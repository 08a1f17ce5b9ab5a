// Values that are held negated where that saves a change of sign. The sum of two negated values is a negated sum, and
// that of a plain and a negated one a difference, so that no value changes its sign before it meets another one. That
// decides the signs of zeros: a network that is written with these instead of Pairs or Fours has them right.
//
// Which of the values side by side are negated is known when the network is compiled.
#pragma once

#include "common/complex.h"

namespace {

template <class T>
Pair<T> with_signs(int places, Pair<T> a) {
    return places == 0 ? a : negated(places & 1, places & 2, a);
}
template <class T>
Four<T> with_signs(int places, Four<T> a) {
    return places == 0 ? a : negated(places & 1, places & 2, places & 4, places & 8, a);
}

template <template <class> class V>
inline constexpr int all_negated = 0b11;
template <>
inline constexpr int all_negated<Four> = 0b1111;

template <class T, template <class> class V = Pair>
struct Signed {
    V<T> held;
    int negated = 0;  // bit 0 for the first value, bit 1 for the second, ...

    Signed() = default;
    Signed(V<T> held, int negated = 0) : held(held), negated(negated) {}
    template <class U>
    Signed(Signed<U, V> a) : held(a.held), negated(a.negated) {}
    operator V<T>() const { return with_signs(negated, held); }
};

template <class T, template <class> class V>
Signed<T, V> operator-(Signed<T, V> a) {
    return {a.held, a.negated ^ all_negated<V>};
}

// a + b where the values of a and b change their signs.
template <class T>
Pair<T> signed_sum(int a_negated, Pair<T> a, int b_negated, Pair<T> b) {
    return !a_negated && b_negated == 1   ? minus_plus(a, b)
           : !b_negated && a_negated == 1 ? minus_plus(b, a)
                                          : with_signs(a_negated, a) + with_signs(b_negated, b);
}
template <class T>
Four<T> signed_sum(int a_negated, Four<T> a, int b_negated, Four<T> b) {
    return with_signs(a_negated, a) + with_signs(b_negated, b);
}

template <class T, class U, template <class> class V>
auto operator+(Signed<T, V> a, Signed<U, V> b) {
    using Sum = V<decltype(T() + U())>;
    const Sum x = a.held, y = b.held;
    const int only_a = a.negated & ~b.negated, only_b = b.negated & ~a.negated;
    const Sum sum = only_b == all_negated<V>   ? x - y
                    : only_a == all_negated<V> ? y - x
                                               : signed_sum(only_a, x, only_b, y);
    return Signed(sum, a.negated & b.negated);
}
template <class T, class U, template <class> class V>
auto operator-(Signed<T, V> a, Signed<U, V> b) {
    return a + -b;
}

template <class T, template <class> class V>
Signed<double, V> operator*(double s, Signed<T, V> a) {
    return s < 0 ? -Signed<double, V>(-s * a.held, a.negated) : Signed<double, V>(s * a.held, a.negated);
}

template <class T, template <class> class V>
Signed<double, V> operator*(Signed<double, V> s, Signed<T, V> a) {
    return {s.held * a.held, s.negated ^ a.negated};
}

// A constant for each of four values.
inline Signed<double, Four> signed_factors(double a, double b, double c, double d) {
    const auto magnitude = [](double s) { return s < 0 ? -s : s; };
    return {Four(magnitude(a), magnitude(b), magnitude(c), magnitude(d)),
            (a < 0) | (b < 0) << 1 | (c < 0) << 2 | (d < 0) << 3};
}

template <Direction D, class T>
Signed<double> i_times(double s, Signed<T> a) {
    const int exchanged_signs = a.negated >> 1 | (a.negated & 1) << 1;
    return {s * exchanged(a.held), exchanged_signs ^ (D == Direction::Inverse ? 2 : 1)};
}

template <class T>
Signed<T> minus_half(Signed<T> a, Signed<T> b) {
    const int only_a = a.negated & b.negated, only_b = ~a.negated & ~b.negated & 3;  // of a and -b/2
    if (only_b == 3) return minus_half(a.held, b.held);
    return {plus_half(with_signs(only_a, a.held), with_signs(only_b, b.held)), a.negated & ~b.negated};
}

}  // namespace
