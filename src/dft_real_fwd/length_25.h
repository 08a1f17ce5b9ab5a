#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 5 x 5: a 5-point transform of every fifth input, twiddle factors, then 5-point transforms across them. A value is a
// pair [re, im]. Of the first transforms only lines 0, 1 and 3 are needed, the others are conjugates.
template <class T, class Output>
void dft_real_fwd_25(const RealInput<T, 25>& x, Output& X) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;

    T line0[5];
    Pair<T> line1[5], line3[5];
    unroll<5>([&](auto j) {
        const RealDft5Pairs<T> z({x[j], x[j + 5], x[j + 10], x[j + 15], x[j + 20]});
        line0[j] = z.line0, line1[j] = z.line1, line3[j] = z.line3;
    });

    write_across_line0<25>(X, line0);

    // Lines 1, 6, 11 and, as conjugates, 4 and 9.
    {
        Pair<T> z[5] = {line1[0]};
        unroll<4>([&](auto i) { z[i + 1] = root<i + 1, 25> * line1[i + 1]; });
        const Pair<T> outer = z[1] + z[4], inner = z[3] + z[2];
        const Pair<double> outer_turned = exchanged(z[1] - z[4]), inner_turned = exchanged(z[3] - z[2]);
        write_line(X, 1, inner + (z[0] + outer));

        const Pair<T> p = z[0] + c1 * outer + c2 * inner;
        const Pair<T> q = Factors(s1, -s1) * outer_turned + Factors(-s2, s2) * inner_turned;
        write_line(X, 6, p + q);
        write_conjugate(X, 4, p - q);

        const Pair<T> r = z[0] + c2 * outer + c1 * inner, t = s2 * outer_turned + s1 * inner_turned;
        write_line(X, 11, plus_minus(r, t));
        write_conjugate(X, 9, minus_plus(r, t));
    }

    // Lines 2, 7, 12 and, as conjugates, 3 and 8. The values are conjugates, and the last one is formed negated.
    {
        Pair<T> z[4] = {line3[0]};
        unroll<3>([&](auto i) { z[i + 1] = root<-2 * i - 2, 25> * line3[i + 1]; });
        const Pair<T> minus_z4 = -root<-8, 25> * line3[4];
        const Pair<T> outer = conjugate_difference(z[1], minus_z4), inner = z[3] + z[2];
        const Pair<double> outer_turned = exchanged(z[1] + minus_z4);
        const Pair<double> inner_turned = exchanged(conjugate_difference(z[3], z[2]));
        write_line(X, 2, outer + conjugate(z[0]) + conjugate(inner));

        const Pair<T> p = conjugate(z[0]) + c1 * outer + c2 * conjugate(inner);
        const Pair<T> q = Factors(s1, -s1) * outer_turned + s2 * inner_turned;
        write_line(X, 7, minus_plus(p, q));
        write_conjugate(X, 3, plus_minus(p, q));

        const Pair<T> r = z[0] + c2 * conjugate(outer) + c1 * inner;
        const Pair<T> t = Factors(-s2, s2) * outer_turned + s1 * inner_turned;
        write_conjugate(X, 12, r + t);
        write_conjugate(X, 8, conjugate_difference(r, t));
    }
}

}  // namespace
