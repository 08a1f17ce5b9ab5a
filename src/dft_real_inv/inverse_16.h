// The 16-point transform, by itself and as a part of longer ones.
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// Outputs half a length apart are the sum and the difference of what the even and what the odd lines give. The odd
// lines give complex values: the real part of the n-th belongs to output n, the negated imaginary part to output
// n + N/4. Neighbours are side by side in a V; odd(i) gives the parts of those in the i-th place.
template <std::size_t count, class V, class Odd>
std::array<V, 2 * count> join_even_and_odd(const std::array<V, count>& even, Odd odd) {
    constexpr int quarter = count / 2;
    std::array<V, 2 * count> outputs;
    unroll<quarter>([&](auto i) {
        const Complex<V> z = odd(i);
        outputs[i] = even[i] + z.re;
        outputs[i + quarter] = even[i + quarter] - z.im;
        outputs[i + 2 * quarter] = even[i] - z.re;
        outputs[i + 3 * quarter] = even[i + quarter] + z.im;
    });
    return outputs;
}

template <class T, class Input>
std::array<Pair<T>, 8> inverse_16(const Input& X) {
    // The 4-point transform of the odd lines, turned by j/16.
    const Pair<T> line1 = X.line(1), line5 = X.line(5), line9 = X.line(9), line13 = X.line(13);
    const Pair<T> sum1 = line1 + line9, difference1 = line1 - line9;
    const Pair<T> sum5 = line5 + line13, difference5 = line5 - line13;
    const Pair<T> u = C<1, 8> * (sum1 - sum5);  // rounded on its own
    const Pair<T> odd[4] = {sum1 + sum5, twiddled<1, 16>(plus_i(difference1, difference5)), plus_i(u, u),
                            twiddled<3, 16>(minus_i(difference1, difference5))};
    return join_even_and_odd(inverse_8<T>(CircularLines<16, Input>{X, 0, 2}),
                             [&](int i) { return parts(odd[2 * i], odd[2 * i + 1]); });
}

// The 16-point transform of any lines, with the outputs 2*j and 2*j + 1 side by side. The sums of the lines half a
// length apart give the even outputs, their differences, turned by j/16, the odd ones.
template <class T, class Input>
std::array<Four<T>, 8> complex_inverse_16(const Input& X) {
    std::array<Four<T>, 8> lines, sums_and_differences;
    unroll<4>([&](auto j) { lines[j] = X.both(j, j + 4), lines[j + 4] = X.both(j + 8, j + 12); });
    unroll<4>([&](auto j) {
        const Four<T> a = lines[j], b = lines[j + 4], sum = a + b, d = a - b;
        const Four<T> difference = negated(false, false, true, false, low_and_high(d, exchanged(d)));  // j + 4 by i
        const Four<T> u = C<1, 8> * difference;  // rounded on its own
        const Four<T> turned = j == 2 ? plus_i(u, u) : twiddled<j, 16>(difference);
        sums_and_differences[j] = lows(sum, turned);
        sums_and_differences[j + 4] = highs(sum, turned);
    });
    return complex_inverse_8<Four<T>>(sums_and_differences);
}

}  // namespace
