// Four values at once: two pairs side by side. Whatever can be done with a pair is done with both, so a network that is
// written for pairs serves four values as well. Where registers have 256 bits, four doubles fit into one, and four
// floats are converted to them, and rounded back, in one step; elsewhere two pairs are two registers.
#pragma once

#include "common/complex.h"

namespace {

// Places 0 and 1 are the low pair, places 2 and 3 the high pair. Both branches below keep this
// order, so networks may rely on it.
template <class T>
struct Four;
// With AVX, Four exists only as two specializations, whose constructors are not considered when
// template arguments are deduced. These guides let Four(x, y) and Four(a, b, c, d) find their
// element type.
template <class T>
Four(Pair<T>, Pair<T>) -> Four<T>;
template <class T>
Four(T, T, T, T) -> Four<T>;

#ifdef __AVX__

template <>
struct Four<double> {
    __m256d all;

    Four() = default;
    // Implicit on purpose of use: the functions below return the result of an intrinsic directly
    // as a Four.
    Four(__m256d all) : all(all) {}
    // The intrinsic takes the upper half first, hence the reversed arguments.
    Four(Pair<double> low, Pair<double> high) : all(_mm256_set_m128d(high.both, low.both)) {}
    Four(double a, double b, double c, double d) : all{a, b, c, d} {}
    Pair<double> low() const { return _mm256_castpd256_pd128(all); }
    Pair<double> high() const { return _mm256_extractf128_pd(all, 1); }
    // The first of each pair, places 0 and 2: the real parts, if the pairs are complex values.
    Pair<double> first() const { return _mm_unpacklo_pd(low().both, high().both); }
};

template <>
struct Four<float> {
    __m128 all;

    Four() = default;
    Four(__m128 all) : all(all) {}
    Four(Pair<float> low, Pair<float> high) : all(_mm_movelh_ps(low.both, high.both)) {}
    Four(float a, float b, float c, float d) : all{a, b, c, d} {}
    // Rounds each double to the nearest float in the current rounding mode. As both conversions
    // are implicit, a double expression that is returned or assigned as Four<float> is rounded at
    // that point.
    Four(Four<double> exact) : all(_mm256_cvtpd_ps(exact.all)) {}
    operator Four<double>() const { return _mm256_cvtps_pd(all); }
    // The register is passed on as it is, with places 2 and 3 still in its upper half; high()
    // moves those two down.
    Pair<float> low() const { return all; }
    Pair<float> high() const { return _mm_movehl_ps(all, all); }
    Pair<float> first() const { return _mm_permute_ps(all, _MM_SHUFFLE(2, 0, 2, 0)); }
};

// Mixed operands are widened first, so a sum with a double in it is computed in double. Two floats
// stay floats.
template <class T, class U>
auto operator+(Four<T> a, Four<U> b) {
    using Sum = Four<decltype(T() + U())>;
    return Sum(Sum(a).all + Sum(b).all);
}
template <class T, class U>
auto operator-(Four<T> a, Four<U> b) {
    using Difference = Four<decltype(T() - U())>;
    return Difference(Difference(a).all - Difference(b).all);
}
template <class T>
Four<T> operator-(Four<T> a) {
    return -a.all;
}
// Multiplies in the element type itself, so floats stay floats. The operator * below computes in
// double instead.
template <class T>
Four<T> scaled(T s, Four<T> a) {
    return a.all * s;
}
template <class T>
Four<T> scaled(Four<T> s, Four<T> a) {
    return a.all * s.all;
}
// As this is no template, a Four<float> on the right is accepted through its conversion. The
// product is then a Four<double>, and rounding waits until the result becomes floats again.
inline Four<double> operator*(double s, Four<double> a) { return _mm256_set1_pd(s) * a.all; }
inline Four<double> operator*(Four<double> s, Four<double> a) { return s.all * a.all; }

// a - b/2 as one fused operation, rounded once.
inline Four<float> minus_half(Four<float> a, Four<float> b) {
    return _mm_fnmadd_ps(_mm_set1_ps(0.5f), b.all, a.all);
}
inline Four<float> plus_half(Four<float> a, Four<float> b) {
    return _mm_fmadd_ps(_mm_set1_ps(0.5f), b.all, a.all);
}

// Flips the sign bits of places 1 and 3 and touches nothing else, so a zero changes its sign as
// well.
inline Four<double> conjugate(Four<double> a) { return _mm256_xor_pd(a.all, __m256d{0, -0.0, 0, -0.0}); }
inline Four<float> conjugate(Four<float> a) { return _mm_xor_ps(a.all, __m128{0, -0.0f, 0, -0.0f}); }
// [a_1, a_0, a_3, a_2]: real and imaginary parts change places within each pair. In the mask, bit
// i picks the second element of its pair for place i.
inline Four<double> exchanged(Four<double> a) { return _mm256_permute_pd(a.all, 0b0101); }
inline Four<float> exchanged(Four<float> a) { return _mm_permute_ps(a.all, _MM_SHUFFLE(2, 3, 0, 1)); }
inline Four<double> minus_plus(Four<double> a, Four<double> b) { return _mm256_addsub_pd(a.all, b.all); }
inline Four<float> minus_plus(Four<float> a, Four<float> b) { return _mm_addsub_ps(a.all, b.all); }
// The add-sub instruction subtracts in places 0 and 2, where this one has to add, so the signs go
// along as a vector.
inline Four<double> plus_minus(Four<double> a, Four<double> b) {
    return plus_signed(a.all, __m256d{1, -1, 1, -1}, b.all);
}
inline Four<float> plus_minus(Four<float> a, Four<float> b) {
    return plus_signed(a.all, __m128{1, -1, 1, -1}, b.all);
}
// [a_0, b_1, a_2, b_3]: a set bit in the mask takes that place from b. low_and_high works the same
// way with 0b1100 and gives [a_0, a_1, b_2, b_3].
inline Four<double> first_and_second(Four<double> a, Four<double> b) {
    return _mm256_blend_pd(a.all, b.all, 0b1010);
}
inline Four<float> first_and_second(Four<float> a, Four<float> b) { return _mm_blend_ps(a.all, b.all, 0b1010); }
inline Four<double> low_and_high(Four<double> a, Four<double> b) { return _mm256_blend_pd(a.all, b.all, 0b1100); }
inline Four<float> low_and_high(Four<float> a, Four<float> b) { return _mm_blend_ps(a.all, b.all, 0b1100); }
inline Four<double> lows(Four<double> a, Four<double> b) { return {a.low(), b.low()}; }
inline Four<double> highs(Four<double> a, Four<double> b) { return _mm256_permute2f128_pd(a.all, b.all, 0x31); }
inline Four<float> lows(Four<float> a, Four<float> b) { return _mm_movelh_ps(a.all, b.all); }
// movehl puts the upper half of its second operand into the lower places, so b comes first to give
// [a_2, a_3, b_2, b_3].
inline Four<float> highs(Four<float> a, Four<float> b) { return _mm_movehl_ps(b.all, a.all); }
inline Four<double> pairs_exchanged(Four<double> a) { return _mm256_permute2f128_pd(a.all, a.all, 1); }
inline Four<float> pairs_exchanged(Four<float> a) { return _mm_permute_ps(a.all, _MM_SHUFFLE(1, 0, 3, 2)); }
inline Four<double> plus_minus_pairs(Four<double> a, Four<double> b) {
    return plus_signed(a.all, __m256d{1, 1, -1, -1}, b.all);
}
inline Four<float> plus_minus_pairs(Four<float> a, Four<float> b) {
    return plus_signed(a.all, __m128{1, 1, -1, -1}, b.all);
}
// A Four<float> argument is widened through its conversion, and the result is rounded where it
// becomes a Four<float>.
inline Four<double> minus_plus_pairs(Four<double> a, Four<double> b) {
    return plus_signed(a.all, __m256d{-1, -1, 1, 1}, b.all);
}
// [a_0, b_0, a_2, b_2]: the instruction works within each 128-bit half, so this is not the same as
// interleaved.
inline Four<double> firsts(Four<double> a, Four<double> b) { return _mm256_unpacklo_pd(a.all, b.all); }
inline Four<double> seconds(Four<double> a, Four<double> b) { return _mm256_unpackhi_pd(a.all, b.all); }
// unpacklo_ps would give [a_0, b_0, a_1, b_1]. To match the doubles, b is first spread to [b_0,
// b_0, b_2, b_2], and its places 1 and 3 are blended into a.
inline Four<float> firsts(Four<float> a, Four<float> b) {
    return _mm_blend_ps(a.all, _mm_moveldup_ps(b.all), 0b1010);
}
inline Four<float> seconds(Four<float> a, Four<float> b) {
    return _mm_blend_ps(_mm_movehdup_ps(a.all), b.all, 0b1010);
}
// [a_0, b_0, a_1, b_1]
inline Four<double> interleaved(Pair<double> a, Pair<double> b) { return {firsts(a, b), seconds(a, b)}; }
inline Four<float> interleaved(Pair<float> a, Pair<float> b) { return _mm_unpacklo_ps(a.both, b.both); }
inline Four<float> interleaved_highs(Four<float> a, Four<float> b) { return _mm_unpackhi_ps(a.all, b.all); }
// Reads ab as two pairs, [a_0, a_1, b_0, b_1], and exchanges the middle two. Done twice, it gives
// the source back.
inline Four<double> interleaved(Four<double> ab) {
    return _mm256_permute4x64_pd(ab.all, _MM_SHUFFLE(3, 1, 2, 0));
}
inline Four<float> interleaved(Four<float> ab) { return _mm_permute_ps(ab.all, _MM_SHUFFLE(3, 1, 2, 0)); }
// A true flag flips the sign bit of its place; a false one leaves the place as it is.
inline Four<double> negated(bool a, bool b, bool c, bool d, Four<double> x) {
    return _mm256_xor_pd(x.all, __m256d{a ? -0.0 : 0, b ? -0.0 : 0, c ? -0.0 : 0, d ? -0.0 : 0});
}
inline Four<float> negated(bool a, bool b, bool c, bool d, Four<float> x) {
    return _mm_xor_ps(x.all, __m128{a ? -0.0f : 0, b ? -0.0f : 0, c ? -0.0f : 0, d ? -0.0f : 0});
}
inline std::array<Four<double>, 4> transposed(Four<double> a, Four<double> b, Four<double> c, Four<double> d) {
    // Within the halves this gives [a_0, b_0, a_2, b_2] and the like. The permutations then join
    // two lower halves (0x20) for results 0 and 1, and two upper halves (0x31) for results 2 and
    // 3.
    const __m256d ab02 = firsts(a, b).all, ab13 = seconds(a, b).all, cd02 = firsts(c, d).all, cd13 = seconds(c, d).all;
    return {_mm256_permute2f128_pd(ab02, cd02, 0x20), _mm256_permute2f128_pd(ab13, cd13, 0x20),
            _mm256_permute2f128_pd(ab02, cd02, 0x31), _mm256_permute2f128_pd(ab13, cd13, 0x31)};
}
inline std::array<Four<float>, 4> transposed(Four<float> a, Four<float> b, Four<float> c, Four<float> d) {
    // The macro overwrites its arguments. These are parameters passed by value, so the caller's
    // values stay as they were.
    _MM_TRANSPOSE4_PS(a.all, b.all, c.all, d.all);
    return {a, b, c, d};
}

// The four that start at p.
inline Four<double> load_four(const double* p) { return _mm256_loadu_pd(p); }
inline Four<float> load_four(const float* p) { return _mm_loadu_ps(p); }

// Each pair to a place of its own.
inline void store_pairs(double* p, double* q, Four<double> a) {
    store_pair(p, a.low());
    store_pair(q, a.high());
}
inline void store_pairs(float* p, float* q, Four<float> a) {
    _mm_storel_pi(reinterpret_cast<__m64*>(p), a.all);
    _mm_storeh_pi(reinterpret_cast<__m64*>(q), a.all);
}

#else

// Without AVX one template serves both element types: a is the low pair, b the high pair, and the
// operations go pair by pair.
template <class T>
struct Four {
    Pair<T> a, b;

    Four() = default;
    Four(Pair<T> low, Pair<T> high) : a(low), b(high) {}
    // In the initializers the names outside the parentheses are the members, those inside are the
    // parameters.
    Four(T a, T b, T c, T d) : a(a, b), b(c, d) {}
    // Stands for both conversions of the other branch, from float to double and back, and is
    // implicit like them.
    template <class U>
    Four(Four<U> z) : a(z.a), b(z.b) {}
    Pair<T> low() const { return a; }
    Pair<T> high() const { return b; }
    Pair<T> first() const { return firsts(a, b); }
};

// The element type follows from the sum of the pairs, through deduction.
template <class T, class U>
auto operator+(Four<T> x, Four<U> y) { return Four(x.a + y.a, x.b + y.b); }
template <class T, class U>
auto operator-(Four<T> x, Four<U> y) { return Four(x.a - y.a, x.b - y.b); }
template <class T>
Four<T> operator-(Four<T> x) { return {-x.a, -x.b}; }
// Multiplies the bare registers, so that floats are not widened as they are by operator *.
template <class T>
Four<T> scaled(T s, Four<T> x) { return {x.a.both * s, x.b.both * s}; }
template <class T>
Four<T> scaled(Four<T> s, Four<T> x) { return {x.a.both * s.a.both, x.b.both * s.b.both}; }
inline Four<double> operator*(double s, Four<double> x) { return {s * x.a, s * x.b}; }
inline Four<double> operator*(Four<double> s, Four<double> x) { return {s.a * x.a, s.b * x.b}; }

template <class T>
Four<T> conjugate(Four<T> x) { return {conjugate(x.a), conjugate(x.b)}; }
template <class T>
Four<T> exchanged(Four<T> x) { return {exchanged(x.a), exchanged(x.b)}; }
template <class T>
Four<T> minus_plus(Four<T> x, Four<T> y) { return {minus_plus(x.a, y.a), minus_plus(x.b, y.b)}; }
template <class T>
Four<T> plus_minus(Four<T> x, Four<T> y) { return {plus_minus(x.a, y.a), plus_minus(x.b, y.b)}; }
template <class T>
Four<T> plus_minus_pairs(Four<T> x, Four<T> y) { return {x.a + y.a, x.b - y.b}; }
template <class T>
Four<T> minus_plus_pairs(Four<T> x, Four<T> y) { return {x.a - y.a, x.b + y.b}; }
template <class T>
Four<T> first_and_second(Four<T> x, Four<T> y) {
    return {first_and_second(x.a, y.a), first_and_second(x.b, y.b)};
}
// Halves are registers of their own here, so functions that move whole pairs merely select
// members.
template <class T>
Four<T> low_and_high(Four<T> x, Four<T> y) { return {x.a, y.b}; }
template <class T>
Four<T> lows(Four<T> x, Four<T> y) { return {x.a, y.a}; }
template <class T>
Four<T> highs(Four<T> x, Four<T> y) { return {x.b, y.b}; }
template <class T>
Four<T> pairs_exchanged(Four<T> x) { return {x.b, x.a}; }
template <class T>
Four<T> firsts(Four<T> x, Four<T> y) { return {firsts(x.a, y.a), firsts(x.b, y.b)}; }
template <class T>
Four<T> seconds(Four<T> x, Four<T> y) { return {seconds(x.a, y.a), seconds(x.b, y.b)}; }
template <class T>
Four<T> interleaved(Pair<T> x, Pair<T> y) { return {firsts(x, y), seconds(x, y)}; }
template <class T>
Four<T> interleaved_highs(Four<T> x, Four<T> y) { return interleaved(x.b, y.b); }
template <class T>
Four<T> interleaved(Four<T> xy) { return interleaved(xy.a, xy.b); }
template <class T>
Four<T> negated(bool a, bool b, bool c, bool d, Four<T> x) {
    return {negated(a, b, x.a), negated(c, d, x.b)};
}
// Column j of the four sources becomes result j: the low pairs supply results 0 and 1, the high
// pairs 2 and 3.
template <class T>
std::array<Four<T>, 4> transposed(Four<T> x, Four<T> y, Four<T> z, Four<T> w) {
    return {Four(firsts(x.a, y.a), firsts(z.a, w.a)), Four(seconds(x.a, y.a), seconds(z.a, w.a)),
            Four(firsts(x.b, y.b), firsts(z.b, w.b)), Four(seconds(x.b, y.b), seconds(z.b, w.b))};
}

template <class T>
Four<T> load_four(const T* p) { return {load_pair(p), load_pair(p + 2)}; }
template <class T>
void store_pairs(T* p, T* q, Four<T> x) {
    store_pair(p, x.a);
    store_pair(q, x.b);
}

#endif

// The pairs [a_0, b_0], [a_1, b_1], ... each to a place of its own: three or four.
template <std::size_t count>
void store_pairs(const std::array<double*, count>& p, Four<double> a, Four<double> b) {
    // firsts gives [a_0, b_0, a_2, b_2], so its halves belong to places 0 and 2, and those of
    // seconds to 1 and 3.
    store_pairs(p[0], p[2], firsts(a, b));
    // An array of three has no p[3]. The branch must be chosen at compile time, and the pair [a_3,
    // b_3] is dropped.
    if constexpr (count == 4) store_pairs(p[1], p[3], seconds(a, b));
    else store_pair(p[1], seconds(a, b).low());
}
template <std::size_t count>
void store_pairs(const std::array<float*, count>& p, Four<float> a, Four<float> b) {
    // For floats the pairs come out in sequence, [a_0, b_0, a_1, b_1], so the destinations are 0
    // and 1, then 2 and 3.
    store_pairs(p[0], p[1], interleaved(a.low(), b.low()));
    if constexpr (count == 4) store_pairs(p[2], p[3], interleaved_highs(a, b));
    else store_pair(p[2], firsts(a.high(), b.high()));
}

template <class T>
Four<T> twice(Pair<T> a) { return {a, a}; }

// [a_0, b_1, c_2, d_3]
template <class T>
Four<T> diagonal(Four<T> a, Four<T> b, Four<T> c, Four<T> d) {
    // The inner steps give [a_0, b_1, a_2, b_3] and [c_0, d_1, c_2, d_3]; the outer one takes the
    // low pair of the former and the high pair of the latter.
    return low_and_high(first_and_second(a, b), first_and_second(c, d));
}

// [a_0 + b_0, a_0 - b_0, a_1 + b_1, a_1 - b_1]
template <class T>
Four<T> sum_and_difference(Pair<T> a, Pair<T> b) { return interleaved(a + b, a - b); }

// The exchanged copy comes first so that the difference is first minus second: the pair [5, 3]
// gives [3 + 5, 5 - 3] = [8, 2].
template <class T>
Four<T> sum_and_difference(Four<T> a) { return plus_minus(exchanged(a), a); }

// Here the source comes first, and the pair [5, 3] gives [5 - 3, 3 + 5] = [2, 8].
template <class T>
Four<T> difference_and_sum(Four<T> a) { return minus_plus(a, exchanged(a)); }

// [low + high, low - high] and [low - high, low + high]
template <class T>
Four<T> sum_and_difference_of_pairs(Four<T> a) { return plus_minus_pairs(pairs_exchanged(a), a); }
template <class T>
Four<T> difference_and_sum_of_pairs(Four<T> a) { return minus_plus_pairs(a, pairs_exchanged(a)); }

// x added to the firsts of both pairs only.
inline Four<double> add_to_first(Four<double> a, Pair<double> x) { return a + interleaved(x, Pair(-0.0, -0.0)); }

// The same constants for both pairs.
inline Four<double> operator*(Factors s, Four<double> a) {
    return Four<double>(s.both[0], s.both[1], s.both[0], s.both[1]) * a;  // the compiler sees that it is one constant
}

template <Direction D = Direction::Forward, class T>
Four<T> plus_i(Four<T> a, Four<T> b) {
    // i*b is [-b.im, b.re], so exchanging the parts of b leaves just the signs to apply. With a =
    // 1 + 2i and b = 3 + 4i the result is -3 + 5i, in an inverse transform 5 - i.
    return D == Direction::Inverse ? plus_minus(a, exchanged(b)) : minus_plus(a, exchanged(b));
}

template <Direction D>
Four<double> i_times(double s, Four<double> a) {
    // The direction is folded into the constant, so it costs no further operation on a. For s = 2
    // and a = 3 + 4i the product is [-2 * 4, 2 * 3] = -8 + 6i.
    if (D == Direction::Inverse) s = -s;
    return Factors(-s, s) * exchanged(a);
}

// Two complex values side by side, or four, each times a factor of its own.
template <class T>
Four<T> times(ComplexFactor k, ComplexFactor l, Four<T> a) {
    // For each pair this is [k.re * re - k.im * im, k.re * im + k.im * re], with k for the low
    // pair and l for the high one. Products and sum are in double; floats are rounded once, on
    // return.
    return Four(k.re, k.re, l.re, l.re) * a + Four(-k.im, k.im, -l.im, l.im) * exchanged(a);
}
template <class T>
Complex<Four<double>> times(ComplexFactor k, ComplexFactor l, ComplexFactor m, ComplexFactor n,
                                        Complex<Four<T>> z) {
    // Real and imaginary parts lie in separate registers here, so place j of both belongs to value
    // j, and no exchange is needed. The result stays in double even for floats.
    const Four<double> re(k.re, l.re, m.re, n.re), im(k.im, l.im, m.im, n.im);
    return {re * z.re - im * z.im, im * z.re + re * z.im};
}

}  // namespace
