#pragma once

#include "dft_real_inv/length_05.h"
#include "dft_real_inv/length_09.h"

namespace kvtg {

// 5 x 9 without twiddle factors: the 5-point transforms first, two of them at once. Of the 9-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_45(const Input& X, Output y) {
    using V = Four<T>;
    T line0[5];
    inverse_5(X.re(0), X.line(9), X.line(18), line0);
    const auto line1_4 = complex_inverse_5(every<9, 5>(X, 5, 20)), line7_3 = complex_inverse_5(every<9, 5>(X, 35, 15));

    std::array<T, 9> multiples;
    {
        const Pair<T> line1 = line1_4[0].low(), line4 = line1_4[0].high(), line7 = line7_3[0].low();
        const Pair<T> line3 = line7_3[0].high();
        const auto first = real_outputs_3(line0[0], line3.first(), T(S<1, 3> * line3.second()));
        const auto [y0, y36, others] = join_thirds_9<1, 5>(first, dft3<Direction::Inverse>(line1, line4, line7));
        const auto set = [&](int n, int m, Pair<T> outputs) {
            multiples[n] = outputs.first(), multiples[m] = outputs.second();
        };
        multiples[0] = y0;
        set(3, 6, y36), set(1, 5, others[0]), set(4, 8, others[1]), set(7, 2, others[2]);
    }

    const auto [line1, line4] = parts(line1_4, 1);
    const auto [line7, line3] = parts(line7_3, 1);
    const V sine3 = S<1, 3> * line3.im;
    write_fifths<9>(
        y, multiples,
        last_inverse_9<V, 1, 5>(V(line0[1], line0[2], line0[3], line0[4]), line3.re, sine3, line1, line4, line7));
}

}  // namespace kvtg
