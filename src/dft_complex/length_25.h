#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// A 5-point transform of values that stand in both places: y_0, y_1 with y_2, y_3 with y_4.
template <Direction D>
std::array<Complex32x2, 3> dft5_of_copies(const Complex32x2 (&x)[5]) {
    const Complex32x2 a1 = x[1] + x[4], a2 = x[2] + x[3], b1 = x[1] - x[4], b2 = x[2] - x[3];
    const Complex32x2 c = x[0] + times(C<1, 5>, C<2, 5>, a1) + times(C<2, 5>, C<1, 5>, a2);
    const Complex32x2 s = times(S<1, 5>, S<2, 5>, b1) + times(S<2, 5>, -S<1, 5>, b2);
    return {x[0] + (a1 + a2), minus_i<D>(c, s), pairs_exchanged(plus_i<D>(c, s))};
}

// 5 x 5: the columns x_j, x_(j+5), ..., then twiddle factors and rows: the first alone, the others side by side.
template <Direction D>
void dft_complex_25(Input32 x, Output32 y) {
    const auto u = dft5_of_copies<D>({x.twice(0), x.twice(5), x.twice(10), x.twice(15), x.twice(20)});
    const auto v = direct_dft<D, Line0::PairsFirst>({x.four(1), x.four(6), x.four(11), x.four(16), x.four(21)});

    const Complex32x2 v12 = v[0].front(), v34 = v[0].back();
    const auto X = dft5_of_copies<D>({u[0], lows(v12, v12), highs(v12, v12), lows(v34, v34), highs(v34, v34)});
    y.store(X[0], 0);
    y.store(X[1], 5, 10);
    y.store(X[2], 15, 20);

    const auto columns = transposed(v[1], v[2], v[3], v[4]);
    const auto Y = direct_dft<D, Line0::PairsFirst>(
        {Complex32x4(u[1], u[2]), twiddled<D, 1, 1, 25>(columns[0]), twiddled<D, 2, 1, 25>(columns[1]),
         twiddled<D, 3, 1, 25>(columns[2]), twiddled<D, 4, 1, 25>(columns[3])});
    unroll<5>([&](auto k) { y.store(Y[k], 5 * k + 1); });
}

// The same split on cosine and sine sums: the outputs of the first stage are never formed.
template <Direction D>
void dft_complex_25(Input64 x, Output64 y) {
    const auto transform = [](const auto& z) { return sum_form<Line0::PairsFirst>(z); };
    const auto columns = turned_columns<5, 5>(x, transform);
    const auto X = direct_dft<D, Line0::PairsFirst>(columns.line0);
    unroll<5>([&](auto k) { y[5 * k] = X[k]; });

    auto sines = transform(columns.s12);
    // The forward transform adds up two sums of the second line in another order.
    if (D == Direction::Forward) {
        const Mirrored z(columns.s12);
        sines.c[0] = low_and_high(sines.c[0], total<0, 1, 2>(z));
        sines.c[2] = low_and_high(sines.c[2], z.z0 + cosines<2, 2, 1>(z));
    }
    join_row(transform(columns.c12), sines, [&](int m, int sign, Complex64x2 cosine, Complex64x2 sine) {
        store_mirrored<D, 25>(y, 5 * m + sign, 5 * m + 2 * sign, cosine, sine);
    });
}

}  // namespace
