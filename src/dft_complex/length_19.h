#pragma once

#include "dft_complex/dft_19.h"

namespace {

// 2 x 3 with the 3-point transforms of the two halves side by side: lines 0 and 3, 4 and 1, 2 and 5.
inline std::array<Complex32x2, 3> dft6(Complex32x2 a, Complex32x2 b, Complex32x2 c) {
    const auto X = dft3<Direction::Forward>(a, b, c);
    return {sum_and_difference_of_pairs(X[0]), sum_and_difference_of_pairs(X[1]), sum_and_difference_of_pairs(X[2])};
}

// The convolution goes through two forward 18-point transforms, 6 x 3 and 3 x 6.
template <Direction D>
void dft_complex_19(Input32 x, Output32 y) {
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<19, 2>;
    const Complex32x2 x0 = x.two(0);
    const auto u = [&](int n) { return x.two(order[n], order[n + 9]); };
    std::array<Complex32x2, 3> column[3], row[3];
    unroll<3>([&](auto j) { column[j] = dft6(u(j), u(j + 6), u(j + 12)); });

    // The rows k[r] and m[r] stand side by side, and so do the columns of the way back.
    constexpr int k[] = {0, 4, 2}, m[] = {3, 1, 5};
    const auto turned = [&](auto r, const std::array<Complex32x2, 3>& a) {
        return std::array{a[0], times(conjugate(root<-k[r], 18>), conjugate(root<-m[r], 18>), a[1]),
                          times(conjugate(root<-2 * k[r], 18>), conjugate(root<-2 * m[r], 18>), a[2])};
    };
    unroll<3>([&](auto r) {
        const auto [a, b, c] = turned(r, {column[0][r], column[1][r], column[2][r]});
        row[r] = dft3<forward>(a, b, c);
    });
    y.store(row[0][0] + x0, 0);
    unroll<3>([&](auto r) {
        const Complex32x2 P = times_lines<19, 2, k[r], m[r]>(row[r][0]);
        const auto B = dft3<forward>(r == 0 ? P + x0 : P, times_lines<19, 2, k[r] + 6, m[r] + 6>(row[r][1]),
                                     times_lines<19, 2, k[r] + 12, m[r] + 12>(row[r][2]));
        row[r] = turned(r, B);
    });
    unroll<3>([&](auto j) {
        const auto Y = dft6(row[0][j], row[2][j], row[1][j]);
        unroll<3>([&](auto n) {
            constexpr int first = (j + 12 * n + (D == Direction::Inverse ? 9 : 0)) % 18;
            y.store(Y[n], order[first], order[first + 9]);
        });
    });
}

#ifdef __AVX2__
// One transform alone computes its cosine sums and its sine sums side by side.
template <Direction D>
void dft_complex_19(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr auto order = powers<19, 2>;
    const Complex64 x0 = x[0];
    V z[9];
    unroll<9>([&](auto n) {
        constexpr int column = 4 * (n / 3) % 6, j = order[column + 3 * (n % 3)], k = order[column + 6 * (n % 3)];
        z[n] = plus_minus_pairs(x.two(j, k), x.two(19 - j, 19 - k));
    });
    auto Z = spectrum9(z, ComplexFactors{root9<4>, root9<5>}, ComplexFactors{root9<2>, root9<7>});
    const Complex64 line0 = Z.line0.low(), line9 = Z.line0.high();
    y[0] = x0 + line0;

    constexpr ComplexFactors K3 = {sum_kernel19<6>, sum_kernel19<15>};
    Z.line0 = {x0 - Kernel<19, 2>::mean * line0, Kernel<19, 2>::middle * line9};
    Z.third = {(K3 * Z.third).re, ((S<1, 3> * K3) * Z.third).im};
    const auto [p, q, r] = Z.others;
    Z.others = {ComplexFactors{sum_kernel19<2>, sum_kernel19<1>} * low_and_high(p, r),
                ComplexFactors{sum_kernel19<8>, sum_kernel19<7>} * low_and_high(q, p),
                ComplexFactors{sum_kernel19<14>, sum_kernel19<13>} * low_and_high(r, q)};

    const auto X = signal9(Z, ComplexFactors{root9<1>, root9<5>}, ComplexFactors{root9<2>, root9<1>});
    unroll<9>([&](auto n) {
        store_mirrored<D, 19>(y, lines19<1>[n], low_and_high(X[n / 3][(3 - n % 3) % 3], X[n / 3][n % 3]));
    });
}
#else
// Without wide registers there are too few of them for that.
template <Direction D>
void dft_complex_19(Input64 x, Output64 y) {
    const auto X = sums19<1>(x);
    y[0] = X.line0;
    unroll<9>([&](auto n) { store_mirrored<D, 19>(y, X.line(n), X.c[n], X.s[n]); });
}
#endif

}  // namespace
