#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_10(const Input& X, Output y) {
    const Halves<5, T> Z(X);
    std::array<Pair<T>, 5> outputs = {Z.re[0] + Z.re[1] + Z.re[2]};
    unroll<2>([&](auto i) {
        constexpr int m = 2 * i + 1;
        const Pair<T> c = Z.re[0] + C<m, 5> * Z.re[1] + C<2 * m, 5> * Z.re[2];
        const Pair<T> s = S<m, 5> * Z.im[1] + S<2 * m, 5> * Z.im[2];
        outputs[m] = c - s;
        outputs[5 - m] = c + s;
    });
    write_halves<5, T>(y, outputs);
}

}  // namespace kvtg
