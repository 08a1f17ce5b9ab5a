#pragma once

#include "dft_real_inv/length_32.h"

namespace kvtg {

// The 16-point transform of any lines, given as lines j and j + 4 side by side; so are outputs 2*j and 2*j + 1. The
// sums of the lines half a length apart give the even outputs, their differences, turned by j/16, the odd ones.
template <class T>
KVTG_INLINE std::array<Four<T>, 8> complex_inverse_16(const std::array<Four<T>, 8>& lines) {
    std::array<Four<T>, 8> sums_and_differences;
    unroll<4>([&](auto j) {
        const Four<T> a = lines[j], b = lines[j + 4], sum = a + b, d = a - b;
        const Four<T> difference = negated(false, false, true, false, low_and_high(d, exchanged(d)));  // line j + 4 by i
        const Four<T> u = C<1, 8> * difference;  // rounded on its own
        const Four<T> turned = j == 2 ? plus_i(u, u) : twiddled<j, 16>(difference);
        sums_and_differences[j] = lows(sum, turned);
        sums_and_differences[j + 4] = highs(sum, turned);
    });
    return complex_inverse_8<Four<T>>(sums_and_differences);
}

// 16 x 3 without twiddle factors: the 16-point transforms first. That of the lines 0, 3, 6, ... is real, and that of
// the lines 32, 17, 2, ... is the conjugate of that of the lines 16, 1, 34, ...
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_48(const Input& X, Output y) {
    const SteppedLines<48, Input> lines{X, 16, 33};
    std::array<Four<T>, 8> lines_apart;
    unroll<4>([&](auto j) {
        lines_apart[j] = lines.both(j, j + 4);
        lines_apart[j + 4] = lines.both(j + 8, j + 12);
    });
    const auto b = complex_inverse_16<T>(lines_apart);
    const auto a = inverse_16<T>(SteppedLines<48, Input>{X, 0, 3});

    // 3-point transforms, four at once. Output n belongs to transform n % 16, which takes b's output 11 * n.
    std::array<Four<T>, 3> outputs[4];
    unroll<4>([&](auto i) {
        constexpr auto pair = [](int n) { return 11 * n % 16 / 2; };
        constexpr int n = 4 * i;
        const Four<T> even = lows(b[pair(n)], b[pair(n + 2)]), odd = highs(b[pair(n + 1)], b[pair(n + 3)]);
        const Four<T> line0(a[2 * i], a[2 * i + 1]);
        outputs[i] = last_inverse_3<48, 0>(line0, firsts(even, odd), seconds(even, odd));
    });
    write_four_by_four<3, 4>(y, outputs);
}

}  // namespace kvtg
