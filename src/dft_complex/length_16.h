#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 4 x 4.
template <Direction D>
void dft_complex_16(Input32 x, Output32 y) {
    const auto X = dft16<D>(x.four(0), x.four(4), x.four(8), x.four(12));
    unroll<4>([&](auto k) { y.store(X[k], 4 * k); });
}

// 2 x 8: the sums of the inputs half a length apart give the even outputs, their differences the odd ones.
template <Direction D>
void dft_complex_16(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr double h = C<1, 8>, c = C<1, 16>, s = S<1, 16>;
    constexpr bool inverse = D == Direction::Inverse;
    // The differences in sums that make the odd outputs, cosines beside sines.
    const auto b = [&](int n) { return x.twice(n) - x.twice(n + 8); };
    const V b04 = x.two(0, 4) - x.two(8, 12), t = minus_plus_pairs(h * b(2), h * b(6));
    const V u = times(c, s, b(1)) + times(-s, c, b(5)), v = times(s, c, b(3)) + times(-c, s, b(7));
    V a[4];
    unroll<4>([&](auto i) { a[i] = x.two(2 * i, 2 * i + 1) + x.two(2 * i + 8, 2 * i + 9); });
    store_dft8<D, 16>(y, a);

    // The inverse takes its differences the other way round instead of turning the other way.
    const auto difference = [](V a, V b) { return inverse ? a - b : opposite_differences(a, b); };
    const V plus = b04 + t, sum = u + v;
    const PackedLine minus = difference(b04, t), turned = difference(u, v);
    store_sum_and_difference<D, 16>(y, 1, lows(plus, sum), highs(plus, sum));
    store_mirrored<Direction::Forward, 16>(y, 3, 11, two_lines(plus_i<D>(minus, turned), minus_i<D>(minus, turned)));
}

}  // namespace
