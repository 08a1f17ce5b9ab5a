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

// 2 x 9 without twiddle factors. The two halves meet in their cosine and sine sums.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_18(const Complex64 (&x)[18], Output64<is_aligned> y) {
    Complex64 z[2][9];
    unroll<9>([&](auto j) { z[0][j] = x[2 * j], z[1][j] = x[(2 * j + 9) % 18]; });
    const Parts9 p = dft9_parts<7>(z[0]), q = dft9_parts<7>(z[1]);
    y[0] = p.A[0] + q.A[0];
    y[9] = p.A[0] - q.A[0];
    unroll<4>([&](auto i) {
        constexpr int j = i + 1;
        store_mirrored<D, 18>(y, 18 - 2 * j, p.A[j] + q.A[j], p.B[j] + q.B[j]);
        store_mirrored<D, 18>(y, 9 - 2 * j, p.A[j] - q.A[j], p.B[j] - q.B[j]);
    });
}

}  // namespace kvtg
