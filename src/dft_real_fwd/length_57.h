#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/dft_19.h"

namespace {

// Six values, for three pairs side by side: a Four and a Pair. Each step is done for both before the next one, so the
// processor works on both at once.
template <class T>
struct Six {
    Four<T> four;
    Pair<T> two;

    Six() = default;
    Six(Four<T> four, Pair<T> two) : four(four), two(two) {}
    template <class U>
    Six(Six<U> a) : four(a.four), two(a.two) {}
};

template <class T, class U>
auto operator+(Six<T> a, Six<U> b) {
    return Six(a.four + b.four, a.two + b.two);
}
template <class T, class U>
auto operator-(Six<T> a, Six<U> b) {
    return Six(a.four - b.four, a.two - b.two);
}
inline Six<double> operator*(double s, Six<double> a) { return {s * a.four, s * a.two}; }
inline Six<double> operator*(Factors s, Six<double> a) { return {s * a.four, s * a.two}; }

template <class T>
Six<T> minus_half(Six<T> a, Six<T> b) {
    return {minus_half(a.four, b.four), minus_half(a.two, b.two)};
}
template <class T>
Six<T> conjugate(Six<T> a) {
    return {conjugate(a.four), conjugate(a.two)};
}
template <class T>
Six<T> plus_minus(Six<T> a, Six<T> b) {
    return {plus_minus(a.four, b.four), plus_minus(a.two, b.two)};
}
template <class T>
Six<T> sum_and_difference(Six<T> a) {
    return {sum_and_difference(a.four), sum_and_difference(a.two)};
}
template <class T>
Six<T> first_and_second(Six<T> a, Six<T> b) {
    return {first_and_second(a.four, b.four), first_and_second(a.two, b.two)};
}

// A value for each of the three pairs, in the same order.
template <class T>
struct Three {
    Pair<T> two;
    T one;
};
template <class T>
Six<double> add_to_first(Six<double> a, Three<T> x) {
    return {add_to_first(a.four, x.two), add_to_first(a.two, x.one)};
}

// 3 x 19 without twiddle factors: the 19-point transforms b, c and a first, side by side.
template <class T, class Output>
void dft_real_fwd_57(const RealInput<T, 57>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;
    Six<T> z[9];
    unroll<9>([&](auto j) {
        constexpr int n = 3 * powers<19, 4>[j], m = 57 - n;
        z[j] = {V(x[(n + 19) % 57], x[(m + 19) % 57], x[(n + 38) % 57], x[(m + 38) % 57]), P(x[n], x[m])};
    });
    const RealDft19<3, Six<T>> y(Three<T>{P(x[19], x[38]), x[0]}, z);

    // Every nineteenth line, with real values.
    write_across_line0<57>(
        X, {x[0] + y.sum.two.first(), x[19] + y.sum.four.low().first(), x[38] + y.sum.four.high().first()});

    const auto write = [&](int k, int l, bool conjugate = false) {
        const Six<T> a = y.lines[k], b = y.lines[l];
        write_thirds<57>(X, k, l, {V(a.two, b.two), lows(a.four, b.four), highs(a.four, b.four)}, conjugate);
    };
    write(3, 2);
    write(6, 12);
    write(8, 18);
    write(14, 10, conjugates);
    const Six<T> line4 = y.lines[4];
    write_thirds<57>(X, 4, {line4.two, line4.four.low(), line4.four.high()}, conjugates);
}

}  // namespace
