#pragma once

#include "dft_real_fwd/dft_15.h"

namespace {

template <class T, class Output>
void dft_real_fwd_60(const RealInput<T, 60>& x, Output& X) {
    using V = Four<T>;
    const RealDft15<V> y([&](int m) {
        return x.four(split_index<4, 15>(0, m), split_index<4, 15>(1, m), split_index<4, 15>(2, m),
                      split_index<4, 15>(3, m));
    });

    // Two 4-point transforms at once, from the line that leaves 0 modulo 4 downwards.
    const auto across = [](Complex<V> a, Complex<V> b) {
        const auto [z0, z1, z2, z3] = transposed(a.re, a.im, b.re, b.im);
        return dft4(z0, z1, z2, z3);
    };
    const auto write = [&](int j, int k, const std::array<V, 4>& lines) {
        unroll<4>([&](auto r) {
            // Input (r, m) is number 45r + 16m, and 45/60 is -1/4 of a turn, so the 4-point
            // outputs come in reverse: r = 1 reads lines[3].
            write_two_lines<60>(X, split_index<4, 15>(r, j), split_index<4, 15>(r, k), lines[(4 - r) % 4]);
        });
    };
    write(5, 8, across(y.line5, y.line8));
    write(13, 1, across(y.line13, y.line1));
    write(4, 12, across(conjugate(y.line11), y.line12));

    const auto lines = across(Complex<V>(y.line0, V(T(0), T(0), T(0), T(0))), y.line9);
    X.re(0) = lines[0].low().first();
    X.re(30) = lines[2].low().first();
    write_line(X, 24, lines[0].high());
    write_two_lines<60>(X, 15, 39, lines[1]);
    write_any_line<60>(X, 54, lines[2].high());
    write_line(X, 9, lines[3].high());
}

}  // namespace
