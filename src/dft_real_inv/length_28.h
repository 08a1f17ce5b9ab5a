#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// The outputs of the 7-point transforms that end a longer one. One sine sum may take line 3 first.
template <bool line3_first, class V>
KVTG_INLINE std::array<V, 7> last_inverse_7(const Mirrored<7, V>& lines) {
    std::array<V, 7> outputs = {total<0, 1, 2, 3>(lines)};
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const V c = cosines<k, 0, 1, 2, 3>(lines);
        const V s = line3_first && k == 2 ? sines<k, 3, 1, 2>(lines) : sines<k, 1, 2, 3>(lines);
        outputs[k] = c - s;
        outputs[7 - k] = c + s;
    });
    return outputs;
}

template <bool line3_first, class V>
KVTG_INLINE std::array<V, 7> last_inverse_7(V line0, Complex<V> line1, Complex<V> line2, Complex<V> line3) {
    Mirrored<7, V> Z;
    Z.z0 = line0;
    Z.sum[1] = line1.re, Z.difference[1] = line1.im;
    Z.sum[2] = line2.re, Z.difference[2] = line2.im;
    Z.sum[3] = line3.re, Z.difference[3] = line3.im;
    return last_inverse_7<line3_first>(Z);
}

// 4 x 7 without twiddle factors: the 4-point transforms first, of the lines j, j + 7, j + 14 and j + 21 for every
// fourth j. Of those, the first is real, and the last three are conjugates of others.
template <class T, bool line3_first = true, class Input, class Output>
KVTG_INLINE void dft_real_inv_28(const Input& X, Output y) {
    const SteppedLines<28, Input> lines{X, 0, 1};
    Mirrored<7, Four<T>> Z;  // all four outputs side by side
    Z.z0 = real_inverse_4(X.re(0), X.line(7), X.re(14));
    unroll<3>([&](auto i) {
        constexpr int j = 4 * (i + 1);
        const auto [re, im] = inverse_4(lines.line(j), lines.line(j + 7), lines.line(j + 14), lines.line(j + 21));
        Z.sum[i + 1] = re, Z.difference[i + 1] = im;
    });
    write_quarters<7, T>(y, last_inverse_7<line3_first>(Z));
}

}  // namespace kvtg
