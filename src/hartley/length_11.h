#pragma once

#include "common/sums_11.h"
#include "dft_real_inv/kernels.h"
#include "hartley/hartley.h"

namespace kvtg {

// Every sum takes the mirrored pairs in the order 1, 5, 3, 4, 2. x_0 comes last in the first two lines and in output 0,
// and first in the others.
template <class T, class Output>
KVTG_INLINE void hartley_11(const T (&x)[11], Output H) {
    Pair<T> p[11];
    unroll<5>([&](auto i) { p[i + 1] = MirroredPairs<11, T>{x}.line(i + 1); });
    const Pair<double> x0(x[0], -0.0);  // adding -0.0 changes nothing
    H[0] = p[1].first() + p[5].first() + p[3].first() + p[4].first() + p[2].first() + x[0];
    unroll<5>([&](auto i) {
        constexpr int m = i + 1;
        write_mirrored<m, 11, T>(
            H, m <= 2 ? add_to_first(line_11<m, 1, 5, 3, 4, 2>(p), x[0]) : line_11<m, 1, 5, 3, 4, 2>(x0, p));
    });
}

}  // namespace kvtg
