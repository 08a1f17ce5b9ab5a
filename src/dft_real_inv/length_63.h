#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// The outputs of the 9-point transform of any lines, 3 x 3. The last 3-point transforms begin with the outputs 0, 7 and
// 5, which decide their twiddle factors.
template <class V>
std::array<V, 9> complex_inverse_9(const std::array<V, 9>& lines) {
    constexpr Direction inverse = Direction::Inverse;
    const auto a = dft3<inverse>(lines[0], lines[3], lines[6]);
    const auto b = dft3<inverse>(lines[1], lines[4], lines[7]);
    const auto c = dft3<inverse>(lines[2], lines[5], lines[8]);
    const auto [y0, y3, y6] = dft3<inverse>(a[0], b[0], c[0]);
    const auto [y7, y1, y4] = dft3<inverse>(a[1], twiddled<7, 9>(b[1]), twiddled<14, 9>(c[1]));
    const auto [y5, y8, y2] = dft3<inverse>(a[2], twiddled<5, 9>(b[2]), twiddled<10, 9>(c[2]));
    return {y0, y1, y2, y3, y4, y5, y6, y7, y8};
}

// 9 x 7 without twiddle factors: the 9-point transforms first. That of the lines 0, 7, 14, ... is real, and the last
// three are conjugates of others. Of the 7-point transforms that follow, one takes their outputs 0, the others are done
// four at once.
template <class T, class Input, class Output>
void dft_real_inv_63(const Input& X, Output y) {
    using V = Four<T>;
    const auto lines1_2 = complex_inverse_9(every<7, 9>(X, 9, 18));
    const auto lines3 = complex_inverse_9(every<7, 9>(X, 27));

    const auto line0 = in_order<7, 5>(join_thirds_9<7, 5>(inverse_3<63, T>(X), complex_inverse_3<63, T>(X, 7)));

    const Pair<T> z[] = {{}, lines1_2[0].low(), lines1_2[0].high(), lines3[0]};
    const SteppedOutputs<63, Output> multiples{y, 0, 36};
    multiples[0] = line0[0] + z[1].first() + z[2].first() + z[3].first();
    write_mirrored<1, 7, T>(multiples, line_sums<1, 7, 0, 1, 2, 3>(line0[0], z));
    write_mirrored<2, 7, T>(multiples,
                            line_sums<2, 7, Terms{0, 0}, Terms{1, 1}, Terms{2, 3}, Terms{3, 2}>(line0[0], z));
    write_mirrored<3, 7, T>(multiples, line_sums<3, 7, 0, 1, 2, 3>(line0[0], z));

    unroll<2>([&](auto i) {
        constexpr int n = 4 * i + 1;
        const auto [line1, line2] = parts(lines1_2, n);
        const auto line3 = parts(lines3, n);
        const auto outputs =
            last_inverse_7<true>(V(line0[n], line0[n + 1], line0[n + 2], line0[n + 3]), line1, line2, line3);
        unroll<7>([&](auto j) {
            constexpr int m = 9 * j + n;
            write_four(y, m,
                       diagonal(outputs[m % 7], outputs[(m + 1) % 7], outputs[(m + 2) % 7], outputs[(m + 3) % 7]));
        });
    });
}

}  // namespace
