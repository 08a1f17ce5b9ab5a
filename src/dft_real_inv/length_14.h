#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_14(const Input& X, Output y) {
    const Halves<7, T> Z(X);
    std::array<Pair<T>, 7> outputs = {Z.re[0] + Z.re[1] + Z.re[2] + Z.re[3]};
    unroll<3>([&](auto i) {
        constexpr int m = i == 0 ? 1 : i + 3, j = m == 5 ? 3 : 2, k = 5 - j;  // one sine sum takes line 3 before line 2
        const Pair<T> c = Z.re[0] + C<m, 7> * Z.re[1] + C<2 * m, 7> * Z.re[2] + C<3 * m, 7> * Z.re[3];
        const Pair<T> s = S<m, 7> * Z.im[1] + S<j * m, 7> * Z.im[j] + S<k * m, 7> * Z.im[k];
        outputs[m] = c - s;
        outputs[7 - m] = c + s;
    });
    write_halves<7, T>(y, outputs);
}

}  // namespace kvtg
