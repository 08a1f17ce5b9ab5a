// The first pass sees the source as r columns and transforms each of them. A column of L samples w_t becomes L/2
// phasors, n = 0 ... L/2-1:
//   Y_n = sum over t < L/2 of w_t * exp(i*pi*(2n+1)*t/L) - sum over t >= L/2 of w_t * exp(i*pi*(2n+1)*t/L)
// This file says where the samples and the phasors of all columns lie.
#pragma once

#include <cstddef>

#include "dct4/phasor.h"

namespace {

// The first half of column j are the elements j, j + 2r, j + 4r, ... of the source; the second half are the elements
// that lie as far from its end. Every n-th sample of each column makes a shorter column, described in the same way.
template <class T>
struct Samples {
    const T *begin, *end;
    std::ptrdiff_t step;

    Samples every(int n, int first) const { return {begin + first * step, end - first * step, n * step}; }

    // Sample t of the first half, or of the second, of the columns j, j + 1, ...
    Lanes<T> first_half(int t, int j) const { return load_lanes(begin + t * step + j); }
    Lanes<T> second_half(int t, int j) const { return reversed(load_lanes(end - t * step - j - lane_count<T>)); }
};

// Row pair n holds Y_n of all columns: first the r real parts, then the imaginary ones. Eight row pairs lie together,
// and `stride` elements behind their start the next eight begin.
template <int r, class T>
struct RowPairs {
    T* start;
    std::ptrdiff_t stride = 8 * 2 * r;

    T* operator[](unsigned n) const { return start + n / 8 * stride + n % 8 * 2 * r; }
};

// The phasors of the columns j, j + 1, ... in a row pair.
template <int r, class T>
Phasor<Lanes<T>> load_phasor(const T* row_pair, int j) {
    return {kept(load_lanes(row_pair + j)), kept(load_lanes(row_pair + r + j))};
}
template <int r, class T>
void store_phasor(T* row_pair, int j, Phasor<Lanes<T>> y) {
    store_lanes(row_pair + j, y.re);
    store_lanes(row_pair + r + j, y.im);
}

// Every R-th sample makes R shorter columns. A butterfly joins Y_u of each of them, turned by the twiddle factors, to R
// values Y_n of the whole column. This is the n of output q, where the shorter columns have `units` values each: the
// lower half of the outputs go up through every other block of `units`, the conjugates of the upper half go down
// through the blocks between.
template <int R>
constexpr int joined_index(int q, int u, int units) {
    return q < R / 2 ? 2 * q * units + u : 2 * (R - q) * units - 1 - u;
}

}  // namespace
