#pragma once

#include "dft_real_fwd/length_26.h"

namespace kvtg {

// A 13-point transform of real values as a convolution. It forms one line of each two that are conjugates: those of the
// numbers 1, 2, 3, 5, 7 and 9 times the root.
template <int root, class V>
struct RealDft13 {
    V line0, re[13], im[13];

    KVTG_INLINE explicit RealDft13(const V (&z)[13]) {
        constexpr auto k = Kernel<13, 2, root>::line;
        constexpr ComplexFactor k1 = k(1), k3 = k(3), k7 = k(7), k8 = k(8), k10 = k(10);
        constexpr double s = S<1, 3>;
        constexpr auto line = [](int n) { return n * root % 13; };

        const Spectrum13<V> y(z);
        line0 = y.a0 + z[0];

        // Times the kernel's. The even lines give the real parts, the odd ones the imaginary parts.
        {
            const V p0 = z[0] - 1.0 / 12 * y.a0, p6 = Kernel<13, 2, root>::middle * y.a6;
            const V re8 = k8.re * y.a8 - k8.im * y.b8, im8 = k8.im * y.a8 + k8.re * y.b8;
            const V re10 = k10.re * y.a10 - k10.im * y.b10, minus_im10 = -k10.im * y.a10 - k10.re * y.b10;

            const V even = p0 + p6, sum = re10 + re8, m = minus_half(even, sum), m_turned = s * (minus_im10 + im8);
            re[line(1)] = even + sum;
            re[line(3)] = m - m_turned;
            re[line(9)] = m + m_turned;

            const V odd = p0 - p6, difference = re8 - re10;
            const V n = minus_half(odd, difference), n_turned = s * (minus_im10 - im8);
            re[line(5)] = odd + difference;
            re[line(2)] = n + n_turned;
            re[line(7)] = n - n_turned;
        }
        {
            const V re1 = k1.re * y.a1 - k1.im * y.b1, minus_im1 = -k1.im * y.a1 - k1.re * y.b1;
            const V re3 = k3.re * y.a3 - k3.im * y.b3, im3 = k3.im * y.a3 + k3.re * y.b3;
            const V minus_re7 = k7.im * y.b7 - k7.re * y.a7, minus_im7 = -k7.im * y.a7 - k7.re * y.b7;

            const V sum = minus_im1 + minus_im7, m = plus_half(im3, sum), m_turned = s * (minus_re7 - re1);
            im[line(1)] = im3 - sum;
            im[line(3)] = m + m_turned;
            im[line(9)] = m - m_turned;

            const V p = minus_im7 - minus_im1, q = re1 + minus_re7, g = s * p - 0.5 * q;
            const V n = plus_half(re3, g), n_turned = s * 0.5 * p + s * s * q;
            im[line(5)] = n_turned - n;
            im[line(2)] = g - re3;
            im[line(7)] = n + n_turned;
        }
    }
};

// 3 x 13 without twiddle factors: the 13-point transforms first, side by side. A register has a fourth place, which is
// not used.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_39(const T (&x)[39], Output&& X) {
    Four<T> z[13];
    unroll<13>([&](auto m) { z[m] = {x[3 * m], x[(3 * m + 13) % 39], x[(3 * m + 26) % 39], 0}; });
    const auto [line0, re, im] = RealDft13<3, Four<T>>(z);

    const T first = line0.low().first();
    const Pair<T> others = sum_and_difference(line0.low().second(), line0.high().first());
    X.re(0) = first + others.first();
    write_conjugate(X, 13, line2_of_3(first, others));

    // Two lines of each transform stand side by side.
    const auto write = [&](int k, int l, const std::array<Four<T>, 3>& lines) {
        unroll<3>([&](auto r) { write_two_lines<39>(X, at<3, 13>(r, k), at<3, 13>(r, l), lines[r]); });
    };
    const auto [a3_6, b3_6, c3_6, unused1] = transposed(re[3], im[3], re[6], im[6]);
    const auto [a9_2, b9_2, c9_2, unused2] = transposed(re[9], im[9], re[2], im[2]);
    const auto [a1_8, b1_8, c1_8, unused3] = transposed(re[1], im[1], re[8], im[8]);
    write(3, 6, dft3<Direction::Forward>(a3_6, b3_6, c3_6));
    write(9, 2, dft3<Direction::Forward>(a9_2, b9_2, c9_2));
    const auto [line27_21, line38_5, line25_31] = conjugate_dft3(a1_8, b1_8, c1_8);
    write_two_lines<39>(X, 27, 21, line27_21);
    write_two_lines<39>(X, 38, 5, line38_5);
    write_two_lines<39>(X, 25, 31, line25_31);
}

}  // namespace kvtg
