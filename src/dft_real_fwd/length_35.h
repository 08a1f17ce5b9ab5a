#pragma once

#include "common/mirrored.h"
#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// Lines 0 to 4 of complex values. The sines of lines 1 and 4 are formed negated for one of the two parts, the real or
// the imaginary one: that decides the sign of a zero. The imaginary parts of lines 1 and 4 may add up in another order.
template <bool real_negated, bool imaginary_differs = false, class V>
KVTG_INLINE std::array<V, 5> dft5(V z0, V z1, V z2, V z3, V z4) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>, sign = real_negated ? -1 : 1;
    const V a1 = z1 + z4, a2 = z2 + z3, b1 = z1 - z4, minus_b2 = z3 - z2;
    V cosine1 = z0 + c1 * a1 + c2 * a2, cosine2 = z0 + c2 * a1 + c1 * a2;
    if (imaginary_differs) cosine1 = first_and_second(cosine1, V(z0 + c2 * a2 + c1 * a1));
    const V sine1 = Factors(s1 * sign, -s1 * sign) * b1 - Factors(s2 * sign, -s2 * sign) * minus_b2;
    const V sine2 = s2 * b1 + s1 * minus_b2;
    const V plus = cosine1 + exchanged(sine1), minus = cosine1 - exchanged(sine1);
    return {z0 + a1 + a2, real_negated ? plus : minus, minus_i(cosine2, sine2), plus_i(cosine2, sine2),
            real_negated ? minus : plus};
}

// The lines of 7 real values, or their conjugates. The sine sum of line 3 may take the values in the same order as the
// others.
template <class V, bool in_order = false, bool conjugate = false>
struct RealDft7 {
    static constexpr int sign = conjugate ? 1 : -1;

    V line0, re1, im1, re3, im3, re5, im5;

    KVTG_INLINE explicit RealDft7(const Mirrored<7, V>& z)
        : line0(total<1, 2, 3, 0>(z)),
          re1(cosines<1, 1, 2, 3, 0>(z)), im1(sines<sign, 1, 5, 4>(z)),
          re3(cosines<3, 0, 1, 2, 3>(z)), im3(in_order ? sines<3 * sign, 1, 5, 4>(z) : sines<3 * sign, 4, 1, 5>(z)),
          re5(cosines<5, 0, 1, 2, 3>(z)), im5(sines<5 * sign, 1, 5, 4>(z)) {}
};

// 5 x 7 without twiddle factors: the 7-point transforms first, one alone and four side by side.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_35(const T (&x)[35], Output&& X) {
    T alone[7];
    Four<T> four[7];
    unroll<7>([&](auto m) {
        const auto z = [&](int r) { return x[(5 * m + 7 * r) % 35]; };
        alone[m] = z(0), four[m] = {z(1), z(2), z(3), z(4)};
    });
    const RealDft7<T> a(Mirrored<7, T>{alone});
    const RealDft7<Four<T>> b(Mirrored<7, Four<T>>{four});

    // Every seventh line, with real values.
    const Pair<T> outer = sum_and_difference(b.line0.low().first(), b.line0.high().second());
    const Pair<T> inner = sum_and_difference(b.line0.high().first(), b.line0.low().second());
    const Pair<T> pairs[] = {{}, outer, {}, inner};
    X.re(0) = a.line0 + outer.first() + inner.first();
    write_conjugate(X, 7, line_sums<2, 5, 0, 1, 3>(a.line0, pairs));
    write_line(X, 14, line_sums<1, 5, 0, 1, 3>(a.line0, pairs));

    const auto [z1, z2, z3, z4] = transposed(b.re1, b.im1, b.re5, b.im5);
    const auto lines1_5 = dft5<false>(Four<T>(a.re1, a.im1, a.re5, a.im5), z1, z2, z3, z4);
    const auto lines3 = dft5<false>(Pair(a.re3, a.im3),
                                    firsts(b.re3.low(), b.im3.low()), seconds(b.re3.low(), b.im3.low()),
                                    firsts(b.re3.high(), b.im3.high()), seconds(b.re3.high(), b.im3.high()));
    unroll<5>([&](auto r) {
        write_two_lines<35>(X, at<5, 7>(r, 1), at<5, 7>(r, 5), lines1_5[r]);
        write_any_line<35>(X, at<5, 7>(r, 3), lines3[r]);
    });
}

}  // namespace kvtg
