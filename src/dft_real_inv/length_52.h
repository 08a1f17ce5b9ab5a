#pragma once

#include "dft_real_inv/length_39.h"

namespace kvtg {

// 4 x 13 without twiddle factors: the 13-point transforms first. Those of the lines 0, 4, ... and 26, 30, ... have real
// outputs and are done side by side; that of the lines 13, 17, ... gives the fourth, its conjugate, too.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_52(const Input& X, Output y) {
    using W = Four<T>;
    const SteppedLines<52, Input> lines{X, 0, 1};
    Pairs13<W> re, im;
    unroll<3>([&](auto i) {
        constexpr int j = pairs_13[i][0], k = pairs_13[i][1];
        const auto z = parts(lines.both(4 * j, 4 * j + 26), lines.both(4 * k, 4 * k + 26));
        re[i] = z.re, im[i] = z.im;
    });
    const auto Zb = complex_spectrum<T>(SteppedLines<52, Input>{X, 13, 4});
    const auto Za = spectrum_3_4(re, im);
    const auto b = outputs_13<2>(W(X.re(13), -0.0, X.im(13), -0.0), Zb);
    const auto a = outputs_13<2>(W(X.re(0), -0.0, X.re(26), -0.0), Za);

    // Output n of them gives the outputs that leave n modulo 13.
    std::array<W, 13> outputs;
    const W line0_2 = a.output0, line1 = b.output0;
    outputs[0] = real_inverse_4(line0_2.low().first(), line1.first(), line0_2.high().first());
    unroll<3>([&](auto i) {
        const W a_minus = a.common[i] - a.difference[i], a_plus = a.common[i] + a.difference[i];
        const W b_minus = b.common[i] - b.difference[i], b_plus = b.common[i] + b.difference[i];
        const W line0 = lows(a_minus, a_plus), line2 = highs(a_minus, a_plus);
        const W re1 = lows(b_minus, b_plus), im1 = highs(b_plus, b_minus);
        const W sum = line0 + line2, difference = line0 - line2;
        constexpr int n = 2 * pairs_13[i][0] % 13, m = 2 * pairs_13[i][1] % 13;
        const auto four = transposed(W(sum + re1), W(difference - im1), W(sum - re1), W(difference + im1));
        outputs[n] = four[0], outputs[m] = four[1], outputs[13 - n] = four[2], outputs[13 - m] = four[3];
    });
    write_quarters<13, T>(y, outputs);
}

}  // namespace kvtg
