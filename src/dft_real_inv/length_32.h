#pragma once

#include "dft_real_inv/inverse_16.h"

namespace {

// Split as at 16 points: the even lines are a spectrum of half the length, the odd ones need an 8-point transform.
template <class T, class Input, class Output>
void dft_real_inv_32(const Input& X, Output y) {
    using V = Pair<T>;

    // The outputs of the odd lines, turned by j/32.
    const auto [y0, y1, y2, y3, y4, y5, y6, y7] = complex_inverse_8(every<4, 8>(X, 1));
    const V u4 = C<1, 8> * y4;  // rounded on its own
    const V odd[8] = {y0,
                      twiddled<1, 32>(y1),
                      twiddled<2, 32>(y2),
                      twiddled<3, 32>(y3),
                      plus_i(u4, u4),
                      twiddled<5, 32>(y5),
                      twiddled<6, 32>(y6),
                      twiddled<7, 32>(y7)};

    const auto outputs = join_even_and_odd(inverse_16<T>(CircularLines<32, Input>{X, 0, 2}),
                                           [&](int i) { return parts(odd[2 * i], odd[2 * i + 1]); });
    write_all<32>(y, [&](int n) { return outputs[n / 2]; });
}

}  // namespace
