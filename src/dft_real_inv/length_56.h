#pragma once

#include "dft_real_inv/length_28.h"
#include "dft_real_inv/length_32.h"

namespace kvtg {

// 8 x 7 without twiddle factors: the 8-point transforms first. That of the lines 0, 7, 14, ... is real, and the last
// three are conjugates of others. Then 7-point transforms, four at once.
template <class T, bool line3_first = false, class Input, class Output>
KVTG_INLINE void dft_real_inv_56(const Input& X, Output y) {
    using V = Four<T>;
    const SteppedLines<56, Input> lines{X, 0, 1};
    std::array<V, 8> inputs1_2;
    std::array<Pair<T>, 8> inputs3;
    unroll<8>([&](auto j) {
        inputs1_2[j] = lines.both(7 * j + 8, 7 * j + 16);
        inputs3[j] = lines.line(7 * j + 24);
    });
    const auto line0 = inverse_8<T>(SteppedLines<56, Input>{X, 0, 7});
    const auto lines1_2 = complex_inverse_8(inputs1_2);
    const auto lines3 = complex_inverse_8(inputs3);

    std::array<V, 7> outputs[2];
    unroll<2>([&](auto i) {
        constexpr int n = 4 * i;
        const auto [line1, line2] = parts(lines1_2[n], lines1_2[n + 1], lines1_2[n + 2], lines1_2[n + 3]);
        const auto line3 = parts(lines3[n], lines3[n + 1], lines3[n + 2], lines3[n + 3]);
        outputs[i] = last_inverse_7<line3_first>(V(line0[2 * i], line0[2 * i + 1]), line1, line2, line3);
    });
    write_four_by_four<7, 2>(y, outputs);
}

}  // namespace kvtg
