#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 4 x 11 without twiddle factors: four 11-point transforms side by side, then 4-point transforms across them.
template <class T, class Output>
void dft_real_fwd_44(const RealInput<T, 44>& x, Output& X) {
    using V = Four<T>;
    V z[11];
    unroll<11>([&](auto m) { z[m] = x.four(4 * m, 4 * m + 33, 4 * m + 22, 4 * m + 11); });
    const Mirrored<11, V> mirrored(z);

    const V line0 = total<1, 6, 3, 7, 9, 0>(mirrored);
    const Pair<T> ad = line0.low(), cb = line0.high(), sum = ad + cb;
    X.re(0) = sum.first() + sum.second();
    // The places hold a, d, c, b, for the offsets 0, 33, 22 and 11, so this is (a - c) + i(b - d).
    write_line(X, 11, conjugate_difference(ad, cb));
    X.re(22) = sum.first() - sum.second();

    // Lines 1, 4, 5, 8 and 9 of each 11-point transform, two at once.
    const auto across = [](V re_k, V im_k, V re_l, V im_l) {
        const auto [a, d, c, b] = transposed(re_k, im_k, re_l, im_l);
        return dft4(a, b, c, d);
    };
    const V re1 = cosines<1, 1, 6, 3, 7, 9, 0>(mirrored), im1 = -V(sines<1, 1, 6, 3, 7, 9>(mirrored));
    const V re9 = cosines<9, 1, 6, 3, 7, 9, 0>(mirrored), im9 = sines<-9, 1, 6, 3, 7, 9>(mirrored);
    const auto lines1_9 = across(re1, im1, re9, im9);
    unroll<4>([&](auto r) { write_two_lines<44>(X, split_index<4, 11>(r, 1), split_index<4, 11>(r, 9), lines1_9[r]); });

    const V re4 = cosines<4, 0, 1, 6, 3, 7, 9>(mirrored), im4 = sines<-4, 7, 1, 6, 3, 9>(mirrored);
    const V re8 = cosines<8, 0, 1, 6, 3, 7, 9>(mirrored), im8 = sines<-8, 1, 6, 3, 7, 9>(mirrored);
    const auto lines4_8 = across(re4, im4, re8, im8);
    unroll<4>([&](auto r) { write_two_lines<44>(X, split_index<4, 11>(r, 4), split_index<4, 11>(r, 8), lines4_8[r]); });

    const V re5 = cosines<5, 0, 1, 6, 3, 7, 9>(mirrored), im5 = sines<-5, 6, 1, 3, 7, 9>(mirrored);
    const auto lines5 = across(re5, im5, re5, im5);
    unroll<4>([&](auto r) { write_any_line<44>(X, split_index<4, 11>(r, 5), lines5[r].low()); });
}

}  // namespace
