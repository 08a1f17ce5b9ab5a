#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// Outputs half a length apart are the sum and the difference of what the even and what the odd lines give. Neighbouring
// outputs are in pairs.
template <class T, class Input>
std::array<Pair<T>, 4> inverse_8(const Input& X) {
    const auto [even01, even23] = inverse_4(Pair<T>(X.re(0), X.re(4)), X.line(2));
    const Pair<T> line1 = X.line(1), line5 = X.line(5), sum = line1 + line5;
    const Pair<T> u = C<1, 8> * (line1 - line5), turned = difference_and_sum(u);  // u is rounded on its own
    const Pair<T> odd01 = firsts(sum, turned), odd23 = seconds(sum, turned);
    return {even01 + odd01, even23 - odd23, even01 - odd01, even23 + odd23};
}

template <class T, class Input, class Output>
void dft_real_inv_8(const Input& X, Output y) {
    const auto outputs = inverse_8<T>(X);
    write_all<8>(y, [&](int n) { return outputs[n / 2]; });
}

// The 8-point transform of any lines. The products with sin(pi/4) are rounded each on its own.
template <class V>
std::array<V, 8> complex_inverse_8(const std::array<V, 8>& lines) {
    V sum[4], difference[4];
    unroll<4>([&](auto j) { sum[j] = lines[j] + lines[j + 4], difference[j] = lines[j] - lines[j + 4]; });
    const auto [y0, y2, y4, y6] = dft4<Direction::Inverse>(sum[0], sum[1], sum[2], sum[3]);
    const V u1 = C<1, 8> * difference[1], u3 = C<1, 8> * difference[3];
    const V turned1 = plus_i(u1, u1), turned3 = plus_i(-u3, u3), s = turned1 + turned3, d = turned1 - turned3;
    const V plus = plus_i(difference[0], difference[2]), minus = minus_i(difference[0], difference[2]);
    return {y0, plus + s, y2, plus_i(minus, d), y4, plus - s, y6, minus_i(minus, d)};
}

}  // namespace
