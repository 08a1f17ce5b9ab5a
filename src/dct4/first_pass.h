// The first pass: every row pair of the r columns, handed on in runs as next(row pairs, first, count). The source has
// been read when the first of them comes, so that the second pass may write to the same array.
#pragma once

#include "dct4/sub_transform.h"

namespace kvtg::dct4 {

// Columns of L <= 64 samples.
template <int r, int L, class T, class Next>
void execute_pass1(const T* src, T* work_buffer, Next next) {
    transform_columns<L>(Samples<T>{src, src + r * L, 2 * r}, RowPairs<r, T>{work_buffer});
    next(work_buffer, 0, L / 2);
}

// Longer columns. Their last stage makes row pairs in R runs at a time, and these go on at once, while they are in the
// cache. Long runs make the second pass write to neighbouring addresses.
template <class T, class Next>
void execute_pass1(SpecArena arena, const SubTransform<T>& columns, const T* src, T* work_buffer, Next next) {
    constexpr int r = long_radix, longest_run = 256;
    run_sub_recursion(arena, columns, Samples<T>{src, src + columns.sub_length * r, 2 * r});

    const int units = columns.units(), run = units < longest_run ? units : longest_run;
    for (int u = 0; u < units; u += run) {
        run_twiddle_stage(arena, columns, u, run, RowPairs<r, T>{work_buffer});
        for (int b = 0; b < columns.sub_radix; b++) {
            const int at = b % 2 ? units - run - u : u;  // every other block comes from its end
            next(work_buffer + b * run * 2 * r, b * units + at, run);
        }
    }
}

}  // namespace kvtg::dct4
