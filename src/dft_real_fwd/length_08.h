#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// The sums of the inputs half a length apart give the even lines, their differences the odd ones. Neighbouring inputs
// are in pairs: a longer transform may have them in registers already.
template <class T, class Output>
void dft_real_fwd_8(const Pair<T> (&x)[4], Output& X) {
    const Pair<T> p01 = x[0] + x[2], p23 = x[1] + x[3], even_odd = p01 + p23;
    X.re(0) = even_odd.first() + even_odd.second();
    write_conjugate(X, 2, p01 - p23);
    X.re(4) = even_odd.first() - even_odd.second();

    const Pair<T> q01 = x[0] - x[2], q23 = x[1] - x[3], q02 = firsts(q01, q23);
    const Pair<T> turned = difference_and_sum(Pair<T>(C<1, 8> * seconds(q01, q23)));
    write_conjugate(X, 1, q02 + turned);
    write_conjugate(X, 3, minus_plus(conjugate(q02), turned));
}

template <class T, class Output>
void dft_real_fwd_8(const RealInput<T, 8>& x, Output& X) {
    dft_real_fwd_8({x.pair(0), x.pair(2), x.pair(4), x.pair(6)}, X);
}

}  // namespace
