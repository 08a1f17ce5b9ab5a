// Transforms of 17 real values side by side, as convolutions.
#pragma once

#include "common/complex.h"
#include "common/kernel.h"

namespace {

// The lines are a cyclic convolution of the inputs in the order of the powers of 3. Its spectrum's even lines give the
// real parts, re[e] that of line 3^e * cosine_r, and the odd ones the imaginary parts, that of line 3^e * sine_r
// for every e.
template <int cosine_r, int sine_r, class V>
struct RealDft17 {
    V line0, re[8], im0, im2, im4, im6;
    decltype(1.0 * V()) im1, im3, minus_im5, im7;  // not rounded yet

    explicit RealDft17(const V (&z)[17]) {
        V sums[8], differences[8];
        unroll<8>([&](auto e) {
            constexpr int n = powers<17, 3>[e];
            sums[e] = z[n] + z[17 - n], differences[e] = z[n] - z[17 - n];
        });
        real_parts(z[0], sums);
        imaginary_parts(differences);
    }

    // From the sums and differences of the inputs 3^e and -3^e.
    RealDft17(V z0, const V (&sums)[8], const V (&differences)[8]) {
        real_parts(z0, sums);
        imaginary_parts(differences);
    }

 private:
    // The 8-point transform of the sums, times the kernel's, and back.
    void real_parts(V z0, const V (&p)[8]) {
        constexpr auto k = Kernel<17, 3, cosine_r>::line;
        constexpr ComplexFactor k2 = k(2), k4 = k(4), k6 = k(6);

        const V u0 = p[0] + p[4], u1 = p[1] + p[5], u2 = p[2] + p[6], u3 = p[3] + p[7];
        const V v0 = p[0] - p[4], v1 = C<1, 8> * (p[1] - p[5]), v2 = p[2] - p[6], v3 = C<1, 8> * (p[3] - p[7]);
        const V sum = (u0 + u2) + (u1 + u3), a4 = u0 - u2, b4 = u1 - u3;
        const V a2 = v0 + (v1 - v3), b2 = v2 + (v1 + v3), a6 = v0 - (v1 - v3), b6 = (v1 + v3) - v2;
        line0 = z0 + sum;

        const V mean = z0 - 1.0 / 16 * sum, middle = Kernel<17, 3, cosine_r>::middle * ((u0 + u2) - (u1 + u3));
        const V p2 = k2.re * a2 + k2.im * b2, q2 = k2.re * b2 - k2.im * a2;
        const V p4 = k4.re * a4 + k4.im * b4, q4 = k4.re * b4 - k4.im * a4;
        const V p6 = k6.re * a6 + k6.im * b6, minus_q6 = k6.im * a6 - k6.re * b6;

        const V even = mean + middle, odd = mean - middle;
        const V t = C<1, 8> * (q2 - minus_q6), s = C<1, 8> * (p2 - p6);
        re[0] = (p4 + even) + (p2 + p6), re[4] = (p4 + even) - (p2 + p6);
        re[2] = (even - p4) - (q2 + minus_q6), re[6] = (even - p4) + (q2 + minus_q6);
        re[1] = (odd - q4) + (s - t), re[5] = (odd - q4) - (s - t);
        re[3] = (q4 + odd) - (s + t), re[7] = (q4 + odd) + (s + t);
    }

    // The same for the odd lines: those of the differences, turned.
    void imaginary_parts(const V (&q)[8]) {
        constexpr auto k = Kernel<17, 3, sine_r>::line;
        constexpr ComplexFactor k1 = k(1), k3 = k(3), k7 = k(7), k11 = k(11);
        constexpr double c = C<1, 16>, s = S<1, 16>;

        const V q2 = C<1, 8> * q[2], q6 = C<1, 8> * q[6];
        const Complex<V> z0(q[0], q[4]), z1(Complex(c * q[1] - s * q[5], s * q[1] + c * q[5]));
        const Complex<V> z2(q2 - q6, q2 + q6), z3(Complex(s * q[3] - c * q[7], c * q[3] + s * q[7]));
        const Complex<V> z02 = z0 + z2, z13 = z1 + z3;
        const V re02 = z0.re - z2.re, re13 = z1.re - z3.re, im20 = z2.im - z0.im, im31 = z3.im - z1.im;
        const V a1 = z02.re + z13.re, b1 = z02.im + z13.im, a3 = re02 - im31, b3 = im20 + re13;
        const V a7 = z02.re - z13.re, b7 = z13.im - z02.im, a11 = re02 + im31, b11 = im20 - re13;

        const V p1 = k1.re * b1 - k1.im * a1, q1 = k1.re * a1 + k1.im * b1;
        const V p3 = k3.im * a3 - k3.re * b3, q3 = k3.re * a3 + k3.im * b3;
        const V p7 = k7.re * b7 - k7.im * a7, q7 = k7.re * a7 + k7.im * b7;
        const V p11 = k11.im * a11 - k11.re * b11, q11 = -k11.re * a11 - k11.im * b11;

        const V p3_11 = p3 + p11, p1_7 = p1 + p7, q7_1 = q7 - q1, q3_11 = q3 - q11;
        im0 = p3_11 - p1_7;
        im4 = q7_1 + q3_11;
        const V t = C<1, 8> * (q7_1 - q3_11), u = C<1, 8> * (p1_7 + p3_11);
        im2 = t - u;
        im6 = t + u;

        const V p7_1 = p7 - p1, p11_3 = p11 - p3, sum3_11 = q3 + q11, sum1_7 = q1 + q7;
        im1 = c * (p7_1 - sum3_11) - s * (sum1_7 + p11_3);
        minus_im5 = s * (p7_1 - sum3_11) + c * (sum1_7 + p11_3);
        im3 = s * (p7_1 + sum3_11) + c * (p11_3 - sum1_7);
        im7 = s * (p11_3 - sum1_7) - c * (p7_1 + sum3_11);
    }
};

}  // namespace
