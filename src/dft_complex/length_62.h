#pragma once

#include "dft_complex/dft_31.h"
#include "dft_complex/splits_with_twiddles.h"

namespace {

// 31 x 2 with twiddle factors: the 31-point transforms of the even inputs and of the odd ones side by side. Their
// convolution begins with the 2-point stage: the sums meet the even lines of the kernel's spectrum and the differences
// the odd ones.
template <Direction D>
void dft_complex_62(Input32 x, Output32 y) {
    using V = Complex32x4;
    using K = Kernel<31, 3>;
    const auto z = [&](int n) { return x.two(2 * n, 2 * n + 1); };
    V sum[5], re[5], im[5];
    unroll<5>([&](auto k) {  // in reversed order: c + i*s is line k
        const auto pair = [&](int n) {
            const int m = powers<31, 3>[place6<5>(5 - k, 0, n)];
            return V(z(m) + z(31 - m), z(m) - z(31 - m));
        };
        const auto [line0, line1] = spectrum3(pair(0), pair(1), pair(2));
        sum[k] = line0, re[k] = line1.re, im[k] = line1.im;
    });
    const auto u = sum_form_sqrt5(sum);
    const auto v = sum_form<Line0::PairsFirst>(re), w = sum_form<Line0::PairsFirst>(im);

    const auto lines = [](Line<V> a) { return a; };
    const auto choose = [](int n, V usual, V other) {  // of the odd lines, one part has the other order
        if (n == 0) return usual;
        const bool is_im = (n == 1) == (D == Direction::Forward);
        return front_and_back(usual, is_im ? first_and_second(usual, other) : first_and_second(other, usual));
    };
    const Complex32x2 line0 = u.c[0].front(), line15 = u.c[0].back();
    const auto Y = signal31<3, 1, 2>(V(z(0) - K::mean * line0, K::middle * line15), u, v, w, lines, choose);

    std::array<V, 15> outputs;
    unroll<15>([&](auto n) { outputs[n] = plus_minus_i_fours(Y[n % 3 * 5 + n % 5]); });
    join_columns2<D, 31, [](int n) { return powers<31, 3>[place6<5>(n, 0, n)]; }>(y, z(0) + line0, outputs);
}

// 2 x 31 without twiddle factors: the 31-point transforms first. They meet in their cosine and sine sums.
template <Direction D>
void dft_complex_62(Input64 x, Output64 y) {
    const auto even = [&](int a, int b) { return x.two(2 * a, 2 * b); };
    const auto odd = [&](int a, int b) { return x.two((2 * a + 31) % 62, (2 * b + 31) % 62); };
    const auto U = sums31<D, 12, 2, 2>(x[0], even), V = sums31<D, 12, 2, 2>(x[31], odd);
    join_halves<D>(y, U, V);
}

}  // namespace
