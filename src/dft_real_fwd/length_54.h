#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 27 without twiddle factors: the 27-point transforms first, that of the differences, which gives the odd lines,
// and that of the sums side by side. They are 3 x 9, and 3 x 3 within.
template <class T, class Output>
void dft_real_fwd_54(const RealInput<T, 54>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;

    // The 3-point transforms of every ninth value. Line 1 is the conjugate of line 2.
    P line0[9];
    V line2[9];  // [re, im, re, im]
    const auto z = [&](int n) { return difference_and_sum(x[2 * n % 54], x[(2 * n + 27) % 54]); };
    unroll<4>([&](auto i) {
        constexpr int n = 2 * i, m = n + 1;
        const auto y = real_dft3(V(z(n), z(m)), V(z(n + 9), z(m + 9)), V(z(n + 18), z(m + 18)));
        line0[n] = y.y0.low(), line0[m] = y.y0.high();
        line2[n] = interleaved(y.y2.re.low(), y.y2.im.low()), line2[m] = interleaved(y.y2.re.high(), y.y2.im.high());
    });
    const auto last = real_dft3(z(8), z(17), z(26));
    line0[8] = last.y0, line2[8] = interleaved(last.y2.re, last.y2.im);

    // The 9-point transforms across them: those of line 0, with real values, give every third line of the 27.
    P sum[3];
    V third[3];
    unroll<3>([&](auto n) {
        const auto y = real_dft3(line0[n], line0[n + 3], line0[n + 6]);
        sum[n] = y.y0, third[n] = interleaved(y.y2.re, y.y2.im);
    });
    const auto dft3_twiddled = [](V a, V b, V c, ComplexFactor w1, ComplexFactor w2) {
        return dft3(a, w1 * b, w2 * c);
    };
    std::array<V, 3> y[3];
    unroll<3>([&](auto n) { y[n] = dft3_twiddled(line2[n], line2[n + 3], line2[n + 6], root<2, 9>, root<4, 9>); });

    const auto write = [&](int n, V lines) {
        write_two_lines<54>(X, split_index<2, 27>(1, n), split_index<2, 27>(0, n), lines);
    };
    {
        const P sum12 = sum[1] + sum[2], line0 = sum[0] + sum12;
        X.re(0) = line0.second();
        X.re(27) = line0.first();
        const Complex<Pair<double>> line18(sum[0] - 0.5 * sum12, S<1, 3> * (sum[1] - sum[2]));
        write_conjugate(X, 9, first_value(line18));
        write_line(X, 18, second_value(line18));
        const auto lines = dft3_twiddled(third[0], third[1], third[2], root<2, 9>, root<4, 9>);
        unroll<3>([&](auto j) { write(6 + 9 * j, lines[j]); });
    }
    unroll<3>([&](auto k) {
        constexpr int n = k == 1 ? -4 : 2 + 3 * k;
        const auto lines = dft3_twiddled(y[0][k], y[1][k], y[2][k], root<n, 27>, root<2 * n, 27>);
        unroll<3>([&](auto j) { write((n + 27 + 9 * j) % 27, lines[j]); });
    });
}

}  // namespace
