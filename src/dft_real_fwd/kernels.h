// Short transforms of real values that several lengths are made of. They return only the lines whose sine sums come
// out with a plus sign; the other lines are the conjugates of these. V is a value or a Pair of them.
#pragma once

#include <array>

#include "common/kernel.h"
#include "common/real_dft_3.h"

namespace kvtg {

// Line 2 of single values as [re, im]; a is [z1 + z2, z1 - z2].
template <class T>
KVTG_INLINE Pair<double> line2_of_3(T z0, Pair<T> a) {
    return add_to_first(Factors(-0.5, S<1, 3>) * a, z0);
}

// The 3-point transform of complex values, lines 1 and 2 as their conjugates. Their imaginary parts are formed negated:
// that decides the sign of a zero.
template <class V>
KVTG_INLINE std::array<V, 3> conjugate_dft3(V a, V b, V c) {
    const V sum = b + c, m = minus_half(conjugate(a), conjugate(sum));
    const V turned = S<1, 3> * exchanged(first_and_second(b, c) - first_and_second(c, b));
    return {a + sum, minus_plus(m, turned), plus_minus(m, turned)};
}

template <class V>
KVTG_INLINE std::array<Complex<V>, 3> conjugate_dft3(Complex<V> a, Complex<V> b, Complex<V> c) {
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
KVTG_INLINE RealDft5<V> real_dft5(const V (&z)[5]) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V a1 = z[1] + z[4], a2 = z[2] + z[3], b1 = z[1] - z[4], minus_b2 = z[3] - z[2];
    return {a1 + a2 + z[0],
            Complex(z[0] + (c1 * a1 + c2 * a2), s1 * b1 - s2 * minus_b2),
            Complex(z[0] + c2 * a1 + c1 * a2, s2 * b1 + s1 * minus_b2)};
}

template <class V>
struct RealDft9 {
    V y0;
    Complex<V> y2, y5, y6, y8;
    Complex<decltype(0.5 * V())> exact_y6;  // not rounded yet
};

// 3 x 3: a 3-point transform of every third value, twiddle factors, then 3-point transforms across them.
template <class V>
KVTG_INLINE RealDft9<V> real_dft9(const V (&z)[9]) {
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

// The 4-point transform of [a, b] and [c, d].
template <class T>
KVTG_INLINE std::array<Pair<T>, 4> dft4(Complex<Pair<T>> ab, Complex<Pair<T>> cd) {
    const Complex<Pair<T>> sum = ab + cd, difference = ab - cd;
    return {first(sum) + second(sum), minus_i(first(difference), second(difference)), first(sum) - second(sum),
            plus_i(first(difference), second(difference))};
}

// The lines 1 to 4 of a shorter transform, side by side as conjugates, times the conjugates of the twiddle factors
// exp(-2*pi*i*r*k/N), k = 1 .. 4. They are given as cosines and sines, for the lengths where one of them differs.
template <int r, int N>
KVTG_INLINE Four<double> twiddle_cosines() {
    return {C<r, N>, C<2 * r, N>, C<3 * r, N>, C<4 * r, N>};
}
template <int r, int N>
KVTG_INLINE Four<double> twiddle_sines() {
    return {S<r, N>, S<2 * r, N>, S<3 * r, N>, S<4 * r, N>};
}
template <class V, class W>
KVTG_INLINE Complex<V> twiddled(W cosine, W sine, V re, V im) {
    return {cosine * re - sine * im, sine * re + cosine * im};
}

}  // namespace kvtg
