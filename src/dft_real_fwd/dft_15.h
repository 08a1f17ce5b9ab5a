// The 15-point transform that longer ones are made of.
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// The 15-point transforms of 3 x 5 x 4 without twiddle factors: four side by side, of the inputs whose numbers leave 0,
// 1, 2 and 3 modulo 4. The 4-point transforms across a line give the lines of 60 that leave its number modulo 15.
template <class V>
struct RealDft15 {
    V line0;
    Complex<V> line1, line5, line8, line9, line11, line12, line13;

    // z(m) gives the inputs whose numbers leave m modulo 15.
    template <class Input>
    explicit RealDft15(Input z) {
        V sum[5], re[5], im[5];
        unroll<5>([&](auto i) {
            const auto y = real_dft3(z(6 * i % 15), z((6 * i + 5) % 15), z((6 * i + 10) % 15));
            sum[i] = y.y0, re[i] = y.y2.re, im[i] = y.y2.im;
        });
        const Mirrored<5, V> a(sum), b(re), c(im);
        line0 = total<0, 2, 1>(a);
        line12 = {cosines<1, 0, 2, 1>(a), sines<-1, 1, 2>(a)};
        line9 = {cosines<2, 0, 2, 1>(a), sines<-2, 1, 2>(a)};
        line5 = {total<0, 2, 1>(b), total<0, 2, 1>(c)};
        {
            const V re_c = cosines<1, 0, 2, 1>(b), re_s = sines<1, 1, 2>(b);
            const V im_c = cosines<1, 0, 2, 1>(c), im_s = sines<1, 1, 2>(c);
            line8 = {re_c - im_s, im_c + re_s}, line13 = {re_c + im_s, re_s - im_c};
        }
        {
            const V re_c = cosines<2, 0, 2, 1>(b), re_s = sines<2, 1, 2>(b);
            const V im_c = cosines<2, 0, 2, 1>(c), im_s = sines<2, 1, 2>(c);
            line11 = {re_c - im_s, im_c + re_s}, line1 = {re_c + im_s, re_s - im_c};
        }
    }
};

}  // namespace
