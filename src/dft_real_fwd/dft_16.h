// The 16-point transform, for 17 points as well.
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// The sums of the inputs half a length apart give the even lines, their differences the odd ones. Neighbouring inputs
// are in pairs.
template <class T, class Output>
void dft_real_fwd_16(const Pair<T> (&x)[8], Output& X) {
    constexpr double c = C<1, 16>, s = S<1, 16>;
    Pair<T> p[4], q[4];
    unroll<4>([&](auto j) { p[j] = x[j] + x[j + 4], q[j] = x[j] - x[j + 4]; });

    EvenLines<Output> even{X};
    dft_real_fwd_8(p, even);

    // (q_j + i*q_(j+4)) * exp(2*pi*i*j/16) for j = 2, 1 and 3.
    const Pair<T> q04 = firsts(q[0], q[2]), q26 = C<1, 8> * firsts(q[1], q[3]), t2 = difference_and_sum(q26);
    const Pair<T> q13 = seconds(q[0], q[1]), q57 = seconds(q[2], q[3]);
    const Pair<T> re13 = Factors(c, s) * q13 - Factors(s, c) * q57, im13 = Factors(s, c) * q13 + Factors(c, s) * q57;
    const Pair<T> t1 = firsts(re13, im13), t3 = seconds(re13, im13), t = t1 + t3;
    write_conjugate(X, 1, q04 + t2 + t);
    write_conjugate(X, 7, minus_plus(conjugate(q04 + t2), t));

    const Pair<T> z = minus_plus(conjugate(q04), t2);
    const Pair<T> turned = exchanged(conjugate_difference(t1, t3));
    write_conjugate(X, 3, minus_plus(z, turned));
    write_line(X, 5, plus_minus(z, turned));
}

}  // namespace
