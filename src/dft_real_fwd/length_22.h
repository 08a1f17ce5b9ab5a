#pragma once

#include "common/complex.h"
#include "dft_real_fwd/length_11.h"

namespace kvtg {

// 2 x 11 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_22(const T (&x)[22], Output&& X) {
    Pair<T> z[11];
    unroll<11>([&](auto n) { z[n] = sum_and_difference(x[2 * n], x[(2 * n + 11) % 22]); });
    const MirroredSums11<Pair<T>> mirrored(z);
    const auto &a = mirrored.sum, &b = mirrored.difference;

    const Pair<T> total = z[0] + a[1] + a[6] + a[3] + a[7] + a[9];
    X.re(0) = total.first();
    X.re(11) = total.second();
    unroll<5>([&](auto i) {
        constexpr int k = 2 * i + 1;
        const Pair<double> re = cosines_11<k, 1, 6, 3, 7, 9>(z[0], a);
        X.re(11 - k) = re.first();
        X.re(k) = re.second();
    });

    const Pair<double> im1 = sines_11<1, 1, 6, 3, 7, 9>(b), im3 = sines_11<3, 1, 6, 3, 7, 9>(b);
    const Pair<double> im6 = sines_11<6, 1, 6, 3, 7, 9>(b);
    const Pair<double> im7 = sines_11<7, 7, 1, 6, 3, 9>(b), im9 = sines_11<9, 3, 1, 6, 7, 9>(b);
    X.im(10) = im1.first();
    X.minus_im(1) = im1.second();
    X.im(8) = im3.first();
    X.minus_im(3) = im3.second();
    X.minus_im(6) = im6.first();
    X.im(5) = im6.second();
    X.im(4) = im7.first();
    X.minus_im(7) = im7.second();
    X.im(2) = im9.first();
    X.minus_im(9) = im9.second();
}

}  // namespace kvtg
