// The 17-point transform that longer ones are made of.
#pragma once

#include "dft_complex/convolution.h"

namespace {

// Lines 1 and 3 of the 8-point spectrum of a, b, c and d, which zeros follow, both conjugated.
template <class V>
std::array<Line<V>, 2> odd_lines8(V a, V b, V c, V d) {
    const V b_turned = C<1, 8> * b, d_turned = C<1, 8> * d;
    const V minus = b_turned - d_turned, plus = b_turned + d_turned;
    return {{{a + minus, c + plus}, {a - minus, plus - c}}};
}

// As two convolutions, up to the cosine and sine sums: the sums of x_k and x_(17-k) meet the cosines in a cyclic one of
// length 8, their differences the sines in a negacyclic one. The kernel of the sines begins two places further on.
template <int r, class V>
auto sums17(const V (&x)[17]) {
    constexpr double h = C<1, 8>, c = C<1, 16>, s = S<1, 16>;
    using Cosines = Kernel<17, 3, r>;
    using Sines = Kernel<17, 3, 2 * r % 17>;
    V a[8], b[8];
    unroll<8>([&](auto n) {
        constexpr int k = powers<17, 3>[n];
        a[n] = x[k] + x[17 - k];
        b[n] = x[k] - x[17 - k];
    });
    Sums<lines_from<17, 3, r>, V> X;

    const V a04 = a[0] + a[4], a15 = a[1] + a[5], a26 = a[2] + a[6], a37 = a[3] + a[7];
    const V a0246 = a04 + a26, a1357 = a15 + a37, line0 = a0246 + a1357;
    const auto u = odd_lines8(a[0] - a[4], a[1] - a[5], a[2] - a[6], a[3] - a[7]);
    X.line0 = x[0] + line0;

    constexpr ComplexFactor K2 = Cosines::line(2), K4 = Cosines::line(4), K6 = Cosines::line(6);
    const V z0 = x[0] - Cosines::mean * line0, z8 = Cosines::middle * (a0246 - a1357);
    const auto z2 = times_conjugate(K2, u[0]), z6 = times_conjugate(K6, u[1]);
    const auto z4 = times_conjugate(K4, Line<V>{a04 - a26, a15 - a37});
    const V plus = z0 + z8, minus = z0 - z8;
    const V even[] = {plus + z4.re, minus + z4.im, plus - z4.re, minus - z4.im};
    // z2 plus, and minus, the conjugate of z6.
    const Line<V> z26 = plus_minus(z2, z6), z26_turned = h * minus_plus(z2, z6);
    const V odd[] = {z26.re, z26_turned.im + z26_turned.re, z26.im, z26_turned.im - z26_turned.re};
    unroll<4>([&](auto n) { X.c[n] = even[n] + odd[n], X.c[n + 4] = even[n] - odd[n]; });

    // The odd places of the differences: double precision turns their transform, single precision turns them first.
    std::array<Line<V>, 2> w;
    if constexpr (std::is_same_v<V, Complex64> || std::is_same_v<V, Complex64x2>) {
        w = odd_lines8(b[1], b[3], b[5], b[7]);
        w = {root<-1, 16> * w[0], root<-3, 16> * w[1]};
    } else {
        const auto b15 = root<-1, 16> * Line<V>{b[1], b[5]};
        const auto b37 = times_conjugate(root<-1, 16>, Line<V>{b[3], b[7]});
        w = {{{b15.re + b37.im, b15.im + b37.re}, {b15.im - b37.re, b15.re - b37.im}}};
    }
    const auto v = odd_lines8(b[0], b[2], b[4], b[6]);

    constexpr ComplexFactor K1 = Sines::sum_line(1), K3 = Sines::sum_line(3);
    constexpr ComplexFactor K5 = Sines::sum_line(5), K7 = Sines::sum_line(7);
    const auto z1 = times_conjugate(K1, v[0] + w[0]), z7 = K7 * (v[0] - w[0]);
    const auto z3 = times_conjugate(K3, v[1] + w[1]), z5 = K5 * (v[1] - w[1]);
    const auto z17 = plus_minus(z1, z7), z35 = plus_minus(z3, z5);
    X.s[2] = z35.im - z17.im;
    X.s[6] = z35.re + z17.re;
    const V re = h * (z17.re - z35.re), im = -h * (z17.im + z35.im);
    X.s[0] = im - re;
    X.s[4] = im + re;
    const auto p = minus_plus(z1, z7), q = minus_plus(z3, z5);
    const V pq[] = {p.re - q.im, p.im - q.re, p.re + q.im, p.im + q.re};
    X.s[1] = -s * pq[0] - c * pq[1];
    X.s[5] = c * pq[0] - s * pq[1];
    X.s[3] = s * pq[2] - c * pq[3];
    X.s[7] = c * pq[2] + s * pq[3];
    return X;
}

}  // namespace
