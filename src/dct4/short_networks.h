// The transforms of 2, 4, 8, 16 and 32 elements. Each reads all of src before it writes to dst.
#pragma once

#include "dct4/butterflies.h"
#include "dct4/columns.h"

namespace kvtg::dct4 {

// z mirrored, then turned by k/m of a full turn
template <int k, int m, class T>
KVTG_INLINE Phasor<T> turned_mirrored(Phasor<T> z) {
    constexpr T cos = C<k, m>, sin = S<k, m>;
    return {cos * z.re + sin * z.im, sin * z.re - cos * z.im};
}

// The same in three steps, each of which changes only one part.
template <int k, int m, class T>
KVTG_INLINE Phasor<T> lifted(Phasor<T> z) {
    constexpr T cos = C<k, m>, tan = rounded(exact_cos(k, m) / (1 + exact_sin(k, m)));  // of half the angle to pi/2
    const T a = z.re - tan * z.im;
    const T b = z.im + cos * a;
    return {b, a - tan * b};
}

// Two phasors make four results: the first goes i elements from the start of dst, the last i after its middle, and the
// others mirror them.
template <int N, class T>
KVTG_INLINE void store_four(T* dst, int i, Phasor<T> x, Phasor<T> z) {
    constexpr T h = C<1, 8>;
    const T e = (x.re - z.re) * h, d = (x.im + z.im) * h;
    store(dst + i, x.re + z.re);
    store(dst + N - 1 - i, x.im - z.im);
    store(dst + N / 2 - 1 - i, e + d);
    store(dst + N / 2 + i, e - d);
}

// Four elements that mirror each other make two phasors.
template <int N, class T>
KVTG_INLINE void load_four(const T* src, int i, Phasor<T>& a, Phasor<T>& b) {
    constexpr T h = C<1, 8>;
    const T first = load(src + i), before_middle = load(src + N / 2 - 1 - i);
    const T after_middle = load(src + N / 2 + i), last = load(src + N - 1 - i);
    const T p = (after_middle + before_middle) * h, q = (after_middle - before_middle) * h;
    a = {first + p, q - last};
    b = {first - p, q + last};
}

template <int N, class T>
void short_network(const T* src, T* dst) {
    if constexpr (N == 2) {
        const Phasor<T> y = turned_mirrored<1, 16>(Phasor<T>{load(src), load(src + 1)});
        store(dst, y.re);
        store(dst + 1, y.im);
    } else if constexpr (N == 4) {
        const Phasor<T> x = lifted<1, 32>(Phasor<T>{load(src), load(src + 3)});
        const Phasor<T> z = lifted<3, 32>(Phasor<T>{load(src + 1), load(src + 2)});
        store_four<4>(dst, 0, x, z);
    } else if constexpr (N <= 16) {
        Phasor<T> z[2][N / 4];
        unroll<N / 4>([&](auto j) {
            load_four<N>(src, j, z[0][j], z[1][j]);
            z[0][j] = turned<2 * j + 1, 8 * N>(z[0][j]);
            z[1][j] = turned<3 * (2 * j + 1), 8 * N>(z[1][j]);
        });
        unroll<2>([&](auto i) {
            if constexpr (N == 8) {
                store_four<8>(dst, i, z[i][0], z[i][1]);
            } else {
                const auto [z0, z1, z2, z3] = z[i];
                store_four<16>(dst, i, plus_conj(z0, z3), plus_conj(z1, z2));
                store_four<16>(dst, 4 + i, turned<1, 16>(minus_conj(z0, z3)), turned<3, 16>(minus_conj(z1, z2)));
            }
        });
    } else {
        Phasor<T> z[2][8];
        unroll<2>([&](auto g) {
            Phasor<T> a[4], b[4];
            unroll<4>([&](auto k) { load_four<32>(src, g + 4 * k, a[k], b[k]); });
            unroll<3>([&](auto k) { a[k + 1] = turned<k + 1, 32>(a[k + 1]); });
            b[1] = turned<3, 32>(b[1]);
            b[2] = turned<6, 32>(b[2]);
            b[3] = turned<1, 32>(b[3]);
            b[3] = {-b[3].im, b[3].re};  // 9/32 of a turn in all

            butterfly<UpperHalf::Plain>(a);
            butterfly<UpperHalf::Plain>(b);
            unroll<4>([&](auto q) {
                z[g][joined_index<4>(q, 0, 2)] = a[q];
                z[g][joined_index<4>(q, 1, 2)] = b[q];
            });
            // The upper half of the outputs, 2, 3, 6 and 7, should have been conjugates.
            unroll<8>([&](auto i) {
                constexpr int angle = (2 * i + 1) * (2 * g + 1);
                z[g][i] = i % 4 < 2 ? turned<angle, 256>(z[g][i]) : turned_mirrored<angle, 256>(z[g][i]);
            });
        });
        unroll<8>([&](auto i) { store_four<32>(dst, i, z[0][i], z[1][i]); });
    }
}

}  // namespace kvtg::dct4
