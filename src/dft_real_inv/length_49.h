#pragma once

#include "dft_real_inv/length_07.h"
#include "dft_real_inv/length_28.h"

namespace kvtg {

// The outputs of the 7-point transform of any lines.
template <class V>
KVTG_INLINE std::array<V, 7> complex_inverse_7(const V (&lines)[7]) {
    const Mirrored<7, V> Z(lines);
    std::array<V, 7> outputs = {total<0, 1, 2, 3>(Z)};
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const V c = cosines<k, 0, 1, 2, 3>(Z), s = sines<k, 1, 2, 3>(Z);
        outputs[k] = plus_i(c, s);
        outputs[7 - k] = minus_i(c, s);
    });
    return outputs;
}

// The low line times exp(2*pi*i*k/N), the high line times exp(2*pi*i*m/N).
template <int N, int k, int m, class T>
KVTG_INLINE Four<T> twiddled(Four<T> lines) {
    if (k == 0 && m == 0) return lines;
    return Four(C<k, N>, C<k, N>, C<m, N>, C<m, N>) * lines +
           Four(-S<k, N>, S<k, N>, -S<m, N>, S<m, N>) * exchanged(lines);
}

// The outputs n of the transforms of the lines 0, 7, ..., of 1, 8, ... beside 2, 9, ..., and of 3, 10, ... go on as one
// 7-point transform for each n: those of all n, after the twiddle factors, side by side.
template <int... n, class T>
KVTG_INLINE std::array<Four<T>, 7> inverse_7_across(const T (&line0)[7], const std::array<Four<T>, 7>& lines1_2,
                                                    const std::array<Pair<T>, 7>& lines3) {
    const auto [line1, line2] = parts(twiddled<49, n, 2 * n>(lines1_2[n])...);
    const auto line3 = parts(twiddled<3 * n, 49>(lines3[n])...);
    return last_inverse_7<false>(Four<T>(line0[n]...), line1, line2, line3);
}

// 7 x 7: 7-point transforms of every seventh line, then across them. The first is real, and the last three are
// conjugates of others.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_49(const Input& X, Output y) {
    const SteppedLines<49, Input> lines{X, 0, 1};
    Four<T> inputs1_2[7];
    Pair<T> inputs3[7];
    unroll<7>([&](auto j) {
        inputs1_2[j] = lines.both(7 * j + 1, 7 * j + 2);
        inputs3[j] = lines.line(7 * j + 3);
    });
    const auto lines1_2 = complex_inverse_7(inputs1_2);
    const auto lines3 = complex_inverse_7(inputs3);
    T line0[7];
    dft_real_inv_7<T>(SteppedLines<49, Input>{X, 0, 7}, line0);

    const auto outputs0_3 = inverse_7_across<0, 1, 2, 3>(line0, lines1_2, lines3);
    const auto outputs4_6 = inverse_7_across<4, 5, 6, 6>(line0, lines1_2, lines3);
    unroll<7>([&](auto i) {
        constexpr int n = 7 * i;
        write_four(y, n, outputs0_3[i]);
        write_three(y, n + 4, outputs4_6[i]);
    });
}

}  // namespace kvtg
