#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// The real outputs of a 9-point transform, 3 x 3, of line 0, line 3 and the lines 4, 7 and 1; the others are
// conjugates. Line 3 is given by its real part and the sine of its imaginary one. Sum is the type in which the
// imaginary parts of the last three lines add up.
template <class Sum, class V>
KVTG_INLINE std::array<V, 9> last_inverse_9(V line0, V re3, V sine3, Complex<V> line4, Complex<V> line7,
                                            Complex<V> line1) {
    const V c = minus_half(line0, re3);
    const auto [b0, b1, b2] = dft3<Direction::Inverse>(line4, line7, line1);
    const auto [y0, y3, y6] = last_inverse_3<9, 0>(line0 + re3, b0.re, Sum(line4.im) + (line7.im + line1.im));
    const auto [y4, y7, y1] = last_inverse_3<9, 4>(c - sine3, b1.re, b1.im);
    const auto [y8, y2, y5] = last_inverse_3<9, 8>(c + sine3, b2.re, b2.im);
    return {y0, y1, y2, y3, y4, y5, y6, y7, y8};
}

// 4 x 9 without twiddle factors: the 4-point transforms first, two at once, then four 9-point ones side by side.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_36(const Input& X, Output y) {
    using V = Four<T>;
    const SteppedLines<36, Input> lines{X, 0, 1};
    const auto transforms = [&](int j, int k) __attribute__((always_inline)) {
        return inverse_4(lines.both(j, k), lines.both(j + 9, k + 9), lines.both(j + 18, k + 18),
                         lines.both(j + 27, k + 27));
    };
    const V line0 = real_inverse_4(X.re(0), X.line(9), X.re(18));
    const auto [line3, line4] = transforms(12, 4);
    const auto [line7, line1] = transforms(16, 28);
    const V sine3 = S<1, 3> * line3.im;
    write_quarters<9, T>(y, last_inverse_9<V>(line0, line3.re, sine3, line4, line7, line1));
}

}  // namespace kvtg
