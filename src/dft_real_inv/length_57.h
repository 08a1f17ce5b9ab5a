#pragma once

#include "dft_real_inv/inverse_19.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// 3 x 19 without twiddle factors: the 3-point transforms first, two at once. Two of the 19-point ones are done side by
// side.
template <class T, class Input, class Output>
void dft_real_inv_57(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    const auto line0 = inverse_3<57, T>(X);
    std::array<P, 9> first;
    std::array<V, 9> others;
    unroll<4>([&](auto i) {
        constexpr int j = 6 * i + 3, k = j + 3;
        const auto z = dft3<Direction::Inverse>(X.both(j, k), X.both(j + 19, k + 19), X.both(j + 38, k + 38));
        first[2 * i] = z[0].low(), first[2 * i + 1] = z[0].high();
        others[2 * i] = lows(z[1], z[2]), others[2 * i + 1] = highs(z[1], z[2]);
    });
    const auto z = complex_inverse_3<57, T>(X, 27);
    first[8] = z[0], others[8] = V(z[1], z[2]);

    // In these two, one sum is not rounded.
    const auto total = [](V a, V b) { return first_and_second(1.0 * V(a + b), 1.0 * a + b); };
    const auto outputs0 = inverse_19<3>(P(line0[0], -0.0), first);
    const auto outputs12 = inverse_19<3>(V(line0[1], -0.0, line0[2], -0.0), others, total);

    y[0] = outputs0.output0.first();
    write_pair(y, 19, 38, outputs12.output0.first());
    unroll<9>([&](auto i) {
        constexpr int n = 3 * places_19[i] % 19, m = 19 - n;
        write_pair(y, split_index<3, 19>(0, n), split_index<3, 19>(0, m), outputs0.others[i]);
        write_pairs(y, split_index<3, 19>(1, n), split_index<3, 19>(1, m), split_index<3, 19>(2, n),
                    split_index<3, 19>(2, m), outputs12.others[i]);
    });
}

}  // namespace
