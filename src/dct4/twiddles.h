// The tables of cosines and sines, filled when a record is built. Their last bits are those of the standard library's
// functions at the rounded product of pi and x.
#pragma once

#include <cmath>

#include "common/lanes.h"

namespace {

inline constexpr double pi = 3.141592653589793;

template <class T>
T cos_pi(T x) {
    return std::cos(pi * double(x));
}
template <class T>
T sin_pi(T x) {
    return std::sin(pi * double(x));
}

// For the second pass: r cosines and r sines for each row pair i, of the angles pi*(2i+1)*(2j+1)/(4N) of the columns j.
template <class T>
void fill_second_pass_table(T* table, int N, int r) {
    for (int i = 0; i < N / (2 * r); i++, table += 2 * r) {
        for (int j = 0; j < r; j++) {
            const T x = T(2 * (2 * i + 1) * (2 * j + 1)) / T(8 * N);
            table[j] = cos_pi(x);
            table[r + j] = sin_pi(x);
        }
    }
}

// The elements that a factor of a stage takes: 16 bytes for its cosine and 16 for its sine, however wide a register is.
// The record has room for that, as its size is part of the interface.
template <class T>
inline constexpr int stage_factor = 2 * piece<T>;

// For the stage that joins R columns to one of L samples: R-1 factors for each row pair u that it reads. With R = 16
// and 32 the stage takes two steps: R/4-1 factors serve the first, then come three for each of the R/4 butterflies of
// the second.
template <class T>
void fill_stage_table(T* table, int L, int R) {
    const auto add = [&](int k) {
        const T cos = cos_pi(T(k) / L), sin = sin_pi(T(k) / L);
        for (int i = 0; i < piece<T>; i++) table[i] = cos, table[piece<T> + i] = sin;
        table += stage_factor<T>;
    };
    for (int u = 0; u < L / (2 * R); u++) {
        if (R == 8) {
            for (int c = 1; c < 8; c++) add(c * (2 * u + 1));
            continue;
        }
        for (int c = 4; c < R; c += 4) add(c * (2 * u + 1));
        for (int t = 0; t < R / 4; t++) {
            for (int c = 1; c < 4; c++) add(c * (2 * (u + t * L / R) + 1));
        }
    }
}

}  // namespace
