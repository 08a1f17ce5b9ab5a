// The 31-point transform that longer ones are made of.
#pragma once

#include "dft_complex/split_6.h"

namespace {

template <int g, int r, int k>
inline constexpr ComplexFactor sum_kernel31 = Kernel<31, g, r>::sum_line(k);

// What follows the first 5-point stage of the convolution: u has the sums for line 0 of the 3-point transforms, v and w
// for the two parts of line 1. `lines` does what is left to do for the lines k and k + 15, which come out side by side;
// one of them is even and one is odd, and they go through 15-point transforms. Value 5*n + k of the result has the sums
// c and s of output r * g^(6*k + 10*n), which is c + i*s. Some places add up sum 0 or m in another order: `choose` gets
// both for every n.
template <int g, int r, int m, class V, class Lines, class Choose>
std::array<V, 15> signal31(V line0, const SumForm<5, V>& u, const SumForm<5, V>& v, const SumForm<5, V>& w, Lines lines,
                           Choose choose) {
    const auto product = [&](auto k, Line<V> a) {
        return times(sum_kernel31<g, r, k>, sum_kernel31<g, r, k + 15>, lines(a));
    };
    const auto p =
        real_outputs3(line0, ComplexFactors{sum_kernel31<g, r, 10>, sum_kernel31<g, r, 25>}, lines({v.c[0], w.c[0]}));
    std::array<Line<V>, 3> q[3];
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const Line<V> a = u[k], b = v[k], c = w[k];
        q[k] = dft3<Direction::Forward>(product(std::integral_constant<int, 6 * k>(), a),
                                        product(std::integral_constant<int, 6 * k + 10>(), plus_i(b, c)),
                                        product(std::integral_constant<int, 6 * k + 20>(), minus_i(b, c)));
    });
    std::array<V, 15> y;
    unroll<3>([&](auto n) {
        const V a = p[n], b = q[1][n].re, c = q[2][n].re;
        auto sums = real_sums5(a, q[1][n], q[2][n]);
        sums.c[0] = choose(n, a + (b + c), a + b + c);
        if (n > 0) sums.c[m] = choose(n, sums.c[m], C<m, 5> * b + C<2 * m, 5> * c + a);
        const auto outputs = real_outputs(sums);
        unroll<5>([&](auto k) { y[5 * n + k] = outputs[k]; });
    });
    return y;
}

// The lines whose two sums signal31 gives, in its order.
template <int g, int r>
inline constexpr std::array<int, 15> lines31 = [] {
    std::array<int, 15> lines{};
    for (int n = 0; n < 15; n++) lines[n] = 31 - r * powers<31, g>[place6<5>(n % 5, 0, n / 5)] % 31;
    return lines;
}();

// Of the first 30-point transform, 3 x 5 x 2 without twiddle factors, the lines that are mirror images of others are
// left out. z(k, j) has two inputs side by side.
template <Direction D, int g, int r, int m, class Input>
PackedSums<lines31<g, r>> sums31(Complex64 x0, Input z) {
    using V = Complex64x2;
    const auto order = [](int a, int b, int c) { return powers<31, g>[place6<5>(a, b, c)]; };
    V sum[5], re[5], im[5];
    unroll<5>([&](auto k) {  // in reversed order: c + i*s is line k
        const auto pair = [&](int n) { return z(order((5 - k) % 5, 0, n), order((5 - k) % 5, 1, n)); };
        const auto [line0, line1] = spectrum3(pair(0), pair(1), pair(2));
        sum[k] = line0, re[k] = line1.re, im[k] = line1.im;
    });
    const auto u = sum_form<Line0::PairsFirst>(sum), v = sum_form<Line0::PairsFirst>(re),
               w = sum_form<Line0::PairsFirst>(im);
    const V lines_0_15 = sum_and_difference_of_pairs(u.c[0]);
    const Complex64 line0 = lines_0_15.low(), line15 = lines_0_15.high();
    const auto lines = [](Line<V> a) { return sum_and_difference_of_pairs(a); };
    const auto choose = [](int n, V usual, V other) {
        // The forward transform adds up some of the sine sums in another order.
        return D == Direction::Forward && (n == 0 || n == m) ? low_and_high(usual, other) : usual;
    };
    const V base = {x0 - Kernel<31, g>::mean * line0, Kernel<31, g, r>::middle * line15};
    return {x0 + line0, signal31<g, r, m>(base, u, v, w, lines, choose)};
}

}  // namespace
