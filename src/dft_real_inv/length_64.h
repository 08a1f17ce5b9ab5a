#pragma once

#include "dft_real_inv/inverse_16.h"

namespace {

// The parts of outputs n to n + 3: a has n and n + 1 side by side, b the other two.
template <class T>
Complex<Four<T>> four_outputs(Four<T> a, Four<T> b) {
    return parts(lows(a, b), highs(a, b));
}

// The even half of 64 points. It is split as 32 points are, but its odd lines 1, 5, 9, ... are turned in two steps,
// before and after two 4-point transforms: that of their sums gives the even outputs, that of their differences the odd
// ones.
template <class T, class Input>
std::array<Four<T>, 8> even_half_64(const Input& X) {
    using V = Four<T>;
    const V a = X.both(1, 5), b = X.both(17, 21), c = X.both(7, 3), d = X.both(23, 19), sum01 = a + b, sum23 = c + d;
    const V difference01 = twiddled<1, 5, 32>(a - b);
    const V difference23 = twiddled<7, 3, 32>(c - d);
    const V line2 = conjugate(lows(sum23, difference23)), line3 = conjugate(highs(sum23, difference23));
    const auto [y0, y1, y2, y3] =
        dft4<Direction::Inverse>(lows(sum01, difference01), highs(sum01, difference01), line2, line3);
    const V u = C<1, 8> * y2;  // rounded on its own
    const Complex<V> odd[2] = {four_outputs(y0, twiddled<2, 32>(y1)),
                               four_outputs(V(plus_i(u, u)), twiddled<6, 32>(y3))};

    const auto outputs = inverse_16<T>(CircularLines<32, Input>{X, 0, 2});
    std::array<V, 4> even;
    unroll<4>([&](auto i) { even[i] = V(outputs[2 * i], outputs[2 * i + 1]); });
    return join_even_and_odd(even, [&](int i) { return odd[i]; });
}

// Split as at 16 points.
template <class T, class Input, class Output>
void dft_real_inv_64(const Input& X, Output y) {
    using V = Four<T>;
    const auto even = even_half_64<T>(CircularLines<64, Input>{X, 0, 2});
    const auto z = complex_inverse_16<T>(CircularLines<64, Input>{X, 1, 4});

    // The outputs of the odd lines, turned by j/64.
    Complex<V> odd[4];
    unroll<4>([&](auto i) {
        constexpr int n = 4 * i;
        const Complex<V> four = four_outputs(z[2 * i], z[2 * i + 1]);
        const Four<double> cosines(C<n, 64>, C<n + 1, 64>, C<n + 2, 64>, C<n + 3, 64>);
        const Four<double> sines(S<n, 64>, S<n + 1, 64>, S<n + 2, 64>, S<n + 3, 64>);
        const V re = cosines * four.re - sines * four.im, im = sines * four.re + cosines * four.im;
        odd[i] = {re, im};
        const auto with_first = [&](V first_re, V first_im) {
            odd[i] = {diagonal(first_re, re, re, re), diagonal(first_im, im, im, im)};
        };
        if (n == 0) with_first(four.re, four.im);
        const V u = C<1, 8> * four.re, v = C<1, 8> * four.im;  // rounded each on its own
        if (n == 8) with_first(u - v, u + v);
    });

    const auto outputs = join_even_and_odd(even, [&](int i) { return odd[i]; });
    unroll<16>([&](auto i) { write_four(y, 4 * i, outputs[i]); });
}

}  // namespace
