#pragma once

#include "dft_complex/convolution.h"
#include "dft_complex/length_16.h"

namespace {

// The convolution goes through two forward 16-point transforms.
template <Direction D>
void dft_complex_17(Input32 x, Output32 y) {
    constexpr auto order = powers<17, 3>;
    const auto z = [&](int n) { return x.four(order[n], order[n + 1], order[n + 2], order[n + 3]); };
    const Complex32x4 x0 = alone(x.two(0));
    const auto U = dft16<Direction::Forward>(z(0), z(4), z(8), z(12));
    const auto X =
        dft16<Direction::Forward>(x0 + times_lines<17, 3, 0, 1, 2, 3>(U[0]), times_lines<17, 3, 4, 5, 6, 7>(U[1]),
                                  times_lines<17, 3, 8, 9, 10, 11>(U[2]), times_lines<17, 3, 12, 13, 14, 15>(U[3]));
    y.store((U[0] + x0).front(), 0);
    unroll<4>([&](auto i) {
        constexpr int n = 4 * i + (D == Direction::Inverse ? 8 : 0);
        y.store(X[i], order[n], order[n + 1], order[n + 2], order[n + 3]);
    });
}

template <int k>
inline constexpr ComplexFactor kernel17 = Kernel<17, 3>::line(k);

// Lines 1 and 3 of the 8-point spectrum of a, b, c and d, which zeros follow; line 1 comes conjugated.
inline std::array<PackedLine, 2> odd_lines8(Complex64x2 ac, Complex64x2 bd) {
    const Complex64x2 turned = C<1, 8> * difference_and_sum_of_pairs(bd);
    return {ac + turned, ac - turned};
}

// The sums of x_k and x_(17-k) meet the cosines in a cyclic convolution of length 8, their differences the sines in a
// negacyclic one: the even and the odd lines of the 16-point spectrum. Neighbours in the order of the powers of 3 stand
// side by side, then the two parts of a line.
template <Direction D>
void dft_complex_17(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr double h = C<1, 8>;
    constexpr auto order = powers<17, 3>;
    const Complex64 x0 = x[0];
    V a[4], b[4];
    unroll<4>([&](auto n) {
        constexpr int j = order[2 * n], k = order[2 * n + 1];
        a[n] = x.two(j, k) + x.two(17 - j, 17 - k);
        b[n] = x.two(j, k) - x.two(17 - j, 17 - k);
    });

    // The odd lines of the differences; v and w, and u below, are transforms of 8 points.
    const auto v = odd_lines8(lows(b[0], b[2]), lows(b[1], b[3]));
    const auto w = odd_lines8(highs(b[0], b[2]), highs(b[1], b[3]));
    const PackedLine w1 = root<-1, 16> * w[0], w3 = root<3, 16> * w[1];
    const V line1 = times_conjugate(kernel17<1>, v[0] + w1).parts, line7 = (kernel17<7> * (v[0] - w1)).parts;
    const V line3 = (kernel17<3> * (v[1] + w3)).parts, line5 = times_conjugate(kernel17<5>, v[1] - w3).parts;

    // The even lines of the sums.
    const V f = a[0] + a[2], g = a[1] + a[3], d = a[0] - a[2], e = a[1] - a[3];
    const V lines08 = sum_and_difference_of_pairs(f + g);
    const auto u = odd_lines8(lows(d, e), highs(d, e));
    const V line2 = times_conjugate(kernel17<2>, u[0]).parts, line6 = (kernel17<6> * u[1]).parts;
    const V line4 = times_conjugate(kernel17<4>, PackedLine(f - g)).parts;
    y[0] = x0 + lines08.low();

    // The way back.
    const V p = minus_plus_pairs(line1, line7), q = minus_plus_pairs(line3, line5), pq = plus_minus_pairs(p, q);
    const V r = plus_minus_pairs(line1, line7), t = pairs_exchanged(plus_minus_pairs(line3, line5));
    const V sines[] = {pairs_exchanged(minus_plus_pairs(q, p)),  // n and n + 4 side by side
                       (root<5, 16> * PackedLine(r - t)).parts, times(h, -h, minus_plus_pairs(pairs_exchanged(pq), pq)),
                       (root<-9, 16> * PackedLine(r + t)).parts};

    using K = Kernel<17, 3>;
    const V base = sum_and_difference_of_pairs(V{x0 - K::mean * lines08.low(), K::middle * lines08.high()});
    const V even01 = base + line4, even23 = base - line4;
    const V turned02 = plus_minus_pairs(line2, line6), z = minus_plus_pairs(line2, line6);
    const V turned13 = h * plus_minus_pairs(z, pairs_exchanged(z));
    const V turned01 = lows(turned02, turned13), turned23 = highs(turned02, turned13);
    const V cosines01 = even01 + turned01, cosines45 = even01 - turned01;
    const V cosines23 = even23 + turned23, cosines67 = even23 - turned23;
    const V cosines[] = {lows(cosines01, cosines45), highs(cosines01, cosines45), lows(cosines23, cosines67),
                         highs(cosines23, cosines67)};

    unroll<4>([&](auto n) { store_mirrored<D, 17>(y, 17 - order[n], 17 - order[n + 4], cosines[n], sines[n]); });
}

// ---- The 17-point transform that longer ones are made of ----

// The same lines as above, both conjugated.
template <class V>
std::array<Line<V>, 2> odd_lines8(V a, V b, V c, V d) {
    const V b_turned = C<1, 8> * b, d_turned = C<1, 8> * d;
    const V minus = b_turned - d_turned, plus = b_turned + d_turned;
    return {{{a + minus, c + plus}, {a - minus, plus - c}}};
}

// The same two convolutions up to the cosine and sine sums. The kernel of the sines begins two places earlier.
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
    constexpr double K8 = rounded(Cosines::exact_line(8).re);
    const V z0 = x[0] - Cosines::mean * line0, z8 = K8 * (a0246 - a1357);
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
