#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/dft_15.h"

namespace {

// A complex factor by what it does to the real and to the imaginary part of a value. Where a product is needed only
// with its imaginary part times h, the factor has it.
struct FactorOfParts {
    ComplexFactor re, im;
};
constexpr FactorOfParts of_parts(ComplexFactor f, double h = 1) { return {{f.re, h * f.im}, {-f.im, h * f.re}}; }

// Four complex values side by side, each times a factor of its own.
template <class V>
Complex<Four<double>> times(const FactorOfParts (&f)[4], Complex<V> z) {
    return {Four<double>(f[0].re.re, f[1].re.re, f[2].re.re, f[3].re.re) * z.re +
                Four<double>(f[0].im.re, f[1].im.re, f[2].im.re, f[3].im.re) * z.im,
            Four<double>(f[0].re.im, f[1].re.im, f[2].re.im, f[3].re.im) * z.re +
                Four<double>(f[0].im.im, f[1].im.im, f[2].im.im, f[3].im.im) * z.im};
}

// The convolution's spectrum, four lines side by side, for the 15-point transforms back: the lines that leave 0 and 2
// modulo 4, and the sums and the differences of those that leave 1 and 3. The differences have twiddle factors.
template <class T>
struct Spectrum61 {
    Complex<Four<T>> even0, even2, sum, difference;
};

// From the lines that leave 0, 3, 2 and 1 modulo 4, and k modulo 15. Of those that leave 5, the transforms back need
// the imaginary parts only times sin(pi/3). Line 15 stands for line 45, which comes as 0. x0 is added to the first
// product.
template <int... k, class T>
Spectrum61<T> times_kernel_61(const std::array<Complex<Four<T>>, 4>& lines, T x0 = T(-0.0)) {
    constexpr auto kernel = [](int n) {
        ComplexFactor f = Kernel<61, 2>::line_without_i(n);
        if (n == 0) f = {-Kernel<61, 2>::mean, 0};
        if (n == 30) f = {Kernel<61, 2>::middle, 0};
        return of_parts(f, n == 20 || n == 50 ? S<1, 3> : 1);
    };
    constexpr auto twiddle = [](int n) {
        return of_parts({rounded(exact_cos(n, 60)), -rounded(exact_sin(n, 60))}, n == 5 ? S<1, 3> : 1);
    };
    constexpr FactorOfParts k0[] = {kernel(split_index<4, 15>(0, k))...}, k1[] = {kernel(split_index<4, 15>(1, k))...};
    constexpr FactorOfParts k2[] = {kernel(split_index<4, 15>(2, k))...}, k3[] = {kernel(split_index<4, 15>(3, k))...};
    constexpr FactorOfParts w[] = {twiddle(split_index<4, 15>(1, k))...};
    const Complex<Four<T>> odd1 = times(k1, lines[3]), odd3 = times(k3, lines[1]);
    const Complex<Four<double>> even0 = times(k0, lines[0]);
    return {{even0.re + Four<T>(x0, T(-0.0), T(-0.0), T(-0.0)), even0.im},
            times(k2, lines[2]),
            odd1 + odd3,
            times(w, odd1 - odd3)};
}

// Lines 1 to 60 are x_0 plus a cyclic convolution of the inputs in the order of the powers of 2. The transform there
// is 3 x 5 x 4 without twiddle factors. The even lines of the spectrum, times the kernel's, give the real parts of the
// result, the odd ones the imaginary parts. In the Hartley transform, some of their sums have another order.
template <class T, class Output>
void dft_real_fwd_61(const RealInput<T, 61>& x, Output& X) {
    using V = Four<T>;
    using Z = Complex<V>;
    const RealDft15<V> y([&](int m) {
        const auto input = [&](int r) { return x[powers<61, 2>[split_index<4, 15>(r, m)]]; };
        return V(input(0), input(1), input(2), input(3));
    });
    const auto across = [](Z a, Z b, Z c, Z d) {
        const auto re = transposed(a.re, b.re, c.re, d.re), im = transposed(a.im, b.im, c.im, d.im);
        return dft4(Z(re[0], im[0]), Z(re[1], im[1]), Z(re[2], im[2]), Z(re[3], im[3]));
    };
    const V zero(T(0), T(0), T(0), T(0));
    auto lines0_3_8_13 = across(Z(y.line0, zero), conjugate(y.line12), y.line8, y.line13);
    const auto without_first = [&](V a) { return diagonal(zero, a, a, a); };
    lines0_3_8_13[3] = {without_first(lines0_3_8_13[3].re), without_first(lines0_3_8_13[3].im)};  // line 45
    const auto lines5_6_11_1 = across(y.line5, conjugate(y.line9), y.line11, y.line1);
    X.re(0) = lines0_3_8_13[0].re.low().first() + x[0];
    const Spectrum61<T> a = times_kernel_61<0, 3, 8, 13>(lines0_3_8_13, x[0]);
    const Spectrum61<T> b = times_kernel_61<5, 6, 11, 1>(lines5_6_11_1);

    // Back: four 15-point transforms side by side, 3 x 5 without twiddle factors. Those of the even lines take the
    // lines 3, 8 and 13 first, those of the odd ones 6, 11 and 1.
    const auto re1 = transposed(a.even0.re, b.sum.re, a.even2.re, b.difference.re);
    const auto im1 = transposed(a.even0.im, b.sum.im, a.even2.im, b.difference.im);
    // Line 15 is turned by a quarter: a product with 0 would make a NaN of an infinity.
    const V difference_re = diagonal(a.sum.im, a.difference.re, a.difference.re, a.difference.re);
    const auto re2 = transposed(b.even0.re, a.sum.re, b.even2.re, difference_re);
    const auto im2 = transposed(b.even0.im, a.sum.im, b.even2.im, a.difference.im);
    const V line0 = first_and_second(re1[0], re2[0]), line5 = first_and_second(re2[0], re1[0]);
    const V turned = Four<double>(1, S<1, 3>, 1, 1) * first_and_second(im2[0], im1[0]);  // the others have the sine
    const V m = minus_half(line0, line5), z0[3] = {line0 + line5, m - turned, m + turned};
    const auto z1 = dft3<Direction::Inverse>(Z(re1[1], im1[1]), Z(re1[2], im1[2]), Z(re1[3], im1[3]));
    const auto z2 = dft3<Direction::Inverse>(Z(re2[1], im2[1]), Z(re2[2], im2[2]), Z(re2[3], im2[3]));
    V outputs[15];
    unroll<3>([&](auto i) {
        outputs[split_index<3, 5>(i, 0)] = z0[i] + z1[i].re + z2[i].re;
        unroll<2>([&](auto j) {
            constexpr int k = j + 1;
            const Four<double> u = Factors(C<4 * k, 5>, C<3 * k, 5>) * z1[i].re;
            const Four<double> v = Factors(C<3 * k, 5>, C<4 * k, 5>) * z2[i].re;
            // Single sums have an order of their own.
            constexpr bool hartley = Output::hartley;
            constexpr bool second = k == 1 && i == 1 && !hartley, fourth = k == 1 && i == (hartley ? 1 : 2);
            const V c =
                z0[i] + diagonal(u, second ? v : u, u, fourth ? v : u) + diagonal(v, second ? u : v, v, fourth ? u : v);
            const V s = Factors(S<4 * k, 5>, S<3 * k, 5>) * z1[i].im + Factors(S<3 * k, 5>, S<4 * k, 5>) * z2[i].im;
            outputs[split_index<3, 5>(i, k)] = c - s, outputs[split_index<3, 5>(i, 5 - k)] = c + s;
        });
    });

    // The sum and the difference of the first and the third are the real parts that belong to the second and the
    // fourth.
    unroll<15>([&](auto n) {
        const V z = diagonal(outputs[n], outputs[n], outputs[n], outputs[(n + 1) % 15]);
        const auto line = [=](int r) { return powers<61, 31>[split_index<4, 15>(r, n) + 30]; };
        write_two_lines<61>(X, line(0), line(3), first_and_second(sum_and_difference_of_pairs(z), z));
    });
}

}  // namespace
