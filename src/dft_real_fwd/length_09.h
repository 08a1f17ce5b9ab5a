#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum.h"

namespace kvtg {

// 3 x 3: a 3-point transform of every third input, twiddle factors, then 3-point transforms across them.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_9(const T (&x)[9], Output&& X) {
    const auto [sum0, z0] = real_dft3(x[0], x[3], x[6]);
    const auto [sum1, z1] = real_dft3(x[1], x[4], x[7]);
    const auto [sum2, z2] = real_dft3(x[2], x[5], x[8]);

    const T sum = sum1 + sum2;
    X.re(0) = sum0 + sum;
    X.re(3) = sum0 - 0.5 * sum;
    X.minus_im(3) = S<1, 3> * (sum1 - sum2);

    // The conjugates of the lines 1, 4 and 7.
    const Complex<T> t1 = Complex<double>(C<1, 9> * z1.re - S<1, 9> * z1.im, S<1, 9> * z1.re + C<1, 9> * z1.im);
    const Complex<T> t2 = Complex<double>(C<2, 9> * z2.re - S<2, 9> * z2.im, S<2, 9> * z2.re + C<2, 9> * z2.im);
    const Complex<T> t = t1 + t2;
    write_conjugate(X, 1, z0 + t);

    const T re = z0.re - 0.5 * t.re, re_turned = S<1, 3> * (t2.im - t1.im);
    const T im = 0.5 * t.im - z0.im, im_turned = S<1, 3> * (t1.re - t2.re);
    X.re(2) = re - re_turned;
    X.minus_im(2) = im + im_turned;
    X.re(4) = re + re_turned;
    X.im(4) = im - im_turned;
}

}  // namespace kvtg
