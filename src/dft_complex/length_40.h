#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 10 x 4: the columns x_j, x_(j+4), ..., x_(j+36), four side by side, then twiddle factors and the rows.
template <Direction D>
void dft_complex_40(Input32 x, Output32 y) {
    Complex32x4 z[10];
    unroll<10>([&](auto n) { z[n] = x.four(4 * n); });
    join_rows<D, 4>(y, dft10<D>(z));
}

// 8 x 5 without twiddle factors. The 8-point transforms are left in their cosine and sine sums, which go through the
// 5-point stage: those of the lines 1 and 3 side by side, and the cosines of line 2 beside its sines. Outputs 0 and 4
// have no sines and stand together.
template <Direction D>
void dft_complex_40(Input64 x, Output64 y) {
    using V = Complex64x2;
    V outputs04[5], c13[5], s13[5], line2[5];
    unroll<2>([&](auto i) {
        constexpr int q = i + 1, r = 5 - q;
        const auto z = [&](int n) { return x.two((5 * n + 8 * q) % 40, (5 * n + 8 * r) % 40); };
        const auto u = sum_form8({z(0), z(1), z(2), z(3), z(4), z(5), z(6), z(7)});
        outputs04[q] = lows(u.c[0], u.c[4]), outputs04[r] = highs(u.c[0], u.c[4]);
        c13[q] = lows(u.c[1], u.c[3]), c13[r] = highs(u.c[1], u.c[3]);
        s13[q] = lows(u.s[1], u.s[3]), s13[r] = highs(u.s[1], u.s[3]);
        line2[q] = lows(u.c[2], u.s[2]), line2[r] = highs(u.c[2], u.s[2]);
    });
    const auto u = sum_form8({x[0], x[5], x[10], x[15], x[20], x[25], x[30], x[35]});
    outputs04[0] = {u.c[0], u.c[4]};
    c13[0] = {u.c[1], u.c[3]}, s13[0] = {u.s[1], u.s[3]};
    line2[0] = {u.c[2], u.s[2]};

    const auto X = direct_dft<D, Line0::PairsFirst>(outputs04);
    unroll<5>([&](auto m) { y.store(X[m], split_index<8, 5>(0, m), split_index<8, 5>(4, m)); });
    join_full_row(sum_form<Line0::PairsFirst>(c13), sum_form<Line0::PairsFirst>(s13), [&](int m, Line<V> lines) {
        store_mirrored<D, 40>(y, split_index<8, 5>(1, m), split_index<8, 5>(3, m), lines);
    });
    join_mirrored<D, 40>(y, sum_form<Line0::PairsFirst>(line2), [](int m) { return split_index<8, 5>(2, m); });
}

}  // namespace
