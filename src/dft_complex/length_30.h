#pragma once

#include "dft_complex/kernels.h"
#include "dft_complex/length_05.h"

namespace kvtg {

// The index that leaves a modulo 5, b modulo 2 and c modulo 3.
inline constexpr auto at30 = [](int a, int b, int c) { return (6 * a + 15 * b + 10 * c) % 30; };

// The lines at30(k, m, n) for n = 0 .. 2: of k = 0 in `first`, of k = 1 and 2 and of k = 3 and 4 in `others`. Those of
// m = 0 and of m = 1 stand side by side.
struct Lines30 {
    std::array<Complex32x2, 3> first;
    std::array<Complex32x4, 3> others[2];
};

// 5 x 2 x 3 without twiddle factors, on the inputs place(k, m, n).
template <Direction D, bool is_aligned, class Place>
KVTG_INLINE Lines30 dft30(Input32<is_aligned> x, Place place) {
    Complex32x4 u[5];
    Complex32x2 v[5];
    unroll<5>([&](auto k) {
        u[k] = x.four(place(k, 0, 0), place(k, 1, 0), place(k, 0, 1), place(k, 1, 1));
        v[k] = x.two(place(k, 0, 2), place(k, 1, 2));
    });
    const auto U = dft5<D>(u);
    const auto V = dft5<D>(v);
    const auto rows = [](auto a, auto b, auto c) __attribute__((always_inline)) {
        return dft3<D>(sum_and_difference(a), sum_and_difference(b), sum_and_difference(c));
    };
    return {rows(U[0].low(), U[0].high(), V[0]),
            {rows(lower(U[1], U[2]), upper(U[1], U[2]), Complex32x4(V[1], V[2])),
             rows(lower(U[3], U[4]), upper(U[3], U[4]), Complex32x4(V[3], V[4]))}};
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_30(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto X = dft30<D>(x, at30);
    unroll<3>([&](auto n) {
        y.store(X.first[n], at30(0, 0, n), at30(0, 1, n));
        y.store(X.others[0][n], at30(1, 0, n), at30(1, 1, n), at30(2, 0, n), at30(2, 1, n));
        y.store(X.others[1][n], at30(3, 0, n), at30(3, 1, n), at30(4, 0, n), at30(4, 1, n));
    });
}

// The 2-point transforms first. The cosine and the sine sums of the 5-point transforms go through the 3-point stage on
// their own.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_30(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64x2 c[3][3], s[3][3];
    unroll<3>([&](auto n) {
        const auto z = [&](int m) { return sum_and_difference(x.twice(at30(m, 0, n)), x.twice(at30(m, 1, n))); };
        const auto u = pair_form<Dc::PairsFirst>({z(0), z(1), z(2), z(3), z(4)});
        unroll<3>([&](auto k) { c[k][n] = u.c[k], s[k][n] = u.s[k]; });
    });
    const auto X = dft3<D>(c[0][0], c[0][1], c[0][2]);
    unroll<3>([&](auto m) { y.store(X[m], at30(0, 0, m), at30(0, 1, m)); });
    unroll<2>([&](auto i) { join_thirds<D, 30, 10>(y, 6 * (i + 1), c[i + 1], s[i + 1]); });
}

}  // namespace kvtg
