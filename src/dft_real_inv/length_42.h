#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 2 x 3 x 7 without twiddle factors. After the first step there are two transforms of length 21 side by side: the sums
// of the lines 21 apart give the even outputs, their differences the odd ones. One sine sum takes line 3 before line 2,
// but not in a Hartley transform.
template <class T, class Input, class Output>
void dft_real_inv_42(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    const auto both = [&](int k) {
        const P a = X.line(k), b = X.line(k + 21);
        return V(a + b, a - b);
    };

    // The 3-point transforms of the lines k, k + 14 and k + 28. The first is real; of the others, some are conjugates.
    const V line14 = both(14);
    const P line0 = sum_and_difference(X.re(0), X.re(21)), re = line14.first();
    const P s = S<1, 3> * exchanged(line14).first();
    const auto first = inverse_3_of_parts(line0, re, s);
    V others[3][4];
    unroll<3>([&](auto i) {
        constexpr int k = 6 * i + 6;
        const auto z = dft3<Direction::Inverse>(both(k), both(k + 14), both(k + 28));
        unroll<3>([&](auto j) { others[j][i + 1] = z[j]; });
    });

    std::array<P, 21> outputs;
    unroll<3>([&](auto j) {
        const V* z = others[j];
        outputs[split_index<3, 7>(j, 0)] = first[j] + z[1].first() + z[2].first() + z[3].first();
        const auto set = [&](int n, V cosine_sine) {
            const V both = interleaved(difference_and_sum(cosine_sine));
            outputs[split_index<3, 7>(j, n)] = both.low(), outputs[split_index<3, 7>(j, 7 - n)] = both.high();
        };
        constexpr int a = Input::hartley ? 2 : 3, b = 5 - a;
        set(1, line_sums<1, 7, 0, 1, 2, 3>(first[j], z));
        set(2, line_sums<2, 7, Terms{0, 0}, Terms{1, 1}, Terms{2, a}, Terms{3, b}>(first[j], z));
        set(3, line_sums<3, 7, 0, 1, 2, 3>(first[j], z));
    });
    write_halves<21, T>(y, outputs);
}

}  // namespace
