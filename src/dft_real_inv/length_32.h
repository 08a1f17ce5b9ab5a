#pragma once

#include "dft_real_inv/length_16.h"

namespace kvtg {

// The 8-point transform of any lines. The products with sin(pi/4) are rounded each on its own.
template <class V>
KVTG_INLINE std::array<V, 8> complex_inverse_8(const std::array<V, 8>& lines) {
    V sum[4], difference[4];
    unroll<4>([&](auto j) { sum[j] = lines[j] + lines[j + 4], difference[j] = lines[j] - lines[j + 4]; });
    const auto [y0, y2, y4, y6] = dft4<Direction::Inverse>(sum[0], sum[1], sum[2], sum[3]);
    const V u1 = C<1, 8> * difference[1], u3 = C<1, 8> * difference[3];
    const V turned1 = plus_i(u1, u1), turned3 = plus_i(-u3, u3), s = turned1 + turned3, d = turned1 - turned3;
    const V plus = plus_i(difference[0], difference[2]), minus = minus_i(difference[0], difference[2]);
    return {y0, plus + s, y2, plus_i(minus, d), y4, plus - s, y6, minus_i(minus, d)};
}

// Split as at 16 points: the even lines are a spectrum of half the length, the odd ones need an 8-point transform.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_32(const Input& X, Output y) {
    using V = Pair<T>;

    // The outputs of the odd lines, turned by j/32.
    const SteppedLines<32, Input> lines{X, 1, 4};
    const auto [y0, y1, y2, y3, y4, y5, y6, y7] =
        complex_inverse_8<V>({lines.line(0), lines.line(1), lines.line(2), lines.line(3), lines.line(4), lines.line(5),
                              lines.line(6), lines.line(7)});
    const V u4 = C<1, 8> * y4;  // rounded on its own
    const V odd[8] = {y0,             twiddled<1, 32>(y1), twiddled<2, 32>(y2), twiddled<3, 32>(y3),
                      plus_i(u4, u4), twiddled<5, 32>(y5), twiddled<6, 32>(y6), twiddled<7, 32>(y7)};

    const auto outputs = join_halves<32, T>(inverse_16<T>(SteppedLines<32, Input>{X, 0, 2}), odd);
    write_all<32>(y, [&](int n) __attribute__((always_inline)) { return outputs[n / 2]; });
}

}  // namespace kvtg
