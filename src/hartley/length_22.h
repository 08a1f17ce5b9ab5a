#pragma once

#include "common/sums_11.h"
#include "dft_real_inv/kernels.h"
#include "hartley/hartley.h"

namespace kvtg {

// The real forward network, but with the sine sums of all lines in one order: 2 x 11 without twiddle factors. The sums
// of the inputs half a length apart give the even outputs, their differences the odd ones.
template <class T, class Output>
KVTG_INLINE void hartley_22(const T (&x)[22], Output H) {
    Pair<T> z[11];
    unroll<11>([&](auto n) { z[n] = sum_and_difference(x[2 * n], x[(2 * n + 11) % 22]); });
    const MirroredSums11<Pair<T>> mirrored(z);
    const auto &a = mirrored.sum, &b = mirrored.difference;

    const Pair<T> total = z[0] + a[1] + a[5] + a[3] + a[4] + a[2];
    std::array<Pair<T>, 11> outputs = {total};
    unroll<5>([&](auto i) {
        constexpr int k = 2 * i + 1;
        const Pair<T> cosines = cosines_11<k, 1, 5, 3, 4, 2>(z[0], a), sines = sines_11<k, 1, 5, 3, 4, 2>(b);
        outputs[k] = cosines + sines;
        outputs[11 - k] = cosines - sines;
    });
    write_halves<11, T>(H, outputs);
}

}  // namespace kvtg
