// Transforms of 13 real values side by side, as convolutions.
#pragma once

#include "common/complex.h"
#include "common/kernel.h"

namespace {

// The first stage of a 13-point transform as a convolution, 4 x 3 without twiddle factors: the 3-point transforms of
// the inputs 1 to 12 in the order of the powers of 2.
template <class V>
std::array<RealDft3<V>, 4> columns_13(const V (&z)[13]) {
    return {real_dft3(z[1], z[3], z[9]), real_dft3(z[8], z[11], z[7]), real_dft3(z[12], z[10], z[4]),
            real_dft3(z[5], z[2], z[6])};
}

// The 12-point spectrum of these inputs. The other lines are the conjugates of some that are here.
template <class V>
struct InputSpectrum12 {
    V line0, line6;
    Complex<V> line1, line3, line7, line8, line10;

    explicit InputSpectrum12(const V (&z)[13]) {
        const auto [column0, column1, column2, column3] = columns_13(z);
        const auto [t0, z0] = column0;
        const auto [t1, z1] = column1;
        const auto [t2, z2] = column2;
        const auto [t3, z3] = column3;
        const V re02 = z0.re - z2.re, re13 = z1.re - z3.re, im20 = z2.im - z0.im, im31 = z3.im - z1.im;
        line1 = {re02 + im31, im20 - re13}, line7 = {re02 - im31, im20 + re13};
        const Complex<V> z02 = z0 + z2, z13 = z1 + z3;
        line8 = z02 + z13, line10 = {z02.re - z13.re, z13.im - z02.im};
        line0 = (t0 + t2) + (t1 + t3), line6 = (t0 + t2) - (t1 + t3), line3 = {t0 - t2, t1 - t3};
    }
};

// A 13-point transform of real values as a convolution. It forms one line of each two that are conjugates: those of the
// numbers 1, 2, 3, 5, 7 and 9 times r. The others cost a change of sign. The imaginary parts may have another r than
// the real ones.
template <int r, class V, int im_r = r>
struct RealDft13 {
    V line0, re[13], im[13];

    explicit RealDft13(const V (&z)[13]) {
        constexpr double s = S<1, 3>;
        const auto set_re = [&](int n, V value) { re[r * n % 13] = re[13 - r * n % 13] = value; };
        const auto set_im = [&](int n, V value) { im[im_r * n % 13] = value, im[13 - im_r * n % 13] = -value; };

        const InputSpectrum12<V> y(z);
        const auto [a1, b1] = y.line1;
        const auto [a3, b3] = y.line3;
        const auto [a7, b7] = y.line7;
        const auto [a8, b8] = y.line8;
        const auto [a10, b10] = y.line10;
        line0 = y.line0 + z[0];

        // Times the kernel's. The even lines give the real parts, the odd ones the imaginary parts.
        {
            constexpr auto k = Kernel<13, 2, r>::line;
            constexpr ComplexFactor k8 = k(8), k10 = k(10);
            const V p0 = z[0] - 1.0 / 12 * y.line0, p6 = Kernel<13, 2, r>::middle * y.line6;
            const V re8 = k8.re * a8 - k8.im * b8, im8 = k8.im * a8 + k8.re * b8;
            const V re10 = k10.re * a10 - k10.im * b10, minus_im10 = -k10.im * a10 - k10.re * b10;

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
            const V re1 = k1.re * a1 - k1.im * b1, minus_im1 = -k1.im * a1 - k1.re * b1;
            const V re3 = k3.re * a3 - k3.im * b3, im3 = k3.im * a3 + k3.re * b3;
            const V minus_re7 = k7.im * b7 - k7.re * a7, minus_im7 = -k7.im * a7 - k7.re * b7;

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
