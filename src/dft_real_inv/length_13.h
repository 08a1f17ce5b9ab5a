#pragma once

#include "common/complex.h"
#include "dft_real_inv/half_spectrum.h"

namespace kvtg {

// The spectrum of the lines 1, 2, 4, 8, 3, 6, ... of a 13-point transform, the first half of its convolution: the real
// parts give the even lines, the imaginary parts the odd ones. V is a value or a Pair of them.
template <class V>
struct Spectrum13 {
    V line0, line6;
    Complex<V> line1, line2, line3, line4, line5;

    KVTG_INLINE Spectrum13(const V (&re)[7], const V (&im)[7]) {
        constexpr double s = S<1, 3>;

        // 2 x 3 without twiddle factors.
        const V sum34 = re[4] + re[3], sum26 = re[2] + re[6], sum134 = re[1] + sum34, sum256 = re[5] + sum26;
        const V p0 = re[1] - 0.5 * sum34, q0 = s * (re[4] - re[3]), p1 = re[5] - 0.5 * sum26, q1 = s * (re[6] - re[2]);
        line0 = sum134 + sum256;
        line6 = sum134 - sum256;
        line2 = {p0 - p1, q1 - q0};
        line4 = {p0 + p1, q0 + q1};

        // Twiddle factors first, then a 3-point transform.
        const V a1 = s * im[2] - 0.5 * im[3], b1 = 0.5 * im[2] + s * im[3];
        const V a2 = 0.5 * im[4] - s * im[6], b2 = s * im[4] + 0.5 * im[6];
        const V a = a1 + a2, b = b1 + b2;
        const V p = im[1] - 0.5 * a, p_turned = s * (b1 - b2), q = im[5] + 0.5 * b, q_turned = s * (a1 - a2);
        line1 = {im[1] + a, b - im[5]};
        line3 = {p + p_turned, q + q_turned};
        line5 = {p - p_turned, q_turned - q};
    }
};

// The other outputs are X_0 plus the convolution: outputs n and 13-n are the sum and the difference of what the even
// and what the odd lines give.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_13(const Input& X, Output y) {
    constexpr auto k = [](int line) { return kernel_factor(13, rader_line(13, 2, line)); };
    constexpr KernelFactor k1 = k(1), k3 = k(3), k7 = k(7), k8 = k(8), k10 = k(10);
    constexpr double s = S<1, 3>;
    const Spectrum13<T> Z({0, X.re(1), X.re(2), X.re(3), X.re(4), X.re(5), X.re(6)},
                          {0, X.im(1), X.im(2), X.im(3), X.im(4), X.im(5), X.im(6)});

    T even[7], odd[7];
    {
        const T p0 = X.re(0) - 1.0 / 12 * Z.line0, p6 = rounded(exact_sqrt(13)) * (1.0 / 12) * Z.line6;
        const auto [a2, b2] = Z.line2;
        const auto [a4, b4] = Z.line4;
        const T re2 = k10.re * a2 - k10.im * b2, im2 = s * k10.im * a2 + s * k10.re * b2;
        const T re4 = k8.re * a4 - k8.im * b4, im4 = s * k8.im * a4 + s * k8.re * b4;
        const T a = p0 - 0.5 * re4, b = p6 - 0.5 * re2;
        even[1] = (p0 + re4) + (re2 + p6);
        even[5] = (p0 + re4) - (re2 + p6);
        even[2] = (a + im4) - (b - im2);
        even[3] = (a + im4) + (b - im2);
        even[4] = (a - im4) + (b + im2);
        even[6] = (a - im4) - (b + im2);
    }
    {
        const auto [a1, b1] = Z.line1;
        const auto [a3, b3] = Z.line3;
        const auto [a5, b5] = Z.line5;
        const T re1 = k1.im * b1 - k1.re * a1, im1 = -k1.im * a1 - k1.re * b1;
        const T re3 = k3.im * b3 - k3.re * a3, im3 = -k3.im * a3 - k3.re * b3;
        const T re5 = k7.re * a5 + k7.im * b5, im5 = k7.im * a5 - k7.re * b5;
        const T re = re1 + re5, im = im5 - im1, a = re3 + 0.5 * re, b = im3 + 0.5 * im;
        const T a_turned = s * (im1 + im5), b_turned = s * (re1 - re5);
        odd[1] = im - im3;
        odd[5] = re3 - re;
        odd[2] = a + a_turned;
        odd[6] = a - a_turned;
        odd[3] = b + b_turned;
        odd[4] = b_turned - b;
    }
    y[0] = Z.line0 + X.re(0);
    y[1] = even[1] + odd[1];
    y[12] = even[1] - odd[1];
    for (int n : {2, 3, 4, 5, 6}) {
        y[n] = even[n] - odd[n];
        y[13 - n] = even[n] + odd[n];
    }
}

}  // namespace kvtg
