#pragma once

#include "common/kernel.h"
#include "common/real_dft_13.h"
#include "dft_real_inv/inverse_52.h"

namespace {

// A line of the kernel's spectrum.
template <int k>
inline constexpr ComplexFactor kernel53_back = Kernel<53, 2, 52>::line(k);

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 2. Its
// transforms are 4 x 13 without twiddle factors, and those of 13 points are convolutions again. The real parts of the
// lines give the even lines of the spectrum, the imaginary parts the odd ones: two transforms of real values for each.
template <class T, class Input, class Output>
void dft_real_inv_53(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;

    // The second transform of imaginary parts has its inputs shifted by 6, and twiddle factors.
    P re[13], im[13], shifted_im[13];
    unroll<13>([&](auto n) {
        constexpr int e = 28 * n % 52;
        const V parts = interleaved(X.both(powers<53, 2>[e], powers<53, 2>[(e + 13) % 52]));
        re[n] = parts.low(), im[n] = parts.high();
    });
    unroll<13>([&](auto n) { shifted_im[n] = first_and_second(im[n], im[(n + 7) % 13]); });
    const RealDft13<2, P> a(re);
    const RealDft13<5, P, 12> b(shifted_im);

    // Times the kernel's lines.
    constexpr ComplexFactor k13 = kernel53_back<13>;
    const P total = sum_and_difference(a.line0);
    const P line0_26 = add_to_first(Factors(-1.0 / 52, Kernel<53, 2>::middle) * total, X.re(0));
    const P line13 = k13 * exchanged(b.line0);
    Pairs13<V> even_re, even_im, odd_re_im, odd_im_re;
    unroll<3>([&](auto i) {
        constexpr int n = pairs_13[i][0], m = pairs_13[i][1], j = 2 * n % 13, k = 2 * m % 13;
        {
            const V re = interleaved(a.re[j], a.re[k]), im = interleaved(a.im[j], a.im[k]);
            const Complex<V> z(sum_and_difference_of_pairs(re), sum_and_difference_of_pairs(im));
            const Complex<V> products = times(kernel53_back<4 * n>, kernel53_back<4 * m>, kernel53_back<4 * n + 26>,
                                              kernel53_back<4 * m + 26>, z);
            even_re[i] = products.re, even_im[i] = products.im;
        }
        const V re = interleaved(b.re[j], b.re[k]), im = interleaved(b.im[j], b.im[k]);
        const Factors c(C<12 * n, 13>, C<12 * m, 13>), s(S<12 * n, 13>, S<12 * m, 13>);
        const P turned_re = c * re.high() - s * im.high(), turned_im = s * re.high() + c * im.high();
        const Complex<V> z(V(turned_re - im.low(), turned_re + im.low()),
                           V(re.low() + turned_im, re.low() - turned_im));
        const Complex<V> products = times(kernel53_back<13 + 4 * n>, kernel53_back<13 + 4 * m>,
                                          kernel53_back<13 - 4 * n>, kernel53_back<13 - 4 * m>, z);
        odd_re_im[i] = lows(products.re, products.im) + highs(products.re, products.im);
        odd_im_re[i] = lows(products.im, products.re) - highs(products.im, products.re);
    });

    const Outputs52<T> outputs =
        outputs_52(line0_26, spectrum_3_4(even_re, even_im), line13, spectrum_4_3(odd_re_im, odd_im_re));
    constexpr auto place = [](int r, int n) { return powers<53, 27>[split_index<4, 13>(r, n)]; };
    y[0] = total.first() + X.re(0);
    write_pairs(y, place(0, 0), place(1, 0), place(2, 0), place(3, 0), outputs.multiples);
    unroll<3>([&](auto i) {
        constexpr int n = 2 * pairs_13[i][0], m = 2 * pairs_13[i][1];
        unroll<4>([&](auto r) {
            write_pairs(y, place(r, n), place(r, m), place(r, -n), place(r, -m), outputs.others[i][r]);
        });
    });
}

}  // namespace
