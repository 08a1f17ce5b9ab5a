#pragma once

#include "dft_complex/dft_29.h"

namespace {

// 2 x 29 without twiddle factors: the sums of the inputs half a length apart give the even outputs, their differences
// the odd ones. The two 29-point transforms stand side by side. Their convolutions go through 7 x 4 points and back
// without twiddle factors, in cosine and sine sums.
template <Direction D>
void dft_complex_58(Input32 x, Output32 y) {
    using V = Complex32x4;
    constexpr Direction forward = Direction::Forward;
    const auto pair = [&](int k) {
        return plus_minus_pairs(x.twice(split_index<2, 29>(0, k)), x.twice(split_index<2, 29>(1, k)));
    };
    const Complex32x2 x0 = pair(0);
    V a[7], b[7];
    unroll<7>([&](auto j) {
        const auto input = [&](int n) { return pair(powers<29, 2>[(4 * j + 7 * n + 1) % 28]); };
        a[j] = {input(0), input(1)}, b[j] = {input(2), input(3)};
    });
    const auto A = sum_form7(a), B = sum_form7(b);

    // On the way back z and w are the outputs 0 and 1, and 2 and 3, of the 4-point transforms.
    Mirrored<7, V> z, w;
    const V sum0 = A.c[0] + B.c[0], line7 = A.c[0] - B.c[0];
    const Complex32x2 line0 = sum0.front() + sum0.back(),
                      line14 = Kernel<29, 2, 2>::middle * (sum0.front() - sum0.back());
    const Complex32x2 rest = x0 - Kernel<29, 2>::mean * line0;
    const V lines_0_14(rest + line14, rest - line14);
    constexpr ComplexFactor K7 = kernel29<7, 2>;
    const V turned7 = K7.im * line7 + times(K7.re, -K7.re, V(line7.back(), line7.front()));
    z.z0 = plus_i<forward>(lines_0_14, turned7);
    w.z0 = minus_i<forward>(lines_0_14, turned7);
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const V c = A.c[k] + B.c[k], c_odd = A.c[k] - B.c[k], s = A.s[k] + B.s[k], s_odd = A.s[k] - B.s[k];
        const V c02 = fronts(c, c_odd), c13 = backs(c, s_odd), s02 = fronts(s, s_odd), s13 = backs(s, c_odd);
        const auto p = times(kernel29<-split_index<4, 7>(0, k), 2>, kernel29<-split_index<4, 7>(1, k), 2>,
                             Line<V>{plus_minus_fours(c02, c13), s02 + s13});
        const auto q = times(kernel29<-split_index<4, 7>(2, k), 2>, kernel29<-split_index<4, 7>(3, k), 2>,
                             Line<V>{minus_plus_fours(c02, c13), s02 - s13});

        const Line<V> even = p + q, odd = p - q;
        const V re = fronts(even.re, odd.re), re_turned = backs(even.im, odd.re);
        const V im = fronts(even.im, odd.im), im_turned = backs(even.re, odd.im);
        z.sum[k] = plus_minus_i_fours(re, re_turned), z.difference[k] = minus_i<forward>(im, im_turned);
        w.sum[k] = minus_plus_i_fours(re, re_turned), w.difference[k] = plus_i<forward>(im, im_turned);
    });

    // An inverse transform has the outputs k and 58 - k exchanged.
    y.store(x0 + line0, 0, 29);
    const auto store = [&](auto n, const std::array<V, 7>& outputs) {
        unroll<7>([&](auto j) {
            constexpr int place = 4 * j + 7 * n + (D == Direction::Inverse ? 14 : 0);
            constexpr int k = 2 * powers<29, 15>[place % 28], m = 2 * powers<29, 15>[(place + 7) % 28];
            y.store(outputs[j], k, (k + 29) % 58, m, (m + 29) % 58);
        });
    };
    store(std::integral_constant<int, 0>(), real_outputs(sum_form7_back(z)));
    store(std::integral_constant<int, 2>(), real_outputs(sum_form7_back(w)));
}

// 2 x 29 without twiddle factors: the transforms of the even inputs and of the odd ones side by side.
template <Direction D>
void dft_complex_58(Input64 x, Output64 y) {
    const auto X = spectrum29([&](int n) { return x.two(2 * n, (2 * n + 29) % 58); });
    y.store(sum_and_difference_of_pairs(X.line0), 0, 29);
    unroll<2>([&](auto i) {
        unroll<7>([&](auto j) {
            constexpr int k = 2 * powers<29, 2>[(4 * j + 7 * i) % 28] % 29;
            const auto line = sum_and_difference_of_pairs(X.lines[i][j]);
            store_mirrored<D, 58>(y, 58 - split_index<2, 29>(0, k), line.re, line.im);
        });
    });
}

}  // namespace
