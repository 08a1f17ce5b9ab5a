#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_18(const Input& X, Output y) {
    using V = Pair<T>;
    constexpr double h = S<1, 3>;
    const auto [re0, re, im] = halves<9, T>(X);

    // 3 x 3: a 3-point transform of every third line, twiddle factors, then 3-point transforms across them.
    const V c = re0 - 0.5 * re[3], s = h * im[3];
    const Complex line1(re[1], im[1]), line4(re[4], im[4]), line7(re[2], -im[2]);
    const auto [b0, b1, b2] = dft3<Direction::Inverse>(line1, line4, line7);

    // The twiddle factors of the sines have the last stage's h folded in.
    std::array<Pair<T>, 9> outputs;
    const auto last_3 = [&](int m, V line0, V cosines, V sines) __attribute__((always_inline)) {
        const V c = line0 - 0.5 * cosines;
        outputs[m] = line0 + cosines;
        outputs[(m + 3) % 9] = c - sines;
        outputs[(m + 6) % 9] = c + sines;
    };
    last_3(0, re0 + re[3], b0.re, h * b0.im);
    last_3(2, c + s, C<2, 9> * b2.re - S<2, 9> * b2.im, h * S<2, 9> * b2.re + h * C<2, 9> * b2.im);
    const V minus_cosines = S<4, 9> * b1.im - C<4, 9> * b1.re;  // formed negated: that decides the sign of a zero
    last_3(4, c - s, -minus_cosines, h * S<4, 9> * b1.re + h * C<4, 9> * b1.im);
    write_halves<9, T>(y, outputs);
}

}  // namespace kvtg
