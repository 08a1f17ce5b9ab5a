#pragma once

#include "dft_real_inv/kernels.h"
#include "hartley/hartley.h"

namespace kvtg {

// Every sum takes the mirrored pairs in the order 1, 5, 3, 4, 2. x_0 comes last in the first two lines and in output 0,
// and first in the others.
template <class T, class Output>
KVTG_INLINE void hartley_11(const T (&x)[11], Output H) {
    const MirroredPairs<11, T> X{x};
    const Pair<T> p1 = X.line(1), p2 = X.line(2), p3 = X.line(3), p4 = X.line(4), p5 = X.line(5);
    H[0] = p1.first() + p5.first() + p3.first() + p4.first() + p2.first() + x[0];
    unroll<5>([&](auto i) {
        constexpr int m = i + 1;
        const Pair<double> t1 = turned<m, 11>(p1), t2 = turned<2 * m, 11>(p2), t3 = turned<3 * m, 11>(p3);
        const Pair<double> t4 = turned<4 * m, 11>(p4), t5 = turned<5 * m, 11>(p5);
        write_outputs<m, 11, T>(
            H, m <= 2 ? add_to_first(t1 + t5 + t3 + t4 + t2, x[0]) : add_to_first(t1, x[0]) + t5 + t3 + t4 + t2);
    });
}

}  // namespace kvtg
