// Two values side by side in a register: a real and an imaginary part, or the values of two equal transforms that are
// done at once. Pairs keep the rounding rule of single values: a product with a constant, and the sum that takes it in,
// are Pair<double> until they are named.
#pragma once

#include <immintrin.h>

#include "common/frame.h"

namespace {

template <class T>
struct Pair;

template <>
struct Pair<double> {
    __m128d both;

    Pair() = default;
    Pair(__m128d both) : both(both) {}
    Pair(double a, double b) : both{a, b} {}
    double first() const { return _mm_cvtsd_f64(both); }
    double second() const { return _mm_cvtsd_f64(_mm_unpackhi_pd(both, both)); }
};

template <>
struct Pair<float> {
    __m128 both;  // the pair, and a second time the pair or anything

    Pair() = default;
    Pair(__m128 both) : both(both) {}
    Pair(float a, float b) : both{a, b, a, b} {}
    Pair(Pair<double> exact) : both(_mm_cvtpd_ps(exact.both)) {}
    operator Pair<double>() const { return _mm_cvtps_pd(both); }
    float first() const { return _mm_cvtss_f32(both); }
    float second() const { return _mm_cvtss_f32(_mm_movehdup_ps(both)); }
};

template <class T>
Pair(T, T) -> Pair<T>;

// The pair that starts at p.
inline Pair<double> load_pair(const double* p) { return _mm_loadu_pd(p); }
inline Pair<float> load_pair(const float* p) {
    return _mm_castpd_ps(_mm_set1_pd(load(reinterpret_cast<const double*>(p))));
}

inline void store_pair(double* p, Pair<double> a) { _mm_storeu_pd(p, a.both); }
inline void store_pair(float* p, Pair<float> a) {
    store(reinterpret_cast<double*>(p), _mm_cvtsd_f64(_mm_castps_pd(a.both)));
}

template <class T, class U>
auto operator+(Pair<T> a, Pair<U> b) {
    using Sum = Pair<decltype(T() + U())>;
    return Sum(Sum(a).both + Sum(b).both);
}

template <class T, class U>
auto operator-(Pair<T> a, Pair<U> b) {
    using Difference = Pair<decltype(T() - U())>;
    return Difference(Difference(a).both - Difference(b).both);
}

template <class T>
Pair<T> operator-(Pair<T> a) {
    return -a.both;
}

// A constant for each of the two values.
using Factors = Pair<double>;

inline Pair<double> operator*(double s, Pair<double> a) { return _mm_set1_pd(s) * a.both; }
inline Pair<double> operator*(Factors s, Pair<double> a) { return s.both * a.both; }

// cos(2*pi*k/N) for the first value and sin(2*pi*k/N) for the second.
template <int k, int N>
Factors CS() {
    return {C<k, N>, S<k, N>};
}

// a - b/2 and a + b/2
template <class V>
V minus_half(V a, V b) {
    return a - 0.5 * b;
}
template <class V>
V plus_half(V a, V b) {
    return a + 0.5 * b;
}

// [a.first - b.first/2, a.second + b.second/2]
template <class T>
Pair<T> minus_plus_half(Pair<T> a, Pair<T> b) {
    return a + Factors(-0.5, 0.5) * b;
}

#ifdef __FMA__
// Double is so much wider than single that rounding to both, one after the other, gives the same as rounding once.
inline Pair<float> minus_half(Pair<float> a, Pair<float> b) { return _mm_fnmadd_ps(_mm_set1_ps(0.5f), b.both, a.both); }
inline Pair<float> plus_half(Pair<float> a, Pair<float> b) { return _mm_fmadd_ps(_mm_set1_ps(0.5f), b.both, a.both); }
inline Pair<float> minus_plus_half(Pair<float> a, Pair<float> b) {
    return _mm_fmadd_ps(__m128{-0.5f, 0.5f, -0.5f, 0.5f}, b.both, a.both);
}
#endif

// a + s*b, where each place of s is 1 or -1. The product is exact, so that an FMA changes nothing.
#ifdef __FMA__
inline __m128 plus_signed(__m128 a, __m128 s, __m128 b) { return _mm_fmadd_ps(s, b, a); }
inline __m128d plus_signed(__m128d a, __m128d s, __m128d b) { return _mm_fmadd_pd(s, b, a); }
inline __m256 plus_signed(__m256 a, __m256 s, __m256 b) { return _mm256_fmadd_ps(s, b, a); }
inline __m256d plus_signed(__m256d a, __m256d s, __m256d b) { return _mm256_fmadd_pd(s, b, a); }
#else
inline __m128 plus_signed(__m128 a, __m128 s, __m128 b) { return a + _mm_xor_ps(b, _mm_and_ps(s, _mm_set1_ps(-0.0f))); }
inline __m128d plus_signed(__m128d a, __m128d s, __m128d b) {
    return a + _mm_xor_pd(b, _mm_and_pd(s, _mm_set1_pd(-0.0)));
}
#endif

// x added to the first only.
inline Pair<double> add_to_first(Pair<double> a, double x) {
    a.both[0] += x;
    return a;
}

// The first of a beside the second of b.
inline Pair<float> first_and_second(Pair<float> a, Pair<float> b) { return _mm_move_ss(b.both, a.both); }
inline Pair<double> first_and_second(Pair<double> a, Pair<double> b) { return _mm_move_sd(b.both, a.both); }

// [a.first, b.first] and [a.second, b.second]
inline Pair<double> firsts(Pair<double> a, Pair<double> b) { return _mm_unpacklo_pd(a.both, b.both); }
inline Pair<double> seconds(Pair<double> a, Pair<double> b) { return _mm_unpackhi_pd(a.both, b.both); }
inline Pair<float> firsts(Pair<float> a, Pair<float> b) { return _mm_unpacklo_ps(a.both, b.both); }
inline Pair<float> seconds(Pair<float> a, Pair<float> b) {
    const __m128 all = _mm_unpacklo_ps(a.both, b.both);
    return _mm_movehl_ps(all, all);
}

// The second before the first.
inline Pair<double> exchanged(Pair<double> a) { return _mm_shuffle_pd(a.both, a.both, 1); }
inline Pair<float> exchanged(Pair<float> a) { return _mm_shuffle_ps(a.both, a.both, _MM_SHUFFLE(2, 3, 0, 1)); }

// The conjugate of a - b. Nothing is negated, so an exact zero stays +0.0.
template <class V>
V conjugate_difference(V a, V b) {
    return first_and_second(a, b) - first_and_second(b, a);
}

// The second of a beside the first of b.
template <class T>
Pair<T> second_and_first(Pair<T> a, Pair<T> b) {
    return exchanged(first_and_second(b, a));
}

// The second negated.
inline Pair<double> conjugate(Pair<double> a) { return _mm_xor_pd(a.both, __m128d{0, -0.0}); }
inline Pair<float> conjugate(Pair<float> a) { return _mm_xor_ps(a.both, __m128{0, -0.0f, 0, -0.0f}); }

// Negated where the flag is set.
inline Pair<double> negated(bool first, bool second, Pair<double> a) {
    if (!first && !second) return a;
    return _mm_xor_pd(a.both, __m128d{first ? -0.0 : 0, second ? -0.0 : 0});
}
inline Pair<float> negated(bool first, bool second, Pair<float> a) {
    if (!first && !second) return a;
    const float s = first ? -0.0f : 0, t = second ? -0.0f : 0;
    return _mm_xor_ps(a.both, __m128{s, t, s, t});
}

// [a.first + b.first, a.second - b.second], and with the signs exchanged.
inline Pair<double> plus_minus(Pair<double> a, Pair<double> b) { return plus_signed(a.both, __m128d{1, -1}, b.both); }
inline Pair<float> plus_minus(Pair<float> a, Pair<float> b) {
    return plus_signed(a.both, __m128{1, -1, 1, -1}, b.both);
}
inline Pair<double> minus_plus(Pair<double> a, Pair<double> b) { return _mm_addsub_pd(a.both, b.both); }
inline Pair<float> minus_plus(Pair<float> a, Pair<float> b) { return _mm_addsub_ps(a.both, b.both); }

// [a + b, a - b]
template <class T>
Pair<T> sum_and_difference(T a, T b) {
    return plus_minus(Pair<T>(a, a), Pair<T>(b, b));
}
template <class T>
Pair<T> sum_and_difference(Pair<T> a) {
    return plus_minus(exchanged(a), a);
}

// [a - b, a + b]
template <class T>
Pair<T> difference_and_sum(T a, T b) {
    return minus_plus(Pair<T>(a, a), Pair<T>(b, b));
}
template <class T>
Pair<T> difference_and_sum(Pair<T> a) {
    return minus_plus(a, exchanged(a));
}

}  // namespace
