#pragma once

#include "dft_real_inv/length_16.h"

namespace kvtg {

// Split as at 16 points: the even lines are a spectrum of half the length, the odd ones need an 8-point transform.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_32(const Input& X, Output y) {
    using V = Pair<T>;
    const SteppedLines<32, Input> odd_lines{X, 1, 4};
    V sum[4], difference[4];
    unroll<4>([&](auto j) {
        const V a = odd_lines.line(j), b = odd_lines.line(j + 4);
        sum[j] = a + b, difference[j] = a - b;
    });

    // Its outputs, turned by j/32: the sums give the even ones. Products with sin(pi/4) are rounded each on its own.
    const auto [y0, y2, y4, y6] = dft4<Direction::Inverse>(sum[0], sum[1], sum[2], sum[3]);
    const V u1 = C<1, 8> * difference[1], u3 = C<1, 8> * difference[3], u4 = C<1, 8> * y4;
    const V turned1 = plus_i(u1, u1), turned3 = plus_i(-u3, u3), s = turned1 + turned3, d = turned1 - turned3;
    const V plus = plus_i(difference[0], difference[2]), minus = minus_i(difference[0], difference[2]);
    const V y1 = plus + s, y3 = plus_i(minus, d), y5 = plus - s, y7 = minus_i(minus, d);
    const V odd[8] = {y0,             twiddled<1, 32>(y1), twiddled<2, 32>(y2), twiddled<3, 32>(y3),
                      plus_i(u4, u4), twiddled<5, 32>(y5), twiddled<6, 32>(y6), twiddled<7, 32>(y7)};

    const auto outputs = join_halves<32, T>(inverse_16<T>(SteppedLines<32, Input>{X, 0, 2}), odd);
    write_all<32>(y, [&](int n) __attribute__((always_inline)) { return outputs[n / 2]; });
}

}  // namespace kvtg
