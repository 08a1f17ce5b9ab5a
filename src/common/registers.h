// Values side by side in registers: a Pair is two of them, a Four is two pairs. What can be done with a pair is done
// with both, so that a network that is written for pairs serves four values as well.
//
// A product of floats with a constant, and the sum that takes it in, are doubles until they are named: so scalars do
// by the rules of C++, and these do the same. In const Pair<float> m = a - 0.5 * b there is one rounding.
#pragma once

#include <immintrin.h>

#include <array>

#include "common/basics.h"
#include "common/constants.h"

namespace {

template <class T>
struct Pair;

template <>
struct Pair<double> {
    __m128d all;

    Pair() = default;
    Pair(__m128d all) : all(all) {}
    Pair(double a, double b) : all{a, b} {}
    double first() const { return _mm_cvtsd_f64(all); }
    double second() const { return _mm_cvtsd_f64(_mm_unpackhi_pd(all, all)); }
};

template <>
struct Pair<float> {
    __m128 all;  // the pair, and a second time the pair or anything

    Pair() = default;
    Pair(__m128 all) : all(all) {}
    Pair(float a, float b) : all{a, b, a, b} {}
    Pair(Pair<double> exact) : all(_mm_cvtpd_ps(exact.all)) {}
    operator Pair<double>() const { return _mm_cvtps_pd(all); }
    float first() const { return _mm_cvtss_f32(all); }
    float second() const { return _mm_cvtss_f32(_mm_movehdup_ps(all)); }
};

template <class T>
Pair(T, T) -> Pair<T>;

// Where registers have 256 bits, four doubles are one, and four floats are converted to them, and rounded back, in one
// step. Elsewhere four values are two registers, written as two: a compiler that has to split one sends its shuffles
// through memory.
#ifdef __AVX2__

template <class T>
struct Four;

template <>
struct Four<double> {
    __m256d all;

    Four() = default;
    Four(__m256d all) : all(all) {}
    Four(Pair<double> low, Pair<double> high) : all(_mm256_set_m128d(high.all, low.all)) {}
    Four(double a, double b, double c, double d) : all{a, b, c, d} {}
    Pair<double> low() const { return _mm256_castpd256_pd128(all); }
    Pair<double> high() const { return _mm256_extractf128_pd(all, 1); }
    Pair<double> first() const { return _mm_unpacklo_pd(low().all, high().all); }  // of each pair
};

template <>
struct Four<float> {
    __m128 all;

    Four() = default;
    Four(__m128 all) : all(all) {}
    Four(Pair<float> low, Pair<float> high) : all(_mm_movelh_ps(low.all, high.all)) {}
    Four(float a, float b, float c, float d) : all{a, b, c, d} {}
    Four(Four<double> exact) : all(_mm256_cvtpd_ps(exact.all)) {}
    operator Four<double>() const { return _mm256_cvtps_pd(all); }
    Pair<float> low() const { return all; }
    Pair<float> high() const { return _mm_movehl_ps(all, all); }
    Pair<float> first() const { return _mm_permute_ps(all, _MM_SHUFFLE(2, 0, 2, 0)); }
};

#else

template <class T>
struct Four {
    Pair<T> a, b;

    Four() = default;
    Four(Pair<T> low, Pair<T> high) : a(low), b(high) {}
    Four(T a, T b, T c, T d) : a(a, b), b(c, d) {}
    template <class U>
    Four(Four<U> z) : a(z.a), b(z.b) {}
    Pair<T> low() const { return a; }
    Pair<T> high() const { return b; }
    Pair<T> first() const { return {a.first(), b.first()}; }
};

#endif

template <class T>
Four(Pair<T>, Pair<T>) -> Four<T>;
template <class T>
Four(T, T, T, T) -> Four<T>;

// ---- Sums and products ----

// Values that are one register: a Pair, and a Four where it fits.
template <class V>
concept OneRegister = requires(V a) {
    a.all;
};

template <template <class> class V, class T, class U>
requires OneRegister<V<T>>
auto operator+(V<T> a, V<U> b) {
    using Sum = V<decltype(T() + U())>;
    return Sum(Sum(a).all + Sum(b).all);
}
template <template <class> class V, class T, class U>
requires OneRegister<V<T>>
auto operator-(V<T> a, V<U> b) {
    using Difference = V<decltype(T() - U())>;
    return Difference(Difference(a).all - Difference(b).all);
}
template <template <class> class V, class T>
requires OneRegister<V<T>>
auto operator-(V<T> a) { return V<T>(-a.all); }

// A product in the precision of the elements.
template <template <class> class V, class T>
requires OneRegister<V<T>>
auto scaled(V<T> s, V<T> a) { return V<T>(s.all * a.all); }
template <template <class> class V, class T>
requires OneRegister<V<T>>
auto scaled(T s, V<T> a) { return V<T>(a.all * s); }

// A constant for each of the two values.
using Factors = Pair<double>;

inline Pair<double> operator*(double s, Pair<double> a) { return _mm_set1_pd(s) * a.all; }
inline Pair<double> operator*(Factors s, Pair<double> a) { return s.all * a.all; }

#ifdef __AVX2__
inline Four<double> operator*(double s, Four<double> a) { return _mm256_set1_pd(s) * a.all; }
inline Four<double> operator*(Four<double> s, Four<double> a) { return s.all * a.all; }
#else
template <class T, class U>
auto operator+(Four<T> x, Four<U> y) {
    return Four(x.a + y.a, x.b + y.b);
}
template <class T, class U>
auto operator-(Four<T> x, Four<U> y) {
    return Four(x.a - y.a, x.b - y.b);
}
template <class T>
Four<T> operator-(Four<T> x) {
    return {-x.a, -x.b};
}
inline Four<double> operator*(double s, Four<double> x) { return {s * x.a, s * x.b}; }
inline Four<double> operator*(Four<double> s, Four<double> x) { return {s.a * x.a, s.b * x.b}; }

template <class T>
Four<T> scaled(T s, Four<T> x) {
    return {x.a.all * s, x.b.all * s};
}
template <class T>
Four<T> scaled(Four<T> s, Four<T> x) {
    return {x.a.all * s.a.all, x.b.all * s.b.all};
}
#endif

// The same constants for both pairs.
inline Four<double> operator*(Factors s, Four<double> a) {
    return Four<double>(s.all[0], s.all[1], s.all[0], s.all[1]) * a;  // the compiler sees that it is one constant
}

// cos(2*pi*k/N) for the first value and sin(2*pi*k/N) for the second.
template <int k, int N>
Factors CS() {
    return {C<k, N>, S<k, N>};
}

// a - b/2, a + b/2 and [a.first - b.first/2, a.second + b.second/2]
template <class V>
V minus_half(V a, V b) {
    return a - 0.5 * b;
}
template <class V>
V plus_half(V a, V b) {
    return a + 0.5 * b;
}
template <class T>
Pair<T> minus_plus_half(Pair<T> a, Pair<T> b) {
    return a + Factors(-0.5, 0.5) * b;
}
#ifdef __FMA__
// Double is so much wider than single that rounding to both, one after the other, gives the same as rounding once.
inline Pair<float> minus_half(Pair<float> a, Pair<float> b) { return _mm_fnmadd_ps(_mm_set1_ps(0.5f), b.all, a.all); }
inline Pair<float> plus_half(Pair<float> a, Pair<float> b) { return _mm_fmadd_ps(_mm_set1_ps(0.5f), b.all, a.all); }
inline Pair<float> minus_plus_half(Pair<float> a, Pair<float> b) {
    return _mm_fmadd_ps(__m128{-0.5f, 0.5f, -0.5f, 0.5f}, b.all, a.all);
}
inline Four<float> minus_half(Four<float> a, Four<float> b) { return _mm_fnmadd_ps(_mm_set1_ps(0.5f), b.all, a.all); }
inline Four<float> plus_half(Four<float> a, Four<float> b) { return _mm_fmadd_ps(_mm_set1_ps(0.5f), b.all, a.all); }
#endif

// ---- Shuffles ----
//
// One word stands for one of them, whatever the register:
//
//                                               values of each pair    pairs of each four
//   the former of a and b, or the latter        firsts, seconds        lows, highs
//   the former of a beside the latter of b      first_and_second       low_and_high
//   the two in the other order                  exchanged              pairs_exchanged

inline Pair<double> firsts(Pair<double> a, Pair<double> b) { return _mm_unpacklo_pd(a.all, b.all); }
inline Pair<double> seconds(Pair<double> a, Pair<double> b) { return _mm_unpackhi_pd(a.all, b.all); }
inline Pair<double> first_and_second(Pair<double> a, Pair<double> b) { return _mm_move_sd(b.all, a.all); }
inline Pair<double> exchanged(Pair<double> a) { return _mm_shuffle_pd(a.all, a.all, 1); }

inline Pair<float> firsts(Pair<float> a, Pair<float> b) { return _mm_unpacklo_ps(a.all, b.all); }
inline Pair<float> seconds(Pair<float> a, Pair<float> b) {
    const __m128 all = _mm_unpacklo_ps(a.all, b.all);
    return _mm_movehl_ps(all, all);
}
inline Pair<float> first_and_second(Pair<float> a, Pair<float> b) { return _mm_move_ss(b.all, a.all); }
inline Pair<float> exchanged(Pair<float> a) { return _mm_shuffle_ps(a.all, a.all, _MM_SHUFFLE(2, 3, 0, 1)); }

#ifdef __AVX2__
// Four of the eight values of a and b, by their numbers.
template <int i, int j, int k, int l, class T>
Four<T> shuffled(Four<T> a, Four<T> b) {
    return __builtin_shufflevector(a.all, b.all, i, j, k, l);
}

// GCC would not find the fastest instruction for these.
inline Four<double> first_and_second(Four<double> a, Four<double> b) { return _mm256_blend_pd(a.all, b.all, 0b1010); }
inline Four<float> first_and_second(Four<float> a, Four<float> b) { return _mm_blend_ps(a.all, b.all, 0b1010); }
inline Four<float> firsts(Four<float> a, Four<float> b) { return _mm_blend_ps(a.all, _mm_moveldup_ps(b.all), 0b1010); }
inline Four<float> seconds(Four<float> a, Four<float> b) { return _mm_blend_ps(_mm_movehdup_ps(a.all), b.all, 0b1010); }
inline Four<double> low_and_high(Four<double> a, Four<double> b) { return _mm256_blend_pd(a.all, b.all, 0b1100); }
inline Four<float> low_and_high(Four<float> a, Four<float> b) { return _mm_blend_ps(a.all, b.all, 0b1100); }
#else
template <int i, int j, class T>
Pair<T> picked(Four<T> x, Four<T> y) {
    const Pair<T> pairs[] = {x.a, x.b, y.a, y.b}, a = pairs[i / 2], b = pairs[j / 2];
    if constexpr (i % 2 == j % 2) return i % 2 ? seconds(a, b) : firsts(a, b);
    else if constexpr (i / 2 == j / 2) return i < j ? a : exchanged(a);
    else return i % 2 ? exchanged(first_and_second(b, a)) : first_and_second(a, b);
}

// Four of the eight values of x and y, by their numbers.
template <int i, int j, int k, int l, class T>
Four<T> shuffled(Four<T> x, Four<T> y) {
    return {picked<i, j>(x, y), picked<k, l>(x, y)};
}

template <class T>
Four<T> first_and_second(Four<T> x, Four<T> y) {
    return shuffled<0, 5, 2, 7>(x, y);
}
template <class T>
Four<T> low_and_high(Four<T> x, Four<T> y) {
    return shuffled<0, 1, 6, 7>(x, y);
}
#endif

template <class T>
Four<T> firsts(Four<T> a, Four<T> b) {
    return shuffled<0, 4, 2, 6>(a, b);
}
template <class T>
Four<T> seconds(Four<T> a, Four<T> b) {
    return shuffled<1, 5, 3, 7>(a, b);
}
template <class T>
Four<T> exchanged(Four<T> a) {
    return shuffled<1, 0, 3, 2>(a, a);
}
template <class T>
Four<T> lows(Four<T> a, Four<T> b) {
    return shuffled<0, 1, 4, 5>(a, b);
}
template <class T>
Four<T> highs(Four<T> a, Four<T> b) {
    return shuffled<2, 3, 6, 7>(a, b);
}
template <class T>
Four<T> pairs_exchanged(Four<T> a) {
    return shuffled<2, 3, 0, 1>(a, a);
}

template <class T>
Four<T> twice(Pair<T> a) {
    return {a, a};
}

// [a_0, b_0, a_1, b_1], and the same of [a, b].
template <class T>
Four<T> interleaved(Pair<T> a, Pair<T> b) {
    return {firsts(a, b), seconds(a, b)};
}
#ifdef __AVX2__
inline Four<float> interleaved(Pair<float> a, Pair<float> b) { return _mm_unpacklo_ps(a.all, b.all); }
#endif
template <class T>
Four<T> interleaved(Four<T> ab) {
    return shuffled<0, 2, 1, 3>(ab, ab);
}

// [a_0, b_1, c_2, d_3]
template <class T>
Four<T> diagonal(Four<T> a, Four<T> b, Four<T> c, Four<T> d) {
    return low_and_high(first_and_second(a, b), first_and_second(c, d));
}

// The rows a, b, c and d as columns.
template <class T>
std::array<Four<T>, 4> transposed(Four<T> a, Four<T> b, Four<T> c, Four<T> d) {
    const Four<T> ab02 = firsts(a, b), ab13 = seconds(a, b), cd02 = firsts(c, d), cd13 = seconds(c, d);
    return {lows(ab02, cd02), lows(ab13, cd13), highs(ab02, cd02), highs(ab13, cd13)};
}
#ifdef __AVX2__
inline std::array<Four<float>, 4> transposed(Four<float> a, Four<float> b, Four<float> c, Four<float> d) {
    _MM_TRANSPOSE4_PS(a.all, b.all, c.all, d.all);
    return {a, b, c, d};
}
#endif

// ---- Signs ----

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
#ifdef __AVX2__
inline __m256 plus_signed(__m256 a, __m256 s, __m256 b) { return a + s * b; }
inline __m256d plus_signed(__m256d a, __m256d s, __m256d b) { return a + s * b; }
#endif
#endif

// Each pair's first values added and its second ones subtracted, and the other way round. The same of the pairs of a
// four.
inline Pair<double> plus_minus(Pair<double> a, Pair<double> b) { return plus_signed(a.all, __m128d{1, -1}, b.all); }
inline Pair<float> plus_minus(Pair<float> a, Pair<float> b) { return plus_signed(a.all, __m128{1, -1, 1, -1}, b.all); }
inline Pair<double> minus_plus(Pair<double> a, Pair<double> b) { return _mm_addsub_pd(a.all, b.all); }
inline Pair<float> minus_plus(Pair<float> a, Pair<float> b) { return _mm_addsub_ps(a.all, b.all); }
#ifdef __AVX2__
template <class T>
Four<T> plus_minus(Four<T> a, Four<T> b) {
    return plus_signed(a.all, decltype(a.all){1, -1, 1, -1}, b.all);
}
inline Four<double> minus_plus(Four<double> a, Four<double> b) { return _mm256_addsub_pd(a.all, b.all); }
inline Four<float> minus_plus(Four<float> a, Four<float> b) { return _mm_addsub_ps(a.all, b.all); }
template <class T>
Four<T> plus_minus_pairs(Four<T> a, Four<T> b) {
    return plus_signed(a.all, decltype(a.all){1, 1, -1, -1}, b.all);
}
template <class T>
Four<T> minus_plus_pairs(Four<T> a, Four<T> b) {
    return plus_signed(a.all, decltype(a.all){-1, -1, 1, 1}, b.all);
}
#else
template <class T>
Four<T> plus_minus(Four<T> x, Four<T> y) {
    return {plus_minus(x.a, y.a), plus_minus(x.b, y.b)};
}
template <class T>
Four<T> minus_plus(Four<T> x, Four<T> y) {
    return {minus_plus(x.a, y.a), minus_plus(x.b, y.b)};
}
template <class T>
Four<T> plus_minus_pairs(Four<T> x, Four<T> y) {
    return {x.a + y.a, x.b - y.b};
}
template <class T>
Four<T> minus_plus_pairs(Four<T> x, Four<T> y) {
    return {x.a - y.a, x.b + y.b};
}
#endif

// [a.first + a.second, a.first - a.second], and the difference first. The same of the pairs of a four.
template <class V>
V sum_and_difference(V a) {
    return plus_minus(exchanged(a), a);
}
template <class V>
V difference_and_sum(V a) {
    return minus_plus(a, exchanged(a));
}
template <class V>
V sum_and_difference_of_pairs(V a) {
    return plus_minus_pairs(pairs_exchanged(a), a);
}
template <class V>
V difference_and_sum_of_pairs(V a) {
    return minus_plus_pairs(a, pairs_exchanged(a));
}

// [a + b, a - b] and [a - b, a + b] of scalars, and the former of both values of two pairs.
template <class T>
Pair<T> sum_and_difference(T a, T b) {
    return plus_minus(Pair<T>(a, a), Pair<T>(b, b));
}
template <class T>
Pair<T> difference_and_sum(T a, T b) {
    return minus_plus(Pair<T>(a, a), Pair<T>(b, b));
}
template <class T>
Four<T> sum_and_difference(Pair<T> a, Pair<T> b) {
    return interleaved(a + b, a - b);
}

// Negated where the flag is set.
inline Pair<double> negated(bool first, bool second, Pair<double> a) {
    if (!first && !second) return a;
    return _mm_xor_pd(a.all, __m128d{first ? -0.0 : 0, second ? -0.0 : 0});
}
inline Pair<float> negated(bool first, bool second, Pair<float> a) {
    if (!first && !second) return a;
    const float s = first ? -0.0f : 0, t = second ? -0.0f : 0;
    return _mm_xor_ps(a.all, __m128{s, t, s, t});
}
#ifdef __AVX2__
inline Four<double> negated(bool a, bool b, bool c, bool d, Four<double> x) {
    return _mm256_xor_pd(x.all, __m256d{a ? -0.0 : 0, b ? -0.0 : 0, c ? -0.0 : 0, d ? -0.0 : 0});
}
inline Four<float> negated(bool a, bool b, bool c, bool d, Four<float> x) {
    return _mm_xor_ps(x.all, __m128{a ? -0.0f : 0, b ? -0.0f : 0, c ? -0.0f : 0, d ? -0.0f : 0});
}
#else
template <class T>
Four<T> negated(bool a, bool b, bool c, bool d, Four<T> x) {
    return {negated(a, b, x.a), negated(c, d, x.b)};
}
#endif

// The second of each pair negated.
template <class T>
Pair<T> conjugate(Pair<T> a) {
    return negated(false, true, a);
}
template <class T>
Four<T> conjugate(Four<T> a) {
    return negated(false, true, false, true, a);
}

// The conjugate of a - b. Nothing is negated, so an exact zero stays +0.0.
template <class V>
V conjugate_difference(V a, V b) {
    return first_and_second(a, b) - first_and_second(b, a);
}

// x added to the first value of each pair only; a -0.0 changes nothing.
inline Pair<double> add_to_first(Pair<double> a, double x) {
    a.all[0] += x;
    return a;
}
inline Four<double> add_to_first(Four<double> a, Pair<double> x) { return a + interleaved(x, Pair(-0.0, -0.0)); }

// ---- Memory ----

// The pair, or the four, that starts at p.
inline Pair<double> load_pair(const double* p) { return _mm_loadu_pd(p); }
inline Pair<float> load_pair(const float* p) {
    return _mm_castpd_ps(_mm_set1_pd(load(reinterpret_cast<const double*>(p))));
}
#ifdef __AVX2__
inline Four<double> load_four(const double* p) { return _mm256_loadu_pd(p); }
inline Four<float> load_four(const float* p) { return _mm_loadu_ps(p); }
#else
template <class T>
Four<T> load_four(const T* p) {
    return {load_pair(p), load_pair(p + 2)};
}
#endif

inline void store_pair(double* p, Pair<double> a) { _mm_storeu_pd(p, a.all); }
inline void store_pair(float* p, Pair<float> a) {
    store(reinterpret_cast<double*>(p), _mm_cvtsd_f64(_mm_castps_pd(a.all)));
}

// Each pair to a place of its own.
template <class T>
void store_pairs(T* p, T* q, Four<T> a) {
    store_pair(p, a.low());
    store_pair(q, a.high());
}
#ifdef __AVX2__
inline void store_pairs(float* p, float* q, Four<float> a) {
    _mm_storel_pi(reinterpret_cast<__m64*>(p), a.all);
    _mm_storeh_pi(reinterpret_cast<__m64*>(q), a.all);
}
#endif

// The pairs [a_0, b_0], [a_1, b_1], ... each to a place of its own: three or four.
template <std::size_t count>
void store_pairs(const std::array<double*, count>& p, Four<double> a, Four<double> b) {
    store_pairs(p[0], p[2], firsts(a, b));
    if constexpr (count == 4) store_pairs(p[1], p[3], seconds(a, b));
    else store_pair(p[1], seconds(a, b).low());
}
template <std::size_t count>
void store_pairs(const std::array<float*, count>& p, Four<float> a, Four<float> b) {
    store_pairs(p[0], p[1], interleaved(a.low(), b.low()));
    if constexpr (count == 4) store_pairs(p[2], p[3], shuffled<2, 6, 3, 7>(a, b));
    else store_pair(p[2], firsts(a.high(), b.high()));
}

}  // namespace
