/*
 * Combines three rows of 3-point results, one for each j, into 21 real outputs.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 3 x 7 without twiddle factors: the 3-point transforms first.
template <class T, class Input, class Output>
void dft_real_inv_21(const Input& X, Output y) {
    const auto a = inverse_3<21, T>(X);
    const auto b = complex_inverse_3<21, T>(X, 3), c = complex_inverse_3<21, T>(X, 6),
               d = complex_inverse_3<21, T>(X, 9);
    unroll<3>([&](auto j) {
        // Output n of row j goes to 7*j + 15*n modulo 21: j = 1 and n = 2 give 16.
        const SteppedOutputs<21, Output> outputs{y, 7 * j, 15};
        outputs[0] = a[j] + b[j].first() + c[j].first() + d[j].first();
        unroll<3>([&](auto i) {
            // m is 1, 2 and 4; with 7-m these cover outputs 1 to 6.
            constexpr int m = 1 << i;
            write_mirrored<m, 7, T>(
                outputs, add_to_first(CS<m, 7>() * b[j], a[j]) + CS<2 * m, 7>() * c[j] + CS<3 * m, 7>() * d[j]);
        });
    });
}

}  // namespace
