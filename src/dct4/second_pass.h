// The second pass: the phasors z_j of the r columns in a row pair, once they are turned by their twiddle factors,
// become r pairs of results y_q. With the angles a = pi*q*(2j+1)/(2r):
//   re y_q = sum over j of re(z_j * exp(i*a)),  im y_q = sum over j of (-1)^j * im(z_j * exp(i*a))
#pragma once

#include "dct4/columns.h"

namespace {

// A fold splits a row pair into parts of fewer columns each: y_q of part p is y_(parts*q + p) of the whole. Column j of
// all parts comes of as many columns of the whole, in mirrored places: these are they, for parts of `width` columns.
template <int width>
constexpr int folded_column(int p, int j) {
    return (p + 1) / 2 * 2 * width + (p % 2 ? -1 - j : j);
}

// Makes column j of the parts from these columns of s, in place. factor[p] turns by p*(2j+1)/(4s) of a full turn.
template <class V>
void fold(Phasor<V> (&)[1], Phasor<V> (&)[1]) {}

template <class V>
void fold(Phasor<V> (&z)[2], Phasor<V> (&factor)[2]) {
    const Phasor<V> even = plus_minus(z[0], z[1]), odd = minus_plus(z[0], z[1]);
    z[0] = even;
    z[1] = turned(odd, factor[1]);
}

template <class V>
void fold(Phasor<V> (&z)[4], Phasor<V> (&factor)[4]) {
    const Phasor<V> even = plus_minus(z[0], z[3]), odd = minus_plus(z[0], z[3]);
    const Phasor<V> even2 = plus_minus(z[1], z[2]), odd2 = minus_plus(z[1], z[2]);
    const Phasor<V> odd2_swapped = {odd2.im, odd2.re};
    z[0] = plus_minus(even, even2);
    z[1] = turned(odd - odd2_swapped, factor[1]);
    z[2] = turned(minus_plus(even, even2), factor[2]);
    z[3] = turned(odd + odd2_swapped, factor[3]);
}

// Rows of 32 columns are folded in four, in four and in two, shorter ones in two all the way.
template <int r, int s>
inline constexpr int parts_of = r == 32 && s >= 8 ? 4 : 2;

// Calls result(q, y_q) for q = first, first + step, ..., where folds have left s columns of r.
template <int r, int first = 0, int step = 1, class V, int s, class Result>
void row_combine(const Phasor<V> (&z)[s], Result result) {
    if constexpr (s == 1) {
        result(first, z[0]);
    } else {
        constexpr int parts = parts_of<r, s>, width = s / parts;
        Phasor<V> part[parts][width];
        unroll<width>([&](auto j) {
            Phasor<V> column[parts], factor[parts];
            unroll<parts>([&](auto p) {
                column[p] = z[folded_column<width>(p, j)];
                factor[p] = turn<(2 * j + 1) * p, 4 * s, V>();
            });
            fold(column, factor);
            unroll<parts>([&](auto p) { part[p][j] = column[p]; });
        });
        unroll<parts>([&](auto p) { row_combine<r, first + p * step, step * parts>(part[p], result); });
    }
}

// Makes the results of all row pairs, `rows` at a time, and leaves these in disorder. re y_q of row pair i is element
// q*N/r + i of dst, im y_q is the element as far from the end.
template <int r, class T, int rows = lane_count<T>>
struct SecondPass {
    const T* table;
    T* dst;
    std::ptrdiff_t N;

    [[gnu::flatten]] void operator()(T* row_pairs) const {
        constexpr std::ptrdiff_t longest_run = 1024;  // so that a run stays in the cache until its last part is done
        const std::ptrdiff_t all = N / (2 * r), run = std::min(all, longest_run);
        for (std::ptrdiff_t i = 0; i < all; i += run, row_pairs += run * 2 * r) {
            unroll<8 / V>([&](auto k) { turn_and_fold<k * V>(row_pairs, table + i * 2 * r, run); });

            // One part after the other, so that fewer places of dst are busy at a time.
            unroll<parts>([&](auto p) { finish<p>(row_pairs, run, i + p * (N / r)); });
        }
    }

 private:
    static constexpr int V = lane_count<T>, parts = r / 8;

    // Turns the columns of each row pair by their twiddle factors and folds them into parts of 8. This makes the
    // columns j, j + 1, ... of the parts, side by side in a register.
    template <int j>
    static void turn_and_fold(T* row_pair, const T* factors, int count) {
        for (int i = 0; i < count; i++, row_pair += 2 * r, factors += 2 * r) {
            Phasor<Lanes<T>> column[parts], factor[parts];
            unroll<parts>([&](auto p) {
                const auto z = turned(load_phasor<r>(row_pair, place(p, j)), load_phasor<r>(factors, place(p, j)));
                column[p] = p % 2 ? Phasor<Lanes<T>>(reversed(z.re), reversed(z.im)) : z;
                factor[p] = lane_turns<4 * r, Lanes<T>, j>([=](auto column) { return p * (2 * column + 1); });
            });
            fold(column, factor);
            unroll<parts>([&](auto p) { store_phasor<r>(row_pair, place(p, j), column[p]); });
        }
    }

    // Where column j of part p is then. Registers of mirrored columns stay where they came from.
    static constexpr int place(int p, int j) { return p * 8 + (p % 2 ? 8 - V - j / V * V + j % V : j); }

    // The results of part p, whose first element is dst[at].
    template <int p>
    void finish(const T* row_pairs, int count, std::ptrdiff_t at) const {
        using Across = Lanes<T, rows>;  // the same column of several row pairs
        const std::ptrdiff_t apart = N / 8;
        T *front = dst + at, *back = dst + N - at - rows;
        for (int k = 0; k < count; k += rows, row_pairs += rows * 2 * r, front += rows, back -= rows) {
            Phasor<Across> z[8];
            constexpr int n = piece<T>;
            unroll<8 / n>([&](auto block) {
                Across re[n], im[n];
                load_across(row_pairs + place(p, block * n), 2 * r, re);
                load_across(row_pairs + r + place(p, block * n), 2 * r, im);
                unroll<n>([&](auto i) { z[block * n + i] = {re[i], im[i]}; });
            });
            row_combine<r>(z, [&](auto q, Phasor<Across> y) {
                store_lanes(front + q * apart, y.re);
                store_lanes(back - q * apart, reversed(y.im));
            });
        }
    }
};

}  // namespace
