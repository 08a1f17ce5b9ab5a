#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_18(const Input& X, Output y) {
    using V = Pair<T>;
    const auto [re0, re, im] = halves<9, T>(X);

    // 3 x 3: a 3-point transform of every third line, twiddle factors, then 3-point transforms across them.
    const V c = minus_half(re0, re[3]), s = S<1, 3> * im[3];
    const Complex line1(re[1], im[1]), line4(re[4], im[4]), line7(re[2], -im[2]);
    const auto [b0, b1, b2] = dft3<Direction::Inverse>(line1, line4, line7);

    std::array<Pair<T>, 9> outputs;
    const auto set = [&](int m, const std::array<V, 3>& values) __attribute__((always_inline)) {
        for (int i : {0, 1, 2}) outputs[(m + 3 * i) % 9] = values[i];
    };
    set(0, last_inverse_3<9, 0, 0>(re0 + re[3], b0.re, b0.im));
    set(2, last_inverse_3<9, 2, 2>(c + s, b2.re, b2.im));
    set(4, last_inverse_3<9, 4, 4>(c - s, b1.re, b1.im));
    write_halves<9, T>(y, outputs);
}

}  // namespace kvtg
