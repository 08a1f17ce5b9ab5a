#pragma once

#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// The sums of the inputs half a length apart give the even lines, their differences the odd ones. Neighbouring inputs
// are in pairs.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_8(Pair<T> x01, Pair<T> x23, Pair<T> x45, Pair<T> x67, Output&& X) {
    const Pair<T> p01 = x01 + x45, p23 = x23 + x67, even_odd = p01 + p23;
    X.re(0) = even_odd.first() + even_odd.second();
    write_conjugate(X, 2, p01 - p23);
    X.re(4) = even_odd.first() - even_odd.second();

    const Pair<T> q01 = x01 - x45, q23 = x23 - x67, q02 = firsts(q01, q23);
    const Pair<T> turned = difference_and_sum(Pair<T>(C<1, 8> * seconds(q01, q23)));
    write_conjugate(X, 1, q02 + turned);
    write_conjugate(X, 3, minus_plus(conjugate(q02), turned));
}

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_8(const T (&x)[8], Output&& X) {
    dft_real_fwd_8(Pair(x[0], x[1]), Pair(x[2], x[3]), Pair(x[4], x[5]), Pair(x[6], x[7]), X);
}

}  // namespace kvtg
