#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_13.h"

namespace kvtg {

// 2 x 13 without twiddle factors, the 13-point transforms last and side by side. They are convolutions as at length 13,
// but their kernel starts at another power, and the way back has other signs.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_26(const Input& X, Output y) {
    using V = Pair<T>;
    constexpr auto k = [](int line) { return kernel_factor(13, turned(rader_line(13, 2, line), -line, 12)); };
    constexpr KernelFactor k1 = k(1), k3 = k(3), k7 = k(7), k8 = k(8), k10 = k(10);
    constexpr double s = S<1, 3>;

    const Halves<13, T> halves(X);
    const V line0 = Pair(halves.even0, halves.odd0);
    V re[7], im[7];
    unroll<6>([&](auto i) {
        constexpr int j = i + 1;
        re[j] = Pair(halves.even[j].first(), halves.odd[j].first());
        im[j] = Pair(halves.even[j].second(), halves.odd[j].second());
    });
    const Spectrum13<V> Z(re, im);

    V even[13], odd[13];
    {
        const V p0 = line0 - 1.0 / 12 * Z.line0, p6 = rounded(exact_sqrt(13)) * (1.0 / 12) * Z.line6;
        const auto [a2, b2] = Z.line2;
        const auto [a4, b4] = Z.line4;
        const V re2 = k10.re * a2 - k10.im * b2, im2 = -s * k10.im * a2 - s * k10.re * b2;
        const V re4 = k8.re * a4 - k8.im * b4, im4 = -s * k8.im * a4 - s * k8.re * b4;
        const V a = p0 - 0.5 * re4, b = p6 + 0.5 * re2;
        even[2] = (p0 + re4) + (re2 - p6);
        even[10] = (p0 + re4) - (re2 - p6);
        even[4] = (a - im4) - (im2 - b);
        even[6] = (a - im4) + (im2 - b);
        even[8] = (a + im4) - (b + im2);
        even[12] = (a + im4) + (b + im2);
    }
    {
        const auto [a1, b1] = Z.line1;
        const auto [a3, b3] = Z.line3;
        const auto [a5, b5] = Z.line5;
        const V re1 = k1.im * b1 - k1.re * a1, im1 = -k1.im * a1 - k1.re * b1;
        const V re3 = k3.re * a3 - k3.im * b3, im3 = k3.im * a3 + k3.re * b3;
        const V re5 = k7.re * a5 + k7.im * b5, im5 = k7.im * a5 - k7.re * b5;
        const V re = re1 + re5, im = im5 - im1, a = 0.5 * re - re3, b = im3 - 0.5 * im;
        const V a_turned = s * (im1 + im5), b_turned = s * (re1 - re5);
        odd[2] = im3 + im;
        odd[10] = re3 + re;
        odd[4] = a + a_turned;
        odd[12] = a - a_turned;
        odd[6] = b - b_turned;
        odd[8] = b + b_turned;
    }

    // Output n of the 13-point transforms is output n, or n + 13, of this one.
    const auto write = [&](int n, V values) __attribute__((always_inline)) {
        y[n % 2 ? n + 13 : n] = values.first();
        y[n % 2 ? n : n + 13] = values.second();
    };
    write(0, Z.line0 + line0);
    for (int n : {2, 6, 10}) {
        write(n, even[n] + odd[n]);
        write(13 - n, even[n] - odd[n]);
    }
    for (int n : {4, 8, 12}) {
        write(n, even[n] - odd[n]);
        write(13 - n, even[n] + odd[n]);
    }
}

}  // namespace kvtg
