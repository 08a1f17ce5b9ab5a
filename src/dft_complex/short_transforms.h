// Short transforms that several lengths are made of; those of 3 and 4 points stand in common/complex.h.
#pragma once

#include <array>

#include "common/mirrored.h"
#include "dft_complex/arrays.h"

// For a part that a long network has several times. Where a value takes two registers it stays a call: inlined, it
// would make the network too long for the instruction cache.
#ifdef __AVX2__
#define KVTG_PART
#else
#define KVTG_PART [[gnu::noinline, gnu::flatten]]
#endif

namespace {

// ---- Odd lengths by cosine sums of x_j + x_(N-j) and sine sums of x_j - x_(N-j) ----

// The sums make the outputs: y_0 = c[0], and y_k = c[k] - i*s[k] and y_(N-k) = c[k] + i*s[k] for k = 1..N/2.
template <int N, class V>
struct SumForm {
    V c[N / 2 + 1], s[N / 2 + 1];

    Line<V> operator[](int k) const { return {c[k], s[k]}; }
};

// Whether y_0 adds the pairs to x_0, or x_0 to the sum of the pairs.
enum class Line0 { FromX0, PairsFirst };

template <Line0 order0, int N, class V>
SumForm<N, V> sum_form(const V (&x)[N]) {
    V a[N / 2 + 1], b[N / 2 + 1];
    unroll<N / 2>([&](auto i) { a[i + 1] = x[i + 1] + x[N - 1 - i], b[i + 1] = x[i + 1] - x[N - 1 - i]; });

    SumForm<N, V> y;
    y.c[0] = order0 == Line0::FromX0 ? x[0] + a[1] : a[1];
    unroll<N / 2 - 1>([&](auto i) { y.c[0] = y.c[0] + a[i + 2]; });
    if (order0 == Line0::PairsFirst) y.c[0] = y.c[0] + x[0];

    unroll<N / 2>([&](auto i) {
        constexpr int k = i + 1;
        y.c[k] = x[0] + C<k, N> * a[1];
        y.s[k] = S<k, N> * b[1];
        unroll<N / 2 - 1>([&](auto n) {
            constexpr int j = n + 2;
            y.c[k] = y.c[k] + C<j * k, N> * a[j];
            y.s[k] = y.s[k] + S<j * k, N> * b[j];
        });
    });
    return y;
}

// The same sums with those of a line side by side: lines[k] = [c[k], s[k]]. Only the first place of line0 counts.
template <int N, class V>
struct LineForm {
    V line0, lines[N / 2 + 1];
};

// Of x_0, alone, and the pairs [x_j + x_(N-j), x_j - x_(N-j)].
template <Line0 order0, int N, class V>
LineForm<N, V> line_form(V x0, const V (&pair)[N / 2 + 1]) {
    LineForm<N, V> y;
    y.line0 = order0 == Line0::FromX0 ? x0 + pair[1] : pair[1];
    unroll<N / 2 - 1>([&](auto i) { y.line0 = y.line0 + pair[i + 2]; });
    if (order0 == Line0::PairsFirst) y.line0 = y.line0 + x0;

    unroll<N / 2>([&](auto i) {
        constexpr int k = i + 1;
        y.lines[k] = x0;
        unroll<N / 2>([&](auto n) {
            constexpr int j = n + 1;
            y.lines[k] = y.lines[k] + times(C<j * k, N>, S<j * k, N>, pair[j]);
        });
    });
    return y;
}

// Of inputs that stand in both places.
template <Line0 order0, int N>
LineForm<N, Complex64x2> line_form(const Complex64x2 (&x)[N]) {
    Complex64x2 pair[N / 2 + 1];
    unroll<N / 2>([&](auto i) { pair[i + 1] = plus_minus_pairs(x[i + 1], x[N - 1 - i]); });
    return line_form<order0, N>(alone(x[0].low()), pair);
}

#ifndef __AVX2__
// Where values are two registers, a long transform does one after the other: both at once need more than there are.
template <Line0 order0, int N, class V>
SumForm<N, V> sum_form(const V (&x)[N]) requires(N > 9 && requires(V z) { z.a, z.b; }) {
    decltype(V::a) a[N], b[N];
    unroll<N>([&](auto n) { a[n] = x[n].a, b[n] = x[n].b; });
    const auto A = sum_form<order0>(a), B = sum_form<order0>(b);
    SumForm<N, V> y;
    unroll<N / 2 + 1>([&](auto k) { y.c[k] = {A.c[k], B.c[k]}, y.s[k] = {A.s[k], B.s[k]}; });
    return y;
}
#else
// A long transform of two singles a register has its cosine and its sine sums side by side.
template <Line0 order0, int N>
SumForm<N, Complex32x2> sum_form(const Complex32x2 (&x)[N]) requires(N > 9) {
    Complex32x4 pair[N / 2 + 1];
    unroll<N / 2>([&](auto i) { pair[i + 1] = {x[i + 1] + x[N - 1 - i], x[i + 1] - x[N - 1 - i]}; });
    const auto sums = line_form<order0, N>(alone(x[0]), pair);
    SumForm<N, Complex32x2> y = {.c = {sums.line0.front()}, .s = {}};
    unroll<N / 2>([&](auto i) { y.c[i + 1] = sums.lines[i + 1].front(), y.s[i + 1] = sums.lines[i + 1].back(); });
    return y;
}
#endif

// With 7 points two of the sums are grouped in another way.
template <class V>
SumForm<7, V> sum_form7(const V (&x)[7]) {
    const Mirrored z(x);
    return {.c = {x[0] + (z.sum[1] + total<2, 3>(z)), cosines<1, 0, 1, 2, 3>(z), cosines<2, 0, 1, 2, 3>(z),
                  cosines<3, 0, 1, 2, 3>(z)},
            .s = {V(), sines<1, 1, 2, 3>(z),
                  S<2, 7> * z.difference[1] - (S<3, 7> * z.difference[2] + S<1, 7> * z.difference[3]),
                  sines<3, 1, 2, 3>(z)}};
}

// With 11 points every sum groups the pairs 1, a, b, c and d in a way of its own, and three of the sine sums have two:
// choose(k, usual, other) says which one line k takes. A pair goes by either of its numbers: the sign of a zero shows
// it.
template <int a, int b, int c, int d, class Inputs, class Choose>
auto sum_form11(const Inputs& z, Choose choose) {
    using V = decltype(z.z0);
    return SumForm<11, V>{
        .c = {total<d, c, b, a, 1, 0>(z), cosines<1, 0, 1, a, b, c, d>(z), cosines<2, 1, a, 0, b, c, d>(z),
              cosines<3, 0, 1, a>(z) + cosines<3, b, c>(z) + cosines<3, d>(z),
              cosines<4, 0, 1>(z) + cosines<4, a, b>(z) + cosines<4, c>(z) + cosines<4, d>(z),
              cosines<5, 0, 1, a, b>(z) + cosines<5, c, d>(z)},
        .s = {V(), choose(1, sines<1, 1, a, b, c, d>(z), sines<1, 1, a, b>(z) + sines<1, c, d>(z)),
              sines<2, 1, a, b, c, d>(z),
              choose(3, sines<3, 1, a, b, c, d>(z), sines<3, 1, a>(z) + sines<3, b, c>(z) + sines<3, d>(z)),
              sines<4, a, b, 1, c, d>(z),
              choose(5, sines<5, 1, a, b, c, d>(z), sines<5, 1, a>(z) + sines<5, c, d, b>(z))}};
}

// The 5-point transform with the cosines as (-1 +- sqrt(5)) / 4.
template <class V>
SumForm<5, V> sum_form_sqrt5(const V (&x)[5]) {
    constexpr double q = rounded(exact_sqrt(5) / 4), s1 = S<1, 5>, s2 = S<2, 5>;
    const V a1 = x[1] + x[4], a2 = x[2] + x[3], b1 = x[1] - x[4], b2 = x[2] - x[3];
    const V m = x[0] - 0.25 * (a1 + a2), t = q * (a1 - a2);
    return {.c = {x[0] + (a1 + a2), m + t, m - t}, .s = {V(), s1 * b1 + s2 * b2, s2 * b1 - s1 * b2}};
}

template <Direction D, int N, class V>
std::array<V, N> outputs(const SumForm<N, V>& sums) {
    std::array<V, N> y = {sums.c[0]};
    unroll<N / 2>([&](auto i) {
        constexpr int k = i + 1;
        y[k] = minus_i<D>(sums.c[k], sums.s[k]);
        y[N - k] = plus_i<D>(sums.c[k], sums.s[k]);
    });
    return y;
}

// The outputs where the sines come times i: y_k = c[k] + s[k] and y_(N-k) = c[k] - s[k].
template <int N, class V>
std::array<V, N> real_outputs(const SumForm<N, V>& sums) {
    std::array<V, N> y = {sums.c[0]};
    unroll<N / 2>([&](auto i) {
        constexpr int k = i + 1;
        y[k] = sums.c[k] + sums.s[k];
        y[N - k] = sums.c[k] - sums.s[k];
    });
    return y;
}

template <Direction D, Line0 order0, int N, class V>
std::array<V, N> direct_dft(const V (&x)[N]) {
    return outputs<D>(sum_form<order0>(x));
}

template <Direction D, class V>
std::array<V, 7> dft7(const V (&x)[7]) {
    return outputs<D>(sum_form7(x));
}

inline LineForm<7, Complex64x2> line_form7(const Complex64x2 (&x)[7]) {
    auto y = line_form<Line0::FromX0>(x);
    const auto pair = [&](int n) { return plus_minus_pairs(x[n], x[7 - n]); };
    y.line0 = x[0] + (pair(1) + (pair(2) + pair(3)));
    y.lines[2] = low_and_high(y.lines[2], S<2, 7> * pair(1) - (S<3, 7> * pair(2) + S<1, 7> * pair(3)));
    return y;
}

// ---- Outputs from cosine and sine sums, in double precision ----

// The outputs k and N - k from their cosine and sine sums.
template <Direction D, int N>
void store_mirrored(Output64 y, int k, Complex64 cosine, Complex64 sine) {
    y[k] = minus_i<D>(cosine, sine);
    y[N - k] = plus_i<D>(cosine, sine);
}

template <Direction D, int N>
void store_mirrored(Output64 y, int k, Complex64x2 sums) {
    y.store(mirrored<D>(sums), k, N - k);
}

// With two values side by side, the outputs m and N - m from the second.
template <Direction D, int N>
void store_mirrored(Output64 y, int k, int m, Complex64x2 cosine, Complex64x2 sine) {
    y.store(minus_i<D>(cosine, sine), k, m);
    y.store(plus_i<D>(cosine, sine), N - k, N - m);
}

template <Direction D, int N>
void store_mirrored(Output64 y, int k, int m, Line<Complex64x2> lines) {
    store_mirrored<D, N>(y, k, m, lines.re, lines.im);
}

// With k + N/2 for m.
template <Direction D, int N>
void store_mirrored(Output64 y, int k, Complex64x2 cosine, Complex64x2 sine) {
    store_mirrored<D, N>(y, k, (k + N / 2) % N, cosine, sine);
}

// Lines that have their cosine and their sine sum side by side, two at a time: lines[n] makes the output index(n) and
// its mirror image.
template <Direction D, int N, int count = N / 2, class Lines, class Index>
void store_lines(Output64 y, const Lines& lines, Index index) {
    unroll<count / 2>([&](auto i) {
        constexpr int n = 2 * i, m = n + 1;
        store_mirrored<D, N>(y, index(n), index(m), two_lines(lines[n], lines[m]));
    });
    if (count % 2) store_mirrored<D, N>(y, index(count - 1), lines[count - 1]);
}

template <Direction D, int N>
void store_lines(Output64 y, const LineForm<N, Complex64x2>& sums) {
    y[0] = sums.line0.low();
    store_lines<D, N>(y, sums.lines + 1, [](int n) { return n + 1; });
}

}  // namespace
