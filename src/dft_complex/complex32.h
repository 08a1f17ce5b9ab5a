// What the complex networks in single precision compute with from 6 points on: two complex values side by side, or
// four. Four are one register of 256 bits, or two where there are none. Unlike the values of real networks they are
// never double. Shuffles have the words of common/registers.h; the two halves of four values are their front and their
// back.
#pragma once

#include "common/complex.h"

namespace {

// ---- Two values ----

struct Complex32x2 {
    __m128 all;  // [re, im, re, im]
};

inline Complex32x2 operator+(Complex32x2 a, Complex32x2 b) { return {a.all + b.all}; }
inline Complex32x2 operator-(Complex32x2 a, Complex32x2 b) { return {a.all - b.all}; }
inline Complex32x2 operator*(double s, Complex32x2 a) { return {_mm_set1_ps(float(s)) * a.all}; }

// Both values with re and im exchanged.
inline Complex32x2 exchanged(Complex32x2 a) { return {_mm_shuffle_ps(a.all, a.all, _MM_SHUFFLE(2, 3, 0, 1))}; }

template <Direction D>
Complex32x2 i_times(double s, Complex32x2 a) {
    const float f = D == Direction::Inverse ? -s : s;
    return {__m128{-f, f, -f, f} * exchanged(a).all};
}

template <Direction D>
Complex32x2 plus_i(Complex32x2 a, Complex32x2 b) {
    if (D == Direction::Forward) return {_mm_addsub_ps(a.all, exchanged(b).all)};
    return {plus_signed(a.all, __m128{1, -1, 1, -1}, exchanged(b).all)};
}

// The first value times c, the second times s.
inline Complex32x2 times(double c, double s, Complex32x2 a) {
    return {__m128{float(c), float(c), float(s), float(s)} * a.all};
}

// The first value times v, the second times w: full products, also where a part of a factor is 0 or 1.
inline Complex32x2 times(ComplexFactor v, ComplexFactor w, Complex32x2 a) {
    const float v_re = v.re, v_im = v.im, w_re = w.re, w_im = w.im;
    return {a.all * __m128{v_re, v_re, w_re, w_re} + exchanged(a).all * __m128{-v_im, v_im, -w_im, w_im}};
}

// The two values times the roots of j*first/N and j*(first + 1)/N.
template <Direction D, int j, int first, int N>
Complex32x2 twiddled(Complex32x2 a) {
    return times(root<j * first, N, D>, root<j * first + j, N, D>, a);
}

// The first, or the second, of the two values of a and of b.
inline Complex32x2 lows(Complex32x2 a, Complex32x2 b) { return {_mm_movelh_ps(a.all, b.all)}; }
inline Complex32x2 highs(Complex32x2 a, Complex32x2 b) { return {_mm_movehl_ps(b.all, a.all)}; }

// The real parts of a beside the imaginary parts of b.
inline Complex32x2 first_and_second(Complex32x2 a, Complex32x2 b) {
    const __m128 re = _mm_castsi128_ps(_mm_set1_epi64x(0xffffffff));
    return {_mm_or_ps(_mm_and_ps(re, a.all), _mm_andnot_ps(re, b.all))};
}

inline Complex32x2 high_negated(Complex32x2 a) { return {_mm_xor_ps(a.all, __m128{0.0f, 0.0f, -0.0f, -0.0f})}; }

// [a_0 + b_0, a_1 - b_1]
inline Complex32x2 plus_minus_pairs(Complex32x2 a, Complex32x2 b) {
    return {plus_signed(a.all, __m128{1, 1, -1, -1}, b.all)};
}

// Two butterflies whose inputs stand side by side in a and in b: [a_0 + a_1, b_0 - b_1] and [a_0 - a_1, b_0 + b_1].
inline std::array<Complex32x2, 2> butterflies(Complex32x2 a, Complex32x2 b) {
    const Complex32x2 x = lows(a, b), y = high_negated(highs(a, b));
    return {x + y, x - y};
}

// The second before the first.
inline Complex32x2 pairs_exchanged(Complex32x2 a) {
    const __m128d both = _mm_castps_pd(a.all);
    return {_mm_castpd_ps(_mm_shuffle_pd(both, both, 1))};
}

// [a + b, a - b] of a value [a, b].
inline Complex32x2 sum_and_difference_of_pairs(Complex32x2 z) { return plus_minus_pairs(pairs_exchanged(z), z); }

// One 4-point transform of inputs that stand in both places: the outputs 0 and 1, and 2 and 3.
template <Direction D>
std::array<Complex32x2, 2> dft4_of_copies(Complex32x2 a, Complex32x2 b, Complex32x2 c, Complex32x2 d) {
    const Complex32x2 even = plus_minus_pairs(a, c), odd = plus_minus_pairs(b, d);
    // The difference times -i, in an inverse transform times i.
    const __m128 sign = D == Direction::Inverse ? __m128{0.0f, 0.0f, -0.0f, 0.0f} : __m128{0.0f, 0.0f, 0.0f, -0.0f};
    const Complex32x2 turned = {_mm_xor_ps(_mm_shuffle_ps(odd.all, odd.all, _MM_SHUFFLE(2, 3, 1, 0)), sign)};
    return {even + turned, even - turned};
}

// ---- Four values ----

#ifdef __AVX2__

struct Complex32x4 {
    __m256 all;  // [re, im, re, im, re, im, re, im]

    Complex32x4() = default;
    Complex32x4(__m256 all) : all(all) {}
    Complex32x4(Complex32x2 a, Complex32x2 b) : all(_mm256_set_m128(b.all, a.all)) {}
    Complex32x2 front() const { return {_mm256_castps256_ps128(all)}; }
    Complex32x2 back() const { return {_mm256_extractf128_ps(all, 1)}; }
};

inline Complex32x4 operator+(Complex32x4 a, Complex32x4 b) { return a.all + b.all; }
inline Complex32x4 operator-(Complex32x4 a, Complex32x4 b) { return a.all - b.all; }
inline Complex32x4 operator-(Complex32x4 a) { return -a.all; }
inline Complex32x4 operator*(double s, Complex32x4 a) { return _mm256_set1_ps(float(s)) * a.all; }

// All values with re and im exchanged.
inline Complex32x4 exchanged(Complex32x4 a) { return _mm256_permute_ps(a.all, _MM_SHUFFLE(2, 3, 0, 1)); }

template <Direction D>
Complex32x4 plus_i(Complex32x4 a, Complex32x4 b) {
    if (D == Direction::Forward) return _mm256_addsub_ps(a.all, exchanged(b).all);
    return plus_signed(a.all, __m256{1, -1, 1, -1, 1, -1, 1, -1}, exchanged(b).all);
}

template <Direction D>
Complex32x4 i_times(double s, Complex32x4 a) {
    const float f = D == Direction::Inverse ? -s : s;
    return __m256{-f, f, -f, f, -f, f, -f, f} * exchanged(a).all;
}

// Each value times a factor of its own: full products, also where a part of a factor is 0 or 1.
inline Complex32x4 times(ComplexFactor k, ComplexFactor l, ComplexFactor m, ComplexFactor n, Complex32x4 a) {
    const float k_re = k.re, k_im = k.im, l_re = l.re, l_im = l.im, m_re = m.re, m_im = m.im, n_re = n.re, n_im = n.im;
    return a.all * __m256{k_re, k_re, l_re, l_re, m_re, m_re, n_re, n_re} +
           exchanged(a).all * __m256{-k_im, k_im, -l_im, l_im, -m_im, m_im, -n_im, n_im};
}

// The front two values times c, the back two times s.
inline Complex32x4 times(double c, double s, Complex32x4 a) {
    const float f = c, b = s;
    return __m256{f, f, f, f, b, b, b, b} * a.all;
}

// The front, or the back, two values of a and of b.
inline Complex32x4 fronts(Complex32x4 a, Complex32x4 b) { return _mm256_permute2f128_ps(a.all, b.all, 0x20); }
inline Complex32x4 backs(Complex32x4 a, Complex32x4 b) { return _mm256_permute2f128_ps(a.all, b.all, 0x31); }

// The front two values of a beside the back two of b.
inline Complex32x4 front_and_back(Complex32x4 a, Complex32x4 b) { return _mm256_blend_ps(a.all, b.all, 0b11110000); }

// [a_0, b_0, a_2, b_2] and [a_1, b_1, a_3, b_3]
inline Complex32x4 lows(Complex32x4 a, Complex32x4 b) {
    return _mm256_castpd_ps(_mm256_unpacklo_pd(_mm256_castps_pd(a.all), _mm256_castps_pd(b.all)));
}
inline Complex32x4 highs(Complex32x4 a, Complex32x4 b) {
    return _mm256_castpd_ps(_mm256_unpackhi_pd(_mm256_castps_pd(a.all), _mm256_castps_pd(b.all)));
}

// a + b in the front two values and a - b in the back two, and the other way round.
inline Complex32x4 plus_minus_fours(Complex32x4 a, Complex32x4 b) {
    return plus_signed(a.all, __m256{1, 1, 1, 1, -1, -1, -1, -1}, b.all);
}
inline Complex32x4 minus_plus_fours(Complex32x4 a, Complex32x4 b) {
    return plus_signed(a.all, __m256{-1, -1, -1, -1, 1, 1, 1, 1}, b.all);
}

// The same with i*b.
inline Complex32x4 plus_minus_i_fours(Complex32x4 a, Complex32x4 b) {
    return plus_signed(a.all, __m256{-1, 1, -1, 1, 1, -1, 1, -1}, exchanged(b).all);
}
inline Complex32x4 minus_plus_i_fours(Complex32x4 a, Complex32x4 b) {
    return plus_signed(a.all, __m256{1, -1, 1, -1, -1, 1, -1, 1}, exchanged(b).all);
}

// [a + b, a - b, c + d, c - d] of a value [a, b, c, d].
inline Complex32x4 sum_and_difference_of_pairs(Complex32x4 z) {
    const __m256 exchanged = _mm256_permute_ps(z.all, _MM_SHUFFLE(1, 0, 3, 2));
    return plus_signed(exchanged, __m256{1, 1, -1, -1, 1, 1, -1, -1}, z.all);
}

// The real parts of a beside the imaginary parts of b.
inline Complex32x4 first_and_second(Complex32x4 a, Complex32x4 b) { return _mm256_blend_ps(a.all, b.all, 0b10101010); }

// The outputs 0 to 3 of one 4-point transform, of inputs that stand in all four places.
template <Direction D>
Complex32x4 dft4_of_copies(Complex32x4 a, Complex32x4 b, Complex32x4 c, Complex32x4 d) {
    const __m256 alternating{1, 1, -1, -1, 1, 1, -1, -1};
    const __m256 even = plus_signed(a.all, alternating, c.all), odd = plus_signed(b.all, alternating, d.all);
    // Times 1, -i, -1 and i, in an inverse transform times 1, i, -1 and -i.
    const __m256 signs =
        D == Direction::Inverse ? __m256{1, 1, -1, 1, -1, -1, 1, -1} : __m256{1, 1, 1, -1, -1, -1, -1, 1};
    return plus_signed(even, signs, _mm256_permute_ps(odd, _MM_SHUFFLE(2, 3, 1, 0)));
}

#else

struct Complex32x4 {
    Complex32x2 a, b;

    Complex32x4() = default;
    Complex32x4(Complex32x2 a, Complex32x2 b) : a(a), b(b) {}
    Complex32x2 front() const { return a; }
    Complex32x2 back() const { return b; }
};

inline Complex32x4 operator+(Complex32x4 a, Complex32x4 b) { return {a.a + b.a, a.b + b.b}; }
inline Complex32x4 operator-(Complex32x4 a, Complex32x4 b) { return {a.a - b.a, a.b - b.b}; }
inline Complex32x4 operator-(Complex32x4 a) { return {{-a.a.all}, {-a.b.all}}; }
inline Complex32x4 operator*(double s, Complex32x4 a) { return {s * a.a, s * a.b}; }

template <Direction D>
Complex32x4 plus_i(Complex32x4 a, Complex32x4 b) {
    return {plus_i<D>(a.a, b.a), plus_i<D>(a.b, b.b)};
}
template <Direction D>
Complex32x4 i_times(double s, Complex32x4 a) {
    return {i_times<D>(s, a.a), i_times<D>(s, a.b)};
}
inline Complex32x4 times(ComplexFactor k, ComplexFactor l, ComplexFactor m, ComplexFactor n, Complex32x4 a) {
    return {times(k, l, a.a), times(m, n, a.b)};
}

inline Complex32x4 times(double c, double s, Complex32x4 a) { return {c * a.a, s * a.b}; }

inline Complex32x4 fronts(Complex32x4 a, Complex32x4 b) { return {a.a, b.a}; }
inline Complex32x4 backs(Complex32x4 a, Complex32x4 b) { return {a.b, b.b}; }
inline Complex32x4 front_and_back(Complex32x4 a, Complex32x4 b) { return {a.a, b.b}; }
inline Complex32x4 lows(Complex32x4 a, Complex32x4 b) { return {lows(a.a, b.a), lows(a.b, b.b)}; }
inline Complex32x4 highs(Complex32x4 a, Complex32x4 b) { return {highs(a.a, b.a), highs(a.b, b.b)}; }
inline Complex32x4 plus_minus_fours(Complex32x4 a, Complex32x4 b) { return {a.a + b.a, a.b - b.b}; }
inline Complex32x4 minus_plus_fours(Complex32x4 a, Complex32x4 b) { return {a.a - b.a, a.b + b.b}; }
inline Complex32x4 plus_minus_i_fours(Complex32x4 a, Complex32x4 b) {
    return {plus_i<Direction::Forward>(a.a, b.a), plus_i<Direction::Inverse>(a.b, b.b)};
}
inline Complex32x4 minus_plus_i_fours(Complex32x4 a, Complex32x4 b) {
    return {plus_i<Direction::Inverse>(a.a, b.a), plus_i<Direction::Forward>(a.b, b.b)};
}
inline Complex32x4 sum_and_difference_of_pairs(Complex32x4 z) {
    return {sum_and_difference_of_pairs(z.a), sum_and_difference_of_pairs(z.b)};
}

inline Complex32x4 first_and_second(Complex32x4 a, Complex32x4 b) {
    return {first_and_second(a.a, b.a), first_and_second(a.b, b.b)};
}

template <Direction D>
Complex32x4 dft4_of_copies(Complex32x4 a, Complex32x4 b, Complex32x4 c, Complex32x4 d) {
    const auto outputs = dft4_of_copies<D>(a.a, b.a, c.a, d.a);
    return {outputs[0], outputs[1]};
}

#endif

// Value k of row j becomes value j of row k.
inline std::array<Complex32x4, 4> transposed(Complex32x4 a, Complex32x4 b, Complex32x4 c, Complex32x4 d) {
    const Complex32x4 ab02 = lows(a, b), ab13 = highs(a, b), cd02 = lows(c, d), cd13 = highs(c, d);
    return {fronts(ab02, cd02), fronts(ab13, cd13), backs(ab02, cd02), backs(ab13, cd13)};
}

// The four values, each in the first place of one.
inline std::array<Complex32x4, 4> separated(Complex32x4 a) {
    const Complex32x4 high = backs(a, a);
    return {a, highs(a, a), high, highs(high, high)};
}

// [a + i*b, a - i*b] of the front two values a and the back two b.
inline Complex32x4 plus_minus_i_fours(Complex32x4 z) { return plus_minus_i_fours(fronts(z, z), backs(z, z)); }

// a beside -0, which changes no sum.
inline Complex32x4 alone(Complex32x2 a) { return {a, {_mm_set1_ps(-0.0f)}}; }

// The four values times the roots of j*k/N, k = first .. first + 3.
template <Direction D, int j, int first, int N>
Complex32x4 twiddled(Complex32x4 a) {
    return times(root<j * first, N, D>, root<(first + 1) * j, N, D>, root<(first + 2) * j, N, D>,
                 root<(first + 3) * j, N, D>, a);
}
template <Direction D, int j, int N>
Complex32x4 twiddled(Complex32x4 a) {
    return twiddled<D, j, 0, N>(a);
}

// The same for the lines 0 to 3 of column j. Here a sine that is zero is -0 in a forward transform.
template <Direction D, int j, int N>
Complex32x4 twiddled_column(Complex32x4 a) {
    constexpr auto factor = [](ComplexFactor w) { return D == Direction::Inverse ? w : conjugate(w); };
    using enum Direction;
    return times(factor(root<0, N, Inverse>), factor(root<j, N, Inverse>), factor(root<2 * j, N, Inverse>),
                 factor(root<3 * j, N, Inverse>), a);
}

// Element j times the roots of j*k/N, .., j*(k + 3)/N: column j with the lines k to k + 3, or the other way round.
template <Direction D, int k, int N>
std::array<Complex32x4, 4> twiddled_rows(const std::array<Complex32x4, 4>& a) {
    return {a[0], twiddled<D, 1, k, N>(a[1]), twiddled<D, 2, k, N>(a[2]), twiddled<D, 3, k, N>(a[3])};
}

// All four times one factor.
inline Complex32x4 operator*(ComplexFactor k, Complex32x4 a) { return times(k, k, k, k, a); }

}  // namespace
