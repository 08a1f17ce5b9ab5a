// Complex values, as networks compute with them, and transforms of 3 and 4 points. All types have the same operations,
// so that one network can be written for several of them:
//   a + b, a - b        on both parts alike
//   s * a               by a real constant
//   plus_i<D>(a, b)     a + i*b in a forward transform, a - i*b in an inverse one
//   minus_i<D>(a, b)    a - i*b in a forward transform, a + i*b in an inverse one
//   i_times<D>(s, a)    i*s*a in a forward transform, -i*s*a in an inverse one, in one multiplication for each part
#pragma once

#include <array>

#include "common/registers.h"

namespace {

// One complex value [re, im] in a register is a Pair, and two side by side are a Four.
using Complex64 = Pair<double>;
using Complex64x2 = Four<double>;

template <Direction D = Direction::Forward, class T, template <class> class V>
V<T> plus_i(V<T> a, V<T> b) {
    return D == Direction::Inverse ? plus_minus(a, exchanged(b)) : minus_plus(a, exchanged(b));
}

template <Direction D>
Pair<double> i_times(double s, Pair<double> a) {
    if (D == Direction::Inverse) s = -s;
    return Factors(-s, s) * exchanged(a);
}
template <Direction D>
Four<double> i_times(double s, Four<double> a) {
    if (D == Direction::Inverse) s = -s;
    return Factors(-s, s) * exchanged(a);
}

// The same part by part. T may be a Pair: two complex values side by side.
template <class T>
struct Complex {
    T re, im;

    Complex() = default;
    Complex(T re, T im) : re(re), im(im) {}
    template <class U>
    Complex(Complex<U> z) : re(T(z.re)), im(T(z.im)) {}
    T first() const { return re; }  // as of a pair [re, im]: see below
    T second() const { return im; }
};

template <class T, class U>
auto operator+(Complex<T> a, Complex<U> b) {
    return Complex<decltype(a.re + b.re)>(a.re + b.re, a.im + b.im);
}

template <class T, class U>
auto operator-(Complex<T> a, Complex<U> b) {
    return Complex<decltype(a.re - b.re)>(a.re - b.re, a.im - b.im);
}

template <class T>
auto operator*(double s, Complex<T> a) {
    return Complex<decltype(s * a.re)>(s * a.re, s * a.im);
}

template <class T>
Complex<T> minus_half(Complex<T> a, Complex<T> b) {
    return {minus_half(a.re, b.re), minus_half(a.im, b.im)};
}

template <Direction D = Direction::Forward, class T>
Complex<T> plus_i(Complex<T> a, Complex<T> b) {
    if (D == Direction::Inverse) return {a.re + b.im, a.im - b.re};
    return {a.re - b.im, a.im + b.re};
}

template <Direction D, class T>
auto i_times(double s, Complex<T> a) {
    if (D == Direction::Inverse) s = -s;
    return Complex<decltype(s * a.re)>(-s * a.im, s * a.re);
}

// A network that is written for pairs [re, im] serves complex values part by part as well.
template <class T>
auto operator*(Factors s, Complex<T> a) {
    return Complex<decltype(1.0 * a.re)>(s.all[0] * a.re, s.all[1] * a.im);
}
template <class T>
Complex<T> plus_minus(Complex<T> a, Complex<T> b) {
    return {a.re + b.re, a.im - b.im};
}
template <class T>
Complex<T> minus_plus(Complex<T> a, Complex<T> b) {
    return {a.re - b.re, a.im + b.im};
}
template <class T>
Complex<T> conjugate(Complex<T> a) {
    return {a.re, -a.im};
}
template <class T>
Complex<T> difference_and_sum(Complex<T> a) {
    return {a.re - a.im, a.re + a.im};
}
template <class T>
Complex<T> first_and_second(Complex<T> a, Complex<T> b) {
    return {a.re, b.im};
}
template <class T, class U>
Complex<T> add_to_first(Complex<T> a, U x) {
    return {a.re + x, a.im};
}

// The first, or the second, of two complex values side by side.
template <class T>
Pair<T> first_value(Complex<Pair<T>> z) {
    return firsts(z.re, z.im);
}
template <class T>
Pair<T> second_value(Complex<Pair<T>> z) {
    return seconds(z.re, z.im);
}

// k * a and k * conjugate(a), rounded. V is a Pair or, for two complex values side by side, a Four.
template <class T, template <class> class V>
V<T> operator*(ComplexFactor k, V<T> a) {
    const V<double> z = a;
    return k.re * z + Factors(-k.im, k.im) * exchanged(z);
}
template <class T, template <class> class V>
V<T> times_conjugate(ComplexFactor k, V<T> a) {
    const V<double> z = a;
    return Factors(k.re, -k.re) * z + k.im * exchanged(z);
}
template <class V>
Complex<V> operator*(ComplexFactor k, Complex<V> a) {
    return {k.re * a.re - k.im * a.im, k.im * a.re + k.re * a.im};
}
template <class V>
Complex<V> times_conjugate(ComplexFactor k, Complex<V> a) {
    return {k.re * a.re + k.im * a.im, k.im * a.re - k.re * a.im};
}

// Two complex values side by side, or four, each times a factor of its own.
template <class T>
Four<T> times(ComplexFactor k, ComplexFactor l, Four<T> a) {
    return Four(k.re, k.re, l.re, l.re) * a + Four(-k.im, k.im, -l.im, l.im) * exchanged(a);
}
template <class T>
Complex<Four<double>> times(ComplexFactor k, ComplexFactor l, ComplexFactor m, ComplexFactor n, Complex<Four<T>> z) {
    const Four<double> re(k.re, l.re, m.re, n.re), im(k.im, l.im, m.im, n.im);
    return {re * z.re - im * z.im, im * z.re + re * z.im};
}

template <Direction D = Direction::Forward, class V>
V minus_i(V a, V b) {
    return plus_i<opposite(D)>(a, b);
}

template <Direction D = Direction::Forward, class V>
std::array<V, 3> dft3(V a, V b, V c) {
    const V sum = b + c;
    const V m = minus_half(a, sum);
    const V t = i_times<D>(S<1, 3>, b - c);
    return {a + sum, m - t, m + t};
}

template <Direction D = Direction::Forward, class V>
std::array<V, 4> dft4(V a, V b, V c, V d) {
    const V even = a + c, odd = b + d, even_turned = a - c, odd_turned = b - d;
    return {even + odd, minus_i<D>(even_turned, odd_turned), even - odd, plus_i<D>(even_turned, odd_turned)};
}
template <Direction D = Direction::Forward, class V>
std::array<V, 4> dft4(const std::array<V, 4>& x) {
    return dft4<D>(x[0], x[1], x[2], x[3]);
}

// The 3-point transform of real values: line 2 stands for its conjugate, line 1, too.
template <class V>
struct RealDft3 {
    V y0;
    Complex<V> y2;
};

template <class V>
RealDft3<V> real_dft3(V z0, V z1, V z2) {
    const V a = z1 + z2;
    return {z0 + a, {minus_half(z0, a), S<1, 3> * (z1 - z2)}};
}

}  // namespace
