#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/length_34.h"

namespace kvtg {

// 3 x 17 without twiddle factors: the 17-point transforms first, side by side. A register has a fourth place, which is
// not used.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_51(const T (&x)[51], Output&& X) {
    using V = Four<T>;
    V z[17];
    unroll<17>([&](auto m) { z[m] = {x[3 * m], x[(3 * m + 17) % 51], x[(3 * m + 34) % 51], 0}; });
    const RealDft17<3, 3, V> y(z);

    const T first = y.line0.low().first();
    const Pair<T> others = sum_and_difference(y.line0.low().second(), y.line0.high().first());
    X.re(0) = first + others.first();
    write_line(X, 17, line2_of_3(first, others));

    // Two lines of each transform stand side by side. Of the lines re[e] + i*im[e], whose numbers are 3 * 3^e, only the
    // first two are completed as they are.
    const auto [a3_9, b3_9, c3_9, unused] = transposed(y.re[0], y.im0, y.re[1], V(y.im1));
    const auto lines = dft3<Direction::Forward>(a3_9, b3_9, c3_9);
    unroll<3>([&](auto r) { write_two_lines<51>(X, at<3, 17>(r, 3), at<3, 17>(r, 9), lines[r]); });

    const auto write = [&](int k, V re_k, V im_k, int l, V re_l, V im_l) __attribute__((always_inline)) {
        const auto [a, b, c, unused] = transposed(re_k, im_k, re_l, im_l);
        const auto lines = conjugate_dft3(a, b, c);
        write_two_lines<51>(X, at<3, 17>(0, k), at<3, 17>(0, l), lines[0]);
        write_two_lines<51>(X, at<3, 17>(2, -k), at<3, 17>(2, -l), lines[1]);
        write_two_lines<51>(X, at<3, 17>(1, -k), at<3, 17>(1, -l), lines[2]);
    };
    write(10, y.re[2], y.im2, 13, y.re[3], V(y.im3));
    write(5, y.re[4], y.im4, 2, y.re[5], V(y.minus_im5));
    write(11, y.re[6], y.im6, 16, y.re[7], V(y.im7));
}

}  // namespace kvtg
