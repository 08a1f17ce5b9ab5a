// The transforms of 2, 4, 8, 16 and 32 elements. Each reads all of src before it writes to dst. From 8 elements on,
// everything is done for two neighbours at once, with 32 for four values.
#pragma once

#include "common/complex.h"
#include "dct4/butterflies.h"
#include "dct4/columns.h"

namespace {

// z mirrored, then turned by the angle of the factor
template <class V>
Phasor<V> turned_mirrored(Phasor<V> z, Phasor<V> factor) {
    return {factor.re * z.re + factor.im * z.im, factor.im * z.re - factor.re * z.im};
}

// z mirrored and turned by k/m of a full turn, in three steps, each of which changes only one part
template <int k, int m, class T>
Phasor<T> lifted(Phasor<T> z) {
    constexpr T cos = C<k, m>, tan = rounded(exact_cos(k, m) / (1 + exact_sin(k, m)));  // of half the angle to pi/2
    const T a = z.re - tan * z.im;
    const T b = z.im + cos * a;
    return {b, a - tan * b};
}

// The cosines and the sines of k/m and l/m of a full turn, for the first and the second of a pair
template <int k, int l, int m, class T>
Phasor<Pair<T>> factors() {
    return {Pair<T>(C<k, m>, C<l, m>), Pair<T>(S<k, m>, S<l, m>)};
}

// The firsts of a and b become a, the seconds become b.
template <class T>
void transpose(Phasor<Pair<T>>& a, Phasor<Pair<T>>& b) {
    const Phasor<Pair<T>> x = a, y = b;
    a = {firsts(x.re, y.re), firsts(x.im, y.im)};
    b = {seconds(x.re, y.re), seconds(x.im, y.im)};
}

// Four elements that mirror each other make two phasors: those i elements from the start and from the end, and from the
// middle both ways. Here it is the phasors for i and i + 1.
template <int N, class T>
void load_phasors(const T* src, int i, Phasor<Pair<T>>& a, Phasor<Pair<T>>& b) {
    const Pair<T> first = load_pair(src + i), before_middle = exchanged(load_pair(src + N / 2 - i - 2));
    const Pair<T> after_middle = load_pair(src + N / 2 + i), last = exchanged(load_pair(src + N - i - 2));
    const Pair<T> h = constant<Pair<T>>(C<1, 8>);
    const Pair<T> p = (after_middle + before_middle) * h, q = (after_middle - before_middle) * h;
    a = {first + p, q - last};
    b = {first - p, q + last};
}

// Stores one value or several, from p on or backwards from before p.
template <class T>
void store_from(T* p, T a) {
    store(p, a);
}
template <class T>
void store_from(T* p, Pair<T> a) {
    store_pair(p, a);
}
template <class T, class V>
void store_from(T* p, V a) {
    store_lanes(p, a);
}
template <class T>
void store_before(T* p, T a) {
    store(p - 1, a);
}
template <class T>
void store_before(T* p, Pair<T> a) {
    store_pair(p - 2, exchanged(a));
}
template <class T, class V>
void store_before(T* p, V a) {
    store_lanes(p - sizeof(V) / sizeof(T), reversed(a));
}

// Two phasors make four results, which lie as the four elements do.
template <int N, class T, class V>
void store_four(T* dst, int i, Phasor<V> x, Phasor<V> z) {
    const V h = constant<V>(C<1, 8>), e = (x.re - z.re) * h, d = (x.im + z.im) * h;
    store_from(dst + i, x.re + z.re);
    store_before(dst + N - i, x.im - z.im);
    store_before(dst + N / 2 - i, e + d);
    store_from(dst + N / 2 + i, e - d);
}

// Two neighbours, the first of them in lane `first`; with four lanes the same two again.
template <class V, int first, class T>
V load_neighbours(const T* p) {
    const auto pair = load_as<Lanes<T, 2>>(p);
    return from_lanes<V>([=](auto... l) { return __builtin_shufflevector(pair, pair, (l + first) % 2 ...); });
}

// The first neighbours of all pairs in a and b, or the second ones. Two pairs in b come in descending order.
template <int which, class V>
V neighbours(V a, V b) {
    constexpr int i = which;
    if constexpr (sizeof(V) == 2 * sizeof(LaneType<V>)) return __builtin_shufflevector(a, b, i, 2 + i);
    else return __builtin_shufflevector(a, b, i, 2 + i, 6 + i, 4 + i);
}

// Four elements that mirror each other make two phasors, as in load_phasors. Both are done at once, for two neighbours:
// lane l = 0 ... 3 holds neighbour l % 2 of phasor l / 2. Two doubles a register need two registers for that.
template <class T>
void network_of_32(const T* src, T* dst) {
    constexpr int n = std::min(lane_count<T>, 4), registers = 4 / n;
    using V = Lanes<T, n>;
    Phasor<V> z[registers][4];
    unroll<4>([&](auto k) {
        const V first = load_neighbours<V, 0>(src + 4 * k), before_middle = load_neighbours<V, 1>(src + 14 - 4 * k);
        const V after_middle = load_neighbours<V, 0>(src + 16 + 4 * k), last = load_neighbours<V, 1>(src + 30 - 4 * k);
        const V sum = after_middle + before_middle, q = (after_middle - before_middle) * constant<V>(C<1, 8>);
        unroll<registers>([&](auto m) {
            const V h = constant_lanes<V, m * n>([](auto l) { return l < 2 ? C<1, 8> : -C<1, 8>; });
            const V sign = constant_lanes<V, m * n>([](auto l) { return l < 2 ? 1 : -1; });
            z[m][k] = {first + h * sum, q - sign * last};
            if (k > 0) z[m][k] = turned(z[m][k], lane_turns<32, V, m * n>([=](auto l) { return k * (l / 2 * 2 + 1); }));
        });
    });
    unroll<registers>([&](auto m) {
        butterfly<UpperHalf::Plain>(z[m]);
        // The upper half of the outputs should have been conjugates.
        unroll<4>([&](auto q) {
            const auto factor = lane_turns<256, V, m * n>(
                [=](auto l) { return (2 * joined_index<4>(q, l / 2, 2) + 1) * (l % 2 * 2 + 1); });
            z[m][q] = q < 2 ? turned(z[m][q], factor) : turned_mirrored(z[m][q], factor);
        });
    });
    // Outputs q and 3 - q lead to the results 4q ... 4q+3.
    unroll<2>([&](auto q) {
        unroll<registers>([&](auto m) {
            constexpr int at = m == 0 ? q : 3 - q;
            const Phasor<V> a = z[m][at], b = n == 4 ? z[0][3 - q] : z[1 - m][at];
            const Phasor<V> x = {neighbours<0>(a.re, b.re), neighbours<0>(a.im, b.im)};
            const Phasor<V> y = {neighbours<1>(a.re, b.re), neighbours<1>(a.im, b.im)};
            store_four<32>(dst, 4 * q + n * m, x, y);
        });
    });
}

template <int N, class T>
void short_network(const T* src, T* dst) {
    if constexpr (N == 2) {
        const Phasor<T> y = turned_mirrored(Phasor<T>{load(src), load(src + 1)}, turn<1, 16, T>());
        store(dst, y.re);
        store(dst + 1, y.im);
    } else if constexpr (N == 4) {
        const Phasor<T> x = lifted<1, 32>(Phasor<T>{load(src), load(src + 3)});
        const Phasor<T> z = lifted<3, 32>(Phasor<T>{load(src + 1), load(src + 2)});
        store_four<4>(dst, 0, x, z);
    } else if constexpr (N <= 16) {
        Phasor<Pair<T>> z[N / 4];
        unroll<N / 8>([&](auto k) {
            constexpr int j = 2 * k, angle = 2 * j + 1, next = angle + 2;
            const auto f = factors<angle, next, 8 * N, T>(), f3 = factors<3 * angle, 3 * next, 8 * N, T>();
            load_phasors<N>(src, j, z[j], z[j + 1]);
            z[j] = turned(z[j], f);
            z[j + 1] = turned(z[j + 1], f3);
            transpose(z[j], z[j + 1]);  // now each holds both phasors of one neighbour
        });
        if constexpr (N == 8) {
            store_four<8>(dst, 0, z[0], z[1]);
        } else {
            store_four<16>(dst, 0, plus_minus(z[0], z[3]), plus_minus(z[1], z[2]));
            store_four<16>(dst, 4, turned<1, 16>(minus_plus(z[0], z[3])), turned<3, 16>(minus_plus(z[1], z[2])));
        }
    } else {
        network_of_32(src, dst);
    }
}

}  // namespace
