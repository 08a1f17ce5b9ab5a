// The 19-point transform that longer ones are made of.
#pragma once

#include "dft_complex/convolution.h"

namespace {

template <int k, int r = 1>
inline constexpr ComplexFactor sum_kernel19 = Kernel<19, 2, r>::sum_line(k);

// The lines of the cosine and sine sums, in the order in which 3 x 3 points leave them.
template <int r>
inline constexpr std::array<int, 9> lines19 = [] {
    std::array<int, 9> lines{};
    for (int n = 0; n < 9; n++) lines[n] = r * powers<19, 2>[(9 + 10 * (n / 3) + 6 * (n % 3)) % 18] % 19;
    return lines;
}();

// The sums of x_k and x_(19-k) meet the cosines in a cyclic convolution of length 9, their differences the sines in a
// negacyclic one. Taken at every second place, the negacyclic one is cyclic, too.
template <int r, class Input>
auto sums19(const Input& x) {
    using V = std::decay_t<decltype(x[0])>;
    constexpr auto order = powers<19, 2>;
    constexpr double h = S<1, 3>;
    V sum[9], difference[9];
    unroll<9>([&](auto n) {
        constexpr int column = 4 * (n / 3) % 6, j = order[column + 3 * (n % 3)], k = order[column + 6 * (n % 3)];
        sum[n] = x[j] + x[19 - j];
        difference[n] = x[k] - x[19 - k];
    });
    Spectrum9<V> E = spectrum9(sum, root9<4>, root9<2>), O = spectrum9(difference, root9<5>, root9<7>);
    Sums<lines19<r>, V> X;
    X.line0 = x[0] + E.line0;

    // Times the kernel's even lines, and its odd ones.
    constexpr ComplexFactor K6 = sum_kernel19<6, r>, K15 = sum_kernel19<15, r>;
    E.line0 = x[0] - Kernel<19, 2>::mean * E.line0;
    E.third = {(K6 * E.third).re, ((h * K6) * E.third).im};
    E.others = {sum_kernel19<2, r> * E.others[0], sum_kernel19<8, r> * E.others[1], sum_kernel19<14, r> * E.others[2]};
    O.line0 = Kernel<19, 2, r>::middle * O.line0;
    O.third = {(K15 * O.third).re, ((h * K15) * O.third).im};
    O.others = {sum_kernel19<1, r> * O.others[2], sum_kernel19<7, r> * O.others[0], sum_kernel19<13, r> * O.others[1]};

    const auto cosine = signal9(E, root9<1>, root9<2>), sine = signal9(O, root9<5>, root9<1>);
    unroll<9>([&](auto n) { X.c[n] = cosine[n / 3][(3 - n % 3) % 3], X.s[n] = sine[n / 3][n % 3]; });
    return X;
}

// The same in single precision, with its lines completed. An inverse transform is a forward one that takes its inputs
// the other way round. The convolution goes through 9-point transforms of the inputs at its even places and of those at
// its odd ones, and back. Their lines k make the lines k and k + 9 of 18. The even ones meet the real part of the
// kernel, the odd ones its imaginary part.
template <Direction D, int r, class V>
std::array<V, 19> single_dft19(const V (&x)[19]) {
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<19, 2>;
    V u[9], v[9];
    unroll<9>([&](auto n) {
        constexpr int k = 2 * (n / 3) + 6 * (n % 3) + (D == Direction::Inverse ? 9 : 0);
        u[n] = x[order[k]], v[n] = x[order[k + 9]];
    });
    const auto U = spectrum9(u, root9<7>, root9<5>), W = spectrum9(v, root9<7>, root9<5>);

    using K = Kernel<19, 2, r>;
    const V dc = U.line0 + W.line0, line0 = x[0] - K::mean * dc, line9 = K::middle * (U.line0 - W.line0);
    Line<V> even[8], odd[8];
    unroll<4>([&](auto n) {
        constexpr int k = std::array{1, 3, 4, 7}[n];
        const auto line = [](const Spectrum9<V>& X) { return k == 3 ? X.third : X.others[(k / 3 + 1) % 3]; };
        const Line<V> p = sum_kernel19<split_index<2, 9>(0, k), r> * (line(U) + line(W));
        const Line<V> q = sum_kernel19<split_index<2, 9>(1, k), r> * (line(U) - line(W));
        even[k] = {plus_i<forward>(p.re, q.re), plus_i<forward>(p.im, q.im)};
        odd[k] = {minus_i<forward>(p.re, q.re), minus_i<forward>(p.im, q.im)};
    });

    const auto at_even = signal9(
        Spectrum9<V>{plus_i<forward>(line0, line9), {even[3].re, S<1, 3> * even[3].im}, {even[1], even[4], even[7]}},
        root9<1>, root9<2>);
    // At the odd places line k of 18 is turned by another k/18.
    const auto a = real_outputs3(minus_i<forward>(line0, line9), root<12, 18>, odd[3]);
    const auto b = dft3<forward>(odd[1], odd[4], odd[7]);
    const std::array<V, 3> at_odd[] = {real_outputs3(a[0], root<10, 18>, b[2]), real_outputs3(a[1], root<12, 18>, b[0]),
                                       real_outputs3(a[2], root<14, 18>, b[1])};
    std::array<V, 19> X = {x[0] + dc};
    unroll<9>([&](auto n) {
        constexpr int k = 2 * (n / 3) + 6 * (n % 3);
        X[r * order[k] % 19] = at_even[n / 3][n % 3];
        X[r * order[k + 1] % 19] = at_odd[n / 3][n % 3];
    });
    return X;
}

}  // namespace
