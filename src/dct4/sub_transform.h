// Columns of more than 64 samples: R shorter ones, which hold every R-th sample each, are transformed into the work
// buffer, and a stage of twiddled butterflies joins them.
#pragma once

#include "dct4/column_networks.h"
#include "dct4/planner.h"

namespace {

// The work buffer holds the row pairs 0 ... 7 of each of the shorter columns, then 8 ... 15 of each, and so on: a stage
// reads it group by group, and eight row pairs of one column lie together. Those of the next column begin this far
// behind:
inline constexpr int column_distance = 8 * 2 * long_radix;

// The row pairs of the first of the shorter columns.
template <class T>
RowPairs<long_radix, T> work_rows(SpecArena arena, const SubTransform<T>& s) {
    return {arena[s.work_buffer], s.sub_radix * column_distance};
}

// The value in all lanes, from a stage table, which holds it as often as 16 bytes have places.
template <class T>
Lanes<T> load_spread(const T* p) {
    if constexpr (lane_count<T> == piece<T>) return load_lanes(p);
    else return spread<Lanes<T>>(*p);
}

template <class T>
Phasor<Lanes<T>> twiddled(Phasor<Lanes<T>> z, const T* factor) {
    return turned(z, {load_spread(factor), load_spread(factor + piece<T>)});
}

// The row pairs of y that one butterfly makes, those with the numbers joined_index<R>(q, u, units).
template <int R, class T>
struct JoinedRowPairs {
    T *up, *down;
    std::ptrdiff_t apart;

    JoinedRowPairs(RowPairs<long_radix, T> y, int u, int units)
        : up(y[u]), down(y[2 * units - 1 - u]), apart(y[2 * units] - y[0]) {}

    T* operator[](int q) const { return q < R / 2 ? up + q * apart : down + (R - 1 - q) * apart; }
};

// Joins a row pair of the R shorter columns, the first of which is at `in`, to R row pairs.
template <int R, class T>
void join_row_pairs(const T* in, const T* factors, JoinedRowPairs<R, T> out) {
    constexpr int r = long_radix, V = lane_count<T>, factor = stage_factor<T>;
    using Z = Phasor<Lanes<T>>;
    const auto input = [=](int c, int j) { return load_phasor<r>(in + c * column_distance, j); };

    if constexpr (R == 8) {
        for (int j = 0; j < r; j += V) {
            Z z[R];
            z[0] = input(0, j);
            unroll<R - 1>([&](auto c) { z[c + 1] = twiddled(input(c + 1, j), factors + c * factor); });
            butterfly<UpperHalf::Conjugate>(z);
            unroll<R>([&](auto q) { store_phasor<r>(out[q], j, z[q]); });
        }
    } else {
        // Columns four apart first, then what came of each four neighbours.
        constexpr int Q = R / 4;
        Z part[Q][4][r / V];
        for (int c = 0; c < 4; c++) {
            for (int j = 0; j < r; j += V) {
                Z z[Q];
                z[0] = input(c, j);
                unroll<Q - 1>([&](auto p) { z[p + 1] = twiddled(input(c + 4 * (p + 1), j), factors + p * factor); });
                butterfly<UpperHalf::Plain>(z);
                unroll<Q>([&](auto t) { part[t][c][j / V] = z[t]; });
            }
        }
        factors += (Q - 1) * factor;
        for (int t = 0; t < Q; t++, factors += 3 * factor) {
            for (int j = 0; j < r; j += V) {
                Z z[4];
                z[0] = part[t][0][j / V];
                unroll<3>([&](auto c) { z[c + 1] = twiddled(part[t][c + 1][j / V], factors + c * factor); });
                butterfly<UpperHalf::Conjugate>(z);
                unroll<4>([&](auto k) { store_phasor<r>(out[t + k * Q], j, z[k]); });
            }
        }
    }
}

// Joins the shorter columns in the work buffer.
template <class T>
void run_twiddle_stage(SpecArena arena, const SubTransform<T>& s, RowPairs<long_radix, T> out) {
    const int R = s.sub_radix, units = s.units();
    const auto in = work_rows(arena, s);
    const T* factors = arena[arena[s.stage]->table];
    for (int u = 0; u < units; u++, factors += (R - 1) * stage_factor<T>) {
        switch (R) {
            case 8: join_row_pairs<8, T>(in[u], factors, {out, u, units}); break;
            case 16: join_row_pairs<16, T>(in[u], factors, {out, u, units}); break;
            default: join_row_pairs<32, T>(in[u], factors, {out, u, units});
        }
    }
}

// The samples of a long source lie too far apart for the processor to foresee the next ones. GCC would drop the call of
// a function that only prefetches.
template <int L, class T>
[[gnu::always_inline]] inline void prefetch(Samples<T> x) {
    constexpr int line = 64 / sizeof(T);
    for (int t = 0; t < L / 2; t++) {
        for (int j = 0; j < long_radix; j += line) {
            __builtin_prefetch(x.begin + t * x.step + j, 0, 2);
            __builtin_prefetch(x.end - t * x.step - j - 1, 0, 2);
        }
    }
}

template <int L, class T>
void run_networks(const SubTransform<T>& s, Samples<T> x, RowPairs<long_radix, T> y) {
    for (int c = 0; c < s.sub_radix; c++, y.start += column_distance) {
        if (c + 1 < s.sub_radix) prefetch<L>(x.every(s.sub_radix, c + 1));
        transform_columns<L>(x.every(s.sub_radix, c), y);
    }
}

template <class T>
void run_sub_transform(SpecArena arena, const SubTransform<T>& s, Samples<T> x, RowPairs<long_radix, T> y);

// Transforms the shorter columns into the work buffer.
template <class T>
void run_sub_recursion(SpecArena arena, const SubTransform<T>& s, Samples<T> x) {
    auto y = work_rows(arena, s);
    switch (s.sub_length / s.sub_radix) {
        case 16: return run_networks<16>(s, x, y);
        case 32: return run_networks<32>(s, x, y);
        case 64: return run_networks<64>(s, x, y);
    }
    for (int c = 0; c < s.sub_radix; c++, y.start += column_distance) {
        run_sub_transform(arena, *arena[s.inner], x.every(s.sub_radix, c), y);
    }
}

// Compiled in one piece as well: calls would send every phasor through memory.
template <class T>
[[gnu::flatten]] void run_sub_transform(SpecArena arena, const SubTransform<T>& s, Samples<T> x,
                                        RowPairs<long_radix, T> y) {
    run_sub_recursion(arena, s, x);
    run_twiddle_stage(arena, s, y);
}

}  // namespace
