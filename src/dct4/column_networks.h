// Columns of up to 64 samples, by networks of their own.
#pragma once

#include "dct4/butterflies.h"
#include "dct4/columns.h"

namespace {

template <int L>
inline constexpr int column_radix = L == 8 || L == 32 ? 2 : 4;

// Joins Y_u of each of R columns of L/R samples.
template <int L, int u, int R, class V>
void join(Phasor<V> (&z)[R]) {
    unroll<R - 1>([&](auto c) { z[c + 1] = turned<(c + 1) * (2 * u + 1), 2 * L>(z[c + 1]); });
    butterfly<UpperHalf::Conjugate>(z);
}

// One column in each lane, for L = 4 ... 16. sample(t) is w_t.
template <int L, class V, class Sample>
void column_network(Sample sample, Phasor<V> (&y)[L / 2]) {
    if constexpr (L == 4) {
        const V w0 = sample(0), w1 = sample(1), w2 = sample(2), w3 = sample(3);
        const V h = constant<V>(C<1, 8>);
        const V p = h * (w1 + w3), d = h * (w1 - w3);
        y[0] = {w0 + p, d - w2};
        y[1] = {w0 - p, w2 + d};
    } else {
        constexpr int R = column_radix<L>, units = L / 2 / R;
        Phasor<V> part[R][units];
        unroll<R>([&](auto c) { column_network<L / R>([&](int t) { return sample(c + R * t); }, part[c]); });
        unroll<units>([&](auto u) {
            Phasor<V> z[R];
            unroll<R>([&](auto c) { z[c] = part[c][u]; });
            join<L, u>(z);
            unroll<R>([&](auto q) { y[joined_index<R>(q, u, units)] = z[q]; });
        });
    }
}

template <int L, class T>
void column_network(Samples<T> x, int j, Phasor<Lanes<T>> (&y)[L / 2]) {
    column_network<L>([=](int t) { return t < L / 2 ? x.first_half(t, j) : x.second_half(t - L / 2, j); }, y);
}

// All r columns, for L = 8 ... 64. The longer ones go through memory once, since registers don't hold them anyway.
template <int L, int r, class T>
void transform_columns(Samples<T> x, RowPairs<r, T> y) {
    constexpr int V = lane_count<T>;
    if constexpr (L <= 16) {
        for (int j = 0; j < r; j += V) {
            Phasor<Lanes<T>> z[L / 2];
            column_network<L>(x, j, z);
            unroll<L / 2>([&](auto n) { store_phasor<r>(y[n], j, z[n]); });
        }
    } else {
        constexpr int R = column_radix<L>, units = L / 2 / R;
        Phasor<Lanes<T>> part[R][r / V][units];
        for (int c = 0; c < R; c++) {
            for (int j = 0; j < r; j += V) column_network<L / R>(x.every(R, c), j, part[c][j / V]);
        }
        unroll<units>([&](auto u) {
            T* to[R];
            unroll<R>([&](auto q) { to[q] = y[joined_index<R>(q, u, units)]; });
            for (int j = 0; j < r; j += V) {
                if (L == 64) asm("" : "+r"(j));  // GCC would unroll this loop, and the code is long enough as it is
                Phasor<Lanes<T>> z[R];
                unroll<R>([&](auto c) { z[c] = part[c][j / V][u]; });
                join<L, u>(z);
                unroll<R>([&](auto q) { store_phasor<r>(to[q], j, z[q]); });
            }
        });
    }
}

}  // namespace
