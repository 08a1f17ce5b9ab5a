#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// Line 0 comes last in the first two sums and first in the others. From CCS, line 3 is added before line 2.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_7(const Input& X, Output y) {
    constexpr int a = Input::format == Format::CCS ? 3 : 2, b = 5 - a;
    const T line0 = X.re(0);
    const Pair<T> line1 = X.line(1), line_a = X.line(a), line_b = X.line(b);
    y[0] = line1.first() + line_a.first() + line_b.first() + line0;
    write_outputs<1, 7, T>(y, add_to_first(turned<1, 7>(line1) + turned<a, 7>(line_a) + turned<b, 7>(line_b), line0));
    unroll<2>([&](auto i) {
        constexpr int m = i + 2;
        write_outputs<m, 7, T>(
            y, add_to_first(turned<m, 7>(line1), line0) + turned<m * a, 7>(line_a) + turned<m * b, 7>(line_b));
    });
}

}  // namespace kvtg
