#pragma once

#include "common/mirrored.h"
#include "dft_real_inv/short_transforms.h"
#include "hartley/hartley.h"

namespace {

// The real forward network, but with the sine sums of all lines in one order: 2 x 11 without twiddle factors. The sums
// of the inputs half a length apart give the even outputs, their differences the odd ones.
template <class T>
void hartley_22(const RealInput<T, 22>& x, RealOutput<T> H) {
    Pair<T> z[11];
    unroll<11>([&](auto n) { z[n] = sum_and_difference(x[2 * n], x[(2 * n + 11) % 22]); });
    const Mirrored<11, Pair<T>> mirrored(z);

    std::array<Pair<T>, 11> outputs = {total<0, 1, 5, 3, 4, 2>(mirrored)};
    unroll<5>([&](auto i) {
        constexpr int k = 2 * i + 1;
        const Pair<T> c = cosines<k, 0, 1, 5, 3, 4, 2>(mirrored), s = sines<k, 1, 5, 3, 4, 2>(mirrored);
        outputs[k] = c + s;
        outputs[11 - k] = c - s;
    });
    write_halves<11, T>(H, outputs);
}

}  // namespace
