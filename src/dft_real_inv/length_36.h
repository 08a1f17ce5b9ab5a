#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// The real outputs of a 9-point transform, 3 x 3, of line 0, line 3 and the lines 1, 4 and 7; the others are
// conjugates. Line 3 is given by its real part and the sine of its imaginary one. Sum is the type in which the
// imaginary parts of the last three lines add up. The last 3-point transforms begin with the outputs 0, m and n, which
// decide their twiddle factors.
template <class Sum, int m = 4, int n = 8, class V>
KVTG_INLINE std::array<V, 9> last_inverse_9(V line0, V re3, V sine3, Complex<V> line1, Complex<V> line4,
                                            Complex<V> line7) {
    const V c = minus_half(line0, re3);
    const auto [b0, b1, b2] = dft3<Direction::Inverse>(line1, line4, line7);
    std::array<V, 9> outputs;
    const auto set = [&](int first, const std::array<V, 3>& values) __attribute__((always_inline)) {
        for (int i : {0, 1, 2}) outputs[(first + 3 * i) % 9] = values[i];
    };
    set(0, last_inverse_3<9, 0>(line0 + re3, b0.re, Sum(line1.im) + (line4.im + line7.im)));
    set(m, last_inverse_3<9, m>(c - sine3, b1.re, b1.im));
    set(n, last_inverse_3<9, n>(c + sine3, b2.re, b2.im));
    return outputs;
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
    const auto [line3, line1] = transforms(12, 4);
    const auto [line4, line7] = transforms(16, 28);
    const V sine3 = S<1, 3> * line3.im;
    write_quarters<9, T>(y, last_inverse_9<V>(line0, line3.re, sine3, line1, line4, line7));
}

}  // namespace kvtg
