#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 18 x 3: the columns x_j, x_(j+3), ..., x_(j+51) as 2 x 9 without twiddle factors, side by side, then twiddle factors
// and the rows.
template <Direction D>
void dft_complex_54(Input32 x, Output32 y) {
    Complex32x4 sums[9], differences[9];
    unroll<9>([&](auto j) {
        constexpr int n = 6 * j, m = (n + 27) % 54;
        const Complex32x4 a = x.four(n, n + 1, n + 2, -1), b = x.four(m, m + 1, m + 2, -1);
        sums[j] = a + b, differences[j] = a - b;
    });
    const auto even = dft9<D, 4, 2>(sums), odd = dft9<D, 4, 2>(differences);
    std::array<Complex32x4, 18> Y;
    unroll<9>([&](auto n) {
        constexpr int k = (std::array{0, 4, 2}[n % 3] + n / 3 * 3) % 9;
        Y[split_index<2, 9>(0, k)] = even[n], Y[split_index<2, 9>(1, k)] = odd[n];
    });
    join_rows<D, 3>(y, Y);
}

// 2 x 27 without twiddle factors, the 2-point transforms first. The 27-point ones, 3 x 9, stay in cosine and sine sums.
template <Direction D>
void dft_complex_54(Input64 x, Output64 y) {
    using V = Complex64x2;
    V sum[9], c[9], s[9];
    unroll<9>([&](auto j) {
        const auto z = [&](int n) { return plus_minus_pairs(x.twice(2 * n), x.twice((2 * n + 27) % 54)); };
        const V a = z(j), b = z(j + 9), d = z(j + 18);
        const V rest = a - 0.5 * (b + d), turned = S<1, 3> * (b - d);
        sum[j] = a + (b + d);
        c[j] = j == 0 ? rest : C<2 * j, 27> * rest + S<2 * j, 27> * turned;
        s[j] = j == 0 ? turned : C<2 * j, 27> * turned - S<2 * j, 27> * rest;
    });
    const auto store = [&](int k, V cosine, V sine) {
        store_mirrored<D, 54>(y, split_index<2, 27>(0, k), cosine, sine);
    };
    const auto X = sum_form9<-2>(sum);
    y.store(X.c[0], 0, 27);
    unroll<4>([&](auto i) { store(-6 * (i + 1), X.c[i + 1], X.s[i + 1]); });
    join_row(sum_form9<-2>(c), sum_form9<-2>(s),
             [&](int m, int sign, V cosine, V sine) { store(-6 * m - 2 * sign, cosine, sine); });
}

}  // namespace
