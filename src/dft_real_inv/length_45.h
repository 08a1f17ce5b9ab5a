#pragma once

#include "dft_real_inv/length_05.h"
#include "dft_real_inv/length_09.h"
#include "dft_real_inv/length_36.h"

namespace kvtg {

// 5 x 9 without twiddle factors: the 5-point transforms first, two of them at once. Of the 9-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_45(const Input& X, Output y) {
    using V = Four<T>;
    T line0[5];
    inverse_5(X.re(0), X.line(9), X.line(18), line0);
    const SteppedLines<45, Input> lines{X, 0, 1};
    const auto transforms = [&](int j, int k) __attribute__((always_inline)) {
        return inverse_5(lines.both(j, k), lines.both(j + 9, k + 9), lines.both(j + 18, k + 18),
                         lines.both(j + 27, k + 27), lines.both(j + 36, k + 36));
    };
    const auto line1_4 = transforms(5, 20), line7_3 = transforms(35, 15);

    std::array<T, 9> multiples;
    {
        const Pair<T> line1 = line1_4[0].low(), line4 = line1_4[0].high(), line7 = line7_3[0].low();
        const Pair<T> line3 = line7_3[0].high();
        const T c = line0[0] - 0.5 * line3.first(), s = S<1, 3> * line3.second();
        const auto [y0, y36, others] = last_inverse_9<1, 5>({line0[0] + line3.first(), c - s, c + s},
                                                            dft3<Direction::Inverse>(line1, line4, line7));
        const auto set = [&](int n, int m, Pair<T> outputs) {
            multiples[n] = outputs.first(), multiples[m] = outputs.second();
        };
        multiples[0] = y0;
        set(3, 6, y36), set(1, 5, others[0]), set(4, 8, others[1]), set(7, 2, others[2]);
    }

    const auto [line1, line4] = parts(line1_4[1], line1_4[2], line1_4[3], line1_4[4]);
    const auto [line7, line3] = parts(line7_3[1], line7_3[2], line7_3[3], line7_3[4]);
    const V sine3 = S<1, 3> * line3.im;
    write_fifths<9>(
        y, multiples,
        last_inverse_9<V, 1, 5>(V(line0[1], line0[2], line0[3], line0[4]), line3.re, sine3, line1, line4, line7));
}

}  // namespace kvtg
