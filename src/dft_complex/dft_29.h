// The 29-point transform that longer ones are made of, and what other convolutions of 29 points share with it.
#pragma once

#include "common/mirrored.h"
#include "dft_complex/convolution.h"

namespace {

// The 7-point transforms of the way back add up in another order than those of the way there.
template <class V>
SumForm<7, V> sum_form7_back(const Mirrored<7, V>& z) {
    return {
        .c = {total<2, 1, 3, 0>(z), cosines<1, 0, 3, 2, 1>(z), cosines<2, 0, 3, 2, 1>(z), cosines<3, 0, 3, 2, 1>(z)},
        .s = {V(), sines<1, 2, 3, 1>(z), sines<2, 1, 2, 3>(z), sines<3, 2, 3, 1>(z)}};
}

template <int k, int r = 1>
inline constexpr ComplexFactor kernel29 = Kernel<29, 2, r>::line(k);

// The 7-point transforms of the convolutions, there and back.
KVTG_PART inline SumForm<7, Complex64x2> sums7(const Complex64x2 (&x)[7]) { return sum_form7(x); }
KVTG_PART inline std::array<Complex64x2, 7> signal7(const Mirrored<7, Complex64x2>& x) {
    return real_outputs(sum_form7_back(x));
}

// The 29-point spectrum of sequences that stand side by side, taken as real ones: lines[i][j] is line
// 2 * 2^(4*j + 7*i).
template <class V>
struct Spectrum29 {
    V line0;
    Line<V> lines[2][7];
};

// The convolution goes through 4 x 7 points and back, without twiddle factors.
template <class Input>
auto spectrum29(Input x) {
    using V = decltype(x(0));
    V a[7], b[7];
    Line<V> odd[7];
    unroll<7>([&](auto j) {
        const auto input = [&](int n) { return x(powers<29, 2>[(4 * j + 7 * n) % 28]); };
        const V z0 = input(0), z1 = input(1), z2 = input(2), z3 = input(3), z02 = z0 + z2, z13 = z1 + z3;
        a[j] = z02 + z13, b[j] = z02 - z13, odd[j] = {z0 - z2, z1 - z3};
    });
    const auto A = sums7(a), B = sums7(b);
    const auto W = dft7<Direction::Forward>(odd);

    // Times the kernel, and the 4-point transforms of the way back. The odd lines make the imaginary parts; half of
    // them are turned by 5*j/7, which moves their outputs by two places.
    Mirrored<7, V> re[2], im[2];
    const V x0 = x(0), rest = x0 - Kernel<29, 2>::mean * A.c[0], line14 = Kernel<29, 2, 2>::middle * B.c[0];
    const auto line7 = kernel29<7, 2> * W[0];
    re[0].z0 = rest + line14, re[1].z0 = rest - line14;
    im[0].z0 = line7.im, im[1].z0 = line7.re;
    unroll<3>([&](auto i) {
        constexpr int j = i + 1;
        const auto p = kernel29<-8 * j, 2> * A[j];
        const auto q = kernel29<14 - 8 * j, 2> * B[j];
        re[0].sum[j] = p.re + q.re, re[0].difference[j] = p.im + q.im;
        re[1].sum[j] = p.re - q.re, re[1].difference[j] = p.im - q.im;

        const auto r = kernel29<7 + 8 * j, 2> * W[j], s = kernel29<7 - 8 * j, 2> * W[7 - j];
        const auto turned = root<5 * j, 7> * Line<V>{r.re + s.re, s.im - r.im};
        im[0].sum[j] = r.im + s.im, im[0].difference[j] = r.re - s.re;
        im[1].sum[j] = turned.re, im[1].difference[j] = turned.im;
    });

    Spectrum29<V> X;
    X.line0 = x0 + A.c[0];
    unroll<2>([&](auto i) {
        const auto c = signal7(re[i]), s = signal7(im[i]);
        unroll<7>([&](auto j) { X.lines[i][j] = {c[(7 - j) % 7], s[(7 - j + 2 * i) % 7]}; });
    });
    return X;
}

}  // namespace
