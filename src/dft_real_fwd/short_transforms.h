// Short transforms that several lengths are made of, and the steps that end several of them. V is a value, or more of
// them side by side for as many transforms. Those of real values have one line of each two that are conjugates.
// The plain transforms of 3 and 4 points stand in common/complex.h, those of 15, 16, 19, 21 and 32 in files of their
// own, and those of 13, 17, 23 and 29 in common/real_dft_NN.h.
#pragma once

#include <array>

#include "common/mirrored.h"
#include "common/real_arrays.h"
#include "dft_real_fwd/spectrum_output.h"

namespace {

// Line 2 of single values as [re, im]; a is [z1 + z2, z1 - z2].
template <class T>
Pair<double> line2_of_3(T z0, Pair<T> a) {
    return add_to_first(Factors(-0.5, S<1, 3>) * a, z0);
}

// The 3-point transform of complex values, lines 1 and 2 as their conjugates. Their imaginary parts are formed negated:
// that decides the sign of a zero.
template <class V>
std::array<V, 3> conjugate_dft3(V a, V b, V c) {
    const V sum = b + c, m = minus_half(conjugate(a), conjugate(sum));
    const V turned = S<1, 3> * exchanged(conjugate_difference(b, c));
    return {a + sum, minus_plus(m, turned), plus_minus(m, turned)};
}

template <class V>
std::array<Complex<V>, 3> conjugate_dft3(Complex<V> a, Complex<V> b, Complex<V> c) {
    const Complex<V> sum = b + c;
    const V re = minus_half(a.re, sum.re), re_turned = S<1, 3> * (c.im - b.im);
    const V im = minus_half(-a.im, -sum.im), im_turned = S<1, 3> * (b.re - c.re);
    return {a + sum, Complex(re - re_turned, im + im_turned), Complex(re + re_turned, im - im_turned)};
}

template <class V>
struct RealDft5 {
    V y0;
    Complex<V> y4, y3;
};

template <class V>
RealDft5<V> real_dft5(const V (&z)[5]) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V a1 = z[1] + z[4], a2 = z[2] + z[3], b1 = z[1] - z[4], minus_b2 = z[3] - z[2];
    return {a1 + a2 + z[0], Complex(z[0] + (c1 * a1 + c2 * a2), s1 * b1 - s2 * minus_b2),
            Complex(z[0] + c2 * a1 + c1 * a2, s2 * b1 + s1 * minus_b2)};
}

// The same with lines as pairs [re, im], and line 1 in place of line 4. T may be a Pair of values, for two transforms
// at once: their lines stand side by side.
template <class T>
struct RealDft5Pairs {
    using Line = decltype(1.0 * sum_and_difference(T(), T()));

    T line0;
    Line line1, line3;  // not rounded yet

    explicit RealDft5Pairs(const T (&x)[5]) {
        const auto outer = sum_and_difference(x[1], x[4]), inner = sum_and_difference(x[3], x[2]);
        line0 = x[0] + (outer.first() + inner.first());
        line1 = add_to_first(CS<-1, 5>() * outer + CS<2, 5>() * inner, x[0]);
        line3 = add_to_first(CS<2, 5>() * outer, x[0]) + CS<1, 5>() * inner;
    }
};

// Lines 0 to 4 of complex values. In one of the two parts the sines of lines 1 and 4 are formed negated: that decides
// the sign of a zero. The imaginary parts of lines 1 and 4 may add up in another order.
enum class Part { Real, Imaginary };

template <Part negated, bool imaginary_differs = false, class V>
std::array<V, 5> dft5(V z0, V z1, V z2, V z3, V z4) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>, sign = negated == Part::Real ? -1 : 1;
    const V a1 = z1 + z4, a2 = z2 + z3, b1 = z1 - z4, minus_b2 = z3 - z2;
    V cosine1 = z0 + c1 * a1 + c2 * a2, cosine2 = z0 + c2 * a1 + c1 * a2;
    if (imaginary_differs) cosine1 = first_and_second(cosine1, V(z0 + c2 * a2 + c1 * a1));
    const V sine1 = Factors(s1 * sign, -s1 * sign) * b1 - Factors(s2 * sign, -s2 * sign) * minus_b2;
    const V sine2 = s2 * b1 + s1 * minus_b2;
    const V plus = cosine1 + exchanged(sine1), minus = cosine1 - exchanged(sine1);
    return {z0 + a1 + a2, sign < 0 ? plus : minus, minus_i(cosine2, sine2), plus_i(cosine2, sine2),
            sign < 0 ? minus : plus};
}

// The lines of 7 real values, or their conjugates. The sine sum of line 3 may take the values in the same order as the
// others.
template <class V, bool in_order = false, bool conjugate = false>
struct RealDft7 {
    static constexpr int sign = conjugate ? 1 : -1;

    V line0, re1, im1, re3, im3, re5, im5;

    explicit RealDft7(const Mirrored<7, V>& z)
        : line0(total<1, 2, 3, 0>(z)),
          re1(cosines<1, 1, 2, 3, 0>(z)),
          im1(sines<sign, 1, 5, 4>(z)),
          re3(cosines<3, 0, 1, 2, 3>(z)),
          im3(in_order ? sines<3 * sign, 1, 5, 4>(z) : sines<3 * sign, 4, 1, 5>(z)),
          re5(cosines<5, 0, 1, 2, 3>(z)),
          im5(sines<5 * sign, 1, 5, 4>(z)) {}
};

// Line k, which is 1, 3, 5 or 6, from x_0 and the pairs [x_n + x_(7-n), x_n - x_(7-n)]. The sums of lines 3 and 5 have
// orders of their own.
template <int k, class T>
Pair<double> line_of_7(T x0, const Pair<T> (&p)[7]) {
    if constexpr (k == 3) {
        const Pair<double> last = CS<2, 7>() * p[4], x0_last = first_and_second(Pair<double>(x0, x0), last);
        return add_to_first(CS<-3, 7>() * p[1] + x0_last + CS<-1, 7>() * p[5], last.first());
    } else if constexpr (k == 5) return add_to_first(CS<2, 7>() * p[1], x0) + CS<3, 7>() * p[5] + CS<1, 7>() * p[4];
    else return add_to_first(CS<-k, 7>() * p[1] + CS<2 * k, 7>() * p[5] + CS<3 * k, 7>() * p[4], x0);
}
template <class T>
T line0_of_7(T x0, const Pair<T> (&p)[7]) {
    return x0 + (p[1].first() + p[5].first() + p[4].first());
}

// The lines of 8 real values. Lines 1, 2 and 3 are p - i*q. Some need q3 formed negated: that decides the sign of a
// zero.
template <class V>
struct RealDft8 {
    V line0, line4, p1, q1, p2, q2, p3, q3, minus_q3;

    explicit RealDft8(const V (&z)[8]) {
        const V a0 = z[0] + z[4], a1 = z[1] + z[5], a2 = z[2] + z[6], a3 = z[3] + z[7];
        line0 = (a0 + a2) + (a1 + a3), line4 = (a0 + a2) - (a1 + a3), p2 = a0 - a2, q2 = a1 - a3;

        const V b0 = z[0] - z[4], b2 = z[2] - z[6];
        const V b1 = C<1, 8> * (z[1] - z[5]), b3 = C<1, 8> * (z[3] - z[7]);  // each rounded on its own
        p1 = b0 - (b3 - b1), q1 = b2 + (b3 + b1), p3 = b0 + (b3 - b1), q3 = (b3 + b1) - b2, minus_q3 = b2 - (b3 + b1);
    }
};

// The sums of the inputs half a length apart give the even lines, their differences the odd ones. Neighbouring inputs
// are in pairs: a longer transform may have them in registers already.
template <class T, class Output>
void dft_real_fwd_8(const Pair<T> (&x)[4], Output& X) {
    const Pair<T> p01 = x[0] + x[2], p23 = x[1] + x[3], even_odd = p01 + p23;
    X.re(0) = even_odd.first() + even_odd.second();
    write_conjugate(X, 2, p01 - p23);
    X.re(4) = even_odd.first() - even_odd.second();

    const Pair<T> q01 = x[0] - x[2], q23 = x[1] - x[3], q02 = firsts(q01, q23);
    const Pair<T> turned = difference_and_sum(Pair<T>(C<1, 8> * seconds(q01, q23)));
    write_conjugate(X, 1, q02 + turned);
    write_conjugate(X, 3, minus_plus(conjugate(q02), turned));
}

template <class V>
struct RealDft9 {
    V y0;
    Complex<V> y2, y5, y6, y8;
    Complex<decltype(0.5 * V())> exact_y6;  // not rounded yet
};

// 3 x 3: a 3-point transform of every third value, twiddle factors, then 3-point transforms across them.
template <class V>
RealDft9<V> real_dft9(const V (&z)[9]) {
    const auto [sum0, a0] = real_dft3(z[0], z[3], z[6]);
    const auto [sum1, a1] = real_dft3(z[1], z[4], z[7]);
    const auto [sum2, a2] = real_dft3(z[2], z[5], z[8]);

    const V re1 = C<2, 9> * a1.re + S<2, 9> * a1.im, im1 = C<2, 9> * a1.im - S<2, 9> * a1.re;
    const V re2 = C<4, 9> * a2.re + S<4, 9> * a2.im, minus_im2 = S<4, 9> * a2.re - C<4, 9> * a2.im;
    const V re12 = re1 + re2, im12 = im1 - minus_im2;
    const V re = minus_half(a0.re, re12), re_turned = S<1, 3> * (im1 + minus_im2);
    const V im = minus_half(a0.im, im12), im_turned = S<1, 3> * (re1 - re2);

    const V sum = sum1 + sum2;
    const auto im6 = S<1, 3> * (sum1 - sum2);
    return {sum0 + sum,
            {a0.re + re12, a0.im + im12},
            {re + re_turned, im - im_turned},
            {minus_half(sum0, sum), im6},
            {re - re_turned, im + im_turned},
            {sum0 - 0.5 * sum, im6}};
}

// Line k, from 1 to 10, of x_0 and the pairs [x_n + x_(11-n), x_n - x_(11-n)]; or of two transforms side by side. Lines
// k and 11 - k add in the same order; lines 1, 2 and 4 each have their own.
template <int k, class T, class Line>
auto line_of_11(T x0, const Line (&p)[11]) {
    constexpr int order = 2 * k < 11 ? k : 11 - k;
    if constexpr (order == 1) return line_sums<-k, 11, 1, 6, 3, 7, 9, 0>(x0, p);
    else if constexpr (order == 2)
        return line_sums<-k, 11, Terms{1, 3}, Terms{6, 1}, Terms{3, 6}, Terms{7, 7}, Terms{9, 9}, Terms{0, 0}>(x0, p);
    else if constexpr (order == 4)
        return line_sums<-k, 11, Terms{0, 7}, Terms{1, 1}, Terms{6, 6}, Terms{3, 3}, Terms{7, 0}, Terms{9, 9}>(x0, p);
    else return line_sums<-k, 11, 0, 1, 6, 3, 7, 9>(x0, p);
}

template <class T, class Line>
T line0_of_11(T x0, const Line (&p)[11]) {
    return (p[1] + p[6] + p[3] + p[7] + p[9]).first() + x0;
}

// The 4-point transform of [a, b] and [c, d].
template <class T>
std::array<Pair<T>, 4> dft4(Complex<Pair<T>> ab, Complex<Pair<T>> cd) {
    const Complex<Pair<T>> sum = ab + cd, difference = ab - cd;
    return {first_value(sum) + second_value(sum), minus_i(first_value(difference), second_value(difference)),
            first_value(sum) - second_value(sum), plus_i(first_value(difference), second_value(difference))};
}

// The last step of 3 x N/3 or 5 x N/5 for the lines 0 of the first transforms. These are real, so that half of their
// short transform is enough: of five values, line 3 and either line 1 or its conjugate, line 4.
template <int N, int p>
constexpr int number_across_line0(int k) {
    return N / p % p == 0 ? N / p * k : split_index<N / p, p>(0, k);
}
template <int N, class Output, class T>
void write_across_line0(Output& X, const T (&z)[3]) {
    const Pair<T> pair = sum_and_difference(z[1], z[2]);
    X.re(0) = z[0] + pair.first();
    write_any_line<N>(X, number_across_line0<N, 3>(2), line2_of_3(z[0], pair));
}
template <int N, int line = 1, class Output, class T>
void write_across_line0(Output& X, const T (&z)[5]) {
    const Pair<T> pairs[] = {{}, sum_and_difference(z[1], z[4]), {}, sum_and_difference(z[3], z[2])};
    X.re(0) = z[0] + pairs[1].first() + pairs[3].first();
    write_any_line<N>(X, number_across_line0<N, 5>(line), line_sums<-line, 5, 0, 1, 3>(z[0], pairs));
    write_any_line<N>(X, number_across_line0<N, 5>(3), line_sums<-3, 5, 0, 1, 3>(z[0], pairs));
}

// 3 x N/3 without twiddle factors: the 3-point transform across the lines k of three transforms. With `conjugates` as
// the last argument, its lines 1 and 2 are formed as their conjugates.
inline constexpr bool conjugates = true;

template <int N>
constexpr int third(int r, int k, bool conjugate) {  // what line r of the 3-point transform is written as
    const int n = split_index<3, N / 3>(r, k);
    return conjugate && r != 0 ? N - n : n;
}
template <int N, class Output, class T>
void write_thirds(Output& X, int k, const Pair<T> (&z)[3], bool conjugate = false) {
    const auto lines = conjugate ? conjugate_dft3(z[0], z[1], z[2]) : dft3(z[0], z[1], z[2]);
    unroll<3>([&](auto r) { write_any_line<N>(X, third<N>(r, k, conjugate), lines[r]); });
}

// The same across the lines k and l side by side.
template <int N, class Output, class T>
void write_thirds(Output& X, int k, int l, const Four<T> (&z)[3], bool conjugate = false) {
    const auto lines = conjugate ? conjugate_dft3(z[0], z[1], z[2]) : dft3(z[0], z[1], z[2]);
    unroll<3>([&](auto r) { write_two_lines<N>(X, third<N>(r, k, conjugate), third<N>(r, l, conjugate), lines[r]); });
}

// And where the three transforms are side by side, in the first places of line_k and line_l.
template <int N, class Output, class T>
void write_thirds(Output& X, int k, int l, Complex<Four<T>> line_k, Complex<Four<T>> line_l, bool conjugate = false) {
    const auto [a, b, c, unused] = transposed(line_k.re, line_k.im, line_l.re, line_l.im);
    write_thirds<N>(X, k, l, {a, b, c}, conjugate);
}

// 2 x N/2 without twiddle factors: line n of the transform of the differences, which stands first, and of that of the
// sums.
template <int N, class Output, class Value>
void write_two_halves(Output& X, int n, Complex<Pair<Value>> line) {
    write_any_line<N>(X, split_index<2, N / 2>(1, n), first_value(line));
    write_any_line<N>(X, split_index<2, N / 2>(0, n), second_value(line));
}

}  // namespace
