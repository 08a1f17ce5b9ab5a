#pragma once

#include "common/sums_11.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_11(const T (&x)[11], Output&& X) {
    Pair<T> p[11];
    unroll<10>([&](auto i) { p[i + 1] = sum_and_difference(x[i + 1], x[10 - i]); });
    const Pair<double> x0(x[0], -0.0);  // adding -0.0 changes nothing
    X.re(0) = p[1].first() + p[6].first() + p[3].first() + p[7].first() + p[9].first() + x[0];
    write_line(X, 1, add_to_first(line_11<-1, 1, 6, 3, 7, 9>(p), x[0]));
    write_conjugate(X, 3, line_11<3, 1, 6, 3, 7, 9>(x0, p));
    write_line(X, 5, line_11<-5, 1, 6, 3, 7, 9>(x0, p));

    // The sines of lines 2 and 4 are added in the orders 3, 1, 6, 7, 9 and 7, 1, 6, 3, 9.
    const Pair<double> a = line_11<-2, 3>(p), b = line_11<-2, 6>(p), c = line_11<-4, 7>(p);
    const Pair<double> line2 = line_11<-2, 1>(p) + first_and_second(b, a) + first_and_second(a, b);
    write_line(X, 2, add_to_first(line_11<-2, 7, 9>(line2, p), x[0]));
    const Pair<double> line4 = line_11<-4, 1, 6, 3>(first_and_second(x0, c), p);
    write_line(X, 4, line_11<-4, 9>(add_to_first(line4, c.first()), p));
}

}  // namespace kvtg
