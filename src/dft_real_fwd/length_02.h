#pragma once

#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_2(const T (&x)[2], Output&& X) {
    X.re(0) = x[0] + x[1];
    X.re(1) = x[0] - x[1];
}

}  // namespace kvtg
