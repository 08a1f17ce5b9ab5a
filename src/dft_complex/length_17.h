#pragma once

#include "dft_complex/convolution.h"
#include "dft_complex/length_16.h"

namespace kvtg {

// The convolution goes through two forward 16-point transforms.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_17(Input32<is_aligned> x, Output32<is_aligned> y) {
    constexpr auto order = powers<17, 3>;
    const auto z = [&](int n) { return x.four(order[n], order[n + 1], order[n + 2], order[n + 3]); };
    const Complex32x4 x0 = alone(x.two(0));
    const auto U = dft16<Direction::Forward>(z(0), z(4), z(8), z(12));
    const auto X =
        dft16<Direction::Forward>(x0 + times_lines<17, 3, 0, 1, 2, 3>(U[0]), times_lines<17, 3, 4, 5, 6, 7>(U[1]),
                                  times_lines<17, 3, 8, 9, 10, 11>(U[2]), times_lines<17, 3, 12, 13, 14, 15>(U[3]));
    y.store((U[0] + x0).low(), 0);
    unroll<4>([&](auto i) {
        constexpr int n = 4 * i + (D == Direction::Inverse ? 8 : 0);
        y.store(X[i], order[n], order[n + 1], order[n + 2], order[n + 3]);
    });
}

template <int k>
inline constexpr ComplexFactor kernel17 = Kernel<17, 3>::line(k);

// a + exp(-2*pi*i/8)*b - i*c + exp(-6*pi*i/8)*d, conjugated, and a + exp(-6*pi*i/8)*b + i*c + exp(-2*pi*i/8)*d.
KVTG_INLINE std::array<WideLine, 2> odd_lines8(Complex64x2 ac, Complex64x2 bd) {
    const Complex64x2 turned = C<1, 8> * difference_and_sum(bd);
    return {ac + turned, ac - turned};
}

// The sums of x_k and x_(17-k) meet the cosines in a cyclic convolution of length 8, their differences the sines in a
// negacyclic one: the even and the odd lines of the 16-point spectrum. Neighbours in the order of the powers of 3 stand
// side by side, then the two parts of a line.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_17(Input64<is_aligned> x, Output64<is_aligned> y) {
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
    const auto v = odd_lines8(firsts(b[0], b[2]), firsts(b[1], b[3]));
    const auto w = odd_lines8(seconds(b[0], b[2]), seconds(b[1], b[3]));
    const WideLine w1 = turn<1, 16> * w[0], w3 = turn<-3, 16> * w[1];
    const V line1 = times_conjugate(kernel17<1>, v[0] + w1).parts, line7 = (kernel17<7> * (v[0] - w1)).parts;
    const V line3 = (kernel17<3> * (v[1] + w3)).parts, line5 = times_conjugate(kernel17<5>, v[1] - w3).parts;

    // The even lines of the sums.
    const V f = a[0] + a[2], g = a[1] + a[3], d = a[0] - a[2], e = a[1] - a[3];
    const V lines08 = sum_and_difference(f + g);
    const auto u = odd_lines8(firsts(d, e), seconds(d, e));
    const V line2 = times_conjugate(kernel17<2>, u[0]).parts, line6 = (kernel17<6> * u[1]).parts;
    const V line4 = times_conjugate(kernel17<4>, WideLine(f - g)).parts;
    y[0] = x0 + lines08.first();

    // The way back.
    const V p = difference_and_sum(line1, line7), q = difference_and_sum(line3, line5), pq = sum_and_difference(p, q);
    const V r = sum_and_difference(line1, line7), t = exchanged(sum_and_difference(line3, line5));
    const V sines[] = {exchanged(difference_and_sum(q, p)),  // n and n + 4 side by side
                       (turn<-5, 16> * WideLine(r - t)).parts, times(h, -h, difference_and_sum(exchanged(pq), pq)),
                       (turn<9, 16> * WideLine(r + t)).parts};

    using K = Kernel<17, 3>;
    const V base = sum_and_difference({x0 - K::mean * lines08.first(), K::middle * lines08.second()});
    const V even01 = base + line4, even23 = base - line4;
    const V turned02 = sum_and_difference(line2, line6), z = difference_and_sum(line2, line6);
    const V turned13 = h * sum_and_difference(z, exchanged(z));
    const V turned01 = firsts(turned02, turned13), turned23 = seconds(turned02, turned13);
    const V cosines01 = even01 + turned01, cosines45 = even01 - turned01;
    const V cosines23 = even23 + turned23, cosines67 = even23 - turned23;
    const V cosines[] = {firsts(cosines01, cosines45), seconds(cosines01, cosines45), firsts(cosines23, cosines67),
                         seconds(cosines23, cosines67)};

    unroll<4>([&](auto n) { store_mirrored<D, 17>(y, 17 - order[n], 17 - order[n + 4], cosines[n], sines[n]); });
}

}  // namespace kvtg
