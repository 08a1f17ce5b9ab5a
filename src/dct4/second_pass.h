// The second pass: the phasors z_j of the r columns in a row pair, once they are turned by their twiddle factors,
// become r pairs of results y_q. With the angles a = pi*q*(2j+1)/(2r):
//   re y_q = sum over j of re(z_j * exp(i*a)),  im y_q = sum over j of (-1)^j * im(z_j * exp(i*a))
#pragma once

#include "dct4/columns.h"

namespace kvtg::dct4 {

// A fold splits a row pair into parts of fewer columns each: y_q of part p is y_(parts*q + p) of the whole. Column j of
// all parts comes of as many columns of the whole, in mirrored places: these are they, for parts of `width` columns.
template <int width>
constexpr int folded_column(int p, int j) {
    return (p + 1) / 2 * 2 * width + (p % 2 ? -1 - j : j);
}

// Makes column j of the parts from these columns of s, in place.
template <int s, int j, class V>
KVTG_INLINE void fold(Phasor<V> (&)[1]) {}

template <int s, int j, class V>
KVTG_INLINE void fold(Phasor<V> (&z)[2]) {
    const Phasor<V> even = plus_conj(z[0], z[1]), odd = minus_conj(z[0], z[1]);
    z[0] = even;
    z[1] = turned<2 * j + 1, 4 * s>(odd);
}

template <int s, int j, class V>
KVTG_INLINE void fold(Phasor<V> (&z)[4]) {
    const Phasor<V> even = plus_conj(z[0], z[3]), odd = minus_conj(z[0], z[3]);
    const Phasor<V> even2 = plus_conj(z[1], z[2]), odd2 = minus_conj(z[1], z[2]);
    const Phasor<V> odd2_swapped = {odd2.im, odd2.re};
    z[0] = plus_conj(even, even2);
    z[1] = turned<2 * j + 1, 4 * s>(odd - odd2_swapped);
    z[2] = turned<2 * j + 1, 2 * s>(minus_conj(even, even2));
    z[3] = turned<3 * (2 * j + 1), 4 * s>(odd + odd2_swapped);
}

// Rows of 32 columns are folded in four, in four and in two, shorter ones in two all the way.
template <int r, int s>
inline constexpr int parts_of = r == 32 && s >= 8 ? 4 : 2;

// Calls result(q, y_q) for q = first, first + step, ..., where folds have left s columns of r.
template <int r, int first = 0, int step = 1, class V, int s, class Result>
KVTG_INLINE void row_combine(const Phasor<V> (&z)[s], Result result) {
    if constexpr (s == 1) {
        result(first, z[0]);
    } else {
        constexpr int parts = parts_of<r, s>, width = s / parts;
        Phasor<V> part[parts][width];
        unroll<width>([&](auto j) {
            Phasor<V> column[parts];
            unroll<parts>([&](auto p) { column[p] = z[folded_column<width>(p, j)]; });
            fold<s, j>(column);
            unroll<parts>([&](auto p) { part[p][j] = column[p]; });
        });
        unroll<parts>([&](auto p) { row_combine<r, first + p * step, step * parts>(part[p], result); });
    }
}

// When a few row pairs lie across, one register holds the same column of all of them. Column j is here:
template <int r, class T>
constexpr int across(int j) {
    return j % lane_count<T> * 2 * r + j / lane_count<T> * lane_count<T>;
}

// Turns the columns of a few row pairs by their twiddle factors, lays them across and folds them into parts of 8. A
// part keeps its columns where those that they were made from have been.
template <int r, class T>
KVTG_INLINE void turn_and_fold(T* rows, const T* factors) {
    constexpr int V = lane_count<T>, parts = r / 8;
    using Z = Phasor<Lanes<T>>;
    unroll<8 / V>([&](auto block) {
        Z z[parts][V];
        unroll<parts>([&](auto p) {
            constexpr int j = folded_column<8 / V>(p, block) * V;
            Lanes<T> re[V], im[V];
            unroll<V>([&](auto i) {
                const Z factor = load_phasor<r>(factors + i * 2 * r, j);
                const Z y = turned(load_phasor<r>(rows + i * 2 * r, j), factor.re, factor.im);
                re[i] = y.re, im[i] = y.im;
            });
            transpose(re), transpose(im);
            unroll<V>([&](auto i) { z[p][i] = {re[i], im[i]}; });
        });
        unroll<V>([&](auto i) {
            constexpr int j = block * V + i;
            Z column[parts];
            unroll<parts>([&](auto p) { column[p] = z[p][p % 2 ? V - 1 - i : i]; });
            fold<r, j>(column);
            unroll<parts>([&](auto p) { store_phasor<r>(rows, across<r, T>(folded_column<8>(p, j)), column[p]); });
        });
    });
}

// Makes the results of the row pairs i ... i+count-1, and leaves these in disorder. re y_q of row pair i is element
// q*N/r + i of dst, im y_q is the element as far from the end.
template <int r, class T>
struct SecondPass {
    const T* table;
    T* dst;
    std::ptrdiff_t N;

    void operator()(T* rows, int i, int count) const {
        constexpr int V = lane_count<T>, parts = r / 8, size = 2 * r;
        for (int k = 0; k < count; k += V) turn_and_fold<r>(rows + k * size, table + std::ptrdiff_t(i + k) * size);

        // One part after the other, so that fewer places of dst are busy at a time.
        unroll<parts>([&](auto p) { finish<p>(rows, count, i + p * (N / r)); });
    }

   private:
    // The results of part p, whose first element is dst[at].
    template <int p>
    void finish(const T* rows, int count, std::ptrdiff_t at) const {
        constexpr int V = lane_count<T>;
        const std::ptrdiff_t apart = N / 8;
        T *front = dst + at, *back = dst + N - at - V;
        for (int k = 0; k < count; k += V, rows += V * 2 * r, front += V, back -= V) {
            Phasor<Lanes<T>> z[8];
            unroll<8>([&](auto j) { z[j] = load_phasor<r>(rows, across<r, T>(folded_column<8>(p, j))); });
            row_combine<r>(z, [&](auto q, Phasor<Lanes<T>> y) __attribute__((always_inline)) {
                store_lanes(front + q * apart, y.re);
                store_lanes(back - q * apart, reversed(y.im));
            });
        }
    }
};

}  // namespace kvtg::dct4
