#pragma once

#include "dft_real_inv/length_05.h"
#include "dft_real_inv/length_11.h"

namespace kvtg {

// 5 x 11 without twiddle factors: the 5-point transforms first, two of them at once. Of the 11-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_55(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    T line0[5];
    inverse_5(X.re(0), X.line(11), X.line(22), line0);
    const SteppedLines<55, Input> lines{X, 0, 1};
    const auto transforms = [&](int j, int k) __attribute__((always_inline)) {
        return inverse_5(lines.both(j, k), lines.both(j + 11, k + 11), lines.both(j + 22, k + 22),
                         lines.both(j + 33, k + 33), lines.both(j + 44, k + 44));
    };
    const auto lines1_2 = transforms(5, 10), lines3_4 = transforms(15, 20);
    const auto lines5 = inverse_5(lines.line(25), lines.line(36), lines.line(47), lines.line(3), lines.line(14));

    const auto [line1, line2] = parts(lines1_2[1], lines1_2[2], lines1_2[3], lines1_2[4]);
    const auto [line3, line4] = parts(lines3_4[1], lines3_4[2], lines3_4[3], lines3_4[4]);
    const auto line5 = parts(lines5[1], lines5[2], lines5[3], lines5[4]);
    const std::array<P, 5> first = {lines1_2[0].low(), lines1_2[0].high(), lines3_4[0].low(), lines3_4[0].high(),
                                    lines5[0]};
    const auto outputs0 = outputs_11(convolution_11<5>(line0[0], first));
    const auto outputs = outputs_11(
        convolution_11<5>(V(line0[1], line0[2], line0[3], line0[4]), std::array{line1, line2, line3, line4, line5}));

    std::array<T, 11> multiples = {outputs0.output0};
    std::array<V, 11> others = {outputs.output0};
    for (int place : places_11) {
        const int n = 5 * place % 11;
        multiples[n] = outputs0.pair[place].first(), multiples[11 - n] = outputs0.pair[place].second();
        others[n] = outputs.pair[place].re, others[11 - n] = outputs.pair[place].im;
    }
    write_fifths<11>(y, multiples, others);
}

}  // namespace kvtg
