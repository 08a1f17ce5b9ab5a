// Transforms of 13 real values side by side, as convolutions.
#pragma once

#include "common/kernel.h"
#include "common/real_dft_3.h"

namespace {

// The spectrum of the inputs 1 to 12 of a 13-point transform in the order of the powers of 2, 4 x 3 without twiddle
// factors. A line is a + i*b.
template <class V>
struct Spectrum13 {
    V a0, a6, a1, b1, a3, b3, a7, b7, a8, b8, a10, b10;

    explicit Spectrum13(const V (&z)[13]) {
        const auto [t0, z0] = real_dft3(z[1], z[3], z[9]);
        const auto [t1, z1] = real_dft3(z[8], z[11], z[7]);
        const auto [t2, z2] = real_dft3(z[12], z[10], z[4]);
        const auto [t3, z3] = real_dft3(z[5], z[2], z[6]);
        a0 = (t0 + t2) + (t1 + t3), a6 = (t0 + t2) - (t1 + t3), a3 = t0 - t2, b3 = t1 - t3;
        const Complex<V> z02 = z0 + z2, z13 = z1 + z3;
        a8 = z02.re + z13.re, b8 = z02.im + z13.im, a10 = z02.re - z13.re, b10 = z13.im - z02.im;
        const V re02 = z0.re - z2.re, re13 = z1.re - z3.re, im20 = z2.im - z0.im, im31 = z3.im - z1.im;
        a1 = re02 + im31, b1 = im20 - re13, a7 = re02 - im31, b7 = im20 + re13;
    }
};

// A 13-point transform of real values as a convolution. It forms one line of each two that are conjugates: those of the
// numbers 1, 2, 3, 5, 7 and 9 times the root. The others cost a change of sign. The imaginary parts may have another
// root than the real ones.
template <int r, class V, int im_r = r>
struct RealDft13 {
    V line0, re[13], im[13];

    explicit RealDft13(const V (&z)[13]) {
        constexpr double s = S<1, 3>;
        const auto set_re = [&](int n, V value) { re[r * n % 13] = re[13 - r * n % 13] = value; };
        const auto set_im = [&](int n, V value) { im[im_r * n % 13] = value, im[13 - im_r * n % 13] = -value; };

        const Spectrum13<V> y(z);
        line0 = y.a0 + z[0];

        // Times the kernel's. The even lines give the real parts, the odd ones the imaginary parts.
        {
            constexpr auto k = Kernel<13, 2, r>::line;
            constexpr ComplexFactor k6 = k(6), k8 = k(8), k10 = k(10);
            const V p0 = z[0] - 1.0 / 12 * y.a0, p6 = 0.5 * k6.re * y.a6;
            const V re8 = k8.re * y.a8 - k8.im * y.b8, im8 = k8.im * y.a8 + k8.re * y.b8;
            const V re10 = k10.re * y.a10 - k10.im * y.b10, minus_im10 = -k10.im * y.a10 - k10.re * y.b10;

            const V even = p0 + p6, sum = re10 + re8, m = minus_half(even, sum), m_turned = s * (minus_im10 + im8);
            set_re(1, even + sum);
            set_re(3, m - m_turned);
            set_re(9, m + m_turned);

            const V odd = p0 - p6, difference = re8 - re10;
            const V n = minus_half(odd, difference), n_turned = s * (minus_im10 - im8);
            set_re(5, odd + difference);
            set_re(2, n + n_turned);
            set_re(7, n - n_turned);
        }
        {
            constexpr auto k = Kernel<13, 2, im_r>::line;
            constexpr ComplexFactor k1 = k(1), k3 = k(3), k7 = k(7);
            const V re1 = k1.re * y.a1 - k1.im * y.b1, minus_im1 = -k1.im * y.a1 - k1.re * y.b1;
            const V re3 = k3.re * y.a3 - k3.im * y.b3, im3 = k3.im * y.a3 + k3.re * y.b3;
            const V minus_re7 = k7.im * y.b7 - k7.re * y.a7, minus_im7 = -k7.im * y.a7 - k7.re * y.b7;

            const V sum = minus_im1 + minus_im7, m = plus_half(im3, sum), m_turned = s * (minus_re7 - re1);
            set_im(1, im3 - sum);
            set_im(3, m + m_turned);
            set_im(9, m - m_turned);

            const V p = minus_im7 - minus_im1, q = re1 + minus_re7, g = s * p - 0.5 * q;
            const V n = plus_half(re3, g), n_turned = s * 0.5 * p + s * s * q;
            set_im(5, n_turned - n);
            set_im(2, g - re3);
            set_im(7, n + n_turned);
        }
    }
};

}  // namespace
