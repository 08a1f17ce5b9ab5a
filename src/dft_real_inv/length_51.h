#pragma once

#include "common/kernel.h"
#include "common/real_dft_17.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// 3 x 17 without twiddle factors: the 3-point transforms first, then the 17-point ones side by side. A register has a
// fourth place, which is not used.
template <class T, class Input, class Output>
void dft_real_inv_51(const Input& X, Output y) {
    using V = Four<T>;
    const auto line0 = inverse_3<51, T>(X);
    V re[8], im[8];  // of the lines 3^e
    unroll<4>([&](auto i) {
        constexpr int e = 2 * i, j = 3 * powers<17, 3>[e], k = 3 * powers<17, 3>[e + 1];
        const auto [y0, y1, y2] =
            dft3<Direction::Inverse>(X.both(j, k), X.both(j + 17, k + 17), X.both(j + 34, k + 34));
        const auto [first, second] = parts(y0, y1, y2, y2);
        re[e] = first.re, im[e] = first.im;
        re[e + 1] = second.re, im[e + 1] = second.im;
    });

    // A 17-point transform of real values serves: the real parts are the sums of mirrored inputs, the imaginary parts
    // their differences. Two outputs are the sum and the difference of what it gives for a line.
    const RealDft17<3, 3, V> z(V(line0[0], line0[1], line0[2], line0[2]), re, im);
    std::array<V, 17> outputs = {z.line0};
    const auto set = [&](int n, V re, V im) { outputs[n] = re + im, outputs[17 - n] = re - im; };
    set(3, z.re[0], z.im0);
    set(9, z.re[1], z.im1);
    set(10, z.re[2], z.im2);
    set(13, z.re[3], z.im3);
    set(5, z.re[4], z.im4);
    set(2, z.re[5], z.minus_im5);
    set(11, z.re[6], z.im6);
    set(16, z.re[7], z.im7);
    unroll<17>([&](auto i) {
        constexpr int n = 3 * i;
        write_three(y, n, diagonal(outputs[n % 17], outputs[(n + 1) % 17], outputs[(n + 2) % 17], outputs[0]));
    });
}

}  // namespace
