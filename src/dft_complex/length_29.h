#pragma once

#include "common/mirrored.h"
#include "dft_complex/dft_29.h"

namespace {

// The convolution goes through two 28-point transforms, 4 x 7 and 7 x 4 without twiddle factors.
template <Direction D>
void dft_complex_29(Input32 x, Output32 y) {
    constexpr Direction back = opposite(D);
    Complex32x4 u[7];
    split_quarters<D>(x, u, powers<29, 2>);
    const auto U = dft7<D>(u);

    const Complex32x4 x0 = x.four(0, -1, -1, -1);
    Complex32x4 P[7];
    unroll<7>([&](auto k) { P[k] = times_quarters<29, 2, k, D>(U[k]); });
    P[0] = x0 + P[0];
    y.store((x0 + U[0]).front(), 0);

    const auto V = outputs<back>(sum_form7_back(Mirrored(P)));
    join_quarters<back>(y, V, [](int n, int j) { return powers<29, 15>[(7 * n + 4 * j) % 28]; });
}

// The 28-point transforms work on cosine and sine sums c and s. Line{c, s} is c + i*s, line -k of the spectrum, and
// stands for its mirror image, too.
template <Direction D>
void dft_complex_29(Input64 x, Output64 y) {
    using V = Complex64x2;
    const Complex64 x0 = x[0];
    V u[7], v[7];
    split_quarters(x, u, v, powers<29, 2>);
    const auto U = sum_form7(u), W = sum_form7(v);
    y[0] = x0 + U.c[0].low();

    // Times the kernel. On the way back the sums and differences of the 4-point transforms come first: of the lines 0
    // and 2 modulo 4 in `even`, of the lines 1 and 3 in `odd`. These differences are turned by 5*j/7, which moves their
    // outputs by two places.
    Mirrored<7, V> even, odd;
    const auto line7 = kernel29<7> * Line<Complex64>{W.c[0].low(), W.c[0].high()};
    even.z0 =
        sum_and_difference_of_pairs(V{x0 - Kernel<29, 2>::mean * U.c[0].low(), Kernel<29, 2>::middle * U.c[0].high()});
    odd.z0 = {line7.im, line7.re};
    unroll<3>([&](auto i) {
        constexpr int j = i + 1;
        const auto e = sum_and_difference_of_pairs(times(kernel29<-8 * j>, kernel29<14 - 8 * j>, U[j]));
        even.sum[j] = e.re, even.difference[j] = e.im;

        const auto o = times(kernel29<7 + 8 * j>, kernel29<7 - 8 * j>, quarter_lines(W.c[j], W.s[j]));
        const V re = minus_plus_pairs(o.re, pairs_exchanged(o.re)), im = plus_minus_pairs(o.im, pairs_exchanged(o.im));
        odd.sum[j] = low_and_high(im, C<5 * j, 7> * re + S<5 * j, 7> * im);
        odd.difference[j] = low_and_high(re, C<5 * j, 7> * im - S<5 * j, 7> * re);
    });

    // Each of the four 7-point transforms adds up some sums in an order of its own.
    SumForm<7, V> b = {.c = {total<0, 2, 1, 3>(odd), cosines<1, 0, 2, 1, 3>(odd), cosines<2, 0, 2, 1, 3>(odd),
                             cosines<3, 0, 2, 1, 3>(odd)},
                       .s = {V(), sines<1, 1, 2, 3>(odd), sines<2, 1, 2, 3>(odd), sines<3, 1, 2, 3>(odd)}};
    b.s[3] = low_and_high(sines<3, 1, 3, 2>(odd), b.s[3]);
    if (D == Direction::Inverse) {
        b.c[0] = low_and_high(total<1, 3, 2, 0>(odd), b.c[0]);
        b.c[2] = low_and_high(b.c[2], cosines<2, 1, 3, 2, 0>(odd));
        b.s[2] = low_and_high(b.s[2], sines<2, 1, 3, 2>(odd));
    } else {
        b.c[0] = low_and_high(total<0, 2>(odd) + total<1, 3>(odd), b.c[0]);
        b.c[1] = low_and_high(cosines<1, 1, 2, 0, 3>(odd), b.c[1]);
        b.c[2] = low_and_high(b.c[2], cosines<2, 0, 2>(odd) + cosines<2, 1, 3>(odd));
        b.c[3] = low_and_high(b.c[3], cosines<3, 1, 2, 0, 3>(odd));
    }

    auto a = sum_form7_back(even);
    a.c[0] = low_and_high(a.c[0], total<3, 2, 0, 1>(even));
    a.c[3] = low_and_high(a.c[3], cosines<3, 0, 3>(even) + cosines<3, 1, 2>(even));
    const auto A = real_outputs(a), B = real_outputs(b);
    unroll<7>([&](auto k) {
        const V turned = low_and_high(B[k], B[(k + 2) % 7]);
        const auto place = [&](int n) { return powers<29, 15>[(4 * k + n) % 28]; };
        y.store(plus_i<D>(A[k], turned), place(0), place(21));
        y.store(minus_i<D>(A[k], turned), place(14), place(7));
    });
}

}  // namespace
