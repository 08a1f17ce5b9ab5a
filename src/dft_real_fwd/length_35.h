#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 5 x 7 without twiddle factors: the 7-point transforms first, one alone and four side by side.
template <class T, class Output>
void dft_real_fwd_35(const RealInput<T, 35>& x, Output& X) {
    T alone[7];
    Four<T> four[7];
    unroll<7>([&](auto m) {
        const auto z = [&](int r) { return x[(5 * m + 7 * r) % 35]; };
        alone[m] = z(0), four[m] = {z(1), z(2), z(3), z(4)};
    });
    const RealDft7<T> a(Mirrored<7, T>{alone});
    const RealDft7<Four<T>> b(Mirrored<7, Four<T>>{four});

    const Pair<T> b0_12 = b.line0.low(), b0_34 = b.line0.high();
    write_across_line0<35, 4>(X, {a.line0, b0_12.first(), b0_12.second(), b0_34.first(), b0_34.second()});

    // After this, z1 to z4 each belong to one transform, as [re1, im1, re5, im5].
    const auto [z1, z2, z3, z4] = transposed(b.re1, b.im1, b.re5, b.im5);
    const auto lines1_5 = dft5<Part::Imaginary>(Four<T>(a.re1, a.im1, a.re5, a.im5), z1, z2, z3, z4);
    const auto lines3 =
        dft5<Part::Imaginary>(Pair(a.re3, a.im3), firsts(b.re3.low(), b.im3.low()), seconds(b.re3.low(), b.im3.low()),
                              firsts(b.re3.high(), b.im3.high()), seconds(b.re3.high(), b.im3.high()));
    // The line has remainder r modulo 5 and the other index modulo 7: r = 2 with 1 gives 22.
    unroll<5>([&](auto r) {
        write_two_lines<35>(X, split_index<5, 7>(r, 1), split_index<5, 7>(r, 5), lines1_5[r]);
        write_any_line<35>(X, split_index<5, 7>(r, 3), lines3[r]);
    });
}

}  // namespace
