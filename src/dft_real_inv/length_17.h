#pragma once

#include "common/kernel.h"
#include "dft_real_inv/inverse_16.h"

namespace {

// The products with the kernel's lines, as a half spectrum of length 16.
template <class T>
struct Products16 {
    T re0, re8;
    Pair<T> lines[8];

    T re(int k) const { return k == 0 ? re0 : k == 8 ? re8 : lines[k].first(); }
    Pair<T> line(int k) const { return lines[k]; }
};

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order 1, 3, 9, 10, ... of the
// powers of 3.
template <class T, class Input, class Output>
void dft_real_inv_17(const Input& X, Output y) {
    using V = Pair<T>;
    constexpr auto k = Kernel<17, 3>::line;
    constexpr ComplexFactor k1 = k(1), k2 = k(2), k3 = k(3), k4 = k(4), k5 = k(5), k6 = k(6), k7 = k(7);
    constexpr double c = C<1, 16>, s = S<1, 16>;

    // The real parts give the even lines of the spectrum.
    const V x1 = firsts(X.line(1), X.line(3)), x4 = firsts(X.line(4), X.line(5));
    const V x8 = firsts(X.line(8), X.line(7)), x2 = firsts(X.line(2), X.line(6));
    const V sum1 = x1 + x4, sum8 = x8 + x2, difference1 = x1 - x4, difference8 = x8 - x2, total = sum1 + sum8;
    const V line0_8 = sum_and_difference(total), line4 = sum1 - sum8;
    const V turned = difference_and_sum(V(C<1, 8> * seconds(difference1, difference8)));
    const V difference = firsts(difference1, difference8);
    const V line2 = difference + turned, line6 = difference - turned;

    // The imaginary parts give the odd ones.
    const V w0 = seconds(X.line(4), X.line(1));
    const InDouble<V> im3_5 = seconds(X.line(3), X.line(5)), im6_7 = seconds(X.line(6), X.line(7));
    const V w1 = Factors(s, -s) * im3_5 + c * exchanged(im3_5), w3 = Factors(s, -s) * im6_7 + c * exchanged(im6_7);
    const V w2 = sum_and_difference(V(X.im_times(C<1, 8>, 2, 8)));
    const V g0 = w0 + w2, g1 = minus_plus(w1, w3), g2 = conjugate_difference(w2, w0);
    const V g3 = exchanged(plus_minus(w1, w3));
    const V line1 = minus_plus(g1, g0), line7 = plus_minus(g0, g1);
    const V line3 = minus_plus(g2, g3), line5 = plus_minus(g2, g3);

    // Times the kernel's, then back.
    const V p = add_to_first(Factors(-1.0 / 16, Kernel<17, 3>::middle) * line0_8, X.re(0));
    const Products16<T> products{p.first(),
                                 p.second(),
                                 {{},
                                  -k1 * line1,
                                  times_conjugate(k2, line2),
                                  times_conjugate(k3, line3),
                                  times_conjugate(k4, line4),
                                  -k5 * line5,
                                  k6 * line6,
                                  -k7 * line7}};
    y[0] = line0_8.first() + X.re(0);
    const auto outputs = inverse_16<T>(CircularLines<16, Products16<T>>{products});
    unroll<4>([&](auto i) {  // the outputs come in the order of the powers of 6
        constexpr const int* n = &powers<17, 6>[4 * i];
        write_pairs(y, n[0], n[1], n[2], n[3], Four<T>(outputs[2 * i], outputs[2 * i + 1]));
    });
}

}  // namespace
