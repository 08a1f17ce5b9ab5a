#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_6(const Input& X, Output y) {
    const auto Z = halves<3, T>(X);
    const Pair<T> c = cosines<1, 0, 1>(Z), s = sines<1, 1>(Z);
    write_halves<3, T>(y, {total<0, 1>(Z), c - s, c + s});
}

}  // namespace kvtg
