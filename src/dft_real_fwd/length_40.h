#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 8 x 5 without twiddle factors: the 8-point transforms first, one alone and four side by side.
template <class T, class Output>
void dft_real_fwd_40(const RealInput<T, 40>& x, Output& X) {
    T alone[8];
    Four<T> four[8];
    unroll<8>([&](auto m) {
        const auto z = [&](int g) { return x[(5 * m + 8 * g) % 40]; };
        alone[m] = z(0), four[m] = {z(1), z(2), z(3), z(4)};
    });
    const RealDft8<T> a(alone);
    const RealDft8<Four<T>> b(four);

    // Lines 7 and 5 of the short transforms, the conjugates of 1 and 3.
    {
        const auto [z1, z2, z3, z4] = transposed(b.p1, b.q1, b.p3, b.q3);
        const auto lines = dft5<Part::Real>(Four<T>(a.p1, a.q1, a.p3, a.q3), z1, z2, z3, z4);
        unroll<5>([&](auto r) { write_two_lines<40>(X, split_index<8, 5>(7, r), split_index<8, 5>(5, r), lines[r]); });
    }

    // Lines 0, 4 and 2. The imaginary part of line 2 is -q: its cosine sums come out negated, one of them in another
    // order than the others.
    {
        const auto with_line2 = [](Four<T> z) { return negated(false, false, false, true, z); };
        const Four<double> sign(1, 1, 1, -1);
        const Four<double> c1 = C<1, 5> * sign, c2 = C<2, 5> * sign, s1 = -S<1, 5> * sign, s2 = S<2, 5> * sign;

        const auto [z1, z2, z3, z4] = transposed(b.line0, b.line4, b.p2, b.q2);
        const Four<T> z0(a.line0, a.line4, a.p2, a.q2), a1 = z1 + z4, a2 = z2 + z3, sums = z0 + a1 + a2;
        const Four<T> b1 = with_line2(z1) - with_line2(z4), minus_b2 = with_line2(z3) - with_line2(z2);
        const Four<double> u = c1 * a1, v = c2 * a2;
        const Four<double> cosines1 = with_line2(z0) + diagonal(u, u, u, v) + diagonal(v, v, v, u);
        const Four<double> cosines2 = with_line2(z0) + c2 * a1 + c1 * a2;
        const Four<double> sines1 = s1 * b1 + s2 * minus_b2, sines2 = S<2, 5> * b1 + S<1, 5> * minus_b2;

        X.re(0) = sums.low().first();
        X.re(20) = sums.low().second();
        write_line(X, 16, firsts(cosines1.low(), sines1.low()));
        write_conjugate(X, 4, seconds(cosines1.low(), sines1.low()));
        write_line(X, 8, firsts(cosines2.low(), sines2.low()));
        write_conjugate(X, 12, seconds(cosines2.low(), sines2.low()));

        const Pair<T> cosine1 = cosines1.high(), sine1 = sines1.high();
        const Pair<T> cosine2 = cosines2.high(), sine2 = sines2.high();
        write_conjugate(X, 10, sums.high());
        write_conjugate(X, 6, cosine1 - exchanged(sine1));
        write_conjugate(X, 14, cosine1 + exchanged(sine1));
        write_line(X, 2, minus_i(cosine2, sine2));
        write_line(X, 18, plus_i(cosine2, sine2));
    }
}

}  // namespace
