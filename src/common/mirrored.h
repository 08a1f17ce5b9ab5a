// An odd length p in sums over mirrored values: those of z[n] + z[p-n] times cosines and of z[n] - z[p-n] times sines
// make the lines k and p-k. Each length adds in an order of its own, which it states as a list of n from left to right;
// 0 stands for z[0] alone. So cosines<2, 0, 1, 3>(z) is z[0] + C<2, p> * sum[1] + C<6, p> * sum[3].
#pragma once

#include "common/complex.h"

namespace {

template <class V>
using InDouble = decltype(1.0 * V());  // the same in double

template <int p, class V>
struct Mirrored {
    V z0, sum[p], difference[p];  // for every n from 1 to p-1: those that are not used cost nothing

    Mirrored() = default;
    explicit Mirrored(const V (&z)[p]) : z0(z[0]) {
        unroll<p - 1>([&](auto i) {
            constexpr int n = i + 1;
            sum[n] = z[n] + z[p - n], difference[n] = z[n] - z[p - n];
        });
    }
    // From lines 0, 1, 2, ... of a spectrum with real results. All but line 0 come twice their size, for their
    // conjugates too.
    template <class... Lines>
    Mirrored(V line0, Complex<V> line1, Lines... others) : z0(line0) {
        int n = 0;
        for (const Complex<V>& line : {line1, others...}) sum[++n] = line.re, difference[n] = line.im;
    }
};

template <int... n, int p, class V>
V total(const Mirrored<p, V>& z) {
    return (... + (n == 0 ? z.z0 : z.sum[n]));
}

template <int k, int n, int p, class V>
auto cosine_term(const Mirrored<p, V>& z) {
    if constexpr (n == 0) return z.z0;
    else return C<k * n, p> * z.sum[n];
}

template <int k, int... n, int p, class V>
auto cosines(const Mirrored<p, V>& z) {
    return (... + cosine_term<k, n>(z));
}

template <int k, int n, int p, class V>
auto sine_term(const Mirrored<p, V>& z) {
    return S<k * n, p> * z.difference[n];
}

template <int k, int... n, int p, class V>
auto sines(const Mirrored<p, V>& z) {
    return (... + sine_term<k, n>(z));
}

// The same for scalars and for lines of a spectrum: of each n a pair of what meets the cosine and what meets the
// sine, and line0, which meets none. The result is a pair of the two sums. With pairs for line0 and Fours for the
// others these are two transforms side by side.
inline Pair<double> line0_term(double line0) { return {line0, -0.0}; }  // adding -0.0 changes nothing
inline Four<double> line0_term(Pair<double> line0) { return interleaved(line0, Pair(-0.0, -0.0)); }

template <int k, int p, int n, class T, class Line>
auto line_term(T line0, const Line* lines) {
    if constexpr (n == 0) return line0_term(line0);
    else return CS<k * n, p>() * lines[n];
}

template <int k, int p, int... n, class T, class Line>
auto line_sums(T line0, const Line* lines) {
    return (... + line_term<k, p, n>(line0, lines));
}

// Where values side by side have orders of their own: each n for the first one beside that for the second one, and so
// on. Two of them stand for both pairs of four.
struct Terms {
    int first, second, third = first, fourth = second;
};

template <Terms n, class Term>
auto place_by_place(Term term) {
    const auto first = term(std::integral_constant<int, n.first>());
    const auto second = term(std::integral_constant<int, n.second>());
    if constexpr (n.third == n.first && n.fourth == n.second) return first_and_second(first, second);
    else
        return diagonal(first, second, term(std::integral_constant<int, n.third>()),
                        term(std::integral_constant<int, n.fourth>()));
}

template <int k, int p, Terms... n, class T, class Line>
auto line_sums(T line0, const Line* lines) {
    return (... + place_by_place<n>([&](auto m) { return line_term<k, p, m>(line0, lines); }));
}

template <Terms... n, int p, class V>
V total(const Mirrored<p, V>& z) {
    return (... + place_by_place<n>([&](auto m) { return m == 0 ? z.z0 : z.sum[m]; }));
}

template <int k, Terms... n, int p, class V>
auto cosines(const Mirrored<p, V>& z) {
    return (... + place_by_place<n>([&](auto m) { return InDouble<V>(cosine_term<k, m>(z)); }));
}

template <int k, Terms... n, int p, class V>
auto sines(const Mirrored<p, V>& z) {
    return (... + place_by_place<n>([&](auto m) { return S<k * m, p> * z.difference[m]; }));
}

// An order may come from a table: one in which each sum takes the terms in turn, but begins with one of its own.
template <std::size_t count>
constexpr std::array<Terms, count> beginning_with(Terms begin, std::array<Terms, count> order) {
    for (int Terms::*place : {&Terms::first, &Terms::second, &Terms::third, &Terms::fourth}) {
        int i = 0;
        while (order[i].*place != begin.*place) i++;
        for (; i > 0; i--) order[i].*place = order[i - 1].*place;
        order[0].*place = begin.*place;
    }
    return order;
}

template <auto order, std::size_t... i, int p, class V>
V total(const Mirrored<p, V>& z, std::index_sequence<i...>) {
    return total<order[i]...>(z);
}

template <int k, auto order, std::size_t... i, int p, class V>
auto cosines(const Mirrored<p, V>& z, std::index_sequence<i...>) {
    return cosines<k, order[i]...>(z);
}

template <int k, auto order, std::size_t... i, int p, class V>
auto sines(const Mirrored<p, V>& z, std::index_sequence<i...>) {
    return sines<k, order[i]...>(z);
}

}  // namespace
