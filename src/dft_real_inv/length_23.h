#pragma once

#include "common/mirrored.h"
#include "dft_real_inv/kernels.h"

namespace kvtg {

// The sum of x and five terms, added in their order but for one that comes first: term i in the first place of the
// pair, term j in the second.
KVTG_INLINE Pair<double> add_terms(Pair<double> x, const Pair<double> (&terms)[5], int i = 0, int j = 0) {
    const auto at = [](int step, int first) { return step == 0 ? first : step <= first ? step - 1 : step; };
    unroll<5>([&](auto step) { x = x + first_and_second(terms[at(step, i)], terms[at(step, j)]); });
    return x;
}

// The term that comes first in the last sums of what the imaginary parts give, and whether line 0 comes before it in
// every other sum instead of last.
struct Orders23 {
    int cosines[5], sines[5];
    bool line0_first;
};

// The other outputs are X_0 plus a cyclic convolution of the lines in the order of the powers of 5, 2 x 11. The real
// parts give what outputs n and 23-n have in common, the imaginary parts what they differ in, side by side.
template <class T, Orders23 orders = Orders23{{4, 0, 0, 0, 3}, {0, 3, 0, 0, 4}, false}, class Input, class Output>
KVTG_INLINE void dft_real_inv_23(const Input& X, Output y) {
    using V = Pair<T>;
    const Pair<double> nothing(-0.0, -0.0);  // +0.0 would change a sum of negative zeros
    constexpr int order[11] = {1, 18, 2, 13, 4, 3, 8, 6, 16, 12, 9};
    V t[11];
    unroll<11>([&](auto r) { t[r] = SteppedLines<23, Input>{X, 0, 1}.line(order[r]); });
    const Mirrored<11, V> mirrored(t);
    const auto& b = mirrored.difference;
    const V sum = total<0, 1, 5, 3, 4, 2>(mirrored);
    const V line0 = add_to_first(Factors(-1.0 / 22, -Kernel<23, 5>::middle) * sum, X.re(0));

    // Five lines of the spectrum, the conjugates, times the kernel's.
    constexpr int f[5] = {10, 9, 3, 7, 6};
    V re[5], im[5];
    unroll<5>([&](auto i) {
        constexpr int k = f[i];
        constexpr ComplexFactor cosine = Kernel<23, 5>::line(2 * k);
        constexpr ComplexFactor sine = Kernel<23, 5>::line(2 * k - 11);
        const Factors factor_re(cosine.re, sine.im), factor_im(cosine.im, -sine.re);
        const V c = cosines<k, 0, 1, 5, 3, 4, 2>(mirrored);
        const V s = add_terms(nothing, {S<k, 11> * b[1], S<5 * k, 11> * b[5], S<3 * k, 11> * b[3],
                                            S<4 * k, 11> * b[4], S<2 * k, 11> * b[2]}, 0, k == 10 || k == 6 ? 2 : 0);
        re[i] = factor_re * c + factor_im * s;
        im[i] = factor_im * c - factor_re * s;
    });

    // Back. What comes from the imaginary parts is added in the reverse order, line 0 last.
    const V first(line0.first(), -0.0), last(-0.0, line0.second());
    V p[5], q[5];
    unroll<5>([&](auto i) { p[i] = first_and_second(re[i], re[4 - i]), q[i] = first_and_second(im[i], im[4 - i]); });
    y[0] = sum.first() + X.re(0);
    write_mirrored<22, 23, T>(y, first + p[0] + p[1] + p[2] + p[3] + p[4] + last);
    unroll<5>([&](auto j) {
        constexpr int n = j + 1;
        Pair<double> cosines[5], sines[5];
        unroll<5>([&](auto i) {
            cosines[i] = Factors(C<n * f[i], 11>, C<n * f[4 - i], 11>) * p[i];
            sines[i] = Factors(S<n * f[i], 11>, S<n * f[4 - i], 11>) * q[i];
        });
        constexpr bool line0_first = orders.line0_first && n % 2;
        const Pair<double> both = add_terms(line0_first ? line0 : first, cosines, 0, orders.cosines[j]);
        const V even = line0_first ? both : both + last;
        const V odd = add_terms(nothing, sines, n == 1 ? 2 : n == 2 ? 3 : 0, orders.sines[j]);
        write_mirrored<23 - order[n], 23, T>(y, even + odd);
        write_mirrored<23 - order[11 - n], 23, T>(y, even - odd);
    });
}

}  // namespace kvtg
