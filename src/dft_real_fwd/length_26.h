#pragma once

#include "common/kernel.h"
#include "common/real_dft_13.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 13 without twiddle factors: the 13-point transforms first, that of the even inputs and that of the odd ones side
// by side. They are convolutions as at length 13, but the r of the kernel is 2.
template <class T, class Output>
void dft_real_fwd_26(const RealInput<T, 26>& x, Output& X) {
    using V = Pair<T>;
    constexpr auto k = Kernel<13, 2, 2>::line;
    constexpr ComplexFactor k1 = k(1), k3 = k(3), k7 = k(7), k8 = k(8), k10 = k(10);
    constexpr double s = S<1, 3>;

    V z[13];
    unroll<13>([&](auto n) { z[n] = x.pair(2 * n, 2 * n + 13); });
    const auto [line0, line6, line1, line3, line7, line8, line10] = InputSpectrum12<V>(z);

    // Times the kernel's. The even lines give the real parts, the odd ones the imaginary parts.
    V re[7], im[7];
    {
        const auto [a8, b8] = line8;
        const auto [a10, b10] = line10;
        const V p0 = z[0] - 1.0 / 12 * line0, p6 = Kernel<13, 2, 2>::middle * line6;
        const V re8 = k8.re * a8 - k8.im * b8, im8 = k8.im * a8 + k8.re * b8;
        const V re10 = k10.re * a10 - k10.im * b10, im10 = k10.im * a10 + k10.re * b10;

        const V odd = p0 - p6, difference = re8 - re10, m = minus_half(odd, difference), m_turned = s * (im10 + im8);
        const V even = p0 + p6, sum = re10 + re8, n = minus_half(even, sum), n_turned = s * (im10 - im8);
        re[0] = line0 + z[0];
        re[1] = m + m_turned;
        re[4] = m - m_turned;
        re[3] = odd + difference;
        re[2] = even + sum;
        re[5] = n - n_turned;
        re[6] = n + n_turned;
    }
    {
        const auto [a1, b1] = line1;
        const auto [a3, b3] = line3;
        const auto [a7, b7] = line7;
        const V im3 = k3.re * a3 - k3.im * b3, re3 = -k3.im * a3 - k3.re * b3;
        const V im1 = k1.re * b1 + k1.im * a1, re1 = k1.re * a1 - k1.im * b1;
        const V re7 = k7.im * a7 + k7.re * b7, im7 = k7.im * b7 - k7.re * a7;

        const V p = im1 - re7, q = re1 + im7, sum = im1 + re7;
        const V g = s * p - 0.5 * q, m = plus_half(im3, g), m_turned = s * 0.5 * p + s * s * q;
        const V n = plus_half(re3, sum), n_turned = s * (im7 - re1);
        im[1] = m + m_turned;
        im[2] = sum - re3;
        im[3] = m_turned - m;
        im[4] = g - im3;
        im[5] = n + n_turned;
        im[6] = n_turned - n;
    }

    // The even lines of the result are the sums of the two transforms' lines, the odd ones their differences.
    X.re(0) = re[0].first() + re[0].second();
    X.re(13) = re[0].first() - re[0].second();
    unroll<6>([&](auto i) {
        constexpr int j = i + 1, even = j % 2 ? 13 - j : j;
        const V a = firsts(re[j], im[j]), b = seconds(re[j], im[j]);
        if constexpr (j == 1) {  // formed as conjugates
            write_conjugate(X, 12, a + b);
            write_conjugate(X, 1, conjugate_difference(a, b));
        } else {
            write_line(X, even, a + b);
            write_conjugate(X, 13 - even, a - b);
        }
    });
}

}  // namespace
