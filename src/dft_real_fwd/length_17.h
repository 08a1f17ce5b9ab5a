#pragma once

#include "dft_real_fwd/length_16.h"

namespace kvtg {

// The spectrum of 16 values as an intermediate result. Line k is a[k] - i*b[k], only line 5 is a[5] + i*b[5].
template <class T>
struct Lines16 {
    T a[9], b[8];

    KVTG_INLINE T& re(int k) { return a[k]; }
    KVTG_INLINE T& im(int k) { return b[k]; }
    KVTG_INLINE T& minus_im(int k) { return b[k]; }
};

// The other lines are x_0 plus a cyclic convolution of the inputs in the order 1, 3, 9, 10, 13, ... of the powers of 3.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_17(const T (&x)[17], Output&& X) {
    constexpr auto k = [](int line) { return kernel_factor(17, rader_line(17, 6, line)); };
    constexpr KernelFactor k1 = k(1), k2 = k(2), k3 = k(3), k4 = k(4), k5 = k(5), k6 = k(6), k7 = k(7);

    Lines16<T> lines;
    dft_real_fwd_16<T>({x[1], x[3], x[9], x[10], x[13], x[5], x[15], x[11],
                        x[16], x[14], x[8], x[7], x[4], x[12], x[2], x[6]}, lines);
    const auto& [a, b] = lines;

    // Times the kernel's. The even lines give the real parts.
    {
        const T p0 = x[0] - 1.0 / 16 * a[0], p8 = rounded(exact_sqrt(17)) * (1.0 / 16) * a[8];
        const T re2 = k2.re * a[2] + k2.im * b[2], minus_im2 = k2.re * b[2] - k2.im * a[2];
        const T re4 = k4.re * a[4] + k4.im * b[4], im4 = k4.im * a[4] - k4.re * b[4];
        const T re6 = k6.re * a[6] + k6.im * b[6], im6 = k6.im * a[6] - k6.re * b[6];

        const T u = C<1, 8> * (re2 - re6), v = C<1, 8> * (im6 - minus_im2);  // each rounded on its own
        const T even_plus = re4 + (p0 + p8), even_minus = (p0 + p8) - re4;
        const T odd_plus = im4 + (p0 - p8), odd_minus = (p0 - p8) - im4;
        X.re(0) = a[0] + x[0];
        X.re(1) = even_plus + (re2 + re6);
        X.re(4) = even_plus - (re2 + re6);
        X.re(2) = even_minus + (minus_im2 + im6);
        X.re(8) = even_minus - (minus_im2 + im6);
        X.re(3) = odd_plus + (u + v);
        X.re(5) = odd_plus - (u + v);
        X.re(7) = odd_minus + (v - u);
        X.re(6) = odd_minus - (v - u);
    }

    // The odd lines give the imaginary parts.
    {
        constexpr double c = C<1, 16>, s = S<1, 16>;
        const T im1 = k1.im * a[1] - k1.re * b[1], minus_re1 = -k1.re * a[1] - k1.im * b[1];
        const T minus_im3 = k3.re * b[3] - k3.im * a[3], re3 = k3.re * a[3] + k3.im * b[3];
        const T im5 = k5.im * a[5] + k5.re * b[5], minus_re5 = k5.im * b[5] - k5.re * a[5];
        const T im7 = k7.im * a[7] - k7.re * b[7], re7 = k7.re * a[7] + k7.im * b[7];

        const T im17 = im1 + im7, im53 = im5 - minus_im3, re17 = minus_re1 + re7, re35 = re3 + minus_re5;
        const T u = C<1, 8> * (re17 - re35), v = C<1, 8> * (im17 - im53);  // each rounded on its own
        X.im(1) = im17 + im53;
        X.minus_im(4) = re17 + re35;
        X.minus_im(2) = u - v;
        X.minus_im(8) = v + u;

        const T p = im1 - im7, q = minus_re5 - re3, r = minus_re1 - re7, t = minus_im3 + im5;
        X.im(3) = c * (p + q) + s * (r - t);
        X.im(5) = c * (r - t) - s * (p + q);
        X.minus_im(6) = s * (r + t) - c * (p - q);
        X.minus_im(7) = s * (p - q) + c * (r + t);
    }
}

}  // namespace kvtg
