#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 8 x 3 without twiddle factors: the 8-point transforms first. That of the lines 16, 19, ... is the conjugate of that
// of the lines 8, 11, ...
template <class T, class Input, class Output>
void dft_real_inv_24(const Input& X, Output y) {
    const Pair<T> line2 = X.line(2), line5 = X.line(5), line8 = X.line(8), line11 = X.line(11);
    const Pair<T> line14 = X.line(14), line17 = X.line(17), line20 = X.line(20), line23 = X.line(23);

    const Pair<T> sum8 = line8 + line20, difference8 = line8 - line20;
    const Pair<T> sum14 = line14 + line2, i_difference14 = exchanged(X.line(10) - conjugate(line2));
    const Pair<T> even0 = sum8 + sum14, even1 = difference8 + i_difference14;
    const Pair<T> even2 = sum8 - sum14, even3 = difference8 - i_difference14;

    const Pair<T> sum11 = line11 + line23, sum17 = line17 + line5;
    // The factor makes the later u + i*u a plain turn by 45 degrees.
    const Pair<T> u = C<1, 8> * (line11 - line23), v = C<1, 8> * (X.line(7) - conjugate(line5));  // each rounded
    const Pair<T> turned11 = plus_i(u, u), turned7 = plus_i(v, v);
    const Pair<T> odd0 = sum11 + sum17, odd1 = turned11 - conjugate(turned7);
    const Pair<T> odd2 = sum11 - sum17, odd3 = plus_i(exchanged(turned7), turned11);

    const Pair<T> b[8] = {even0 + odd0, even1 + odd1, plus_i(even2, odd2),  even3 + odd3,
                          even0 - odd0, even1 - odd1, minus_i(even2, odd2), even3 - odd3};
    const auto a = inverse_8<T>(CircularLines<24, Input>{X, 0, 3});

    // 3-point transforms, two at once. Output n belongs to transform n % 8.
    std::array<Pair<T>, 3> outputs[4];
    unroll<4>([&](auto i) {
        // Real and imaginary parts of b suffice, because the third input is its conjugate.
        const Pair<T> re = firsts(b[2 * i], b[2 * i + 1]), im = seconds(b[2 * i], b[2 * i + 1]);
        outputs[i] = inverse_3_of_parts(a[i], re, Pair<T>(S<1, 3> * im));
    });
    // For n = 10, pair 5 % 4 = 1 holds transforms 2 and 3, which give their outputs 1 and 2 to
    // y[10] and y[11].
    write_all<24>(y,
                  [&](int n) { return first_and_second(outputs[n / 2 % 4][n % 3], outputs[n / 2 % 4][(n + 1) % 3]); });
}

}  // namespace
