#pragma once

#include "dft_complex/length_05.h"
#include "dft_complex/length_09.h"

namespace kvtg {

// 15 x 3: the columns x_j, x_(j+3), ..., x_(j+42) as 5 x 3 without twiddle factors, side by side, then twiddle factors
// and the rows.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_45(Input32<is_aligned> x, Output32<is_aligned> y) {
    std::array<Complex32x4, 5> u[3];
    unroll<3>([&](auto b) {
        const auto z = [&](int a) {
            const int n = (9 * a + 15 * b) % 45;
            return x.four(n, n + 1, n + 2, -1);
        };
        u[b] = dft5<D>({z(0), z(1), z(2), z(3), z(4)});
    });
    std::array<Complex32x4, 15> v;
    unroll<5>([&](auto a) {
        const auto X = dft3<D>(u[0][a], u[1][a], u[2][a]);
        unroll<3>([&](auto b) { v[at<5, 3>(a, b)] = X[b]; });
    });
    join_rows<D, 3>(y, v);
}

// 5 x 9 without twiddle factors: the 5-point transforms first. Their cosine and sine sums go through the 9-point ones,
// which have the root w_9^4, side by side.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_45(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto first = pair_form<Dc::PairsFirst>({x[0], x[9], x[18], x[27], x[36]});
    Complex64 line0[9] = {first.c[0]};
    Complex64x2 line1[9] = {{first.c[1], first.s[1]}}, line2[9] = {{first.c[2], first.s[2]}};
    unroll<4>([&](auto i) {
        constexpr int n = 2 * i + 1, m = n + 1;
        const auto z = [&](int j) { return x.two((9 * j + 5 * n) % 45, (9 * j + 5 * m) % 45); };
        const auto u = pair_form<Dc::PairsFirst>({z(0), z(1), z(2), z(3), z(4)});
        line0[n] = u.c[0].first(), line0[m] = u.c[0].second();
        line1[n] = firsts(u.c[1], u.s[1]), line1[m] = seconds(u.c[1], u.s[1]);
        line2[n] = firsts(u.c[2], u.s[2]), line2[m] = seconds(u.c[2], u.s[2]);
    });
    const auto X = pair_form9<4>(line0);
    y[0] = X.c[0];
    unroll<4>([&](auto i) {
        constexpr int k = i + 1;
        store_mirrored<D, 45>(y, at<5, 9>(0, 4 * k), X.c[k], X.s[k]);
    });
    join_mirrored<D, 45>(y, pair_form9<4>(line1), [](int k) { return at<5, 9>(1, 4 * k); });
    join_mirrored<D, 45>(y, pair_form9<4>(line2), [](int k) { return at<5, 9>(2, 4 * k); });
}

}  // namespace kvtg
