#pragma once

#include "common/kernel.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// The spectra of the lines 1, 2, 4, 8, 3, 6, ... of two 13-point transforms, the first half of their convolutions: the
// real parts give the even lines, the imaginary parts the odd ones.
template <class V>
struct Spectra13 {
    V line0, line6;
    Complex<V> line1, line2, line3, line4, line5;

    explicit Spectra13(const Mirrored<13, V>& lines) {
        const auto &re = lines.sum, &im = lines.difference;
        constexpr double s = S<1, 3>;

        // 2 x 3 without twiddle factors.
        const V sum34 = re[4] + re[3], sum26 = re[2] + re[6], sum134 = re[1] + sum34, sum256 = re[5] + sum26;
        const V p0 = minus_half(re[1], sum34), q0 = s * (re[4] - re[3]);
        const V p1 = minus_half(re[5], sum26), q1 = s * (re[6] - re[2]);
        line0 = sum134 + sum256;
        line6 = sum134 - sum256;
        line2 = {p0 - p1, q1 - q0};
        line4 = {p0 + p1, q0 + q1};

        // Twiddle factors first, then a 3-point transform.
        const V a1 = s * im[2] - 0.5 * im[3], b1 = 0.5 * im[2] + s * im[3];
        const V a2 = 0.5 * im[4] - s * im[6], b2 = s * im[4] + 0.5 * im[6];
        const V a = a1 + a2, b = b1 + b2;
        const V p = minus_half(im[1], a), p_turned = s * (b1 - b2), q = plus_half(im[5], b), q_turned = s * (a1 - a2);
        line1 = {im[1] + a, b - im[5]};
        line3 = {p + p_turned, q + q_turned};
        line5 = {p - p_turned, q_turned - q};
    }
};

// 2 x 13 without twiddle factors: the 13-point transforms last, side by side. They are convolutions as at length 13,
// but the r of their kernel is 2, and the way back has other signs.
template <class T, class Input, class Output>
void dft_real_inv_26(const Input& X, Output y) {
    using V = Pair<T>;
    constexpr auto k = Kernel<13, 7, 2>::line;
    constexpr ComplexFactor k1 = k(1), k3 = k(3), k7 = k(7), k8 = k(8), k10 = k(10);
    constexpr double s = S<1, 3>;

    const auto lines = halves<13, T>(X);
    const Spectra13<V> Z(lines);

    V even[13], odd[13];
    {
        const V p0 = lines.z0 - 1.0 / 12 * Z.line0, p6 = -Kernel<13, 7, 2>::middle * Z.line6;
        const auto [a2, b2] = Z.line2;
        const auto [a4, b4] = Z.line4;
        const V re2 = k10.re * a2 - k10.im * b2, im2 = -s * k10.im * a2 - s * k10.re * b2;
        const V re4 = k8.re * a4 - k8.im * b4, im4 = -s * k8.im * a4 - s * k8.re * b4;
        const V a = minus_half(p0, re4), b = plus_half(p6, re2);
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
        const V re = re1 + re5, im = im5 - im1, a = 0.5 * re - re3, b = minus_half(im3, im);
        const V a_turned = s * (im1 + im5), b_turned = s * (re1 - re5);
        odd[2] = im3 + im;
        odd[10] = re3 + re;
        odd[4] = a + a_turned;
        odd[12] = a - a_turned;
        odd[6] = b - b_turned;
        odd[8] = b + b_turned;
    }

    std::array<V, 13> outputs = {Z.line0 + lines.z0};
    for (int n : {2, 6, 10}) {
        outputs[n] = even[n] + odd[n];
        outputs[13 - n] = even[n] - odd[n];
    }
    for (int n : {4, 8, 12}) {
        outputs[n] = even[n] - odd[n];
        outputs[13 - n] = even[n] + odd[n];
    }
    write_halves<13, T>(y, outputs);
}

}  // namespace
