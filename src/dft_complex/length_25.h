#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// A 5-point transform of values that stand in both places: y_0, y_1 with y_2, y_4 with y_3.
template <Direction D>
KVTG_INLINE std::array<Complex32x2, 3> wide_dft5(const Complex32x2 (&x)[5]) {
    const Complex32x2 a1 = x[1] + x[4], a2 = x[2] + x[3], b1 = x[1] - x[4], b2 = x[2] - x[3];
    const Complex32x2 c = x[0] + times(C<1, 5>, C<2, 5>, a1) + times(C<2, 5>, C<1, 5>, a2);
    const Complex32x2 s = times(S<1, 5>, S<2, 5>, b1) + times(S<2, 5>, -S<1, 5>, b2);
    return {x[0] + (a1 + a2), minus_i<D>(c, s), plus_i<D>(c, s)};
}

// 5 x 5: the columns x_j, x_(j+5), ..., then twiddle factors and rows. Two columns or rows go side by side, the first
// alone.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_25(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto first = wide_dft5<D>({x.twice(0), x.twice(5), x.twice(10), x.twice(15), x.twice(20)});
    Complex32x2 u[5] = {first[0]}, v[5] = {first[1]}, w[5] = {first[2]};  // lines 0, 1 with 2, 4 with 3 of each column
    unroll<2>([&](auto i) {
        constexpr int j = 2 * i + 1, k = j + 1;
        const auto X = direct_dft<D, Dc::PairsFirst>(
            {x.two(j, k), x.two(j + 5, k + 5), x.two(j + 10, k + 10), x.two(j + 15, k + 15), x.two(j + 20, k + 20)});
        u[j] = firsts(X[0], X[0]);
        u[k] = seconds(X[0], X[0]);
        v[j] = twiddled<D, 25, j, 2 * j>(firsts(X[1], X[2]));
        v[k] = twiddled<D, 25, k, 2 * k>(seconds(X[1], X[2]));
        w[j] = twiddled<D, 25, 4 * j, 3 * j>(firsts(X[4], X[3]));
        w[k] = twiddled<D, 25, 4 * k, 3 * k>(seconds(X[4], X[3]));
    });

    const auto U = wide_dft5<D>(u);
    y.store(U[0], 0);
    y.store(U[1], 5, 10);
    y.store(U[2], 20, 15);
    const auto V = direct_dft<D, Dc::PairsFirst>(v), W = direct_dft<D, Dc::PairsFirst>(w);
    unroll<5>([&](auto k) {
        y.store(V[k], 5 * k + 1, 5 * k + 2);
        y.store(W[k], 5 * k + 4, 5 * k + 3);
    });
}

// Line k of the columns u in their cosine and sine sums, turned by the twiddle factors of j*k/25.
template <int k, class V>
struct Row25 {
    V c[5], s[5];

    KVTG_INLINE explicit Row25(const PairForm<5, V> (&u)[5]) {
        constexpr int line = (k + 5) % 5;
        c[0] = u[0].c[line], s[0] = u[0].s[line];
        unroll<4>([&](auto n) {
            constexpr int j = n + 1;
            c[j] = C<j * k, 25> * u[j].c[line] - S<j * k, 25> * u[j].s[line];
            s[j] = S<j * k, 25> * u[j].c[line] + C<j * k, 25> * u[j].s[line];
        });
    }
};

// The same split on cosine and sine sums: the outputs of the first stage are never formed.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_25(Input64<is_aligned> x, Output64<is_aligned> y) {
    PairForm<5, Complex64> u[5];
    unroll<5>([&](auto j) { u[j] = pair_form<Dc::PairsFirst>({x[j], x[j + 5], x[j + 10], x[j + 15], x[j + 20]}); });
    const auto X = direct_dft<D, Dc::PairsFirst>({u[0].c[0], u[1].c[0], u[2].c[0], u[3].c[0], u[4].c[0]});
    unroll<5>([&](auto k) { y[5 * k] = X[k]; });

    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Row25<k, Complex64> row(u);
        // The forward transform adds up two sums of the second line in another order.
        constexpr bool reordered = D == Direction::Forward && k == 2;
        constexpr Dc dc = reordered ? Dc::FromX0 : Dc::PairsFirst;
        auto Q = pair_form<dc>(row.s);
        if (reordered) Q.c[2] = row.s[0] + (C<1, 5> * (row.s[2] + row.s[3]) + C<2, 5> * (row.s[1] + row.s[4]));
        join_row(pair_form<Dc::PairsFirst>(row.c), Q, [=](int m, int sign, Complex64 cosine, Complex64 sine) {
            store_mirrored<D, 25>(y, 5 * m + sign * k, cosine, sine);
        });
    });
}

}  // namespace kvtg
