#pragma once

#include "common/mirrored.h"
#include "dft_real_inv/short_transforms.h"
#include "hartley/hartley.h"

namespace {

// Every sum takes the mirrored pairs in the order 1, 5, 3, 4, 2. x_0 comes last in the outputs 0, 1, 2, 9 and 10,
// and first in the others.
template <class T>
void hartley_11(const RealInput<T, 11>& x, RealOutput<T> H) {
    Pair<T> p[11];
    unroll<5>([&](auto i) { p[i + 1] = MirroredPairs<11, T>{x}.line(i + 1); });
    H[0] = p[1].first() + p[5].first() + p[3].first() + p[4].first() + p[2].first() + x[0];
    unroll<5>([&](auto i) {
        constexpr int m = i + 1;
        write_mirrored<m, 11, T>(
            H, m <= 2 ? line_sums<m, 11, 1, 5, 3, 4, 2, 0>(x[0], p) : line_sums<m, 11, 0, 1, 5, 3, 4, 2>(x[0], p));
    });
}

}  // namespace
