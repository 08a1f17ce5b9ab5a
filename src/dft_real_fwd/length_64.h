#pragma once

#include "dft_real_fwd/length_16.h"
#include "dft_real_fwd/length_32.h"

namespace kvtg {

// The sums of the inputs half a length apart give the even lines, their differences the odd ones. These are 8 x 4: of
// every fourth difference the odd lines of 16 points, twiddle factors, then 4-point transforms across them. All lines
// are formed as conjugates.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_64(const Four<T> (&x)[16], Output&& X) {
    using V = Four<T>;
    V sum[8], z[8];
    unroll<8>([&](auto j) { sum[j] = x[j] + x[j + 8], z[j] = x[j] - x[j + 8]; });

    constexpr double c = C<1, 16>, s = S<1, 16>;
    const V z2 = C<1, 8> * z[2], z6 = C<1, 8> * z[6];  // each rounded on its own
    const V p = z[0] + (z2 - z6), q = (z2 + z6) + z[4], p_turned = z[0] - (z2 - z6), q_turned = (z2 + z6) - z[4];
    const V re1 = c * z[1] - s * z[5], im1 = s * z[1] + c * z[5];
    const V re3 = s * z[3] - c * z[7], im3 = c * z[3] + s * z[7];
    const V re13 = re1 + re3, im13 = im1 + im3, re_turned = im1 - im3, im_turned = re1 - re3;

    // The lines 1, 3, 5 and 7 of each transform side by side.
    const auto re = transposed(V(p + re13), V(p_turned + re_turned), V(p_turned - re_turned), V(p - re13));
    const auto im = transposed(V(im13 + q), V(im_turned + q_turned), V(im_turned - q_turned), V(im13 - q));

    // Here the processor has time for the even lines.
    dft_real_fwd_32(sum, EvenLines<Output>{X});

    Complex<Four<double>> turned[4];
    unroll<3>([&](auto i) {
        constexpr int r = i + 1;
        const Four<double> cosine(C<r, 64>, C<3 * r, 64>, C<5 * r, 64>, C<7 * r, 64>);
        const Four<double> sine(S<r, 64>, S<3 * r, 64>, S<5 * r, 64>, S<7 * r, 64>);
        turned[r] = twiddled<Four<double>>(cosine, sine, re[r], im[r]);
    });
    const Complex<V> t0(re[0], im[0]), t1 = turned[1], t2 = turned[2], t3 = turned[3];
    const Complex<V> even = t0 + t2, odd = t1 + t3, odd_turned = t1 - t3;
    const V even_turned = t0.re - t2.re, minus_even_turned = t2.im - t0.im;
    write_any_lines<63, 61, 59, 57>(X, even.re + odd.re, even.im + odd.im);
    write_any_lines<17, 19, 21, 23>(X, even_turned - odd_turned.im, minus_even_turned - odd_turned.re);
    write_any_lines<33, 35, 37, 39>(X, even.re - odd.re, odd.im - even.im);
    write_any_lines<49, 51, 53, 55>(X, even_turned + odd_turned.im, minus_even_turned + odd_turned.re);
}

}  // namespace kvtg
