#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 9 x 5 without twiddle factors: the 5-point transforms first, then 9-point transforms across them, 3 x 3 within. The
// 3-point ones are inverse transforms: those are forward ones with the lines 1 and 2 exchanged.
template <class T, class Output>
void dft_real_fwd_45(const RealInput<T, 45>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;

    // The 5-point transforms n and m side by side. Lines 4 and 3 stand for their conjugates, too.
    const auto dft5 = [&](int n, int m) {
        const auto z = [&](int i) { return P(x[(5 * n + 9 * i) % 45], x[(5 * m + 9 * i) % 45]); };
        const V p[] = {{}, sum_and_difference(z(1), z(4)), sum_and_difference(z(2), z(3))};
        struct {
            P line0;
            V line4, line3;
        } y = {(p[1] + p[2]).first() + z(0), line_sums<1, 5, 1, 2, 0>(z(0), p), line_sums<2, 5, 0, 1, 2>(z(0), p)};
        return y;
    };
    const auto y01 = dft5(0, 1), y34 = dft5(3, 4), y67 = dft5(6, 7), y25 = dft5(2, 5), y8 = dft5(8, 8);

    // The 9-point transform of real values.
    {
        const auto [sum01, z01] = real_dft3(y01.line0, y34.line0, y67.line0);
        const P p = sum_and_difference(y25.line0.second(), y8.line0.first()), z2 = line2_of_3(y25.line0.first(), p);
        const P sum12 = sum_and_difference(sum01.second(), y25.line0.first() + p.first());
        X.re(0) = sum01.first() + sum12.first();
        write_line(X, 15, line2_of_3(sum01.first(), sum12));
        const auto lines = dft3<Direction::Inverse>(first_value(z01), root<5, 9> * second_value(z01), root<1, 9> * z2);
        unroll<3>([&](auto l) { write_any_line<45>(X, 5 + 15 * l, lines[l]); });
    }

    // Those of complex values, side by side.
    const auto a = dft3<Direction::Inverse>(y01.line4, y34.line4, y67.line4);
    const auto b = dft3<Direction::Inverse>(y01.line3, y34.line3, y67.line3);
    const auto c =
        dft3<Direction::Inverse>(lows(y25.line4, y25.line3), highs(y25.line4, y25.line3), lows(y8.line4, y8.line3));
    unroll<3>([&](auto k) {
        V z1 = highs(a[k], b[k]), z2 = c[k];
        if (k != 0) z1 = root<5 * k, 9> * z1, z2 = root<10 * k, 9> * z2;
        const auto lines = dft3<Direction::Inverse>(lows(a[k], b[k]), z1, z2);
        unroll<3>([&](auto l) {
            constexpr int n = 5 * k + 15 * l;
            write_two_lines<45>(X, (n + 9) % 45, (n + 18) % 45, lines[l]);
        });
    });
}

}  // namespace
