#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_03.h"

namespace kvtg {

// 3 x 3: a 3-point transform of every third line (a), twiddle factors, then 3-point transforms across them. The second
// group of outputs is turned for output m: 1, or 4 where its cosine is negative.
template <int m, class T, class Output>
KVTG_INLINE void inverse_9(const T (&a)[3], Pair<T> line1, Pair<T> line2, Pair<T> line4, Output y) {
    const Pair<T> line7 = conjugate(line2);
    const auto b = complex_inverse_3(line1, line4 + line7, line4 - line7);
    inverse_3(a[0], b[0], SteppedOutputs<9, Output>{y, 0, 3});

    // The other two groups side by side, with the last stage's sine h folded into the twiddle factors. Where its cosine
    // is negative, the cosine sum is formed negated: that decides the sign of a zero.
    constexpr double h = S<1, 3>, sign = C<m, 9> < 0 ? -1 : 1;
    const Pair<double> re = Pair(b[2].first(), b[1].first()), im = Pair(b[2].second(), b[1].second());
    const Pair<T> sums = Factors(C<2, 9>, sign * C<m, 9>) * re - Factors(S<2, 9>, sign * S<m, 9>) * im;
    const Pair<T> sines = Factors(h * S<2, 9>, h * S<m, 9>) * re + Factors(h * C<2, 9>, h * C<m, 9>) * im;
    const Pair<T> cosines = sign < 0 ? conjugate(sums) : sums;
    const Pair<T> line0s = Pair(a[2], a[1]), c = line0s - 0.5 * cosines;
    const auto write = [&](int first, int second, Pair<T> values) __attribute__((always_inline)) {
        y[first] = values.first();
        y[second % 9] = values.second();
    };
    write(2, m, line0s + cosines);
    write(5, m + 3, c - sines);
    write(8, m + 6, c + sines);
}

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_9(const Input& X, Output y) {
    T a[3];
    dft_real_inv_3<T>(SteppedLines<9, Input>{X, 0, 3}, a);
    inverse_9<1>(a, line(X, 1), line(X, 2), line(X, 4), y);
}

}  // namespace kvtg
