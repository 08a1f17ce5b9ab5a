// A prime length p as a convolution. All its lines but the first are x_0 plus a cyclic convolution of the other inputs,
// in the order of the powers of a generator g, with a kernel: a transform of length p - 1, a product with the spectrum
// of the kernel and a transform back compute it. The outputs come in the order of the powers of 1/g.
#pragma once

#include <array>

#include "common/constants.h"

namespace {

struct ExactComplex {
    Exact re, im;
};

constexpr ExactComplex operator*(ExactComplex a, ExactComplex b) {
    return {a.re * b.re - a.im * b.im, a.re * b.im + a.im * b.re};
}

// exp(-2*pi*i*k/N) for k = 0 .. N-1
template <int N>
inline constexpr auto exact_roots = [] {
    std::array<ExactComplex, N> roots{};
    for (int k = 0; k < N; k++) roots[k] = {exact_cos(k, N), -exact_sin(k, N)};
    return roots;
}();

// A part of a sum that is zero comes out as some 1e-33.
constexpr Exact exact_part(Exact sum) { return sum * sum < 1e-60Q ? 0 : sum; }

// g^n modulo p, for two rounds of n.
template <int p, int g>
inline constexpr auto powers = [] {
    std::array<int, 2 * p - 2> powers{1};
    for (int n = 1; n < 2 * p - 2; n++) powers[n] = powers[n - 1] * g % p;
    return powers;
}();

// The kernel w^(r/g^j), j = 0 .. p-2, with w = exp(-2*pi*i/p). With another r than 1 the outputs of the convolution are
// the lines r*k in place of k; r = p - 1 makes the transform inverse.
template <int p, int g, int r = 1>
struct Kernel {
    // Line k of its spectrum, divided by p - 1.
    static constexpr ExactComplex exact_line(int k) {
        ExactComplex sum{0, 0};
        for (int j = 0; j < p - 1; j++) {
            const int turn = (j * k % (p - 1) + p - 1) % (p - 1);
            const ExactComplex term = exact_roots<p>[powers<p, g>[p - 1 - j] * r % p] * exact_roots<p - 1>[turn];
            sum = {sum.re + term.re, sum.im + term.im};
        }
        return {exact_part(sum.re) / (p - 1), exact_part(sum.im) / (p - 1)};
    }

    // What line k of real inputs is multiplied with: twice the kernel's line, because it stands for its conjugate too.
    // The sum is rounded before it is divided by p - 1, and multiplied with a rounded quotient: some factors are one
    // unit off the nearest value.
    static constexpr ComplexFactor line(int k) {
        const ExactComplex line = exact_line(k);
        // The 19-point transforms of 57 points have the nearest value in two places.
        const bool nearest = p == 19 && g == 2 && r == 3 && (k == 5 || k == 13);
        return {nearest ? rounded(2 * line.re) : rounded((p - 1) * line.re) * (2.0 / (p - 1)),
                rounded((p - 1) * line.im) * (2.0 / (p - 1))};
    }

    // Where the even lines make the cosine sums of the outputs and the odd ones the sine sums, these come times -i.
    static constexpr ComplexFactor sum_line(int k) {
        const ComplexFactor factor = line(k);
        return k % 2 ? ComplexFactor{factor.im, -factor.re} : factor;
    }

    // Where the even lines make real parts and the odd ones imaginary parts, these are taken without their factor -i.
    static constexpr ComplexFactor line_without_i(int k) {
        const ComplexFactor factor = line(k);
        return k % 2 ? ComplexFactor{-factor.im, factor.re} : factor;
    }

    // Lines 0 and (p-1)/2 stand for themselves: -mean, and middle or, where 4 divides p - 3, i*middle.
    static constexpr double mean = 1.0 / (p - 1), middle = (line((p - 1) / 2).re + line((p - 1) / 2).im) / 2;
};

// For 31 points, the sum_line that leaves i, j and k modulo 2, 3 and 5.
template <int r = 1>
consteval ComplexFactor real_kernel_31(int i, int j, int k) {
    return Kernel<31, 3, r>::sum_line(split_index<2, 15>(i, split_index<3, 5>(j, k)));
}

}  // namespace
