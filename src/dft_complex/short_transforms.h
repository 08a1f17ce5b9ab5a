// Short transforms that several lengths are made of, and how double precision stores cosine and sine sums. The
// transforms of 3 and 4 points stand in common/complex.h, those of 10, 12 and 15 in splits.h, that of 16 in
// splits_with_twiddles.h, and those of 13, 17, 19, 23, 29 and 31 in files of their own.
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
    const Mirrored z(x);
    SumForm<N, V> y;
    const auto add_up = [&]<int... n>(std::integer_sequence<int, n...>) {
        y.c[0] = order0 == Line0::FromX0 ? total<0, n + 1 ...>(z) : total<n + 1 ..., 0>(z);
        unroll<N / 2>([&](auto k) { y.c[k + 1] = cosines<k + 1, 0, n + 1 ...>(z); });
        unroll<N / 2>([&](auto k) { y.s[k + 1] = sines<k + 1, n + 1 ...>(z); });
    };
    add_up(std::make_integer_sequence<int, N / 2>());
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

// The outputs with i*s[k] in place of s[k]: y_k = c[k] + s[k] and y_(N-k) = c[k] - s[k].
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

// ---- 5, 8 and 9 points ----

// The 5-point transform of single values adds up y_0 from left to right in single precision.
template <class V>
V dc_of_5(V x0, V a1, V a2) {
    return x0 + (a1 + a2);
}
inline Pair<float> dc_of_5(Pair<float> x0, Pair<float> a1, Pair<float> a2) { return x0 + a1 + a2; }

// m - i*(s*a + t*b) and m + i*(s*a + t*b), in an inverse transform the other way round. In double precision each
// product is turned on its own: only the sign of a zero shows it.
template <Direction D, class V>
std::array<V, 2> mirrored_lines(V m, double s, V a, double t, V b) {
    const V sine = s * a + t * b;
    return {minus_i<D>(m, sine), plus_i<D>(m, sine)};
}
template <Direction D>
std::array<Complex64, 2> mirrored_lines(Complex64 m, double s, Complex64 a, double t, Complex64 b) {
    const Complex64 turned = i_times<Direction::Forward>(s, a) + i_times<Direction::Forward>(t, b);
    if (D == Direction::Inverse) return {m + turned, m - turned};
    return {m - turned, m + turned};
}

// The 5-point transform by cosine sums of x_1 + x_4 and x_3 + x_2 and sine sums of their differences.
template <Direction D, class V>
std::array<V, 5> dft5(const V (&x)[5]) {
    constexpr double c1 = C<1, 5>, c_half = C<1, 10>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V a1 = x[1] + x[4], a2 = x[3] + x[2];
    const V b1 = x[1] - x[4], b2 = x[3] - x[2];

    const V m1 = c1 * a1 + x[0] - c_half * a2;
    const V m2 = x[0] - c_half * a1 + c1 * a2;
    const V p1 = i_times<D>(s2, b2) - i_times<D>(s1, b1);
    const auto [X2, X3] = mirrored_lines<D>(m2, s2, b1, s1, b2);
    return {dc_of_5(x[0], a1, a2), m1 + p1, X2, X3, m1 - p1};
}

// The 8-point transform from those of the even and of the odd inputs. The twiddle factors of the lines 1 and 3 are
// +-sqrt(1/2)*(1 + i), turned by -i in line 1, or in an inverse transform in line 3.
template <Direction D, class V>
std::array<V, 8> join_dft8(const std::array<V, 4>& even, const std::array<V, 4>& odd) {
    constexpr Direction forward = Direction::Forward;
    const auto plain = [](V a, V b) { return std::array{a + b, a - b}; };
    const auto turned = [](V a, V b) { return std::array{minus_i<forward>(a, b), plus_i<forward>(a, b)}; };
    const V u = C<1, 8> * odd[1], v = -C<1, 8> * odd[3], p = plus_i<forward>(u, u), q = plus_i<forward>(v, v);
    const auto [X1, X5] = D == Direction::Inverse ? plain(even[1], p) : turned(even[1], p);
    const auto [X3, X7] = D == Direction::Inverse ? turned(even[3], q) : plain(even[3], q);
    return {even[0] + odd[0], X1, minus_i<D>(even[2], odd[2]), X3,
            even[0] - odd[0], X5, plus_i<D>(even[2], odd[2]),  X7};
}

template <Direction D, class V>
std::array<V, 8> dft8_of_halves(const V (&x)[8]) {
    return join_dft8<D>(dft4<D>(x[0], x[2], x[4], x[6]), dft4<D>(x[1], x[3], x[5], x[7]));
}

// The 8-point transform up to its cosine and sine sums; outputs 0 and 4 have no sines.
template <class V>
SumForm<8, V> sum_form8(const V (&x)[8]) {
    V a[4], b[4];
    unroll<4>([&](auto j) { a[j] = x[j] + x[j + 4], b[j] = x[j] - x[j + 4]; });
    const V b1 = C<1, 8> * b[1], b3 = C<1, 8> * b[3], minus = b1 - b3, plus = b1 + b3;
    return {
        .c = {(a[0] + a[2]) + (a[1] + a[3]), b[0] + minus, a[0] - a[2], b[0] - minus, (a[0] + a[2]) - (a[1] + a[3])},
        .s = {V(), b[2] + plus, a[1] - a[3], plus - b[2], V()}};
}

// The 9-point transform, 3 x 3. The outputs k, k + 3 and k + 6 are the lines b, b + 3 and b + 6, where b is 0, r or t
// for k = 0, 1 or 2.
template <Direction D, int r, int t = 2 * r>
std::array<Complex32x4, 9> dft9(const Complex32x4 (&x)[9]) {
    static_assert(r % 3 == 1 && t % 3 == 2);
    std::array<Complex32x4, 3> column[3];
    unroll<3>([&](auto j) { column[j] = dft3<D>(x[j], x[j + 3], x[j + 6]); });
    std::array<Complex32x4, 9> y;
    unroll<3>([&](auto k) {
        if constexpr (k > 0) {
            constexpr int b = k == 1 ? r : t;
            column[1][k] = root<b, 9, D> * column[1][k];
            column[2][k] = root<2 * b, 9, D> * column[2][k];
        }
        const auto row = dft3<D>(column[0][k], column[1][k], column[2][k]);
        unroll<3>([&](auto n) { y[k + 3 * n] = row[n]; });
    });
    return y;
}

// The 9-point transform up to its cosine and sine sums, 3 x 3. Output k is line r*k.
template <int r, class V>
SumForm<9, V> sum_form9(const V (&x)[9]) {
    static_assert((r + 9) % 3 == 1);
    constexpr double h = S<1, 3>;
    V sum[3];
    Line<V> line[3];
    unroll<3>([&](auto j) {
        const auto [c, s] = sum_form<Line0::FromX0>({x[j], x[j + 3], x[j + 6]});
        sum[j] = c[0], line[j] = {c[1], s[1]};
    });
    const auto [c0, s0] = line[0];
    const auto [c1, s1] = root<-r, 9> * line[1];
    const auto [c2, s2] = root<-2 * r, 9> * line[2];
    const V sum12 = sum[1] + sum[2], c12 = c1 + c2, s12 = s1 + s2;

    const V p = c0 - 0.5 * c12, q = 0.5 * s12 - s0, t = h * (s2 - s1), u = h * (c1 - c2);
    return {.c = {sum[0] + sum12, c0 + c12, p - t, sum[0] - 0.5 * sum12, p + t},
            .s = {V(), s0 + s12, q + u, h * (sum[1] - sum[2]), u - q}};
}

// ---- The 5- or the 7-point transform, whichever has as many inputs ----

template <Direction D, class V>
std::array<V, 5> short_dft(const V (&x)[5]) {
    return dft5<D>(x);
}
template <Direction D, class V>
std::array<V, 7> short_dft(const V (&x)[7]) {
    return dft7<D>(x);
}

template <class V>
SumForm<5, V> short_sum_form(const V (&x)[5]) {
    return sum_form<Line0::PairsFirst>(x);
}
template <class V>
SumForm<7, V> short_sum_form(const V (&x)[7]) {
    return sum_form7(x);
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
template <Direction D, int N, class Lines, class Index>
void store_lines(Output64 y, const Lines& lines, Index index) {
    constexpr int count = N / 2;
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

// The outputs k and N/2 - k, and their mirror images. With [a, b] for the cosines and [c, d] for the sines, a + b and
// a - b are their cosine sums, c + d and d - c their sine sums. The inverse 16-point transform takes the last
// difference the other way round; only the sign of a zero shows it.
template <Direction D, int N>
void store_sum_and_difference(Output64 y, int k, Complex64x2 cosines, Complex64x2 sines) {
    const Complex64x2 c = sum_and_difference_of_pairs(cosines);
    if (N == 16 && D == Direction::Inverse)
        store_mirrored<D, N>(y, k, N / 2 + k, c, sum_and_difference_of_pairs(sines));
    else store_mirrored<D, N>(y, k, N / 2 - k, c, plus_minus_pairs(sines, pairs_exchanged(sines)));
}

// 2 x 4 on pairs of neighbours: the sums of the inputs half a length apart give the even outputs, their differences the
// odd ones. Output k is number k*N/8 of N.
template <Direction D, int N>
void store_dft8(Output64 y, const Complex64x2 (&x)[4]) {
    const Complex64x2 a01 = x[0] + x[2], a23 = x[1] + x[3], b01 = x[0] - x[2], b23 = x[1] - x[3];
    y.store(sum_and_difference_of_pairs(a01 + a23), 0, N / 2);
    store_mirrored<D, N>(y, N / 4, a01 - a23);
    const Complex64x2 u = C<1, 8> * b01, v = C<1, 8> * b23;
    store_sum_and_difference<D, N>(y, N / 8, low_and_high(b01, u - v), low_and_high(b23, u + v));
}

}  // namespace
