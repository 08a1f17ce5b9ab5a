#pragma once

#include "dft_complex/convolution.h"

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

template <int r>
inline constexpr ComplexFactor root9 = root<r, 9>;

// The 9-point spectrum of real sequences, 3 x 3: the columns, the second turned by r and the third by t, and the rows.
template <class V>
struct Spectrum9 {
    V line0;
    Line<V> third;                  // line 3 of 9
    std::array<Line<V>, 3> others;  // lines 1, 4 and 7
};

template <class V, class Factor>
Spectrum9<V> spectrum9(const V (&z)[9], Factor r, Factor t) {
    const auto [a0, a1] = spectrum3(z[0], z[1], z[2]);
    const auto [b0, b1] = spectrum3(z[3], z[4], z[5]);
    const auto [c0, c1] = spectrum3(z[6], z[7], z[8]);
    const auto [dc, third] = spectrum3(a0, b0, c0);
    return {dc, third, dft3<Direction::Forward>(a1, r * b1, t * c1)};
}

// The way back. sqrt(3)/2 is a part of the roots that make the imaginary parts.
template <class V, class Factor>
std::array<std::array<V, 3>, 3> signal9(const Spectrum9<V>& X, Factor r, Factor t) {
    const auto a = real_outputs3(X.line0, X.third.re, X.third.im);
    const auto b = dft3<Direction::Forward>(X.others[0], X.others[1], X.others[2]);
    return {real_outputs3(a[0], b[0].re, S<1, 3> * b[0].im), real_outputs3(a[1], r, b[1]),
            real_outputs3(a[2], t, b[2])};
}

template <int k, int r = 1>
inline constexpr ComplexFactor kernel19 = Kernel<19, 2, r>::sum_line(k);

// The lines of the cosine and sine sums, in the order in which 3 x 3 points leave them.
template <int r>
inline constexpr std::array<int, 9> lines19 = [] {
    std::array<int, 9> lines{};
    for (int n = 0; n < 9; n++) lines[n] = r * powers<19, 2>[(9 + 10 * (n / 3) + 6 * (n % 3)) % 18] % 19;
    return lines;
}();

// The sums of x_k and x_(19-k) meet the cosines in a cyclic convolution of length 9, their differences the sines in a
// negacyclic one. Taken at every second place, the negacyclic one is cyclic, too.
template <int r, class Input>
auto sums19(const Input& x) {
    using V = std::decay_t<decltype(x[0])>;
    constexpr auto order = powers<19, 2>;
    constexpr double h = S<1, 3>, middle = Kernel<19, 2>::middle;
    constexpr double K9 = Kernel<19, 2, r>::exact_line(9).im < 0 ? -middle : middle;
    V sum[9], difference[9];
    unroll<9>([&](auto n) {
        constexpr int column = 4 * (n / 3) % 6, j = order[column + 3 * (n % 3)], k = order[column + 6 * (n % 3)];
        sum[n] = x[j] + x[19 - j];
        difference[n] = x[k] - x[19 - k];
    });
    Spectrum9<V> E = spectrum9(sum, root9<4>, root9<2>), O = spectrum9(difference, root9<5>, root9<7>);
    Sums<lines19<r>, V> X;
    X.line0 = x[0] + E.line0;

    // Times the kernel's even lines, and its odd ones.
    constexpr ComplexFactor K6 = kernel19<6, r>, K15 = kernel19<15, r>;
    E.line0 = x[0] - Kernel<19, 2>::mean * E.line0;
    E.third = {(K6 * E.third).re, ((h * K6) * E.third).im};
    E.others = {kernel19<2, r> * E.others[0], kernel19<8, r> * E.others[1], kernel19<14, r> * E.others[2]};
    O.line0 = K9 * O.line0;
    O.third = {(K15 * O.third).re, ((h * K15) * O.third).im};
    O.others = {kernel19<1, r> * O.others[2], kernel19<7, r> * O.others[0], kernel19<13, r> * O.others[1]};

    const auto cosine = signal9(E, root9<1>, root9<2>), sine = signal9(O, root9<5>, root9<1>);
    unroll<9>([&](auto n) { X.c[n] = cosine[n / 3][(3 - n % 3) % 3], X.s[n] = sine[n / 3][n % 3]; });
    return X;
}

// The same in single precision, with its lines completed. An inverse transform is a forward one that takes its inputs
// the other way round. The convolution goes through 9-point transforms of the inputs at its even places and of those at
// its odd ones, and back. Their lines k make the lines k and k + 9 of 18. The even ones meet the real part of the
// kernel, the odd ones its imaginary part.
template <Direction D, int r, class V>
std::array<V, 19> single_dft19(const V (&x)[19]) {
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<19, 2>;
    V u[9], v[9];
    unroll<9>([&](auto n) {
        constexpr int k = 2 * (n / 3) + 6 * (n % 3) + (D == Direction::Inverse ? 9 : 0);
        u[n] = x[order[k]], v[n] = x[order[k + 9]];
    });
    const auto U = spectrum9(u, root9<7>, root9<5>), W = spectrum9(v, root9<7>, root9<5>);

    constexpr double K9 = rounded(Kernel<19, 2, r>::exact_line(9).im);
    const V dc = U.line0 + W.line0, line0 = x[0] - Kernel<19, 2>::mean * dc, line9 = K9 * (U.line0 - W.line0);
    Line<V> even[8], odd[8];
    unroll<4>([&](auto n) {
        constexpr int k = std::array{1, 3, 4, 7}[n];
        const auto line = [](const Spectrum9<V>& X) { return k == 3 ? X.third : X.others[(k / 3 + 1) % 3]; };
        const Line<V> p = kernel19<split_index<2, 9>(0, k), r> * (line(U) + line(W));
        const Line<V> q = kernel19<split_index<2, 9>(1, k), r> * (line(U) - line(W));
        even[k] = {plus_i<forward>(p.re, q.re), plus_i<forward>(p.im, q.im)};
        odd[k] = {minus_i<forward>(p.re, q.re), minus_i<forward>(p.im, q.im)};
    });

    const auto at_even = signal9(
        Spectrum9<V>{plus_i<forward>(line0, line9), {even[3].re, S<1, 3> * even[3].im}, {even[1], even[4], even[7]}},
        root9<1>, root9<2>);
    // The odd places are turned by another 1/18.
    const auto a = real_outputs3(minus_i<forward>(line0, line9), root<12, 18>, odd[3]);
    const auto b = dft3<forward>(odd[1], odd[4], odd[7]);
    const std::array<V, 3> at_odd[] = {real_outputs3(a[0], root<10, 18>, b[2]), real_outputs3(a[1], root<12, 18>, b[0]),
                                       real_outputs3(a[2], root<14, 18>, b[1])};
    std::array<V, 19> X = {x[0] + dc};
    unroll<9>([&](auto n) {
        constexpr int k = 2 * (n / 3) + 6 * (n % 3);
        X[r * order[k] % 19] = at_even[n / 3][n % 3];
        X[r * order[k + 1] % 19] = at_odd[n / 3][n % 3];
    });
    return X;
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

    constexpr ComplexFactors K3 = {kernel19<6>, kernel19<15>};
    Z.line0 = {x0 - Kernel<19, 2>::mean * line0, -Kernel<19, 2>::middle * line9};
    Z.third = {(K3 * Z.third).re, ((S<1, 3> * K3) * Z.third).im};
    const auto [p, q, r] = Z.others;
    Z.others = {ComplexFactors{kernel19<2>, kernel19<1>} * low_and_high(p, r),
                ComplexFactors{kernel19<8>, kernel19<7>} * low_and_high(q, p),
                ComplexFactors{kernel19<14>, kernel19<13>} * low_and_high(r, q)};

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
