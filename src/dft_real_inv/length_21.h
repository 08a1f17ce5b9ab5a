#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_03.h"

namespace kvtg {

// 3 x 7 without twiddle factors: the 3-point transforms first.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_21(const Input& X, Output y) {
    T a[3];
    dft_real_inv_3<T>(SteppedLines<21, Input>{X, 0, 7}, a);
    const Pair<T> line10 = X.line(10), line4 = X.line(4), line8 = X.line(8), line1 = X.line(1);
    const Pair<T> line5 = X.line(5), line2 = X.line(2);
    const auto b = complex_inverse_3(X.line(3), line10 + conjugate(line4), line10 - conjugate(line4));
    const auto c = complex_inverse_3(X.line(6), conjugate(line8 + line1), conjugate(line8) - conjugate(line1));
    const auto d = complex_inverse_3(X.line(9), line2 + conjugate(line5), conjugate(line5 - conjugate(line2)));

    unroll<3>([&](auto j) {
        const SteppedOutputs<21, Output> outputs{y, 7 * j, 15};
        outputs[0] = a[j] + b[j].first() + c[j].first() + d[j].first();
        unroll<3>([&](auto i) {
            constexpr int m = 1 << i;
            write_mirrored<m, 7, T>(
                outputs, add_to_first(CS<m, 7>() * b[j], a[j]) + CS<2 * m, 7>() * c[j] + CS<3 * m, 7>() * d[j]);
        });
    });
}

}  // namespace kvtg
