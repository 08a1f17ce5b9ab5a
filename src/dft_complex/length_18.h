#pragma once

#include "dft_complex/length_09.h"

namespace kvtg {

// 6 x 3: the columns x_j, x_(j+3) .. x_(j+15) as 2 x 3, twiddle factors, then the rows, two side by side. The first two
// columns stand side by side; the third has its two halves side by side.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_18(Input32<is_aligned> x, Output32<is_aligned> y) {
    const auto p = dft3<D>(x.two(0, 1), x.two(6, 7), x.two(12, 13));
    const auto q = dft3<D>(x.two(9, 10), x.two(15, 16), x.two(3, 4));
    const auto third = dft3<D>(x.two(2, 11), x.two(8, 17), x.two(14, 5));
    unroll<3>([&](auto row) {
        constexpr int k = 2 * row, a = k % 3, b = (k + 1) % 3;
        const Complex32x2 even = p[a] + q[a], odd = p[b] - q[b];
        const auto X = dft3<D>(firsts(even, odd), twiddled<D, 18, k, k + 1>(seconds(even, odd)),
                               twiddled<D, 18, 2 * k, 2 * k + 2>(butterflies(third[a], third[b])[0]));
        unroll<3>([&](auto n) { y.store(X[n], 6 * n + k, 6 * n + k + 1); });
    });
}

// 2 x 9 without twiddle factors: the 9-point transforms first.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_18(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 u[9], v[9];
    unroll<9>([&](auto j) { u[j] = x[2 * j], v[j] = x[(2 * j + 9) % 18]; });
    join_halves<D, 7>(y, pair_form9<7>(u), pair_form9<7>(v));
}

}  // namespace kvtg
