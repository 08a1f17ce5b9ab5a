#pragma once

#include "dft_complex/splits.h"

namespace {

// 10 x 5: the columns x_j, x_(j+5), ..., x_(j+45), four side by side and the last one alone, then twiddle factors and
// the rows.
template <Direction D>
void dft_complex_50(Input32 x, Output32 y) {
    Complex32x4 z[10];
    Complex32x2 w[5];
    unroll<10>([&](auto n) { z[n] = x.four(5 * n); });
    unroll<5>([&](auto n) { w[n] = x.two(10 * n + 4, (10 * n + 29) % 50); });
    const auto Z = dft10<D>(z);
    const auto W = direct_dft<D, Line0::PairsFirst>(w);
    // The lines k and k + 1 of the last column, for an even k.
    const auto last = [&](int k) { return butterflies(W[k % 5], W[(k + 1) % 5])[0]; };
    unroll<3>([&](auto i) {
        constexpr int k = 4 * i;  // 8 and 9 have idle lines beside them
        const auto rows = transposed(Z[k], Z[k + 1], Z[(k + 2) % 10], Z[(k + 3) % 10]);
        const auto [a, b, c, d] = twiddled_rows<D, k, 50>(rows);
        const Complex32x4 e = twiddled<D, 4, k, 50>(Complex32x4(last(k), last((k + 2) % 10)));
        const auto X = direct_dft<D, Line0::PairsFirst>({a, b, c, d, e});
        unroll<5>([&](auto n) {
            constexpr int first = 10 * n + k;
            k == 8 ? y.store(X[n].front(), first, first + 1) : y.store(X[n], first);
        });
    });
}

// Line k of the columns u in their cosine and sine sums, turned by the twiddle factors of j*k/25.
template <int k>
struct Row25 {
    using V = Complex64x2;
    V c[5], s[5];

    explicit Row25(const SumForm<5, V> (&u)[5]) {
        constexpr int line = (k + 5) % 5;
        static_assert(line <= 2);  // the others are mirror images
        c[0] = u[0].c[line], s[0] = u[0].s[line];
        unroll<4>([&](auto n) {
            constexpr int j = n + 1;
            c[j] = C<j * k, 25> * u[j].c[line] - S<j * k, 25> * u[j].s[line];
            s[j] = S<j * k, 25> * u[j].c[line] + C<j * k, 25> * u[j].s[line];
        });
    }
};

// 2 x 25 without twiddle factors: the 25-point transforms, 5 x 5, go first and side by side.
template <Direction D>
void dft_complex_50(Input64 x, Output64 y) {
    using V = Complex64x2;
    SumForm<5, V> u[5];
    unroll<5>([&](auto j) {
        const auto z = [&](int n) { return x.two((2 * j + 10 * n) % 50, (2 * j + 10 * n + 25) % 50); };
        u[j] = sum_form_sqrt5({z(0), z(1), z(2), z(3), z(4)});
    });
    const auto store = [&](int k, V cosine, V sine) {
        store_mirrored<D, 50>(y, split_index<2, 25>(0, k), sum_and_difference_of_pairs(cosine),
                              sum_and_difference_of_pairs(sine));
    };
    const auto X = sum_form_sqrt5({u[0].c[0], u[1].c[0], u[2].c[0], u[3].c[0], u[4].c[0]});
    y.store(sum_and_difference_of_pairs(X.c[0]), 0, 25);
    store(5, X.c[1], X.s[1]);
    store(10, X.c[2], X.s[2]);
    const auto join = [&](auto k) {
        const Row25<k> row(u);
        join_row(sum_form<Line0::PairsFirst>(row.c), sum_form<Line0::PairsFirst>(row.s),
                 [&](int m, int sign, V cosine, V sine) { store(5 * m + sign * k, cosine, sine); });
    };
    join(std::integral_constant<int, -4>());  // line 1, which with these twiddle factors has its outputs a row later
    join(std::integral_constant<int, 2>());
}

}  // namespace
