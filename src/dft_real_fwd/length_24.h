#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 8 x 3 without twiddle factors: the 3-point transforms first, the pairs 0 and 1, 2 and 3, 4 and 5, 6 and 7 at once.
template <class T, class Output>
void dft_real_fwd_24(const RealInput<T, 24>& x, Output& X) {
    Pair<T> y0[4];
    Complex<Pair<T>> y2[4];
    unroll<4>([&](auto g) {
        // Input t of transform m is 3 * m + 8 * t, modulo 24; pair g holds m = 2 * g and 2 * g +
        // 1.
        const auto z = [&](int t) { return x.pair(6 * g + 8 * t, 6 * g + 8 * t + 3); };
        const auto y = real_dft3(z(0), z(1), z(2));
        y0[g] = y.y0, y2[g] = y.y2;
    });

    // Every third line.
    {
        const Pair<T> p01 = y0[0] + y0[2], p23 = y0[1] + y0[3], q01 = y0[0] - y0[2], q23 = y0[1] - y0[3];
        const Pair<T> sum = p01 + p23;
        X.re(0) = sum.first() + sum.second();
        write_line(X, 6, p01 - p23);
        X.re(12) = sum.first() - sum.second();

        const T u = C<1, 8> * q01.second(), v = C<1, 8> * q23.second();  // each rounded on its own
        write_line(X, 3, Pair<T>(q01.first() + (v - u), q23.first() - (v + u)));
        write_conjugate(X, 9, Pair<T>(q01.first() - (v - u), q23.first() + (v + u)));
    }

    // The others.
    {
        const auto [line8, line2, line20, line14] = dft4(y2[0] + y2[2], y2[1] + y2[3]);
        write_line(X, 8, line8);
        write_line(X, 2, line2);
        write_conjugate(X, 4, line20);
        write_conjugate(X, 10, line14);

        const Complex<Pair<T>> q01 = y2[0] - y2[2], q23 = y2[1] - y2[3];
        const Pair<T> u = C<1, 8> * second_value(q01), v = C<1, 8> * second_value(q23);  // each rounded on its own
        const Pair<T> plus = plus_i(first_value(q01), first_value(q23)),
                      minus = minus_i(first_value(q01), first_value(q23));
        // An eighth root of unity has parts of equal size, so once scaled by C<1, 8> a value is
        // turned by adding and subtracting its own two parts.
        const Pair<T> u_turned = difference_and_sum(exchanged(u)), v_turned = difference_and_sum(exchanged(v));
        const Pair<T> s = plus_minus(firsts(u_turned, v_turned), seconds(v_turned, u_turned));
        const Pair<T> t = plus_minus(exchanged(u_turned), v_turned);
        write_line(X, 11, plus + s);
        write_conjugate(X, 1, plus - s);
        write_conjugate(X, 7, minus + t);
        write_line(X, 5, minus - t);
    }
}

}  // namespace
