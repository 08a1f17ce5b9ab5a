// What the convolutions of complex networks have in common. x_0 is added to line 0 of the product and so reaches every
// output. Most inverse transforms are the forward one with the outputs k and p - k exchanged.
#pragma once

#include "common/kernel.h"
#include "dft_complex/splits.h"

namespace {

// ---- In single precision ----

// Line k of the kernel's spectrum, in an inverse transform its conjugate. It isn't doubled, as Kernel::line is.
template <int p, int g, int k, Direction D, int r = 1>
inline constexpr ComplexFactor kernel_line = [] {
    constexpr ExactComplex line = Kernel<p, g, r>::exact_line(k);
    return ComplexFactor{rounded(line.re), D == Direction::Inverse ? -rounded(line.im) : rounded(line.im)};
}();

// The values times the lines j, k, ... of the kernel's spectrum.
template <int p, int g, int j, int k, Direction D = Direction::Forward>
Complex32x2 times_lines(Complex32x2 a) {
    return times(kernel_line<p, g, j, D>, kernel_line<p, g, k, D>, a);
}
template <int p, int g, int j, int k, int l, int m, Direction D = Direction::Forward, int r = 1>
Complex32x4 times_lines(Complex32x4 a) {
    return times(kernel_line<p, g, j, D, r>, kernel_line<p, g, k, D, r>, kernel_line<p, g, l, D, r>,
                 kernel_line<p, g, m, D, r>, a);
}

// The lines that leave k modulo p/4, which 4 x p/4 points without twiddle factors have side by side.
template <int p, int g, int k, Direction D = Direction::Forward, int r = 1>
Complex32x4 times_quarters(Complex32x4 a) {
    constexpr int q = p / 4;
    return times_lines<p, g, split_index<4, q>(0, k), split_index<4, q>(1, k), split_index<4, q>(2, k),
                       split_index<4, q>(3, k), D, r>(a);
}

// ---- The transform of a prime length p in cosine and sine sums ----

// They come in an order of their own: with k = lines[n], X_k = c[n] - i*s[n] and X_(p-k) = c[n] + i*s[n].
template <auto lines, class V>
struct Sums {
    V line0, c[lines.size()], s[lines.size()];

    static constexpr int line(int n) { return lines[n]; }
    Line<V> operator[](int n) const { return {c[n], s[n]}; }
};

// With the two sums of a line side by side: sums[n] = [c[n], s[n]].
template <auto lines>
struct PackedSums {
    Complex64 line0;
    std::array<Complex64x2, lines.size()> sums;

    static constexpr int line(int n) { return lines[n]; }
};

// r * g^(first + n) modulo p.
template <int p, int g, int r, int first = 0>
inline constexpr std::array<int, p / 2> lines_from = [] {
    std::array<int, p / 2> lines{};
    for (int n = 0; n < p / 2; n++) lines[n] = r * powers<p, g>[first + n] % p;
    return lines;
}();

template <Direction D, auto lines, class V>
auto outputs(const Sums<lines, V>& X) {
    constexpr int half = lines.size(), p = 2 * half + 1;
    std::array<V, p> y;
    y[0] = X.line0;
    unroll<half>([&](auto n) {
        y[lines[n]] = minus_i<D>(X.c[n], X.s[n]);
        y[p - lines[n]] = plus_i<D>(X.c[n], X.s[n]);
    });
    return y;
}

// The end of 2 x p: as store_halves in splits.h, without an array of all outputs, which would not fit into the
// registers.
template <Direction D, class Output, auto lines, class V>
void store_halves(Output y, const Sums<lines, V>& X) {
    constexpr int half = lines.size(), p = 2 * half + 1;
    const auto store = [&](int k, V both) { y.store(both, split_index<2, p>(0, k), split_index<2, p>(1, k)); };
    store(0, X.line0);
    unroll<half>([&](auto n) {
        store(lines[n], minus_i<D>(X.c[n], X.s[n]));
        store(p - lines[n], plus_i<D>(X.c[n], X.s[n]));
    });
}

template <Direction D, auto lines>
void store_lines(Output64 y, const PackedSums<lines>& X) {
    y[0] = X.line0;
    store_lines<D, 2 * lines.size() + 1>(y, X.sums, X.line);
}

// Two transforms of p points, joined to one of 2*p.
template <Direction D, auto lines>
void join_halves(Output64 y, const PackedSums<lines>& u, const PackedSums<lines>& v) {
    constexpr int half = lines.size(), p = 2 * half + 1;
    y[0] = u.line0 + v.line0;
    y[p] = u.line0 - v.line0;
    unroll<half>([&](auto n) { join_halves<D, 2 * p>(y, lines[n], u.sums[n], v.sums[n]); });
}

// p x 3 without twiddle factors in double precision. The first of the p-point transforms stands alone, the others are
// side by side. They are left in their cosine and sine sums, which go through the 3-point transforms as the parts of
// one value, two lines side by side.
template <Direction D, int p, class Transform>
void split3(Input64 x, Output64 y, Transform transform) {
    Complex64 first[p];
    Complex64x2 others[p];
    load_columns<3>(x, others, 1);
    const auto v = transform(others);
    unroll<p>([&](auto n) { first[n] = x[3 * n]; });
    const auto u = transform(first);

    const auto X = dft3<D>(u.line0, v.line0.low(), v.line0.high());
    unroll<3>([&](auto j) { y[split_index<3, p>(j, 0)] = X[j]; });
    unroll<p / 4>([&](auto i) {
        constexpr int n = 2 * i, m = n + 1;
        join_thirds<D, 3 * p>(y, u.line(n), u.line(m), {{u.c[n], u.c[m]}, {u.s[n], u.s[m]}},
                              {lows(v.c[n], v.c[m]), lows(v.s[n], v.s[m])},
                              {highs(v.c[n], v.c[m]), highs(v.s[n], v.s[m])});
    });
    if constexpr (p % 4 == 3) {
        constexpr int n = p / 2 - 1;
        join_thirds<D, 3 * p>(y, u.line(n), Complex64x2(u.c[n], u.s[n]), lows(v.c[n], v.s[n]), highs(v.c[n], v.s[n]));
    }
}

// ---- Transforms of real sequences, and back ----

// A 3-point transform of real sequences: line 0, and line 1 that stands for its conjugate, too.
template <class V>
std::pair<V, Line<V>> spectrum3(V a, V b, V c) {
    return {a + (b + c), {a - 0.5 * (b + c), S<1, 3> * (c - b)}};
}

// The way back: a + b, and a plus the real part of b times each of the other two cube roots of 1. b_im comes times
// sqrt(3)/2.
template <class V>
std::array<V, 3> real_outputs3(V a, V b, V b_im) {
    const V m = a - 0.5 * b;
    return {a + b, m + b_im, m - b_im};
}

// The same with b still to be multiplied. sqrt(3)/2 is a part of the constants that make the imaginary parts.
template <class Factor, class V>
std::array<V, 3> real_outputs3(V a, Factor K, Line<V> b) {
    return real_outputs3(a, (K * b).re, ((S<1, 3> * K) * b).im);
}

// The sums of a 5-point transform back to real sequences: line 0 and the lines 1 and 2, which stand for their mirror
// images, too.
template <class V>
SumForm<5, V> real_sums5(V dc, Line<V> p, Line<V> q) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    return {.c = {dc + p.re + q.re, dc + c1 * p.re + c2 * q.re, dc + c2 * p.re + c1 * q.re},
            .s = {V(), s1 * p.im + s2 * q.im, s2 * p.im - s1 * q.im}};
}

template <int r>
inline constexpr ComplexFactor root9 = root<r, 9>;

// The 9-point spectrum of real sequences, 3 x 3: the columns, the second turned by r and the third by t, and the rows.
template <class V>
struct Spectrum9 {
    V line0;
    Line<V> third;                  // line 3 or 6
    std::array<Line<V>, 3> others;  // lines 1, 4 and 7 in an order that r and t decide
};

template <class V, class Factor>
Spectrum9<V> spectrum9(const V (&z)[9], Factor r, Factor t) {
    const auto [a0, a1] = spectrum3(z[0], z[1], z[2]);
    const auto [b0, b1] = spectrum3(z[3], z[4], z[5]);
    const auto [c0, c1] = spectrum3(z[6], z[7], z[8]);
    const auto [dc, third] = spectrum3(a0, b0, c0);
    return {dc, third, dft3<Direction::Forward>(a1, r * b1, t * c1)};
}

// The way back. X.third.im comes times sqrt(3)/2.
template <class V, class Factor>
std::array<std::array<V, 3>, 3> signal9(const Spectrum9<V>& X, Factor r, Factor t) {
    const auto a = real_outputs3(X.line0, X.third.re, X.third.im);
    const auto b = dft3<Direction::Forward>(X.others[0], X.others[1], X.others[2]);
    return {real_outputs3(a[0], b[0].re, S<1, 3> * b[0].im), real_outputs3(a[1], r, b[1]),
            real_outputs3(a[2], t, b[2])};
}

}  // namespace
