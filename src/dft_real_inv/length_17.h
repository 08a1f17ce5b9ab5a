#pragma once

#include "dft_real_inv/length_16.h"

namespace kvtg {

// The products that a convolution of length 16 ends with, as a half spectrum.
template <class T>
struct Products16 {
    T re0, re8;
    Pair<T> lines[8];

    KVTG_INLINE T re(int k) const { return k == 0 ? re0 : k == 8 ? re8 : lines[k].first(); }
    KVTG_INLINE T im(int k) const { return lines[k].second(); }
    KVTG_INLINE Pair<T> line(int k) const { return lines[k]; }
};

// Output n goes to the place 6^n mod 17.
template <class Output>
struct Powers17 {
    Output y;

    KVTG_INLINE decltype(auto) operator[](int n) const {
        constexpr int powers[16] = {1, 6, 2, 12, 4, 7, 8, 14, 16, 11, 15, 5, 13, 10, 9, 3};
        return y[powers[n]];
    }
};

// The other outputs are X_0 plus a cyclic convolution of the lines in the order 1, 3, 9, 10, ... of the powers of 3.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_17(const Input& X, Output y) {
    using V = Pair<T>;
    constexpr auto k = Kernel<17, 3>::line;
    constexpr ComplexFactor k1 = k(1), k2 = k(2), k3 = k(3), k4 = k(4), k5 = k(5), k6 = k(6), k7 = k(7);
    constexpr double c = C<1, 16>, s = S<1, 16>;

    // The real parts give the even lines of the spectrum.
    const V x1 = Pair(X.re(1), X.re(3)), x4 = Pair(X.re(4), X.re(5));
    const V x8 = Pair(X.re(8), X.re(7)), x2 = Pair(X.re(2), X.re(6));
    const V sum1 = x1 + x4, sum8 = x8 + x2, difference1 = x1 - x4, difference8 = x8 - x2, total = sum1 + sum8;
    const V line0_8 = sum_and_difference(total), line4 = sum1 - sum8;
    const V turned = difference_and_sum(V(C<1, 8> * Pair(difference1.second(), difference8.second())));
    const V difference = Pair(difference1.first(), difference8.first());
    const V line2 = difference + turned, line6 = difference - turned;

    // The imaginary parts give the odd ones.
    const auto im = [&](int k) __attribute__((always_inline)) { return Pair(X.im(k), X.im(k)); };
    const V w0 = Pair(X.im(4), X.im(1));
    const V w1 = Factors(s, c) * im(3) + Factors(c, -s) * im(5), w3 = Factors(s, c) * im(6) + Factors(c, -s) * im(7);
    const V w2 = sum_and_difference(Pair(T(X.im_times(C<1, 8>, 2)), T(X.im_times(C<1, 8>, 8))));
    const V g0 = w0 + w2, g1 = minus_plus(w1, w3), g2 = first_and_second(w2, w0) - first_and_second(w0, w2);
    const V g3 = exchanged(plus_minus(w1, w3));
    const V line1 = minus_plus(g1, g0), line7 = plus_minus(g0, g1);
    const V line3 = minus_plus(g2, g3), line5 = plus_minus(g2, g3);

    // Times the kernel's, then back.
    const V p = add_to_first(Factors(-1.0 / 16, Kernel<17, 3>::middle) * line0_8, X.re(0));
    const Products16<T> products{p.first(), p.second(),
                              {{}, times(-k1.re, -k1.im, line1), conjugate_times(k2.re, k2.im, line2),
                               conjugate_times(k3.re, k3.im, line3), conjugate_times(k4.re, k4.im, line4),
                               times(-k5.re, -k5.im, line5), times(k6.re, k6.im, line6), times(-k7.re, -k7.im, line7)}};
    y[0] = line0_8.first() + X.re(0);
    dft_real_inv_16<T>(products, Powers17<Output>{y});
}

}  // namespace kvtg
