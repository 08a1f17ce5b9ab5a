#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 4 x 7 without twiddle factors: the 4-point transforms first. Their lines 0, 2 and 1 = p - i*q stand side by side as
// [line 0, line 2, p, q]; line 3 is the conjugate of line 1.
template <class T, class Output>
void dft_real_fwd_28(const RealInput<T, 28>& x, Output& X) {
    Four<T> z[7];
    unroll<7>([&](auto m) {
        const Pair<T> a = x.pair(4 * m, 4 * m + 7), b = x.pair(4 * m + 14, 4 * m + 21);
        z[m] = {sum_and_difference(a + b), a - b};
    });
    const Mirrored<7, Four<T>> mirrored(z);

    const Four<T> lines = total<0, 1, 2, 3>(mirrored);
    X.re(0) = lines.low().first();
    X.re(14) = lines.low().second();
    write_line(X, 7, lines.high());

    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const Four<double> c = cosines<k, 0, 1, 2, 3>(mirrored);
        Four<double> s = sines<k, 1, 2, 3>(mirrored);
        write_any_line<28>(X, split_index<4, 7>(0, -k), firsts(c.low(), s.low()));
        write_any_line<28>(X, split_index<4, 7>(2, -k), seconds(c.low(), s.low()));

        if (k == 3) s = first_and_second(s, sines<k, 3, 1, 2>(mirrored));
        const Pair<T> cosine = c.high(), sine = exchanged(s.high());
        write_any_line<28>(X, split_index<4, 7>(3, -k), minus_plus(cosine, sine));
        write_any_line<28>(X, split_index<4, 7>(3, k), plus_minus(cosine, sine));
    });
}

}  // namespace
