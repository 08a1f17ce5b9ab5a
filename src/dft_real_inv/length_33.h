/*
 * Turns a 33-line spectrum into 33 real outputs: 3-point results feed two 11-point convolutions,
 * whose output pairs are then scattered over y.
 */
#pragma once

#include "dft_real_inv/inverse_11.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// 3 x 11 without twiddle factors: the 3-point transforms first. Two of the 11-point ones are done side by side.
template <class T, class Input, class Output>
void dft_real_inv_33(const Input& X, Output y) {
    const auto line0 = inverse_3<33, T>(X);
    std::array<Pair<T>, 5> lines;
    std::array<Four<T>, 5> lines12;
    unroll<5>([&](auto i) {
        const auto b = complex_inverse_3<33, T>(X, 3 * (i + 1));
        lines[i] = b[0], lines12[i] = Four<T>(b[1], b[2]);
    });
    const auto convolution0 = convolution_11<3>(line0[0], lines);
    // The order must match lines12: result 1 low, result 2 high.
    const auto convolution12 = convolution_11<3>(Pair(line0[1], line0[2]), lines12);
    const auto y0 = outputs_11(convolution0);
    const auto y12 = outputs_11(convolution12);

    y[split_index<3, 11>(0, 0)] = y0.output0;
    write_pair(y, split_index<3, 11>(1, 0), split_index<3, 11>(2, 0), y12.output0);
    unroll<5>([&](auto i) {
        // Lines were taken in steps of 3, so places are too: place 4 gives n = 12 % 11 = 1, m =
        // 10.
        constexpr int place = places_11[i], n = 3 * place % 11, m = 11 - n;
        write_pair(y, split_index<3, 11>(0, n), split_index<3, 11>(0, m), y0.pair[place]);
        write_pairs(y, split_index<3, 11>(1, n), split_index<3, 11>(1, m), split_index<3, 11>(2, n),
                    split_index<3, 11>(2, m), y12.pair[place]);
    });
}

}  // namespace
