#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 30.
// Its transforms are 2 x 21 without twiddle factors: the real parts give the even lines, the imaginary parts the odd
// ones, side by side. One line of each two that are conjugates is formed, as the conjugate.
template <class T, class Input, class Output>
void dft_real_inv_43(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr double h = S<1, 3>;

    // The 7-point transforms. In the last one of the imaginary parts, some sums begin with another line.
    P total[3];
    V forth[4][3];
    unroll<3>([&](auto g) {
        const auto z = [&](int i) { return X.line(powers<43, 40>[(7 * g + 3 * i) % 21]); };
        V p[4];
        unroll<3>([&](auto i) { p[i + 1] = sum_and_difference(z(i + 1), z(6 - i)); });
        total[g] = z(0) + p[1].first() + p[2].first() + p[3].first();
        if constexpr (g == 2) {
            forth[1][g] =
                line_sums<1, 7, Terms{0, 0}, Terms{1, 1, 1, 3}, Terms{2, 2, 2, 1}, Terms{3, 3, 3, 2}>(z(0), p);
            forth[2][g] =
                line_sums<2, 7, Terms{0, 0, 3, 0}, Terms{1, 1, 0, 1}, Terms{2, 2, 1, 2}, Terms{3, 3, 2, 3}>(z(0), p);
            forth[3][g] =
                line_sums<3, 7, Terms{0, 0, 2, 0}, Terms{1, 1, 0, 1}, Terms{2, 2, 1, 2}, Terms{3, 3}>(z(0), p);
        } else {
            unroll<3>([&](auto i) { forth[i + 1][g] = line_sums<i + 1, 7, 0, 1, 2, 3>(z(0), p); });
        }
    });

    // The 3-point transforms, the products with the kernel's lines, and the 3-point transforms back: first of line 0.
    constexpr auto even = [](int k) { return Kernel<43, 33>::line(22 * k); };
    constexpr auto odd = [](int k) { return Kernel<43, 33>::sum_line(22 * k + 21); };
    const P sum12 = total[1] + total[2], sum = total[0] + sum12;
    const P re7 = minus_half(total[0], sum12), im7 = h * (total[1] - total[2]);
    constexpr ComplexFactor e7 = even(7), o7 = odd(7);
    const P start = add_to_first(Factors(-1.0 / 42, Kernel<43, 33>::middle) * sum, X.re(0));
    const P p = Factors(e7.re, o7.re) * re7 - Factors(e7.im, o7.im) * im7, m = minus_half(start, p);
    const P turned = Factors(h * e7.im, h * o7.im) * re7 + Factors(h * e7.re, h * o7.re) * im7;
    const P line0[3] = {sum_and_difference(P(start + p)), sum_and_difference(P(m + turned)),
                        sum_and_difference(P(m - turned))};
    V back[3][4];
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        auto z = dft3<Direction::Inverse>(forth[k][0], forth[k][1], forth[k][2]);
        unroll<3>([&](auto j) {
            constexpr int n = split_index<3, 7>(j, k);
            constexpr ComplexFactor e = even(n), o = odd(n);
            z[j] = times(e, o, z[j]);
        });
        z = dft3<Direction::Forward>(z[0], z[1], z[2]);
        unroll<3>([&](auto j) { back[j][k] = sum_and_difference_of_pairs(z[j]); });
    });

    // The 7-point transforms back.
    y[0] = sum.first() + X.re(0);
    unroll<3>([&](auto j) {
        const V* z = back[j];
        const auto write = [&](int n, int m, V cosine_sine) {
            const V outputs = difference_and_sum(cosine_sine);
            const int k = powers<43, 14>[(7 * j + 3 * n) % 21], l = powers<43, 14>[(7 * j + 3 * m) % 21];
            write_pairs(y, k, l, 43 - k, 43 - l, outputs);
        };
        const P first = line0[j] + z[3].first() + z[1].first() + z[2].first();
        constexpr int k = powers<43, 14>[7 * j];
        write_pair(y, k, 43 - k, first);
        write(6, 1, line_sums<1, 7, 0, 3, 1, 2>(line0[j], z));
        write(5, 2, line_sums<2, 7, 0, 3, 1, 2>(line0[j], z));
        write(4, 3, line_sums<3, 7, Terms{0, 0}, Terms{3, 2}, Terms{1, 3}, Terms{2, 1}>(line0[j], z));
    });
}

}  // namespace
