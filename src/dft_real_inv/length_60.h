#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// 4 x 3 x 5 without twiddle factors: the 4-point transforms first, of the lines j, j + 15, j + 30 and j + 45 for every
// fourth j. Of those, the first is real, and seven are conjugates of others. Then four transforms of length 15 side by
// side.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_60(const Input& X, Output y) {
    using V = Four<T>;
    const SteppedLines<60, Input> lines{X, 0, 1};
    const auto transforms = [&](int j, int k) __attribute__((always_inline)) {
        return inverse_4(lines.both(j, k), lines.both(j + 15, k + 15), lines.both(j + 30, k + 30),
                         lines.both(j + 45, k + 45));
    };
    const auto line20 = inverse_4(lines.line(20), lines.line(35), lines.line(50), lines.line(5));
    const auto [line12, line24] = transforms(12, 24);
    const auto [line32, line44] = transforms(32, 44);
    const auto [line52, line4] = transforms(52, 4);

    const auto line0 = last_inverse_3<60, 0>(real_inverse_4(X.re(0), X.line(15), X.re(30)), line20.re, line20.im);
    const auto line1 = dft3<Direction::Inverse>(line12, line32, line52);
    const auto line2 = dft3<Direction::Inverse>(line24, line44, line4);

    std::array<V, 15> outputs;
    unroll<3>([&](auto j) __attribute__((always_inline)) {
        Mirrored<5, V> Z;
        Z.z0 = line0[j];
        Z.sum[1] = line1[j].re, Z.difference[1] = line1[j].im;
        Z.sum[2] = line2[j].re, Z.difference[2] = line2[j].im;
        outputs[at<3, 5>(j, 0)] = total<0, 1, 2>(Z);
        unroll<2>([&](auto i) __attribute__((always_inline)) {
            constexpr int k = i + 1;
            const V c = cosines<k, 0, 1, 2>(Z), s = sines<k, 1, 2>(Z);
            outputs[at<3, 5>(j, k)] = c - s;
            outputs[at<3, 5>(j, 5 - k)] = c + s;
        });
    });
    write_quarters<15, T>(y, outputs);
}

}  // namespace kvtg
