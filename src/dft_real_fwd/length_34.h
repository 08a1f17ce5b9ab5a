#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// Several 17-point transforms side by side. The lines are a cyclic convolution of the inputs in the order of the powers
// of 3. Its spectrum's even lines give the real parts, re[e] that of line 3^e * cosine_root, and the odd ones the
// imaginary parts, that of line 3^e * sine_root for every e.
template <int cosine_root, int sine_root, class V>
struct RealDft17 {
    V line0, re[8], im0, im2, im4, im6;
    decltype(1.0 * V()) im1, im3, im5, im7;  // not rounded yet

    KVTG_INLINE explicit RealDft17(const V (&z)[17]) {
        V p[8], q[8];
        unroll<8>([&](auto e) {
            constexpr int n = powers<17, 3>[e];
            p[e] = z[n] + z[17 - n], q[e] = z[n] - z[17 - n];
        });
        real_parts(z[0], p);
        imaginary_parts(q);
    }

   private:
    // The 8-point transform of the sums, times the kernel's, and back.
    KVTG_INLINE void real_parts(V z0, const V (&p)[8]) {
        constexpr auto k = Kernel<17, 3, cosine_root>::line;
        constexpr ComplexFactor k2 = k(2), k4 = k(4), k6 = k(6), k8 = k(8);

        const V u0 = p[0] + p[4], u1 = p[1] + p[5], u2 = p[2] + p[6], u3 = p[3] + p[7];
        const V v0 = p[0] - p[4], v1 = C<1, 8> * (p[1] - p[5]), v2 = p[2] - p[6], v3 = C<1, 8> * (p[3] - p[7]);
        const V sum = (u0 + u2) + (u1 + u3), a4 = u0 - u2, b4 = u1 - u3;
        const V a2 = v0 + (v1 - v3), b2 = v2 + (v1 + v3), a6 = v0 - (v1 - v3), b6 = (v1 + v3) - v2;
        line0 = z0 + sum;

        const V mean = z0 - 1.0 / 16 * sum, middle = 0.5 * k8.re * ((u0 + u2) - (u1 + u3));
        const V re2 = k2.re * a2 + k2.im * b2, im2 = k2.re * b2 - k2.im * a2;
        const V re4 = k4.re * a4 + k4.im * b4, im4 = k4.re * b4 - k4.im * a4;
        const V re6 = k6.re * a6 + k6.im * b6, minus_im6 = k6.im * a6 - k6.re * b6;

        const V even = mean + middle, odd = mean - middle;
        const V s = C<1, 8> * (im2 - minus_im6), t = C<1, 8> * (re2 - re6);
        re[0] = (re4 + even) + (re2 + re6), re[4] = (re4 + even) - (re2 + re6);
        re[2] = (even - re4) - (im2 + minus_im6), re[6] = (even - re4) + (im2 + minus_im6);
        re[1] = (odd - im4) + (t - s), re[5] = (odd - im4) - (t - s);
        re[3] = (im4 + odd) - (s + t), re[7] = (im4 + odd) + (s + t);
    }

    // The same for the odd lines: those of the differences.
    KVTG_INLINE void imaginary_parts(const V (&q)[8]) {
        constexpr auto k = Kernel<17, 3, sine_root>::line;
        constexpr ComplexFactor k1 = k(1), k3 = k(3), k7 = k(7), k11 = k(11);
        constexpr double c = C<1, 16>, s = S<1, 16>;

        const V q2 = C<1, 8> * q[2], q6 = C<1, 8> * q[6];
        const V a0 = q[0] + (q2 - q6), b0 = q[4] + (q2 + q6), a8 = q[0] - (q2 - q6), b8 = (q2 + q6) - q[4];
        const V re1 = c * q[1] - s * q[5], im1_ = s * q[1] + c * q[5], re3 = s * q[3] - c * q[7], im3_ = c * q[3] + s * q[7];
        const V a1 = a0 + (re1 + re3), b1 = b0 + (im1_ + im3_), a7 = a0 - (re1 + re3), b7 = (im1_ + im3_) - b0;
        const V a3 = a8 - (im3_ - im1_), b3 = b8 + (re1 - re3), a11 = a8 + (im3_ - im1_), b11 = b8 - (re1 - re3);

        const V p1 = k1.re * b1 - k1.im * a1, q1 = k1.re * a1 + k1.im * b1;
        const V p3 = k3.im * a3 - k3.re * b3, q3 = k3.re * a3 + k3.im * b3;
        const V p7 = k7.re * b7 - k7.im * a7, q7 = k7.re * a7 + k7.im * b7;
        const V p11 = k11.im * a11 - k11.re * b11, q11 = -k11.re * a11 - k11.im * b11;

        const V A1 = p3 + p11, A2 = p1 + p7, B1 = q7 - q1, B2 = q3 - q11;
        im0 = A1 - A2;
        im4 = B1 + B2;
        const V t0 = C<1, 8> * (B1 - B2), t1 = C<1, 8> * (A2 + A1);
        im2 = t0 - t1;
        im6 = t0 + t1;
        const V D1 = p7 - p1, D2 = q3 + q11, D3 = q1 + q7, D4 = p11 - p3;
        im1 = c * (D1 - D2) - s * (D3 + D4);
        im5 = s * (D1 - D2) + c * (D3 + D4);
        im3 = s * (D1 + D2) + c * (D4 - D3);
        im7 = s * (D4 - D3) - c * (D1 + D2);
    }
};

// 2 x 17 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_34(const T (&x)[34], Output&& X) {
    Pair<T> z[17];
    unroll<17>([&](auto n) { z[n] = difference_and_sum(x[2 * n], x[(2 * n + 17) % 34]); });
    const RealDft17<1, 2, Pair<T>> y(z);

    X.re(0) = y.line0.second();
    X.re(17) = y.line0.first();
    const auto write = [&](auto n, auto re, auto im) {
        const Complex<decltype(im)> line(re, im);
        write_any_line<34>(X, at<2, 17>(0, n), second(line));
        write_any_line<34>(X, at<2, 17>(1, n), first(line));
    };
    write(1, y.re[0], y.im2);
    write(3, y.re[1], y.im3);
    write(9, y.re[2], y.im4);
    write(7, y.re[3], y.im5);  // formed as the conjugate of line 10
    write(13, y.re[4], y.im6);
    write(5, y.re[5], y.im7);
    write(2, y.re[6], y.im0);
    write(6, y.re[7], y.im1);
}

}  // namespace kvtg
