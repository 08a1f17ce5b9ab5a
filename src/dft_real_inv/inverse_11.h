// The 11-point transform, by itself and as a part of longer ones.
#pragma once

#include "common/kernel.h"
#include "common/mirrored.h"

namespace {

// Output 0, and the spectrum of the convolution that gives the others.
template <class V>
struct Convolution11 {
    decltype(V().first()) output0;
    V u0, u1, v1, u2, v2;
};

// All outputs but output 0 are line 0 plus a cyclic convolution of the lines in the order 1, 2, 4, 8, 5, ... of the
// powers of 2, 2 x 5. V is a Pair, the real part of a line beside the imaginary part, a Four for two transforms side by
// side, or a Complex<Four> for four. The kernel has another r where the transform is a part of a longer one. The real
// parts give the even lines of the convolution's spectrum, the imaginary parts the odd ones; at 22 points the total of
// the imaginary parts may stay double.
template <int r, bool exact_total = false, class V>
Convolution11<V> convolution_11(decltype(V().first()) line0, const std::array<V, 5>& lines) {
    const auto [line1, line2, line3, line4, line5] = lines;
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    constexpr auto k = Kernel<11, 2, r>::line;
    constexpr ComplexFactor k2 = k(2), k3 = k(3), k4 = k(4), k9 = k(9);

    // The spectrum: a line is a + i*b.
    const V p1 = plus_minus(line5, line2), p2 = line3 + line4, q1 = minus_plus(line2, line5), q2 = line3 - line4;
    const V a1 = line1 + c1 * p1 + c2 * p2, b1 = s1 * q1 + Factors(-s2, s2) * q2;
    const V a2 = line1 + c2 * p1 + c1 * p2, b2 = Factors(s2, -s2) * q1 + s1 * q2;
    const V total = p2 + (line1 + p1);
    const InDouble<V> im_total = exact_total ? InDouble<V>(p2) + (InDouble<V>(line1) + p1) : InDouble<V>(total);
    const InDouble<V> totals = first_and_second(InDouble<V>(total), im_total);

    // Times the kernel's.
    const V u0 = add_to_first(Factors(-1.0 / 10, Kernel<11, 2, r>::middle) * totals, line0);
    const V u1 = Factors(k2.re, k3.im) * a1 + Factors(k2.im, -k3.re) * b1;
    const V v1 = Factors(k2.re, -k3.im) * b1 - Factors(k2.im, k3.re) * a1;
    const V u2 = Factors(k4.re, k9.im) * a2 + Factors(k4.im, -k9.re) * b2;
    const V v2 = Factors(k4.re, k9.im) * b2 - Factors(k4.im, -k9.re) * a2;
    return {total.first() + line0, u0, u1, v1, u2, v2};
}

// Outputs 2, 6, 7, 8 and 10, each beside output 11-n, at the places n; output 0 is alone. With another r the place n
// holds output r * n.
inline constexpr int places_11[] = {2, 6, 7, 8, 10};

template <class V>
struct Outputs11 {
    decltype(V().first()) output0;
    V pair[11];
};

// The way back: 2-point transforms, then two 5-point ones side by side. 22 and 33 points form all spectra before the
// outputs: that keeps the processor busy.
template <class V>
Outputs11<V> outputs_11(const Convolution11<V>& convolution) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const auto& [output0, u0, u1, v1, u2, v2] = convolution;
    const V z0 = difference_and_sum(u0), z1 = difference_and_sum(u1), z2 = difference_and_sum(u2);
    const V w1 = difference_and_sum(v1), w2 = difference_and_sum(v2);
    const V g1 = z0 + c1 * z1 + c2 * z2, h1 = s1 * w1 + s2 * w2;
    const V g2 = z0 + c2 * z1 + c1 * z2, h2 = s1 * w2 - s2 * w1;
    Outputs11<V> y;
    y.output0 = output0;
    y.pair[10] = z0 + z1 + z2;
    y.pair[6] = g1 + h1;
    y.pair[2] = g1 - h1;
    y.pair[7] = g2 + h2;
    y.pair[8] = g2 - h2;
    return y;
}

// All outputs in turn.
template <int r, class V>
auto in_order(const Outputs11<V>& y) {
    std::array<decltype(y.output0), 11> outputs = {y.output0};
    for (int place : places_11) {
        const int n = r * place % 11;
        outputs[n] = y.pair[place].first(), outputs[11 - n] = y.pair[place].second();
    }
    return outputs;
}

}  // namespace
