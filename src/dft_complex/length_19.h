#pragma once

#include "dft_complex/convolution.h"

namespace kvtg {

// 2 x 3 with the 3-point transforms of the two halves side by side: lines 0 and 3, 4 and 1, 2 and 5.
KVTG_INLINE std::array<Complex32x2, 3> dft6(Complex32x2 a, Complex32x2 b, Complex32x2 c) {
    const auto X = dft3<Direction::Forward>(a, b, c);
    return {sum_and_difference(X[0]), sum_and_difference(X[1]), sum_and_difference(X[2])};
}

// The convolution goes through two forward 18-point transforms, 6 x 3 and 3 x 6. x_0 enters at line 0 and so reaches
// every output.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_19(Input32<is_aligned> x, Output32<is_aligned> y) {
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<19, 2>;
    const Complex32x2 x0 = x.two(0);
    const auto u = [&](int n) { return x.two(order[n], order[n + 9]); };
    std::array<Complex32x2, 3> column[3], row[3];
    unroll<3>([&](auto j) { column[j] = dft6(u(j), u(j + 6), u(j + 12)); });

    // The rows k[r] and m[r] stand side by side, and so do the columns of the way back.
    constexpr int k[] = {0, 4, 2}, m[] = {3, 1, 5};
    unroll<3>([&](auto r) {
        row[r] = dft3<forward>(column[0][r], twiddled<forward, 18, k[r], m[r]>(column[1][r]),
                               twiddled<forward, 18, 2 * k[r], 2 * m[r]>(column[2][r]));
    });
    y.store(row[0][0] + x0, 0);
    unroll<3>([&](auto r) {
        const Complex32x2 P = times_lines<19, 2, k[r], m[r]>(row[r][0]);
        const auto B = dft3<forward>(r == 0 ? P + x0 : P, times_lines<19, 2, k[r] + 6, m[r] + 6>(row[r][1]),
                                     times_lines<19, 2, k[r] + 12, m[r] + 12>(row[r][2]));
        row[r] = {B[0], twiddled<forward, 18, k[r], m[r]>(B[1]), twiddled<forward, 18, 2 * k[r], 2 * m[r]>(B[2])};
    });
    unroll<3>([&](auto j) {
        const auto Y = dft6(row[0][j], row[2][j], row[1][j]);
        unroll<3>([&](auto n) {
            constexpr int first = (j + 12 * n + (D == Direction::Inverse ? 9 : 0)) % 18;
            y.store(Y[n], order[first], order[first + 9]);
        });
    });
}

// exp(-2*pi*i*r/9)
template <int r>
inline constexpr ComplexFactor root9 = {C<r, 9>, -S<r, 9>};

template <int k>
inline constexpr ComplexFactor kernel19 = Kernel<19, 2>::line(k);

// The 9-point spectrum of real sequences, 3 x 3: the columns, the second and third turned by exp(-2*pi*i*r/9) and
// exp(-2*pi*i*t/9), and the rows.
template <class V>
struct Spectrum9 {
    V dc;
    Line<V> third;                  // line 3 of 9
    std::array<Line<V>, 3> others;  // lines 1, 4 and 7
};

template <int r, int t>
KVTG_INLINE Spectrum9<Complex64> spectrum9(const Complex64 (&z)[9]) {
    const auto [a0, a1] = real_dft3(z[0], z[1], z[2]);
    const auto [b0, b1] = real_dft3(z[3], z[4], z[5]);
    const auto [c0, c1] = real_dft3(z[6], z[7], z[8]);
    const auto [dc, third] = real_dft3(a0, b0, c0);
    return {dc, third, dft3<Direction::Forward>(a1, root9<r> * b1, root9<t> * c1)};
}

// The way back. sqrt(3)/2 is a part of the roots that make the imaginary parts.
template <int r, int t, class V>
KVTG_INLINE std::array<std::array<V, 3>, 3> signal9(const Spectrum9<V>& X) {
    constexpr double h = S<1, 3>;
    const auto a = real_outputs3(X.dc, X.third.re, X.third.im);
    const auto b = dft3<Direction::Forward>(X.others[0], X.others[1], X.others[2]);
    return {real_outputs3(a[0], b[0].re, h * b[0].im),
            real_outputs3(a[1], (root9<r> * b[1]).re, ((h * root9<r>) * b[1]).im),
            real_outputs3(a[2], (root9<t> * b[2]).re, ((h * root9<t>) * b[2]).im)};
}

// The sums of x_k and x_(19-k) meet the cosines in a cyclic convolution of length 9, their differences the sines in a
// negacyclic one. Taken at every second place, the negacyclic one is cyclic, too.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_19(Input64<is_aligned> x, Output64<is_aligned> y) {
    constexpr auto order = powers<19, 2>;
    constexpr double h = S<1, 3>;
    const Complex64 x0 = x[0];
    Complex64 sum[9], difference[9];
    unroll<9>([&](auto n) {
        constexpr int column = 4 * (n / 3) % 6, j = order[column + 3 * (n % 3)], k = order[column + 6 * (n % 3)];
        sum[n] = x[j] + x[19 - j];
        difference[n] = x[k] - x[19 - k];
    });

    Spectrum9<Complex64> E = spectrum9<4, 2>(sum), O = spectrum9<5, 7>(difference);
    y[0] = x0 + E.dc;

    // Times the kernel's even lines, and times -i and its odd ones.
    E.dc = x0 - 1.0 / 18 * E.dc;
    E.third = {(kernel19<6> * E.third).re, ((h * kernel19<6>) * E.third).im};
    E.others = {kernel19<2> * E.others[0], kernel19<8> * E.others[1], kernel19<14> * E.others[2]};
    constexpr ComplexFactor K1 = minus_i_times(kernel19<1>), K7 = minus_i_times(kernel19<7>);
    constexpr ComplexFactor K13 = minus_i_times(kernel19<13>), K15 = minus_i_times(kernel19<15>);
    O.dc = -Kernel<19, 2>::middle * O.dc;
    O.third = {(K15 * O.third).re, ((h * K15) * O.third).im};
    O.others = {K1 * O.others[2], K7 * O.others[0], K13 * O.others[1]};

    const auto cosine = signal9<1, 2>(E), sine = signal9<5, 1>(O);
    unroll<9>([&](auto n) {
        constexpr int j = n / 3, m = n % 3, k = order[(j == 1 ? 10 : j) + 6 * m];
        store_mirrored<D, 19>(y, 19 - k, cosine[j][(3 - m) % 3], sine[j][m]);
    });
}

}  // namespace kvtg
