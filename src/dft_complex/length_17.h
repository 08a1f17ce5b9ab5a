#pragma once

#include "dft_complex/convolution.h"
#include "dft_complex/splits_with_twiddles.h"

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
inline std::array<PackedLine, 2> packed_odd_lines8(Complex64x2 ac, Complex64x2 bd) {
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
    const auto v = packed_odd_lines8(lows(b[0], b[2]), lows(b[1], b[3]));
    const auto w = packed_odd_lines8(highs(b[0], b[2]), highs(b[1], b[3]));
    const PackedLine w1 = root<-1, 16> * w[0], w3 = root<3, 16> * w[1];
    const V line1 = times_conjugate(kernel17<1>, v[0] + w1).parts, line7 = (kernel17<7> * (v[0] - w1)).parts;
    const V line3 = (kernel17<3> * (v[1] + w3)).parts, line5 = times_conjugate(kernel17<5>, v[1] - w3).parts;

    // The even lines of the sums.
    const V f = a[0] + a[2], g = a[1] + a[3], d = a[0] - a[2], e = a[1] - a[3];
    const V lines08 = sum_and_difference_of_pairs(f + g);
    const auto u = packed_odd_lines8(lows(d, e), highs(d, e));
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

}  // namespace
