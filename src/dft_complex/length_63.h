#pragma once

#include "dft_complex/length_45.h"

namespace kvtg {

// 9 x 7 without twiddle factors: the 9-point transforms, which have the root w_9^7, first. Four of them go side by side
// and then three; of the 7-point ones twice four and then one.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_63(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[3][8];
    unroll<2>([&](auto i) __attribute__((always_inline)) {
        constexpr int g = 4 * i;
        const auto z = [&](int p) {
            const int n = 7 * p + 9 * g;
            return x.four(n % 63, (n + 9) % 63, (n + 18) % 63, g == 0 ? (n + 27) % 63 : -1);
        };
        const auto Z = dft9<D, 7>({z(0), z(1), z(2), z(3), z(4), z(5), z(6), z(7), z(8)});
        unroll<3>([&](auto m) {
            constexpr int q = 4 * m;  // line 8 stands alone
            const auto lines = transposed(Z[q], Z[(q + 1) % 9], Z[(q + 2) % 9], Z[(q + 3) % 9]);
            unroll<4>([&](auto n) { u[m][g + n] = lines[n]; });
        });
    });
    unroll<3>([&](auto m) __attribute__((always_inline)) {
        const auto& z = u[m];
        const auto X = dft7<D>({z[0], z[1], z[2], z[3], z[4], z[5], z[6]});
        unroll<7>([&](auto h) {
            const auto line = [=](int q) { return at<7, 9>(h, 7 * q); };
            constexpr int q = 4 * m;
            if constexpr (q == 8) y.store(X[h].low(), line(q));
            else y.store(X[h], line(q), line(q + 1), line(q + 2), line(q + 3));
        });
    });
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_63(Input64<is_aligned> x, Output64<is_aligned> y) {
    split9<D, 7, 7>(x, y);
}

}  // namespace kvtg
