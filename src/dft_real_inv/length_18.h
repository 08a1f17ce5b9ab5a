#pragma once

#include "dft_real_inv/length_09.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_18(const Input& X, Output y) {
    const Halves<9, T> Z(X);
    const auto outputs = [&](T line0, const Pair<T> (&lines)[5], int first) __attribute__((always_inline)) {
        T a[3];
        inverse_3(line0, lines[3], a);
        inverse_9<4>(a, lines[1], lines[2], lines[4], SteppedOutputs<18, Output>{y, first, 10});
    };
    outputs(Z.even0, Z.even, 0);
    outputs(Z.odd0, Z.odd, 9);
}

}  // namespace kvtg
