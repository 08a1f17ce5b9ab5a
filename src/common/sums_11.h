// The sums that make up an 11-point transform: the values v[n] times cos(2*pi*k*n/11), or sin(2*pi*k*n/11), added one
// by one in the order of n.
#pragma once

#include "common/pair.h"

namespace kvtg {

// z[n] + z[11 - n] and z[n] - z[11 - n] for every n: those that are not used cost nothing.
template <class V>
struct MirroredSums11 {
    V sum[11], difference[11];

    KVTG_INLINE explicit MirroredSums11(const V (&z)[11]) {
        unroll<10>([&](auto i) {
            constexpr int n = i + 1;
            sum[n] = z[n] + z[11 - n], difference[n] = z[n] - z[11 - n];
        });
    }
};

template <int k, int... n, class V>
KVTG_INLINE auto cosines_11(V first, const V (&v)[11]) {
    return (first + ... + (C<k * n, 11> * v[n]));
}

template <int k, int... n, class V>
KVTG_INLINE auto sines_11(const V (&v)[11]) {
    return (... + (S<k * n, 11> * v[n]));
}

// Both at once, for pairs of a cosine's and a sine's value.
template <int k, int... n, class T>
KVTG_INLINE Pair<double> line_11(const Pair<T> (&v)[11]) {
    return (... + (CS<k * n, 11>() * v[n]));
}

template <int k, int... n, class T>
KVTG_INLINE Pair<double> line_11(Pair<double> first, const Pair<T> (&v)[11]) {
    return (first + ... + (CS<k * n, 11>() * v[n]));
}

}  // namespace kvtg
