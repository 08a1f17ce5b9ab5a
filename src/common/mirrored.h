// An odd length p in sums over mirrored values: those of z[n] + z[p-n] times cosines and of z[n] - z[p-n] times sines
// make the lines k and p-k. Each length adds in an order of its own, which it states as a list of n from left to right;
// 0 stands for z[0] alone. So cosines<2, 0, 1, 3>(z) is z[0] + C<2, p> * sum[1] + C<6, p> * sum[3].
#pragma once

#include "common/four.h"

namespace kvtg {

template <int p, class V>
struct Mirrored {
    V z0, sum[p], difference[p];  // for every n from 1 to p-1: those that are not used cost nothing

    Mirrored() = default;
    KVTG_INLINE explicit Mirrored(const V (&z)[p]) : z0(z[0]) {
        unroll<p - 1>([&](auto i) {
            constexpr int n = i + 1;
            sum[n] = z[n] + z[p - n], difference[n] = z[n] - z[p - n];
        });
    }
};

template <int... n, int p, class V>
KVTG_INLINE V total(const Mirrored<p, V>& z) {
    return (... + (n == 0 ? z.z0 : z.sum[n]));
}

template <int k, int n, int p, class V>
KVTG_INLINE auto cosine_term(const Mirrored<p, V>& z) {
    if constexpr (n == 0) return z.z0;
    else return C<k * n, p> * z.sum[n];
}

template <int k, int... n, int p, class V>
KVTG_INLINE auto cosines(const Mirrored<p, V>& z) {
    return (... + cosine_term<k, n>(z));
}

template <int k, int n, int p, class V>
KVTG_INLINE auto sine_term(const Mirrored<p, V>& z) {
    return S<k * n, p> * z.difference[n];
}

template <int k, int... n, int p, class V>
KVTG_INLINE auto sines(const Mirrored<p, V>& z) {
    return (... + sine_term<k, n>(z));
}

// The same for single values and for lines of a spectrum: of each n a pair of what meets the cosine and what meets the
// sine, and line0, which meets none. The result is a pair of the two sums. With pairs for line0 and Fours for the
// others these are two transforms side by side.
KVTG_INLINE Pair<double> line0_term(double line0) { return {line0, -0.0}; }  // adding -0.0 changes nothing
KVTG_INLINE Four<double> line0_term(Pair<double> line0) { return interleaved(line0, Pair(-0.0, -0.0)); }

template <int k, int p, int n, class T, class Line>
KVTG_INLINE auto line_term(T line0, const Line* lines) {
    if constexpr (n == 0) return line0_term(line0);
    else return CS<k * n, p>() * lines[n];
}

template <int k, int p, int... n, class T, class Line>
KVTG_INLINE auto line_sums(T line0, const Line* lines) {
    return (... + line_term<k, p, n>(line0, lines));
}

// Where the first and the second value of each pair have orders of their own: each n for the one beside that for the
// other.
struct Terms {
    int first, second;
};

template <int k, int p, Terms... n, class T, class Line>
KVTG_INLINE auto line_sums(T line0, const Line* lines) {
    return (... + first_and_second(line_term<k, p, n.first>(line0, lines), line_term<k, p, n.second>(line0, lines)));
}

template <Terms... n, int p, class V>
KVTG_INLINE V total(const Mirrored<p, V>& z) {
    return (... + first_and_second(n.first == 0 ? z.z0 : z.sum[n.first], n.second == 0 ? z.z0 : z.sum[n.second]));
}

template <int k, Terms... n, int p, class V>
KVTG_INLINE auto cosines(const Mirrored<p, V>& z) {
    using Exact = decltype(1.0 * z.z0);
    return (... + first_and_second(Exact(cosine_term<k, n.first>(z)), Exact(cosine_term<k, n.second>(z))));
}

template <int k, Terms... n, int p, class V>
KVTG_INLINE auto sines(const Mirrored<p, V>& z) {
    return (... + first_and_second(sine_term<k, n.first>(z), sine_term<k, n.second>(z)));
}

}  // namespace kvtg
