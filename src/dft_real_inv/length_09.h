#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_03.h"

namespace kvtg {

// 3 x 3: a 3-point transform of every third line, twiddle factors, then 3-point transforms across them.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_9(const Input& X, Output y) {
    T a[3];
    dft_real_inv_3<T>(SteppedLines<9, Input>{X, 0, 3}, a);
    const Pair<T> line4 = X.line(4), line7 = conjugate(X.line(2));
    const auto b = complex_inverse_3(X.line(1), line4 + line7, line4 - line7);
    y[0] = a[0] + b[0].first();
    write_mirrored<3, 9, T>(y, add_to_first(CS<1, 3>() * b[0], a[0]));

    // The other two groups side by side, with the last stage's sine h folded into the twiddle factors.
    constexpr double h = S<1, 3>;
    const Pair<double> re = firsts(b[2], b[1]), im = seconds(b[2], b[1]);
    const Pair<T> cosines = Factors(C<2, 9>, C<1, 9>) * re - Factors(S<2, 9>, S<1, 9>) * im;
    const Pair<T> sines = Factors(h * S<2, 9>, h * S<1, 9>) * re + Factors(h * C<2, 9>, h * C<1, 9>) * im;
    const Pair<T> line0s = Pair(a[2], a[1]), c = line0s - 0.5 * cosines;
    write_pair(y, 2, 1, line0s + cosines);
    write_pair(y, 5, 4, c - sines);
    write_pair(y, 8, 7, c + sines);
}

}  // namespace kvtg
