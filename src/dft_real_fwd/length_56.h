#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// An 8-point transform, 2 x 4: from the sums and the differences of the values half a length apart.
template <class V>
std::array<V, 8> dft8(const std::array<V, 4>& sum, const std::array<V, 4>& difference) {
    const auto even = dft4(sum[0], sum[1], sum[2], sum[3]);
    const V a = minus_i(difference[0], difference[2]), b = plus_i(difference[0], difference[2]);
    const V u = C<1, 8> * difference[1], v = C<1, 8> * difference[3];  // each rounded on its own
    const V u_turned = plus_i(u, u), v_turned = plus_i(v, v);
    const V c = minus_plus(exchanged(u_turned), v_turned), d = minus_plus(u_turned, exchanged(v_turned));
    return {even[0], plus_minus(a, c), even[1], b - d, even[2], minus_plus(a, c), even[3], b + d};
}

// 8 x 7 without twiddle factors: the 7-point transforms first, side by side.
template <class T, class Output>
void dft_real_fwd_56(const RealInput<T, 56>& x, Output& X) {
    using V = Four<T>;
    V z[2][7];  // transforms 0 to 3, and 4 to 7
    unroll<14>([&](auto i) {
        constexpr int half = i / 7, m = i % 7;
        const auto y = [&](int r) { return x[(28 * half + 7 * r + 8 * m) % 56]; };
        z[half][m] = {y(0), y(1), y(2), y(3)};
    });
    const RealDft7<V> y(Mirrored<7, V>{z[0]}), w(Mirrored<7, V>{z[1]});

    // Lines 1 and 2 of the 7-point transforms; line 2 is the conjugate of line 5.
    {
        const auto lines = dft8(transposed(y.re1 + w.re1, y.im1 + w.im1, y.re5 + w.re5, -(y.im5 + w.im5)),
                                transposed(y.re1 - w.re1, y.im1 - w.im1, y.re5 - w.re5, w.im5 - y.im5));
        write_line(X, 8, lines[0].low());
        write_line(X, 16, lines[0].high());
        unroll<7>([&](auto i) {
            write_two_lines<56>(X, split_index<8, 7>(i + 1, 1), split_index<8, 7>(i + 1, 2), lines[i + 1]);
        });
    }

    // Line 3, and line 0 with real values.
    const V zero(T(0), T(0), T(0), T(0));
    const auto lines = dft8(transposed(y.re3 + w.re3, y.im3 + w.im3, y.line0 + w.line0, zero),
                            transposed(y.re3 - w.re3, y.im3 - w.im3, y.line0 - w.line0, zero));
    X.re(0) = lines[0].high().first();
    X.re(28) = lines[4].high().first();
    unroll<8>([&](auto r) {
        constexpr int n = split_index<8, 7>(r, 3);
        if constexpr (r < 5) write_any_line<56>(X, n, lines[r].low());
        else write_two_lines<56>(X, n, split_index<8, 7>(r, 0), lines[r]);
    });
}

}  // namespace
