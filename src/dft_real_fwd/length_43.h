#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/dft_21.h"

namespace {

// Lines 1 to 42 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 1/19, 2 x 21: the sums of
// the inputs n and 43 - n give the real parts, their differences the imaginary parts, side by side. RealDft21 gives
// conjugates, as if the inputs came in the opposite order: so the kernel is that of 19.
template <class T, class Output>
void dft_real_fwd_43(const RealInput<T, 43>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;
    P z[21];
    unroll<21>([&](auto q) {
        constexpr int n = powers<43, 9>[q];
        z[q] = sum_and_difference(x[n], x[43 - n]);
    });
    constexpr bool alone_first = true;
    const RealDft21<T> y(z, alone_first);
    X.re(0) = y.line0.first() + x[0];

    // The kernel's even lines meet those of the sums, its odd ones times -i those of the differences.
    constexpr auto cosine = [](int n) { return Kernel<43, 19>::line(2 * n); };
    constexpr auto sine = [](int n) { return Kernel<43, 19>::sum_line(2 * n + 21); };

    // Back: the 3-point transforms, first that of real values.
    constexpr ComplexFactor c7 = cosine(7), s7 = sine(7);
    constexpr double h = S<1, 3>;
    const P start = add_to_first(Factors(-1.0 / 42, Kernel<43, 19>::middle) * y.line0, x[0]);
    const P p = Factors(c7.re, s7.re) * y.line7.re - Factors(c7.im, s7.im) * y.line7.im, m = minus_half(start, p);
    const P turned = Factors(h * c7.im, h * s7.im) * y.line7.re + Factors(h * c7.re, h * s7.re) * y.line7.im;
    const P line0[3] = {start + p, m + turned, m - turned};
    V lines[3][4];
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        V z[3];
        unroll<3>([&](auto j) {
            constexpr int n = split_index<3, 7>(j, k);
            constexpr ComplexFactor c = cosine(n), s = sine(n);
            z[j] = times(c, s, y.line[n]);
        });
        const auto back = dft3(z[0], z[1], z[2]);
        unroll<3>([&](auto m) { lines[m][k] = back[m]; });
    });

    // Then the 7-point transforms. Some of their sums take the lines in an order of their own.
    const auto write = [&](int q, int r, V cosine_sine) {
        const V lines = interleaved(sum_and_difference(cosine_sine));
        write_two_lines<43>(X, powers<43, 24>[q % 21], powers<43, 24>[r % 21], lines);
    };
    const auto back = [&](int m, V line2, V line3) {
        const V* z = lines[m];
        write_any_line<43>(X, powers<43, 24>[7 * m], line0[m] + z[1].first() + z[2].first() + z[3].first());
        write(7 * m + 3, 7 * m + 18, line_sums<1, 7, 0, 1, 2, 3>(line0[m], z));
        write(7 * m + 6, 7 * m + 15, line2);
        write(7 * m + 9, 7 * m + 12, line3);
    };
    back(0, line_sums<2, 7, Terms{0, 0}, Terms{1, 1, 3, 1}, Terms{2, 3, 1, 3}, Terms{3, 2, 2, 2}>(line0[0], lines[0]),
         line_sums<3, 7, Terms{0, 0}, Terms{1, 1, 2, 1}, Terms{2, 2, 1, 2}, Terms{3, 3, 3, 3}>(line0[0], lines[0]));
    back(1, line_sums<2, 7, Terms{0, 0}, Terms{1, 1, 1, 1}, Terms{2, 3, 2, 2}, Terms{3, 2, 3, 3}>(line0[1], lines[1]),
         line_sums<3, 7, 0, 1, 2, 3>(line0[1], lines[1]));
    back(2, line_sums<2, 7, Terms{0, 0}, Terms{1, 1}, Terms{2, 3}, Terms{3, 2}>(line0[2], lines[2]),
         line_sums<3, 7, 0, 1, 2, 3>(line0[2], lines[2]));
}

}  // namespace
