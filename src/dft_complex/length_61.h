#pragma once

#include "dft_complex/convolution.h"
#include "dft_complex/splits_with_twiddles.h"

namespace {

// The convolution goes through two forward transforms of 60 points, 4 x 15 and 15 x 4 with twiddle factors.
template <Direction D>
void dft_complex_61(Input32 x, Output32 y) {
    constexpr Direction forward = Direction::Forward;
    constexpr const auto& order = powers<61, 2>;
    const Complex32x4 x0 = x.four(0, -1, -1, -1);
    const auto X = lines4x15<forward>(
        [&](int n) { return x.four(order[n], order[n + 1], order[n + 2], n % 15 == 12 ? -1 : order[n + 3]); });
    y.store((x0 + X[0]).front(), 0);

    Complex32x4 P[15];
    unroll<15>([&](auto i) {
        constexpr int k = 4 * i;
        P[i] = times_lines<61, 2, k, k + 1, k + 2, k + 3>(X[i]);
    });
    P[0] = x0 + P[0];
    auto Y = dft15<forward>(P);
    unroll<14>([&](auto i) { Y[i + 1] = twiddled<forward, i + 1, 60>(Y[i + 1]); });
    join_quarters<forward>(y, Y,
                           [](int n, int j) { return powers<61, 2>[15 * n + j + (D == Direction::Inverse ? 30 : 0)]; });
}

template <int k>
inline constexpr ComplexFactor sum_kernel61 = Kernel<61, 2>::sum_line(k);

// The line of a 60-point transform that leaves a modulo 3, b modulo 4 and c modulo 5.
inline constexpr auto line60 = [](int a, int b, int c) { return split_index<12, 5>(split_index<3, 4>(a, b), c); };

// An output n of the way back gets the sum of the lines k and k + 30 if n is even, and their difference if it is odd.
// Both stand side by side from here on. The even lines come side by side, too.
template <int k>
Line<Complex64x2> even_product(Line<Complex64x2> lines) {
    return sum_and_difference_of_pairs(times(sum_kernel61<k>, sum_kernel61<k + 30>, lines));
}

// Of the odd lines come k and 30 - k, which is the mirror image of k + 30.
template <int k>
Line<Complex64x2> odd_product(PackedLine a, PackedLine b) {
    const Line<Complex64x2> lines = {lows(a.parts, b.parts), highs(a.parts, b.parts)};
    const auto product = times(sum_kernel61<k>, sum_kernel61<30 - k>, lines);
    return {sum_and_difference_of_pairs(product.re), difference_and_sum_of_pairs(product.im)};
}
// They have twiddle factors on the way to the odd outputs.
template <int k>
Line<Complex64x2> turned_product(PackedLine a, PackedLine b) {
    return times({1, 0}, root<-k, 60>, odd_product<k>(a, b));
}

// The end of a 15-point transform back to real sequences, 3 x 5 without twiddle factors: the 5-point transforms. line0,
// line1 and line2 are the lines 0, -1 and -2, after the 3-point ones.
inline std::array<Complex64x2, 15> signal15(const std::array<Complex64x2, 3>& line0,
                                            const std::array<Line<Complex64x2>, 3>& line1,
                                            const std::array<Line<Complex64x2>, 3>& line2) {
    std::array<Complex64x2, 15> y;
    unroll<3>([&](auto n) {
        const auto X = real_outputs(real_sums5(line0[n], line1[n], line2[n]));
        unroll<5>([&](auto k) { y[split_index<3, 5>(n, -k)] = X[k]; });
    });
    return y;
}

// The real parts of the inputs and the imaginary ones are real sequences. The even lines make the cosine sums of the
// outputs, the odd ones the sine sums.
template <Direction D>
void dft_complex_61(Input64 x, Output64 y) {
    using V = Complex64x2;
    using K = Kernel<61, 2>;
    constexpr Direction forward = Direction::Forward;
    constexpr const auto& order = powers<61, 2>;
    const Complex64 x0 = x[0];

    // 3 x 4 x 5 without twiddle factors. Of the 4-point transforms the lines 0 and 2 stand side by side, and the two
    // parts of line 1.
    V sum[5], re[5], im[5];
    PackedLine odd[3][5];
    unroll<5>([&](auto j) {
        const auto column = [&](int q) {
            const auto z = [&](int n) { return x.two(order[(q + 20 * n) % 60], order[(q + 20 * n + 45) % 60]); };
            return spectrum3(z(0), z(1), z(2));
        };
        const auto [u0, u1] = column(12 * j);
        const auto [v0, v1] = column(12 * j + 30);
        sum[j] = sum_and_difference_of_pairs(u0 + v0);
        re[j] = sum_and_difference_of_pairs(u1.re + v1.re), im[j] = sum_and_difference_of_pairs(u1.im + v1.im);
        const PackedLine odd_re = u1.re - v1.re, odd_im = u1.im - v1.im;
        odd[0][j] = u0 - v0, odd[1][j] = plus_i<forward>(odd_re, odd_im), odd[2][j] = minus_i<forward>(odd_re, odd_im);
    });

    // The even lines.
    const auto u = sum_form<Line0::FromX0>(sum), v = sum_form<Line0::FromX0>(re), w = sum_form<Line0::FromX0>(im);
    const Complex64 line0 = u.c[0].low(), line30 = u.c[0].high();
    y[0] = x0 + line0;
    const V base = sum_and_difference_of_pairs(V{x0 - K::mean * line0, K::middle * line30});
    const auto line = even_product<line60(1, 0, 0)>({v.c[0], w.c[0]});
    std::array<Line<V>, 3> even[3];
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Line<V> a = u[k], b = v[k], c = w[k];
        even[k] = dft3<forward>(even_product<line60(0, 0, -k)>(a), even_product<line60(1, 0, -k)>(plus_i(b, c)),
                                even_product<line60(2, 0, -k)>(minus_i(b, c)));
    });
    const auto cosines = signal15(real_outputs3(base, line.re, S<1, 3> * line.im), even[1], even[2]);

    // The odd lines.
    const auto p = sum_form<Line0::FromX0>(odd[0]), q = sum_form<Line0::FromX0>(odd[1]),
               r = sum_form<Line0::FromX0>(odd[2]);
    const PackedLine line45 = sum_kernel61<45> * p.c[0];
    std::array<Line<V>, 3> odd_lines[3];
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const auto plus = [&](const auto& z) { return plus_i<forward>(z.c[k], z.s[k]); };
        const auto minus = [&](const auto& z) { return minus_i<forward>(z.c[k], z.s[k]); };
        odd_lines[k] = dft3<forward>(turned_product<line60(0, 1, -k)>(plus(p), minus(p)),
                                     turned_product<line60(1, 1, -k)>(plus(q), minus(r)),
                                     turned_product<line60(2, 1, -k)>(plus(r), minus(q)));
    });
    const auto line25 = odd_product<25>(q.c[0], r.c[0]);
    const auto sines = signal15(real_outputs3(line45.parts, ComplexFactors{{1, 0}, root<-25, 60>}, line25),
                                odd_lines[1], odd_lines[2]);

    // The outputs 2*t and 2*t - 1 of the way back. For an odd t the sine sums are those of the outputs 2*t + 30 and
    // 2*t + 29.
    unroll<15>([&](auto t) {
        constexpr int a = order[32 * t % 60], b = order[(32 * t + 59) % 60];
        const V cosine = low_and_high(cosines[t], cosines[(t + 7) % 15]);
        store_mirrored<D, 61>(y, 61 - a, 61 - b, cosine, sines[t]);
    });
}

}  // namespace
