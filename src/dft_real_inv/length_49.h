#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// The outputs of the 7-point transform of any lines.
template <class V>
std::array<V, 7> complex_inverse_7(const std::array<V, 7>& lines) {
    const Mirrored<7, V> Z({lines[0], lines[1], lines[2], lines[3], lines[4], lines[5], lines[6]});
    std::array<V, 7> outputs = {total<0, 1, 2, 3>(Z)};
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const V c = cosines<k, 0, 1, 2, 3>(Z), s = sines<k, 1, 2, 3>(Z);
        outputs[k] = plus_i(c, s);
        outputs[7 - k] = minus_i(c, s);
    });
    return outputs;
}

// The outputs n of the transforms of the lines 0, 7, ..., of 1, 8, ... beside 2, 9, ..., and of 3, 10, ... go on as one
// 7-point transform for each n: those of all n, after the twiddle factors, side by side.
template <int... n, class T>
std::array<Four<T>, 7> inverse_7_across(const T (&line0)[7], const std::array<Four<T>, 7>& lines1_2,
                                        const std::array<Pair<T>, 7>& lines3) {
    const auto [line1, line2] = parts(twiddled<n, 2 * n, 49>(lines1_2[n])...);
    const auto line3 = parts(twiddled<3 * n, 49>(lines3[n])...);
    return last_inverse_7<false>(Four<T>(line0[n]...), line1, line2, line3);
}

// 7 x 7: 7-point transforms of every seventh line, then across them. The first is real, and the last three are
// conjugates of others.
template <class T, class Input, class Output>
void dft_real_inv_49(const Input& X, Output y) {
    const auto lines1_2 = complex_inverse_7(every<7, 7>(X, 1, 2));
    const auto lines3 = complex_inverse_7(every<7, 7>(X, 3));
    T line0[7];
    inverse_7<T>(CircularLines<49, Input>{X, 0, 7}, line0);

    const auto outputs0_3 = inverse_7_across<0, 1, 2, 3>(line0, lines1_2, lines3);
    const auto outputs4_6 = inverse_7_across<4, 5, 6, 6>(line0, lines1_2, lines3);
    unroll<7>([&](auto i) {
        constexpr int n = 7 * i;
        write_four(y, n, outputs0_3[i]);
        write_three(y, n + 4, outputs4_6[i]);
    });
}

}  // namespace
