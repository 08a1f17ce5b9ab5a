#pragma once

#include "common/mirrored.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_11(const T (&x)[11], Output&& X) {
    Pair<T> p[11];
    unroll<10>([&](auto i) { p[i + 1] = sum_and_difference(x[i + 1], x[10 - i]); });
    X.re(0) = p[1].first() + p[6].first() + p[3].first() + p[7].first() + p[9].first() + x[0];
    write_line(X, 1, line_sums<-1, 11, 1, 6, 3, 7, 9, 0>(x[0], p));
    write_conjugate(X, 3, line_sums<3, 11, 0, 1, 6, 3, 7, 9>(x[0], p));
    write_line(X, 5, line_sums<-5, 11, 0, 1, 6, 3, 7, 9>(x[0], p));

    // The sines of lines 2 and 4 are added in an order of their own.
    write_line(X, 2, first_and_second(line_sums<-2, 11, 1, 6, 3, 7, 9, 0>(x[0], p),
                                      line_sums<-2, 11, 3, 1, 6, 7, 9>(x[0], p)));
    write_line(X, 4, first_and_second(line_sums<-4, 11, 0, 1, 6, 3, 7, 9>(x[0], p),
                                      line_sums<-4, 11, 7, 1, 6, 3, 9>(x[0], p)));
}

}  // namespace kvtg
