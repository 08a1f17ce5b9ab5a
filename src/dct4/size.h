// How much memory a specification record needs.
#pragma once

#include "dct4/planner.h"

namespace {

// Powers of two from 2 up to the last one whose block size an int can hold.
template <class T>
constexpr bool is_supported(int length) {
    return length >= 2 && length <= (1 << 28) / int(sizeof(T)) && (length & (length - 1)) == 0;
}

// The sizes are part of the interface. Beside the tables and work buffers they leave room for the plan nodes and for
// the way to the first slot, more than this build needs.
template <class T>
constexpr int32_t block_size(int length) {
    if (length <= 32) return 224;
    const int32_t buffer = length * sizeof(T);
    int32_t size = 2 * buffer + 1120;
    for (int L = length / choose_radix(length); L > longest_column; L /= choose_radix(L)) {
        const int R = choose_radix(L);
        size += buffer + 704 + 16 * (R - 1) * (L / R);
    }
    return size;
}

}  // namespace
