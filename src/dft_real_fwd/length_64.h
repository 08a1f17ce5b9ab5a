#pragma once

#include "dft_real_fwd/dft_32.h"

namespace {

// The sums of the inputs half a length apart give the even lines, their differences the odd ones. These are 8 x 4: of
// every fourth difference the odd lines of 16 points, twiddle factors, then 4-point transforms across them.
template <class T, class Output>
void dft_real_fwd_64(const RealInput<T, 64>& x, Output& X) {
    using V = Four<T>;
    V sum[8], z[8];
    unroll<8>([&](auto j) {
        const V a = x.four(4 * j), b = x.four(4 * j + 32);
        sum[j] = a + b, z[j] = a - b;
    });

    constexpr double c = C<1, 16>, s = S<1, 16>;
    const V z2 = C<1, 8> * z[2], z6 = C<1, 8> * z[6];  // each rounded on its own
    const V re1 = c * z[1] - s * z[5], im1 = s * z[1] + c * z[5];
    const V re3 = s * z[3] - c * z[7], im3 = c * z[3] + s * z[7];
    const V p = z[0] + (z2 - z6), q = z[4] + (z2 + z6), re13 = re1 + re3, im13 = im1 + im3;
    const V p_turned = z[0] - (z2 - z6), q_turned = (z2 + z6) - z[4], re_turned = im3 - im1, im_turned = re1 - re3;

    // The lines 1, 3, 5 and 7 of each transform side by side. All imaginary parts but that of line 5 are negated.
    const auto re = transposed(V(p + re13), V(p_turned - re_turned), V(p_turned + re_turned), V(p - re13));
    const auto im = transposed(V(q + im13), V(q_turned + im_turned), V(q_turned - im_turned), V(im13 - q));

    // Here the processor has time for the even lines.
    EvenLines<Output> even{X};
    dft_real_fwd_32(sum, even);

    const auto lines = [&](int r) { return Complex(Signed(re[r]), Signed(im[r], 0b1011)); };
    const auto y = dft4(lines(0), twiddled<64, 1, 3, 5, 7>(lines(1)), twiddled<64, 2, 6, 10, 14>(lines(2)),
                        twiddled<64, 3, 9, 15, 21>(lines(3)));
    write_any_lines<1, 3, 5, 7>(X, y[0]);
    write_any_lines<17, 19, 21, 23>(X, y[1]);
    write_any_lines<33, 35, 37, 39>(X, y[2]);
    write_any_lines<49, 51, 53, 55>(X, y[3]);
}

}  // namespace
