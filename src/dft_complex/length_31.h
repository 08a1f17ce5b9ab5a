#pragma once

#include "dft_complex/convolution.h"
#include "dft_complex/length_05.h"
#include "dft_complex/length_30.h"

namespace kvtg {


// The convolution goes through two forward 30-point transforms, 5 x 2 x 3 and 3 x 5 x 2 without twiddle factors. x_0
// enters at line 0 and so reaches every output.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_31(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto order = [](int a, int b, int c) { return powers<31, 21>[at30(a, b, c)]; };
    const Complex32x2 x0 = x.two(0);
    Complex32x4 u[5];
    Complex32x2 v[5];
    unroll<5>([&](auto n) {
        u[n] = x.four(order(n, 0, 0), order(n, 1, 0), order(n, 0, 1), order(n, 1, 1));
        v[n] = x.two(order(n, 0, 2), order(n, 1, 2));
    });
    const auto U = dft5<D>(u);
    const auto V = dft5<D>(v);
    unroll<5>([&](auto k) {
        const auto X = dft3<D>(sum_and_difference(U[k].low()), sum_and_difference(U[k].high()), sum_and_difference(V[k]));
        Complex32x2 P[3];
        unroll<3>([&](auto m) { P[m] = times_lines<31, 21, at30(k, 0, m), at30(k, 1, m), D>(X[m]); });
        if (k == 0) P[0] = x0 + P[0], y.store(x0 + X[0], 0);
        const auto Y = dft3<D>(P[0], P[1], P[2]);
        u[k] = {Y[0], Y[1]};
        v[k] = Y[2];
    });
    const auto A = dft5<D>(u);
    const auto B = dft5<D>(v);
    unroll<5>([&](auto k) {
        y.store(sum_and_difference(A[k].low()), order(k, 0, 0), order(k, 1, 0));
        y.store(sum_and_difference(A[k].high()), order(k, 0, 1), order(k, 1, 1));
        y.store(sum_and_difference(B[k]), order(k, 0, 2), order(k, 1, 2));
    });
}

// Line k of the kernel's spectrum; the odd lines make sine sums and are turned by -i.
template <int k>
inline constexpr ComplexFactor kernel31 = k % 2 ? minus_i_times(Kernel<31, 21>::line(k)) : Kernel<31, 21>::line(k);

// The real parts of the inputs and the imaginary ones are two real sequences. Their 30-point transforms, 3 x 5 x 2, leave
// out the lines that are mirror images of others. The even lines, which make cosine sums, and the odd ones, which make
// sine sums, go back through 15-point transforms side by side.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_31(Input64<is_aligned> x, Output64<is_aligned> y) {
    using V = Complex64x2;
    const auto order = [](int a, int b, int c) { return powers<31, 21>[at30(a, b, c)]; };
    const Complex64 x0 = x[0];
    V dc[5], re[5], im[5];
    unroll<5>([&](auto n) {
        const auto z = [&](int m) { return x.two(order((5 - n) % 5, 0, m), order((5 - n) % 5, 1, m)); };
        const auto [sum, line] = real_dft3(z(0), z(1), z(2));
        dc[n] = sum, re[n] = line.re, im[n] = line.im;
    });
    const auto A = pair_form<Dc::PairsFirst>(dc);
    const auto B = pair_form<Dc::PairsFirst>(re), C = pair_form<Dc::PairsFirst>(im);

    const auto both = [](Line<V> a) { return Line<V>{sum_and_difference(a.re), sum_and_difference(a.im)}; };
    const V lines_0_15 = sum_and_difference(A.c[0]);
    const V base = {x0 - 1.0 / 30 * lines_0_15.first(), -Kernel<31, 21>::middle * lines_0_15.second()};
    y[0] = x0 + lines_0_15.first();

    constexpr double h = S<1, 3>;
    const auto lines_10_25 = both({B.c[0], C.c[0]});
    const auto P = real_outputs3(base, times(kernel31<10>, kernel31<25>, lines_10_25).re,
                                 times(h * kernel31<10>, h * kernel31<25>, lines_10_25).im);
    std::array<Line<V>, 3> Q[2];
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Line<V> a = {A.c[k], A.s[k]}, b = {B.c[k], B.s[k]}, c = {C.c[k], C.s[k]};
        Q[i] = dft3<Direction::Forward>(times(kernel31<6 * k>, kernel31<6 * k + 15>, both(a)),
                                        times(kernel31<6 * k + 10>, kernel31<(6 * k + 25) % 30>, both(plus_i(b, c))),
                                        times(kernel31<(6 * k + 20) % 30>, kernel31<6 * k + 5>, both(minus_i(b, c))));
    });

    unroll<3>([&](auto m) {
        auto sums = real_sums5(P[m], Q[0][m], Q[1][m]);
        const V p = Q[0][m].re, q = Q[1][m].re, dc = P[m] + (p + q);
        // The forward transform adds up some of its sine sums in another order.
        constexpr bool reordered = D == Direction::Forward && m < 2;
        sums.c[0] = reordered ? first_and_second(dc, sums.c[0]) : dc;
        if (reordered && m == 1) sums.c[1] = first_and_second(sums.c[1], kvtg::C<1, 5> * p + kvtg::C<2, 5> * q + P[m]);
        const auto X = real_outputs(sums);
        unroll<5>([&](auto n) { store_mirrored<D, 31>(y, 31 - order(n, 0, m), X[n].first(), X[n].second()); });
    });
}

}  // namespace kvtg
