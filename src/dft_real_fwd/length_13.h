#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum.h"

namespace kvtg {

// The other lines are x_0 plus a cyclic convolution of the inputs in the order 1, 2, 4, 8, 3, ... of the powers of 2.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_13(const T (&x)[13], Output&& X) {
    constexpr auto k = [](int line) { return kernel_factor(13, rader_line(13, 7, line)); };
    constexpr KernelFactor k1 = k(1), k4 = k(4), k7 = k(7), k9 = k(9), k10 = k(10);
    constexpr double s = S<1, 3>;

    // The spectrum of the inputs, 4 x 3 without twiddle factors. Lines 1, 7 and 10 are a + i*b, 4 and 9 are a - i*b.
    const auto [t0, z0] = real_dft3(x[1], x[3], x[9]);
    const auto [t1, z1] = real_dft3(x[8], x[11], x[7]);
    const auto [t2, z2] = real_dft3(x[12], x[10], x[4]);
    const auto [t3, z3] = real_dft3(x[5], x[2], x[6]);
    const T line0 = (t0 + t2) + (t1 + t3), line6 = (t0 + t2) - (t1 + t3), a9 = t0 - t2, b9 = t1 - t3;
    const Complex<T> z02 = z0 + z2, z13 = z1 + z3;
    const T a4 = z02.re + z13.re, b4 = z02.im + z13.im, a10 = z02.re - z13.re, b10 = z13.im - z02.im;
    const T re02 = z0.re - z2.re, re13 = z1.re - z3.re, im20 = z2.im - z0.im, im31 = z3.im - z1.im;
    const T a1 = re02 + im31, b1 = im20 - re13, a7 = re02 - im31, b7 = im20 + re13;

    // Times the kernel's. The even lines give the real parts.
    {
        const T p0 = x[0] - 1.0 / 12 * line0, p6 = rounded(exact_sqrt(13)) * (1.0 / 12) * line6;
        const T re4 = k4.re * a4 + k4.im * b4, im4 = k4.im * a4 - k4.re * b4;
        const T re10 = k10.re * a10 - k10.im * b10, minus_im10 = -k10.im * a10 - k10.re * b10;

        const T sum = re10 + re4, difference = re4 - re10;
        const T even = (p0 + p6) - 0.5 * sum, even_turned = s * (im4 - minus_im10);
        const T odd = (p0 - p6) - 0.5 * difference, odd_turned = s * (minus_im10 + im4);
        X.re(0) = line0 + x[0];
        X.re(1) = (p0 + p6) + sum;
        X.re(3) = even + even_turned;
        X.re(4) = even - even_turned;
        X.re(5) = (p0 - p6) + difference;
        X.re(2) = odd + odd_turned;
        X.re(6) = odd - odd_turned;
    }

    // The odd lines give the imaginary parts.
    {
        const T im9 = k9.im * a9 - k9.re * b9, minus_re9 = -k9.re * a9 - k9.im * b9;
        const T im1 = k1.re * b1 + k1.im * a1, re1 = k1.re * a1 - k1.im * b1;
        const T im7 = k7.re * b7 + k7.im * a7, minus_re7 = k7.im * b7 - k7.re * a7;

        const T im17 = im1 + im7, im17_difference = im1 - im7, re17_difference = re1 + minus_re7;
        const T g = im9 - 0.5 * im17, g_turned = s * (minus_re7 - re1);
        const T h = s * im17_difference - 0.5 * re17_difference;
        const T m = minus_re9 + 0.5 * h, m_turned = s * s * re17_difference + s * 0.5 * im17_difference;
        X.im(1) = im9 + im17;
        X.im(3) = g + g_turned;
        X.minus_im(4) = g - g_turned;
        X.im(2) = h - minus_re9;
        X.im(5) = m_turned - m;
        X.minus_im(6) = m + m_turned;
    }
}

}  // namespace kvtg
