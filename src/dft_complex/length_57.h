#pragma once

#include "dft_complex/length_19.h"
#include "dft_complex/length_39.h"

namespace kvtg {

// 3 x 19 without twiddle factors. In single precision the 19-point transforms of the inverse are forward ones that read
// their inputs the other way round.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_57(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 z[19];
    unroll<19>([&](auto n) {
        constexpr int k = D == Direction::Inverse ? (57 - 3 * n) % 57 : 3 * n;
        z[n] = x.four(k, (k + 19) % 57, (k + 38) % 57, -1);
    });
    join_thirds<D>(y, single_dft19<3>(z));
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_57(Input64<is_aligned> x, Output64<is_aligned> y) {
    Complex64 u[19];
    Complex64x2 v[19];
    unroll<19>([&](auto n) { v[n] = x.two((3 * n + 19) % 57, (3 * n + 38) % 57); });
    const auto V = sums19<3>(v);
    unroll<19>([&](auto n) { u[n] = x[3 * n]; });
    join_thirds<D, 19>(y, sums19<3>(u), V, [](int n) { return -3 * order19[n]; });
}

}  // namespace kvtg
