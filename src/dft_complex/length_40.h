#pragma once

#include "dft_complex/length_08.h"
#include "dft_complex/splits.h"

namespace {

// 10 x 4: the columns x_j, x_(j+4), ..., x_(j+36), four side by side, then twiddle factors and the rows.
template <Direction D>
void dft_complex_40(Input32 x, Output32 y) {
    Complex32x4 z[10];
    unroll<10>([&](auto n) { z[n] = x.four(4 * n); });
    join_rows<D, 4>(y, dft10<D>(z));
}

// 8 x 5 without twiddle factors. The 8-point transforms are left in their cosine and sine sums, which go through the
// 5-point stage side by side. Outputs 0 and 4 have no sines and stand together.
template <Direction D>
void dft_complex_40(Input64 x, Output64 y) {
    Complex64x2 line[4][5];
    const auto beside = [](const auto& u, int k) { return k == 0 ? u.c[4] : u.s[k]; };
    unroll<2>([&](auto i) {
        constexpr int q = i + 1, r = 5 - q;
        const auto z = [&](int n) { return x.two((5 * n + 8 * q) % 40, (5 * n + 8 * r) % 40); };
        const auto u = sum_form8({z(0), z(1), z(2), z(3), z(4), z(5), z(6), z(7)});
        unroll<4>([&](auto k) {
            line[k][q] = lows(u.c[k], beside(u, k));
            line[k][r] = highs(u.c[k], beside(u, k));
        });
    });
    const auto u = sum_form8({x[0], x[5], x[10], x[15], x[20], x[25], x[30], x[35]});
    unroll<4>([&](auto k) { line[k][0] = {u.c[k], beside(u, k)}; });

    const auto X = direct_dft<D, Dc::PairsFirst>(line[0]);
    unroll<5>([&](auto m) { y.store(X[m], split_index<8, 5>(0, m), split_index<8, 5>(4, m)); });
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        join_mirrored<D, 40>(y, sum_form<Dc::PairsFirst>(line[k]), [=](int m) { return split_index<8, 5>(k, m); });
    });
}

}  // namespace
