#pragma once

#include "common/kernel.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// Several 17-point transforms side by side. The outputs are line 0 plus a cyclic convolution of the other lines in the
// order of the powers of 3: y[3^n] is cosines[n] - sines[n], y[-3^n] is cosines[n] + sines[n].
template <class V>
struct Inverse17 {
    V y0, cosines[8], sines[8];

    // The imaginary parts of lines[2] and lines[6] come times sin(pi/4): there the doubling of a line can be folded in.
    Inverse17(V line0, const Complex<V> (&lines)[8], V turned2, V turned6) {
        from_real_parts(line0, lines);
        from_imaginary_parts(lines, turned2, turned6);
    }

 private:
    // The 8-point transform of the real parts, times the kernel's, and back.
    void from_real_parts(V line0, const Complex<V> (&x)[8]) {
        constexpr auto k = Kernel<17, 3>::line;
        constexpr ComplexFactor k2 = k(2), k4 = k(4), k6 = k(6);

        const V s0 = x[0].re + x[4].re, s1 = x[1].re + x[5].re, s2 = x[2].re + x[6].re, s3 = x[3].re + x[7].re;
        const V d0 = x[0].re - x[4].re, d2 = x[2].re - x[6].re;
        const V d1 = C<1, 8> * (x[1].re - x[5].re), d3 = C<1, 8> * (x[3].re - x[7].re);
        const V total = (s0 + s2) + (s1 + s3), a4 = s0 - s2, b4 = s1 - s3;
        const V a2 = d0 + (d1 - d3), b2 = d2 + (d1 + d3), a6 = d0 - (d1 - d3), b6 = (d1 + d3) - d2;
        y0 = line0 + total;

        const V mean = line0 - 1.0 / 16 * total, middle = Kernel<17, 3>::middle * ((s0 + s2) - (s1 + s3));
        const V re2 = k2.re * a2 + k2.im * b2, im2 = k2.re * b2 - k2.im * a2;
        const V re4 = k4.im * a4 - k4.re * b4, im4 = k4.im * b4 + k4.re * a4;
        const V re6 = k6.im * a6 - k6.re * b6, im6 = k6.im * b6 + k6.re * a6;

        const V even = mean + middle, odd = mean - middle;
        const V t = C<1, 8> * (im2 - re6), u = C<1, 8> * (im6 - re2);
        cosines[0] = (even + im4) + (re2 + im6), cosines[4] = (even + im4) - (re2 + im6);
        cosines[2] = (even - im4) - (im2 + re6), cosines[6] = (even - im4) + (im2 + re6);
        cosines[1] = (odd + re4) - (t + u), cosines[5] = (odd + re4) + (t + u);
        cosines[3] = (odd - re4) - (t - u), cosines[7] = (odd - re4) + (t - u);
    }

    // The same for the imaginary parts: the odd lines of a 16-point transform. A minus sign before brackets tells which
    // way round a difference is formed.
    void from_imaginary_parts(const Complex<V> (&x)[8], V x2, V x6) {
        constexpr auto k = Kernel<17, 3, 2>::line;
        constexpr ComplexFactor k1 = k(1), k3 = k(3), k5 = k(5), k7 = k(7);
        constexpr double c = C<1, 16>, s = S<1, 16>;

        const V v = x2 - x6, w = x2 + x6;
        const V r1 = c * x[1].im - s * x[5].im, i1 = s * x[1].im + c * x[5].im;
        const V r3 = s * x[3].im - c * x[7].im, i3 = c * x[3].im + s * x[7].im;
        const V a1 = (x[0].im + v) + (r1 + r3), b1 = (i1 + i3) + (x[4].im + w);
        const V a7 = (x[0].im + v) - (r1 + r3), b7 = (i1 + i3) - (x[4].im + w);
        const V a5 = (x[0].im - v) - (i1 - i3), b5 = (x[4].im - w) + (r1 - r3);
        const V a3 = (x[0].im - v) + (i1 - i3), b3 = (x[4].im - w) - (r1 - r3);

        const V re1 = k1.re * b1 - k1.im * a1, im1 = k1.re * a1 + k1.im * b1;
        const V re7 = k7.re * b7 - k7.im * a7, im7 = k7.re * a7 + k7.im * b7;
        const V re5 = k5.re * b5 - k5.im * a5, im5 = k5.re * a5 + k5.im * b5;
        const V re3 = k3.re * b3 + k3.im * a3, im3 = k3.re * a3 - k3.im * b3;

        const V e1 = re1 + re7, e2 = -(re1 - re7), e3 = im1 - im7, e4 = im1 + im7;
        const V e5 = re3 - re5, e6 = re3 + re5, e7 = im5 - im3, e8 = im3 + im5;
        const V t = C<1, 8> * (e1 + e5), u = C<1, 8> * (e3 - e7);
        sines[0] = t + u, sines[4] = u - t;
        sines[2] = e3 + e7, sines[6] = e5 - e1;
        sines[1] = -(s * (e2 + e8) - c * (e4 + e6)), sines[5] = c * (e2 + e8) + s * (e4 + e6);
        sines[3] = c * (e4 - e6) + s * (e2 - e8), sines[7] = c * (e2 - e8) - s * (e4 - e6);
    }
};

// 17 x 2 without twiddle factors: the 17-point transforms of the even and of the odd lines are done side by side.
template <class T, class Input, class Output>
void dft_real_inv_34(const Input& X, Output y) {
    Complex<Signed<T>> lines[8];
    unroll<8>([&](auto n) { lines[n] = opposite_lines<34, T>(X, 2 * powers<17, 3>[n]); });
    // sin(pi/4) times the imaginary parts, without a doubled value that could overflow; the signs are held as in lines.
    const auto turned = [&](int n) -> Signed<T> {
        const int k = 2 * powers<17, 3>[n], a = X.mirrored(k), b = X.mirrored(k + 17);
        return {Pair<T>(X.im_times(a ? -C<1, 8> : C<1, 8>, k), X.im_times(b ? -C<1, 8> : C<1, 8>, k + 17)), a + 2 * b};
    };
    const Inverse17<Signed<T>> transforms(Pair<T>(X.re(0), X.re(17)), lines, turned(2), turned(6));
    std::array<Pair<T>, 17> outputs = {transforms.y0};
    unroll<8>([&](auto n) {
        constexpr int k = powers<17, 3>[n];
        outputs[k] = transforms.cosines[n] - transforms.sines[n];
        outputs[17 - k] = transforms.cosines[n] + transforms.sines[n];
    });
    last_inverse_2<17, T>(outputs, y);
}

}  // namespace
