#pragma once

#include "dft_complex/length_34.h"
#include "dft_complex/length_39.h"

namespace kvtg {

// 3 x 17 without twiddle factors.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_51(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 z[17];
    unroll<17>([&](auto n) { z[n] = x.four(3 * n, (3 * n + 17) % 51, (3 * n + 34) % 51, -1); });
    const auto sums = sums17<6>(z);
    std::array<Complex32x4, 17> Z = {sums.dc};
    unroll<8>([&](auto n) {
        constexpr int k = 6 * powers<17, 3>[n] % 17;
        Z[k] = minus_i<D>(sums.c[n], sums.s[n]);
        Z[17 - k] = plus_i<D>(sums.c[n], sums.s[n]);
    });
    join_thirds<D>(y, Z);
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_51(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 u[17];
    Complex64x2 v[17];
    unroll<17>([&](auto n) { v[n] = x.two((3 * n + 17) % 51, (3 * n + 34) % 51); });
    const auto V = sums17<6>(v);
    unroll<17>([&](auto n) { u[n] = x[3 * n]; });
    join_thirds<D, 17>(y, sums17<6>(u), V, [](int n) { return 6 * powers<17, 3>[n]; });
}

}  // namespace kvtg
