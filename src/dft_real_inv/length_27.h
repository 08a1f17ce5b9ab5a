#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 9 x 3: a 9-point transform of every third line, twiddle factors, then 3-point transforms across them. The first is
// real, and that of the lines 2, 5, 8, ... is the conjugate of that of the lines 1, 4, 7, ...
template <class T, class Input, class Output>
void dft_real_inv_27(const Input& X, Output y) {
    const auto line1 = complex_inverse_3<27, T>(X, 1), line4 = complex_inverse_3<27, T>(X, 4),
               line7 = complex_inverse_3<27, T>(X, 7);
    std::array<Pair<T>, 3> b[3];
    unroll<3>([&](auto r) {
        const Pair<T> z4 = twiddled<r, 9>(line4[r]), z7 = twiddled<2 * r, 9>(line7[r]);
        b[r] = dft3<Direction::Inverse>(line1[r], z4, z7);
    });

    const Outputs9<T> a = inverse_9<T>(CircularLines<27, Input>{X, 0, 3});

    // The imaginary part of the first line stays double.
    const Pair<double> b0 = first_and_second(Pair<double>(b[0][0]), Pair<double>(line1[0]) + (line4[0] + line7[0]));
    y[0] = a.y0 + b[0][0].first();
    write_mirrored<9, 27, T>(y, add_to_first(CS<1, 3>() * b0, a.y0));

    const auto write = [&](int j, int k, const std::array<Pair<T>, 3>& outputs) {
        for (int i : {0, 1, 2}) write_pair(y, 9 * i + j, 9 * i + k, outputs[i]);
    };
    write(3, 6, last_inverse_3<27, 3, 6>(a.y36, firsts(b[0][1], b[0][2]), seconds(b[0][1], b[0][2])));
    unroll<3>([&](auto i) {
        constexpr int j = 3 * i + 1, k = j + 1;
        write(j, k, last_inverse_3<27, j, k>(a.y12_45_78[i], firsts(b[1][i], b[2][i]), seconds(b[1][i], b[2][i])));
    });
}

}  // namespace
