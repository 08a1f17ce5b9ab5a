#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 7 x 7: a 7-point transform of every seventh input, twiddle factors, then 7-point transforms across them. Of the first
// transforms only lines 0, 1, 3 and 5 are needed, the others are conjugates. Some sums have an order of their own,
// others in the Hartley transform.
template <class T, class Output>
void dft_real_fwd_49(const RealInput<T, 49>& x, Output& X) {
    using V = Four<T>;
    constexpr bool hartley = Output::hartley;

    // The first transforms side by side: 0 to 3, and 4 to 6.
    V a[7], b[7];
    unroll<7>([&](auto m) { a[m] = x.four(7 * m), b[m] = {x.pair(7 * m + 4), Pair<T>(x[7 * m + 6], 0)}; });
    const RealDft7<V, hartley> y(Mirrored<7, V>{a}), z(Mirrored<7, V>{b});

    // Line k times the twiddle factors. The first transform has none.
    const auto twiddled = [&](V y_re, V y_im, V z_re, V z_im, auto k) {
        const Complex<V> a = times(root<0, 49>, root<k, 49>, root<2 * k, 49>, root<3 * k, 49>, Complex<V>(y_re, y_im));
        const Complex<V> b =
            times(root<4 * k, 49>, root<5 * k, 49>, root<6 * k, 49>, root<0, 49>, Complex<V>(z_re, z_im));
        return std::array{diagonal(y_re, a.re, a.re, a.re), diagonal(y_im, a.im, a.im, a.im), b.re, b.im};
    };
    const auto [y1_re, y1_im, z1_re, z1_im] = twiddled(y.re1, y.im1, z.re1, z.im1, std::integral_constant<int, 1>());
    const auto [y3_re, y3_im, z3_re, z3_im] = twiddled(y.re3, y.im3, z.re3, z.im3, std::integral_constant<int, 3>());
    const auto [y5_re, y5_im, z5_re, z5_im] = twiddled(y.re5, y.im5, z.re5, z.im5, std::integral_constant<int, -2>());

    // The second transforms, two side by side.
    const auto across = [](const std::array<V, 4>& a, const std::array<V, 4>& b) {
        return Mirrored<7, V>({a[0], a[1], a[2], a[3], b[0], b[1], b[2]});
    };
    constexpr std::array<Terms, 3> order =
        hartley ? std::array{Terms{1, 3}, Terms{2, 1}, Terms{3, 2}} : std::array{Terms{3, 1}, Terms{1, 2}, Terms{2, 3}};

    // Lines 1 and 5, which stands for -2. One of the cosine sums has an order of its own.
    {
        const auto m = across(transposed(y1_re, y1_im, y5_re, y5_im), transposed(z1_re, z1_im, z5_re, z5_im));
        const auto write = [&](auto t, V cosine, V sine) {
            write_two_lines<49>(X, 1 + 7 * t, (47 + 7 * t) % 49, minus_i(cosine, sine));
            write_two_lines<49>(X, 50 - 7 * t, 47 - 7 * t, plus_i(cosine, sine));
        };
        write_two_lines<49>(X, 1, 47, total<0, 1, 2, 3>(m));
        constexpr int n = hartley ? 1 : 2;
        write(1, cosines<1, Terms{0, 0}, Terms{1, 1, 1, n}, Terms{2, 2, 2, 3 - n}, Terms{3, 3}>(m),
              sines<1, 1, 2, 3>(m));
        write(2, cosines<2, 0, 1, 2, 3>(m), sines<2, 1, 2, 3>(m));
        write(3, cosines<3, 0, 1, 2, 3>(m), sines<3, order[0], order[1], order[2]>(m));
    }

    // Line 3 and the real line 0.
    {
        const auto m = across(transposed(y3_re, y3_im, y.line0, y.line0), transposed(z3_re, z3_im, z.line0, z.line0));
        const auto write = [&](auto t, InDouble<V> cosine, InDouble<V> sine) {
            write_any_line<49>(X, 3 + 7 * t, minus_i(V(cosine).low(), V(sine).low()));
            write_any_line<49>(X, 52 - 7 * t, plus_i(V(cosine).low(), V(sine).low()));
            write_conjugate(X, 7 * t, firsts(cosine.high(), sine.high()));
        };
        const V sum = total<0, 1, 2, 3>(m);
        X.re(0) = sum.high().first();
        write_line(X, 3, sum.low());
        write(1, cosines<1, 0, 1, 2, 3>(m), sines<1, 1, 2, 3>(m));
        write(2, cosines<2, 0, 1, 2, 3>(m), sines<2, 1, 2, 3>(m));
        write(3, cosines<3, 0, 1, 2, 3>(m), sines<3, order[0], order[1], order[2]>(m));
    }
}

}  // namespace
