#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// Line k, which is 1, 3, 5 or 6, from x_0 and the pairs [x_n + x_(7-n), x_n - x_(7-n)]. The sums of lines 3 and 5 have
// orders of their own.
template <int k, class T>
Pair<double> line_of_7(T x0, const Pair<T> (&p)[7]) {
    if constexpr (k == 3) {
        const Pair<double> last = CS<2, 7>() * p[4], x0_last = first_and_second(Pair<double>(x0, x0), last);
        return add_to_first(CS<-3, 7>() * p[1] + x0_last + CS<-1, 7>() * p[5], last.first());
    } else if constexpr (k == 5) return add_to_first(CS<2, 7>() * p[1], x0) + CS<3, 7>() * p[5] + CS<1, 7>() * p[4];
    else return add_to_first(CS<-k, 7>() * p[1] + CS<2 * k, 7>() * p[5] + CS<3 * k, 7>() * p[4], x0);
}
template <class T>
T line0_of_7(T x0, const Pair<T> (&p)[7]) {
    return x0 + (p[1].first() + p[5].first() + p[4].first());
}

template <class T, class Output>
void dft_real_fwd_7(const RealInput<T, 7>& x, Output& X) {
    Pair<T> p[7];
    unroll<6>([&](auto i) { p[i + 1] = sum_and_difference(x[i + 1], x[6 - i]); });
    X.re(0) = line0_of_7(x[0], p);
    write_line(X, 1, line_of_7<1>(x[0], p));
    write_conjugate(X, 2, line_of_7<5>(x[0], p));
    write_line(X, 3, line_of_7<3>(x[0], p));
}

}  // namespace
