#pragma once

#include "common/complex.h"
#include "dft_real_fwd/spectrum.h"


namespace kvtg {

// 5 x 5: a 5-point transform of every fifth input, twiddle factors, then 5-point transforms across them. A value is a
// pair [re, im]. Of the first transforms only lines 0, 1 and 2 are needed, the others are conjugates.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_25(const T (&x)[25], Output&& X) {
    constexpr double c1 = C<1, 5>, c2 = -C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;

    T line0[5];
    Pair<T> line1[5], minus_line2[5];  // re - i*im
    unroll<5>([&](auto j) {
        const Pair<T> outer = sum_and_difference(x[j + 5], x[j + 20]), inner = sum_and_difference(x[j + 15], x[j + 10]);
        line0[j] = outer.first() + inner.first() + x[j];
        line1[j] = add_to_first(Factors(c1, -s1) * outer + Factors(-c2, s2) * inner, x[j]);
        minus_line2[j] = add_to_first(Factors(-c2, s2) * outer, x[j]) + Factors(c1, s1) * inner;
    });

    // z * (c - i*s)
    const auto turned = [](Pair<double> z, double c, double s) -> Pair<T> {
        return c * z + Factors(s, -s) * exchanged(z);
    };

    // Lines 0, 5 and 10.
    {
        const T outer = line0[1] + line0[4], inner = line0[2] + line0[3];
        const T outer_difference = line0[1] - line0[4], inner_difference = line0[3] - line0[2];
        X.re(0) = inner + (line0[0] + outer);
        X.re(5) = line0[0] + c1 * outer - c2 * inner;
        X.im(5) = s2 * inner_difference - s1 * outer_difference;
        X.re(10) = line0[0] - c2 * outer + c1 * inner;
        X.minus_im(10) = s1 * inner_difference + s2 * outer_difference;
    }

    const auto write = [&](int k, Pair<T> z) { X.re(k) = z.first(), X.im(k) = z.second(); };
    const auto write_conjugate = [&](int k, Pair<T> z) { X.re(k) = z.first(), X.minus_im(k) = z.second(); };

    // Lines 1, 6, 11 and, as conjugates, 4 and 9.
    {
        Pair<T> z[5] = {line1[0]};
        unroll<4>([&](auto i) { z[i + 1] = turned(line1[i + 1], C<i + 1, 25>, S<i + 1, 25>); });
        const Pair<T> outer = z[1] + z[4], inner = z[3] + z[2];
        const Pair<double> outer_turned = exchanged(z[1] - z[4]), inner_turned = exchanged(z[3] - z[2]);
        write(1, inner + (z[0] + outer));

        const Pair<T> p = z[0] + c1 * outer - c2 * inner;
        const Pair<T> q = Factors(s1, -s1) * outer_turned + Factors(-s2, s2) * inner_turned;
        write(6, p + q);
        write_conjugate(4, p - q);

        const Pair<T> r = z[0] - c2 * outer + c1 * inner, t = s2 * outer_turned + s1 * inner_turned;
        write(11, plus_minus(r, t));
        write_conjugate(9, minus_plus(r, t));
    }

    // Lines 2, 7, 12 and, as conjugates, 3 and 8. The values are re - i*im, and the last one has the opposite sign.
    {
        Pair<T> z[4] = {minus_line2[0]};
        unroll<3>([&](auto i) { z[i + 1] = turned(minus_line2[i + 1], C<2 * i + 2, 25>, -S<2 * i + 2, 25>); });
        const Pair<T> minus_z4 = turned(minus_line2[4], -C<8, 25>, S<8, 25>);
        const Pair<T> outer = first_and_second(z[1], minus_z4) - first_and_second(minus_z4, z[1]), inner = z[3] + z[2];
        const Pair<double> outer_turned = exchanged(z[1] + minus_z4);
        const Pair<double> inner_turned = exchanged(first_and_second(z[3], z[2]) - first_and_second(z[2], z[3]));
        write(2, outer + conjugate(z[0]) + conjugate(inner));

        const Pair<T> p = conjugate(z[0]) + c1 * outer - c2 * conjugate(inner);
        const Pair<T> q = Factors(s1, -s1) * outer_turned + s2 * inner_turned;
        write(7, minus_plus(p, q));
        write_conjugate(3, plus_minus(p, q));

        const Pair<T> r = z[0] - c2 * conjugate(outer) + c1 * inner;
        const Pair<T> t = Factors(-s2, s2) * outer_turned + s1 * inner_turned;
        write_conjugate(12, r + t);
        X.re(8) = r.first() - t.first();
        X.minus_im(8) = t.second() - r.second();
    }
}

}  // namespace kvtg
