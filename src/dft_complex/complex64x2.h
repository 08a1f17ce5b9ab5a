// Two complex values in double precision side by side: in one register of 256 bits, or in two where there are none.
// Those are written as two, because a compiler that has to split one sends its shuffles through memory.
#pragma once

#ifdef __AVX__
#include <immintrin.h>
#endif

#include "common/complex.h"

namespace {

#ifdef __AVX__

struct Complex64x2 {
    __m256d parts;  // [re, im, re, im]

    Complex64x2() = default;
    Complex64x2(__m256d parts) : parts(parts) {}
    Complex64x2(Complex64 a, Complex64 b) : parts(_mm256_set_m128d(b.both, a.both)) {}
    Complex64 first() const { return _mm256_castpd256_pd128(parts); }
    Complex64 second() const { return _mm256_extractf128_pd(parts, 1); }
};

inline Complex64x2 operator+(Complex64x2 a, Complex64x2 b) { return a.parts + b.parts; }
inline Complex64x2 operator-(Complex64x2 a, Complex64x2 b) { return a.parts - b.parts; }
inline Complex64x2 operator-(Complex64x2 a) { return -a.parts; }
inline Complex64x2 operator*(double s, Complex64x2 a) { return _mm256_set1_pd(s) * a.parts; }

// The first value times c, the second times s.
inline Complex64x2 times(double c, double s, Complex64x2 a) { return __m256d{c, c, s, s} * a.parts; }

inline __m256d swapped(Complex64x2 a) { return _mm256_permute_pd(a.parts, 0b0101); }

template <Direction D>
Complex64x2 plus_i(Complex64x2 a, Complex64x2 b) {
    if (D == Direction::Forward) return _mm256_addsub_pd(a.parts, swapped(b));
    return plus_signed(a.parts, __m256d{1, -1, 1, -1}, swapped(b));
}

template <Direction D>
Complex64x2 i_times(double s, Complex64x2 a) {
    if (D == Direction::Inverse) s = -s;
    return __m256d{-s, s, -s, s} * swapped(a);
}

// The first, or the second, of the two values of a and of b.
inline Complex64x2 firsts(Complex64x2 a, Complex64x2 b) {
    return _mm256_permute2f128_pd(a.parts, b.parts, 0x20);
}
inline Complex64x2 seconds(Complex64x2 a, Complex64x2 b) {
    return _mm256_permute2f128_pd(a.parts, b.parts, 0x31);
}

// The first of a beside the second of b.
inline Complex64x2 first_and_second(Complex64x2 a, Complex64x2 b) {
    return _mm256_blend_pd(a.parts, b.parts, 0b1100);
}

// The second before the first.
inline Complex64x2 exchanged(Complex64x2 a) { return _mm256_permute2f128_pd(a.parts, a.parts, 0x01); }

// [a_0 + b_0, a_1 - b_1]
inline Complex64x2 sum_and_difference(Complex64x2 a, Complex64x2 b) {
    return plus_signed(a.parts, __m256d{1, 1, -1, -1}, b.parts);
}

// [a_0 - b_0, a_1 + b_1]
inline Complex64x2 difference_and_sum(Complex64x2 a, Complex64x2 b) {
    return plus_signed(a.parts, __m256d{-1, -1, 1, 1}, b.parts);
}

// [a_0 - b_0, b_1 - a_1]
inline Complex64x2 opposite_differences(Complex64x2 a, Complex64x2 b) {
    return plus_signed(_mm256_xor_pd(a.parts, __m256d{0, 0, -0.0, -0.0}), __m256d{-1, -1, 1, 1}, b.parts);
}

// [a - i*b, a + i*b] of a value [a, b], in an inverse transform the other way round.
template <Direction D>
Complex64x2 mirrored(Complex64x2 z) {
    const __m256d a = _mm256_permute2f128_pd(z.parts, z.parts, 0x00);
    const __m256d b = _mm256_permute4x64_pd(z.parts, _MM_SHUFFLE(2, 3, 2, 3));
    return plus_signed(a, D == Direction::Inverse ? __m256d{-1, 1, 1, -1} : __m256d{1, -1, -1, 1}, b);
}

#else

struct Complex64x2 {
    Complex64 a, b;

    Complex64x2() = default;
    Complex64x2(Complex64 a, Complex64 b) : a(a), b(b) {}
    Complex64 first() const { return a; }
    Complex64 second() const { return b; }
};

inline Complex64x2 operator+(Complex64x2 a, Complex64x2 b) { return {a.a + b.a, a.b + b.b}; }
inline Complex64x2 operator-(Complex64x2 a, Complex64x2 b) { return {a.a - b.a, a.b - b.b}; }
inline Complex64x2 operator-(Complex64x2 a) { return {-a.a, -a.b}; }
inline Complex64x2 operator*(double s, Complex64x2 a) { return {s * a.a, s * a.b}; }
inline Complex64x2 times(double c, double s, Complex64x2 a) { return {c * a.a, s * a.b}; }

template <Direction D>
Complex64x2 plus_i(Complex64x2 a, Complex64x2 b) {
    return {plus_i<D>(a.a, b.a), plus_i<D>(a.b, b.b)};
}
template <Direction D>
Complex64x2 i_times(double s, Complex64x2 a) {
    return {i_times<D>(s, a.a), i_times<D>(s, a.b)};
}

inline Complex64x2 firsts(Complex64x2 a, Complex64x2 b) { return {a.a, b.a}; }
inline Complex64x2 seconds(Complex64x2 a, Complex64x2 b) { return {a.b, b.b}; }
inline Complex64x2 first_and_second(Complex64x2 a, Complex64x2 b) { return {a.a, b.b}; }
inline Complex64x2 exchanged(Complex64x2 a) { return {a.b, a.a}; }
inline Complex64x2 sum_and_difference(Complex64x2 a, Complex64x2 b) { return {a.a + b.a, a.b - b.b}; }
inline Complex64x2 difference_and_sum(Complex64x2 a, Complex64x2 b) { return {a.a - b.a, a.b + b.b}; }
inline Complex64x2 opposite_differences(Complex64x2 a, Complex64x2 b) { return {a.a - b.a, b.b - a.b}; }

template <Direction D>
Complex64x2 mirrored(Complex64x2 z) {
    return {minus_i<D>(z.a, z.b), plus_i<D>(z.a, z.b)};
}

#endif

// a beside -0, which changes no sum.
inline Complex64x2 alone(Complex64 a) { return {a, Complex64(-0.0, -0.0)}; }

// [a + b, a - b] and [a - b, a + b] of a value [a, b].
inline Complex64x2 sum_and_difference(Complex64x2 z) { return sum_and_difference(exchanged(z), z); }
inline Complex64x2 difference_and_sum(Complex64x2 z) { return difference_and_sum(z, exchanged(z)); }

}  // namespace
