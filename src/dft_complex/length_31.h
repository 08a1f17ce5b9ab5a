#pragma once

#include "dft_complex/convolution.h"
#include "dft_complex/length_30.h"

namespace kvtg {

// A prime length p = 6*q + 1 in single precision: the convolution goes through two forward transforms of 6*q points,
// q x 2 x 3 and 3 x q x 2 without twiddle factors. x_0 enters at line 0 and so reaches every output. `back` does the
// q-point transforms of the way back.
template <Direction D, int p, int g, bool is_aligned, class Back>
KVTG_INLINE void convolution6(Input32<is_aligned> x, Output32<is_aligned> y, Back back) {
    constexpr int q = p / 6;
    const auto order = [](int a, int b, int c) { return powers<p, g>[place6<q>(a, b, c)]; };
    const auto X = lines6<D, q>(x, order);
    const Complex32x2 x0 = x.two(0);
    y.store(x0 + X.first[0], 0);

    Complex32x2 P[3];
    unroll<3>([&](auto c) { P[c] = times_lines<p, g, line6<q>(0, 0, c), line6<q>(0, 1, c), D>(X.first[c]); });
    const auto Y = dft3<D>(x0 + P[0], P[1], P[2]);
    Complex32x4 u[q] = {{Y[0], Y[1]}};
    Complex32x2 v[q] = {Y[2]};
    unroll<q / 2>([&](auto i) __attribute__((always_inline)) {
        constexpr int a = 2 * i + 1, b = a + 1;
        Complex32x4 P[3];
        unroll<3>([&](auto c) {
            P[c] = times_lines<p, g, line6<q>(a, 0, c), line6<q>(a, 1, c), line6<q>(b, 0, c), line6<q>(b, 1, c), D>(
                X.others[i][c]);
        });
        const auto Y = dft3<D>(P[0], P[1], P[2]);
        u[a] = lower(Y[0], Y[1]), u[b] = upper(Y[0], Y[1]);
        v[a] = Y[2].low(), v[b] = Y[2].high();
    });
    const auto U = back(u);
    const auto V = back(v);
    unroll<q>([&](auto a) {
        y.store(sum_and_difference(U[a]), order(a, 0, 0), order(a, 1, 0), order(a, 0, 1), order(a, 1, 1));
        y.store(sum_and_difference(V[a]), order(a, 0, 2), order(a, 1, 2));
    });
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_31(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto back = [](const auto& z) __attribute__((always_inline)) { return dft5<D>(z); };
    convolution6<D, 31, 21>(x, y, back);
}

// Line k of the kernel's spectrum. The even lines make cosine sums; the odd ones make sine sums and come times -i.
template <int k>
inline constexpr ComplexFactor kernel31 = k % 2 ? minus_i_times(Kernel<31, 21>::line(k % 30))
                                                : Kernel<31, 21>::line(k % 30);

// Of the first 30-point transform, 3 x 5 x 2, the lines that are mirror images of others are left out. The even and the
// odd lines go back through 15-point transforms side by side. The inputs come in reversed order: c + i*s is line k.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_31(Input64<is_aligned> x, Output64<is_aligned> y) {
    using V = Complex64x2;
    const auto order = [](int k, int m, int n) { return powers<31, 21>[place6<5>(k, m, n)]; };
    const Complex64 x0 = x[0];
    V sum[5], re[5], im[5];
    unroll<5>([&](auto k) {
        const auto z = [&](int n) { return x.two(order((5 - k) % 5, 0, n), order((5 - k) % 5, 1, n)); };
        const auto [line0, line1] = real_dft3(z(0), z(1), z(2));
        sum[k] = line0, re[k] = line1.re, im[k] = line1.im;
    });
    const auto u = pair_form<Dc::PairsFirst>(sum), v = pair_form<Dc::PairsFirst>(re), w = pair_form<Dc::PairsFirst>(im);

    const V lines_0_15 = sum_and_difference(u.c[0]);
    const Line<V> lines_10_25 = {sum_and_difference(v.c[0]), sum_and_difference(w.c[0])};
    const V base = {x0 - Kernel<31, 21>::mean * lines_0_15.first(), -Kernel<31, 21>::middle * lines_0_15.second()};
    y[0] = x0 + lines_0_15.first();
    const auto p = real_outputs3(base, kernel31<10>, kernel31<25>, lines_10_25);
    std::array<Line<V>, 3> q[3];
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Line<V> a = {u.c[k], u.s[k]}, b = {v.c[k], v.s[k]}, c = {w.c[k], w.s[k]};
        q[k] = dft3<Direction::Forward>(
            times(kernel31<6 * k>, kernel31<6 * k + 15>, sum_and_difference(a)),
            times(kernel31<6 * k + 10>, kernel31<6 * k + 25>, sum_and_difference(plus_i(b, c))),
            times(kernel31<6 * k + 20>, kernel31<6 * k + 35>, sum_and_difference(minus_i(b, c))));
    });

    unroll<3>([&](auto n) {
        const V a = p[n], b = q[1][n].re, c = q[2][n].re;
        auto sums = real_sums5(a, q[1][n], q[2][n]);
        // The forward transform adds up some of the sine sums in another order.
        constexpr bool reordered = D == Direction::Forward && n < 2;
        sums.c[0] = reordered ? first_and_second(a + (b + c), sums.c[0]) : a + (b + c);
        if (reordered && n == 1) sums.c[1] = first_and_second(sums.c[1], C<1, 5> * b + C<2, 5> * c + a);
        const auto X = real_outputs(sums);
        unroll<5>([&](auto k) { store_mirrored<D, 31>(y, 31 - order(k, 0, n), X[k].first(), X[k].second()); });
    });
}

}  // namespace kvtg
