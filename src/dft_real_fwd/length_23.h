#pragma once

#include "common/real_dft_23.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_23(const T (&x)[23], Output&& X) {
    const RealDft23<1, T> y(x);
    X.re(0) = y.line0;
    unroll<11>([&](auto q) { write_any_line<23>(X, y.number(q), y.lines[q]); });
}

}  // namespace kvtg
