#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 5 x 5: a 5-point transform of every fifth line, twiddle factors, then 5-point transforms across them.
template <class T, class Input, class Output>
void dft_real_inv_25(const Input& X, Output y) {
    constexpr double c1 = C<1, 5>, c_half = C<1, 10>, s1 = S<1, 5>, s2 = S<2, 5>;

    T a[5];
    inverse_5(X.re(0), X.line(5), X.line(10), a);

    // Lines m, m+5, m+10 and the conjugates of 10-m and 5-m.
    const auto every_fifth = [&](int m) {
        const Pair<T> line0 = X.line(m), line1 = X.line(m + 5), line2 = X.line(m + 10);
        const Pair<T> conjugate3 = X.line(10 - m), line4 = conjugate(X.line(5 - m));
        const Pair<T> outer = line1 + line4, inner = line2 + conjugate(conjugate3);
        const Pair<double> outer_difference = line1 - line4, inner_difference = conjugate3 - conjugate(line2);
        const Pair<T> p1 = line0 + c1 * outer - c_half * inner, p2 = line0 - c_half * outer + c1 * inner;
        const Pair<T> q1 = s1 * outer_difference - s2 * conjugate(inner_difference);
        const Pair<T> q2 = s1 * inner_difference + s2 * conjugate(outer_difference);
        return std::array<Pair<T>, 5>{line0 + outer + inner, plus_i(p1, q1), p2 + exchanged(q2), p2 - exchanged(q2),
                                      minus_i(p1, q1)};
    };
    const auto b = every_fifth(1), c = every_fifth(2);

    unroll<5>([&](auto j) {
        last_inverse_5(a[j], twiddled<j, 25>(b[j]), twiddled<2 * j, 25>(c[j]), SteppedOutputs<25, Output>{y, j, 5});
    });
}

}  // namespace
