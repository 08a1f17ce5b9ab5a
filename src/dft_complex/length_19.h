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

    // The rows k and m stand side by side, and so do the columns of the way back.
    unroll<3>([&](auto r) {
        constexpr int k = 4 * r % 6, m = (k + 3) % 6;
        const auto U = dft3<forward>(column[0][r], twiddled<forward, 18, k, m>(column[1][r]),
                                     twiddled<forward, 18, 2 * k, 2 * m>(column[2][r]));
        Complex32x2 P0 = times_lines<19, 2, -k, -m>(U[0]);
        if (r == 0) {
            P0 = P0 + x0;
            y.store(U[0] + x0, 0);
        }
        const auto B = dft3<forward>(P0, times_lines<19, 2, -k - 6, -m - 6>(U[1]),
                                     times_lines<19, 2, -k - 12, -m - 12>(U[2]));
        row[r] = {B[0], twiddled<forward, 18, k, m>(B[1]), twiddled<forward, 18, 2 * k, 2 * m>(B[2])};
    });
    unroll<3>([&](auto j) {
        const auto Y = dft6(row[0][j], row[2][j], row[1][j]);
        unroll<3>([&](auto n) {
            constexpr int first = (j + 12 * n) % 18, mirror = first + 9;
            D == Direction::Inverse ? y.store(Y[n], order[mirror], order[first])
                                    : y.store(Y[n], order[first], order[mirror]);
        });
    });
}

// Lines, too, are values that a 3-point transform can take.
KVTG_INLINE Line<Complex64> operator*(double s, Line<Complex64> a) { return {s * a.re, s * a.im}; }

template <Direction D>
KVTG_INLINE Line<Complex64> i_times(double s, Line<Complex64> a) {
    if (D == Direction::Inverse) s = -s;
    return {-s * a.im, s * a.re};
}

// The factor exp(-2*pi*i*r/9), and the same with sqrt(3)/2 as a part of it.
template <int r>
inline constexpr Factor root9 = {C<r, 9>, -S<r, 9>};

template <int r>
inline constexpr Factor root9_times_h = {rounded(exact_sqrt(3) / 2 * exact_cos(r, 9)),
                                         moved(rounded(-exact_sqrt(3) / 2 * exact_sin(r, 9)), r == 5 ? -1 : 0)};

// The lines of the spectrum of w_19^(2^j), doubled: each stands for its conjugate line as well.
template <int k>
inline constexpr Factor kernel19 = [] {
    constexpr int units[9][2] = {{0, 0}, {-1, -1}, {0, 0}, {-1, -1}, {-1, -1}, {0, 0}, {0, -1}, {0, -1}, {-1, -1}};
    const ExactComplex line = rader_line(19, 2, -k);
    const auto [re, im] = units[k < 9 ? k : 18 - k];
    return Factor{moved(2 * rounded(line.re), re), moved(2 * rounded(line.im), im)};
}();

template <int k>
inline constexpr Factor kernel19_times_h = {moved(rounded(exact_sqrt(3) * rader_line(19, 2, -k).re), -1),
                                            moved(rounded(exact_sqrt(3) * rader_line(19, 2, -k).im), k == 6 ? -2 : -1)};

// The 9-point spectrum of real sequences, 3 x 3: the columns, the second and third turned by exp(-2*pi*i*r/9) and
// exp(-2*pi*i*t/9), and the rows.
struct Spectrum9 {
    Complex64 dc;
    Line<Complex64> third;                  // line 3 of 9
    std::array<Line<Complex64>, 3> others;  // lines 1, 4 and 7
};

KVTG_INLINE std::pair<Complex64, Line<Complex64>> real_dft3(Complex64 a, Complex64 b, Complex64 c) {
    return {a + (b + c), {a - 0.5 * (b + c), S<1, 3> * (c - b)}};
}

template <int r, int t>
KVTG_INLINE Spectrum9 spectrum9(const Complex64 (&z)[9]) {
    const auto [a0, a1] = real_dft3(z[0], z[1], z[2]);
    const auto [b0, b1] = real_dft3(z[3], z[4], z[5]);
    const auto [c0, c1] = real_dft3(z[6], z[7], z[8]);
    const auto [dc, third] = real_dft3(a0, b0, c0);
    return {dc, third, dft3<Direction::Forward>(a1, root9<r> * b1, root9<t> * c1)};
}

// a + b, and a plus the real part of b times each of the other two cube roots of 1. sqrt(3)/2 is a part of b_im.
KVTG_INLINE std::array<Complex64, 3> real_outputs3(Complex64 a, Complex64 b, Complex64 b_im) {
    const Complex64 m = a - 0.5 * b;
    return {a + b, m + b_im, m - b_im};
}

// The way back.
template <int r, int t>
KVTG_INLINE std::array<std::array<Complex64, 3>, 3> signal9(const Spectrum9& X) {
    const auto a = real_outputs3(X.dc, X.third.re, X.third.im);
    const auto b = dft3<Direction::Forward>(X.others[0], X.others[1], X.others[2]);
    return {real_outputs3(a[0], b[0].re, S<1, 3> * b[0].im),
            real_outputs3(a[1], (root9<r> * b[1]).re, (root9_times_h<r> * b[1]).im),
            real_outputs3(a[2], (root9<t> * b[2]).re, (root9_times_h<t> * b[2]).im)};
}

// The sums of x_k and x_(19-k) meet the cosines in a cyclic convolution of length 9, their differences the sines in a
// negacyclic one. Taken at every second place, the negacyclic one is cyclic, too.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_19(const Complex64 (&x)[19], Output64<is_aligned> y) {
    constexpr auto order = powers<19, 2>;
    Complex64 sum[9], difference[9];
    unroll<9>([&](auto n) {
        constexpr int column = 4 * (n / 3) % 6, j = order[column + 3 * (n % 3)], k = order[column + 6 * (n % 3)];
        sum[n] = x[j] + x[19 - j];
        difference[n] = x[k] - x[19 - k];
    });
    constexpr auto minus_i = [](Factor K) { return Factor{K.im, -K.re}; };

    Spectrum9 E = spectrum9<4, 2>(sum);
    y[0] = x[0] + E.dc;
    E.dc = x[0] - 1.0 / 18 * E.dc;
    E.third = {(kernel19<6> * E.third).re, (kernel19_times_h<6> * E.third).im};
    E.others = {kernel19<2> * E.others[0], kernel19<8> * E.others[1], kernel19<14> * E.others[2]};
    const auto cosine = signal9<1, 2>(E);

    Spectrum9 O = spectrum9<5, 7>(difference);
    O.dc = moved(rounded(-exact_sqrt(19) / 18), 1) * O.dc;
    O.third = {(minus_i(kernel19<15>) * O.third).re, (minus_i(kernel19_times_h<15>) * O.third).im};
    O.others = {minus_i(kernel19<1>) * O.others[2], minus_i(kernel19<7>) * O.others[0],
                minus_i(kernel19<13>) * O.others[1]};
    const auto sine = signal9<5, 1>(O);

    unroll<9>([&](auto n) {
        constexpr int j = n / 3, m = n % 3, k = order[(j == 1 ? 10 : j) + 6 * m];
        y[k] = plus_i<D>(cosine[j][(3 - m) % 3], sine[j][m]);
        y[19 - k] = kvtg::minus_i<D>(cosine[j][(3 - m) % 3], sine[j][m]);
    });
}

}  // namespace kvtg
