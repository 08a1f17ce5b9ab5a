#pragma once

#include "dft_real_inv/kernels.h"
#include "hartley/hartley.h"

namespace kvtg {

// Every sum takes the mirrored pairs in the order 1, 5, 3, 4, 2. x_0 comes last in the first two lines and in output 0,
// and first in the others.
template <class T, class Output>
KVTG_INLINE void hartley_11(const T (&x)[11], Output H) {
    const MirroredPairs<11, T> X{x};
    H[0] = X.re(1) + X.re(5) + X.re(3) + X.re(4) + X.re(2) + x[0];
    unroll<5>([&](auto i) {
        constexpr int m = i + 1;
        const Pair<double> t1 = turned<m, 11>(line(X, 1)), t2 = turned<2 * m, 11>(line(X, 2));
        const Pair<double> t3 = turned<3 * m, 11>(line(X, 3)), t4 = turned<4 * m, 11>(line(X, 4));
        const Pair<double> t5 = turned<5 * m, 11>(line(X, 5));
        write_outputs<m, 11, T>(
            H, m <= 2 ? add_to_first(t1 + t5 + t3 + t4 + t2, x[0]) : add_to_first(t1, x[0]) + t5 + t3 + t4 + t2);
    });
}

}  // namespace kvtg
