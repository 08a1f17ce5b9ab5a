#pragma once

#include "dft_real_inv/length_11.h"

namespace kvtg {

// 4 x 11 without twiddle factors: the 4-point transforms first, two at once, then four 11-point ones side by side.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_44(const Input& X, Output y) {
    using V = Four<T>;
    const SteppedLines<44, Input> lines{X, 0, 1};
    const auto transforms = [&](int j, int k) __attribute__((always_inline)) {
        return inverse_4(lines.both(j, k), lines.both(j + 11, k + 11), lines.both(j + 22, k + 22),
                         lines.both(j + 33, k + 33));
    };
    // Line 1 comes last: the sums need it last.
    const auto [line2, line5] = transforms(8, 20);
    const auto [line3, line4] = transforms(12, 16);
    const auto line1 = inverse_4(lines.line(4), lines.line(15), lines.line(26), lines.line(37));
    const V line0 = real_inverse_4(X.re(0), X.line(11), X.re(22));
    const auto outputs = outputs_11(convolution_11<4>(line0, std::array{line1, line2, line3, line4, line5}));

    std::array<V, 11> all = {outputs.output0};
    for (int place : places_11) {
        const int n = 4 * place % 11;
        all[n] = outputs.pair[place].re, all[11 - n] = outputs.pair[place].im;
    }
    write_quarters<11, T>(y, all);
}

}  // namespace kvtg
