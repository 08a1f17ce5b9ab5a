#pragma once

#include "common/mirrored.h"
#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// Two 29-point transforms of real values side by side. The lines are x_0 plus a cyclic convolution of the others in the
// order of the powers of 2, whose transforms are 4 x 7 without twiddle factors. The first 7-point transforms may take
// the input that stands alone last in lines 0 and 1.
template <bool alone_last, class T>
struct TwoRealDft29 {
    using V = Four<T>;

    Pair<T> sum;  // of all inputs but x_0
    V lines[14];  // of each two that are conjugates one

    static constexpr int number(int i) {
        return 2 * powers<29, 15>[i < 7 ? at<4, 7>(0, 4 * i) : at<4, 7>(3, 4 * i - 1)] % 29;
    }

    // x(n) gives input n of both transforms.
    template <class Input>
    KVTG_INLINE explicit TwoRealDft29(Input x) {
        constexpr auto kernel = [](int j, int k) { return Kernel<29, 2, 2>::line(at<4, 7>(j, k)); };
        V z01[7], z23[7];
        unroll<7>([&](auto i) {
            constexpr const int* n = &powers<29, 2>[4 * i];
            z01[i] = interleaved(x(n[0]), x(n[7])), z23[i] = interleaved(x(n[14]), x(n[21]));
        });
        const Mirrored<7, V> m01(z01), m23(z23);

        // The even lines of the convolution's spectrum, times the kernel's, give the real parts of the result, the odd
        // ones the imaginary parts. Those for an even power stand beside those for an odd one.
        Mirrored<7, V> real, imaginary;
        const auto line0 = [](const auto& m) { return alone_last ? total<1, 2, 3, 0>(m) : total<0, 1, 2, 3>(m); };
        const V y01 = line0(m01), y23 = line0(m23), line0_14 = sum_and_difference(y01 + y23), line7 = y01 - y23;
        constexpr ComplexFactor k7 = kernel(3, 0);
        sum = line0_14.first();
        real.z0 = sum_and_difference(V(add_to_first(Factors(-1.0 / 28, -Kernel<29, 2>::middle) * line0_14, x(0))));
        imaginary.z0 = k7.im * line7 + Factors(k7.re, -k7.re) * exchanged(line7);
        unroll<3>([&](auto i) __attribute__((always_inline)) {
            constexpr int k = i + 1;
            constexpr ComplexFactor k0 = kernel(0, k), k1 = kernel(1, k), k2 = kernel(2, k), k3 = kernel(3, k);
            const auto line = [](const auto& m) {
                return Complex<V>(alone_last && k == 1 ? cosines<k, 1, 2, 3, 0>(m) : cosines<k, 0, 1, 2, 3>(m),
                                  sines<-k, 1, 2, 3>(m));
            };
            const Complex<V> y01 = line(m01), y23 = line(m23), odd = y01 - y23, even = y01 + y23;
            const V re13 = sum_and_difference(first_and_second(odd.re, odd.im));
            const V im13 = difference_and_sum(first_and_second(odd.im, odd.re));
            const V p = sum_and_difference(V(Factors(k1.re, k3.re) * re13 - Factors(k1.im, k3.im) * im13));
            const V q = sum_and_difference(V(Factors(k1.im, k3.im) * re13 + Factors(k1.re, k3.re) * im13));
            // Those for an odd power have twiddle factors.
            constexpr double c = C<5 * k, 7>, s = S<5 * k, 7>;
            imaginary.sum[k] = first_and_second(q, V(c * p - s * q));
            imaginary.difference[k] = first_and_second(p, V(-s * p - c * q));

            const V re02 = sum_and_difference(even.re), im02 = sum_and_difference(even.im);
            real.sum[k] = sum_and_difference(V(Factors(k0.re, k2.re) * re02 - Factors(k0.im, k2.im) * im02));
            real.difference[k] = sum_and_difference(V(Factors(k0.im, k2.im) * re02 + Factors(k0.re, k2.re) * im02));
        });

        constexpr Terms line0_0{0, 0}, line1_2{1, 2}, line2_1{2, 1}, line3_1{3, 1}, line2_3{2, 3}, line1_3{1, 3};
        V re[7], im[7];
        re[0] = total<0, 3, 1, 2>(real), im[0] = total<0, 1, 3, 2>(imaginary);
        unroll<3>([&](auto i) __attribute__((always_inline)) {
            constexpr int t = i + 1;
            const V c =
                t == 3 ? cosines<t, 0, 1, 3, 2>(imaginary) : cosines<t, line0_0, line1_2, line3_1, line2_3>(imaginary);
            const V s = t == 1   ? sines<t, line2_1, line1_3, Terms{3, 2}>(imaginary)
                        : t == 2 ? sines<t, line1_2, line3_1, line2_3>(imaginary)
                                 : sines<t, 1, 3, 2>(imaginary);
            im[t] = c + s, im[7 - t] = c - s;
        });
        unroll<3>([&](auto i) __attribute__((always_inline)) {
            constexpr int t = i + 1;
            const V c = cosines<t, 0, 3, 1, 2>(real), s = sines<t, 3, 1, 2>(real);
            re[t] = c - s, re[7 - t] = c + s;
        });
        unroll<7>([&](auto i) {
            lines[i] = firsts(re[i], im[i]);
            lines[i + 7] = seconds(re[(i + 5) % 7], im[i]);
        });
    }
};

// 2 x 29 without twiddle factors: the sums of the inputs half a length apart give the even lines, their differences the
// odd ones.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_58(const T (&x)[58], Output&& X) {
    const auto z = [&](int n) { return difference_and_sum(x[2 * n % 58], x[(2 * n + 29) % 58]); };
    const TwoRealDft29<false, T> y(z);
    const Pair<T> line0 = z(0) + y.sum;
    X.re(0) = line0.second();
    X.re(29) = line0.first();
    unroll<14>([&](auto i) {
        constexpr int n = y.number(i);
        write_two_lines<58>(X, at<2, 29>(1, n), at<2, 29>(0, n), y.lines[i], true);
    });
}

}  // namespace kvtg
