// Six values, for three pairs side by side: a Four and a Pair. Each step is done for both before the next one, so the
// processor works on both at once.
#pragma once

#include "common/four.h"

namespace kvtg {

template <class T>
struct Six {
    Four<T> four;
    Pair<T> two;

    Six() = default;
    KVTG_INLINE Six(Four<T> four, Pair<T> two) : four(four), two(two) {}
    template <class U>
    KVTG_INLINE Six(Six<U> a) : four(a.four), two(a.two) {}
};

template <class T, class U>
KVTG_INLINE auto operator+(Six<T> a, Six<U> b) {
    return Six(a.four + b.four, a.two + b.two);
}
template <class T, class U>
KVTG_INLINE auto operator-(Six<T> a, Six<U> b) {
    return Six(a.four - b.four, a.two - b.two);
}
KVTG_INLINE Six<double> operator*(double s, Six<double> a) { return {s * a.four, s * a.two}; }
KVTG_INLINE Six<double> operator*(Factors s, Six<double> a) { return {s * a.four, s * a.two}; }

template <class T>
KVTG_INLINE Six<T> minus_half(Six<T> a, Six<T> b) {
    return {minus_half(a.four, b.four), minus_half(a.two, b.two)};
}
template <class T>
KVTG_INLINE Six<T> conjugate(Six<T> a) {
    return {conjugate(a.four), conjugate(a.two)};
}
template <class T>
KVTG_INLINE Six<T> plus_minus(Six<T> a, Six<T> b) {
    return {plus_minus(a.four, b.four), plus_minus(a.two, b.two)};
}
template <class T>
KVTG_INLINE Six<T> sum_and_difference(Six<T> a) {
    return {sum_and_difference(a.four), sum_and_difference(a.two)};
}
template <class T>
KVTG_INLINE Six<T> first_and_second(Six<T> a, Six<T> b) {
    return {first_and_second(a.four, b.four), first_and_second(a.two, b.two)};
}

// A value for each of the three pairs, in the same order.
template <class T>
struct Three {
    Pair<T> two;
    T one;
};
template <class T>
KVTG_INLINE Six<double> add_to_first(Six<double> a, Three<T> x) {
    return {add_to_first(a.four, x.two), add_to_first(a.two, x.one)};
}

}  // namespace kvtg
