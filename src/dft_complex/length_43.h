#pragma once

#include "dft_complex/split_6.h"

namespace {

// The 7-point transforms of the way back add up in another order than those of the way there.
template <class V>
SumForm<7, V> sum_form7_of_43(const Mirrored<7, V>& z) {
    return {
        .c = {total<2, 3, 1, 0>(z), cosines<1, 0, 1, 3, 2>(z), cosines<2, 0, 1, 3, 2>(z), cosines<3, 0, 1, 3, 2>(z)},
        .s = {V(), sines<1, 2, 3, 1>(z), sines<2, 1, 3, 2>(z), sines<3, 1, 3, 2>(z)}};
}

template <Direction D>
void dft_complex_43(Input32 x, Output32 y) {
    const auto back = [](const auto& z) { return outputs<D>(sum_form7_of_43(Mirrored(z))); };
    convolution6<D, 43, 3>(x, y, back);
}

template <int k>
inline constexpr ComplexFactor sum_kernel43 = Kernel<43, 3>::sum_line(k);

// The first transform, 2 x 7 x 3 without twiddle factors, leaves out the lines that are mirror images of others. The
// way back takes the even lines through 7 x 3 without twiddle factors and the odd ones through 3 x 7 with them.
template <Direction D>
void dft_complex_43(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr Direction forward = Direction::Forward;
    constexpr double h = S<1, 3>;
    const auto order = [](int a, int b, int c) { return powers<43, 3>[place6<7>(a, b, c)]; };
    const Complex64 x0 = x[0];
    const auto columns = columns6<7>(x, order);

    // Times the kernel. An even and an odd line stand side by side: (a, 0, c) and (a, 1, c).
    const auto [lines_0_21, lines_28_7] = spectrum3(columns.c[0][0], columns.c[0][1], columns.c[0][2]);
    const Complex64 line0 = x0 - Kernel<43, 3>::mean * lines_0_21.low();
    const Complex64 line21 = Kernel<43, 3>::middle * lines_0_21.high();
    y[0] = x0 + lines_0_21.low();
    const auto line28 = sum_kernel43<28> * Line<Complex64>{lines_28_7.re.low(), lines_28_7.im.low()};
    const Line<Complex64> line7 = {lines_28_7.re.high(), lines_28_7.im.high()};  // still without its factor
    PackedLine even[4][3], odd[4][3];
    unroll<3>([&](auto i) {
        constexpr int a = i + 1;
        const auto column = [&](int n) { return Line<V>{columns.c[a][n], columns.s[a][n]}; };
        const auto X = dft3<Direction::Inverse>(column(0), column(1), column(2));
        unroll<3>([&](auto c) {
            const auto z = times_conjugate(sum_kernel43<line6<7>(a, 0, c)>, sum_kernel43<line6<7>(a, 1, c)>, X[c]);
            even[a][c] = lows(z.re, z.im), odd[a][c] = highs(z.re, z.im);
        });
    });

    // The even lines (a, 0, 1), of which (a, 0, 2) are the mirror images, with their two parts side by side. Here and
    // below the second of two values side by side adds up some sums in another order.
    Mirrored<7, V> p;
    p.z0 = {line28.re, line28.im};
    unroll<3>([&](auto i) {
        constexpr int a = i + 1;
        const V u = even[a][1].parts, v = even[a][2].parts;
        p.sum[a] = plus_minus_pairs(u, v);
        p.difference[a] = plus_minus_pairs(pairs_exchanged(v), pairs_exchanged(u));
    });
    SumForm<7, V> P = {
        .c = {total<2, 3, 1, 0>(p), cosines<1, 0, 1, 2, 3>(p), cosines<2, 0, 1, 2, 3>(p), cosines<3, 0, 1, 2, 3>(p)},
        .s = {V(), sines<1, 1, 2, 3>(p), sines<2, 2, 3, 1>(p), sines<3, 1, 2, 3>(p)}};
    P.c[0] = low_and_high(P.c[0], total<1, 2, 0, 3>(p));
    P.c[3] = low_and_high(P.c[3], cosines<3, 0, 1>(p) + cosines<3, 2, 3>(p));

    // The odd lines k, k + 14 and k + 28, for k = -5, 3 and 1, make three rows, of which two are turned. 2*n is k or -k
    // modulo 7. The first row goes beside the even lines (a, 0, 0).
    const auto bases = real_outputs3(line21, sum_kernel43<7>, line7);
    Mirrored<7, V> q, r;
    q.z0 = {line0, bases[0]};
    r.z0 = {bases[1], bases[2]};
    unroll<3>([&](auto i) {
        constexpr int n = i + 1, k = std::array{37, 3, 1}[i], a = k % 7;
        constexpr double sign = n == 1 ? 1 : -1;
        const V u = odd[a][k % 3].parts, v = odd[a][(k + 14) % 3].parts, w = odd[a][(k + 28) % 3].parts;
        const V row0 = u + (v + w);
        const PackedLine m = u - 0.5 * (v + w), t = h * (v - w);
        const V row1 = (root<2 * k, 42> * plus_i<forward>(m, t)).parts;
        const V row2 = (root<22 * k, 42> * minus_i<forward>(m, t)).parts;
        q.sum[n] = lows(even[n][0].parts, row0);
        q.difference[n] = highs(even[n][0].parts, sign * row0);
        r.sum[n] = lows(row1, row2);
        r.difference[n] = sign * highs(row1, row2);
    });
    const auto sums = [](const Mirrored<7, V>& z) {
        auto X = sum_form7_of_43(z);
        X.c[0] = low_and_high(X.c[0], total<0, 1>(z) + total<3, 2>(z));
        X.c[3] = low_and_high(X.c[3], cosines<3, 1, 3, 0, 2>(z));
        return X;
    };
    auto R = sums(r);
    R.s[1] = low_and_high(R.s[1], sines<1, 1, 3, 2>(r));
    R.s[3] = low_and_high(R.s[3], sines<3, 2, 3, 1>(r));

    const auto A = real_outputs(sums(q)), B = real_outputs(P), Z = real_outputs(R);
    unroll<7>([&](auto a) {
        const Complex64 b = B[a].low(), m = A[a].low() - 0.5 * b, t = h * B[a].high();
        store_mirrored<D, 43>(y, order(a, 1, 0), A[a].low() + b, A[2 * a % 7].high());
        const V cosine = plus_minus_pairs(V(m, m), V(t, t));
        const V sine = low_and_high(Z[(2 * a + 4) % 7], Z[(2 * a + 2) % 7]);
        y.store(plus_i<D>(cosine, sine), order(a, 0, 1), order(a, 0, 2));
        y.store(minus_i<D>(cosine, sine), order(a, 1, 1), order(a, 1, 2));
    });
}

}  // namespace
