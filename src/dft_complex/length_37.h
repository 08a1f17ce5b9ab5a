#pragma once

#include "dft_complex/convolution.h"

namespace {

template <int k>
inline constexpr ComplexFactor kernel37 = Kernel<37, 2>::line(k);

// The convolution goes through two forward 36-point transforms, 4 x 9 and 9 x 4 without twiddle factors. The kernel of
// an inverse transform has another r.
template <Direction D>
void dft_complex_37(Input32 x, Output32 y) {
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<37, 2>;
    const Complex32x4 x0 = x.four(0, -1, -1, -1);
    Complex32x4 u[9], Z[9];
    split_quarters<forward>(x, u, order);
    const auto A = dft9<forward, 4>(u);
    unroll<9>([&](auto j) { Z[j] = times_quarters<37, 2, 4 * j, forward, (D == Direction::Inverse ? 36 : 1)>(A[j]); });
    Z[0] = x0 + Z[0];
    const auto V = dft9<forward, 4>(Z);

    y.store((A[0] + x0).front(), 0);
    join_quarters<forward>(y, V, [](int n, int j) { return powers<37, 2>[(9 * n + 4 * j) % 36]; });
}

// The even lines of the spectrum meet the cosines and the odd ones the sines. The lines that leave 0 and 2 modulo 4 go
// side by side; those that leave 1 have their two parts side by side, and those that leave 3 are their mirror images.
template <Direction D>
void dft_complex_37(Input64 x, Output64 y) {
    using V = Complex64x2;
    constexpr Direction forward = Direction::Forward;
    constexpr auto order = powers<37, 2>;
    const Complex64 x0 = x[0];
    V u[9], v[9];
    split_quarters(x, u, v, order);
    const auto U = sum_form9<4>(u), W = sum_form9<4>(v);
    const Complex64 line0 = U.c[0].low(), line18 = U.c[0].high();
    y[0] = line0 + x0;

    // U[j] has the lines 4*j and 18 + 4*j.
    constexpr ComplexFactor h12 = S<1, 3> * kernel37<12>, h30 = S<1, 3> * kernel37<30>;
    Spectrum9<V> even;
    even.line0 = {x0 - Kernel<37, 2>::mean * line0, Kernel<37, 2>::middle * line18};
    even.third = {times_conjugate(kernel37<12>, kernel37<30>, U[3]).re, times_conjugate(h12, h30, U[3]).im};
    even.others = {times_conjugate(kernel37<4>, kernel37<22>, U[1]), times_conjugate(kernel37<16>, kernel37<34>, U[4]),
                   times(kernel37<28>, kernel37<10>, U[2])};
    const auto cosine = signal9(even, root9<4>, root9<2>);

    PackedLine odd[9];  // lines 4*n + 1
    odd[2] = times_conjugate(kernel37<9>, PackedLine(W.c[0]));
    unroll<4>([&](auto i) {
        constexpr int j = i + 1, before = (11 - j) % 9, after = 2 + j;
        const PackedLine c = W.c[j], s = W.s[j];
        odd[before] = times_conjugate(kernel37<4 * before + 1>, minus_i<forward>(c, s));
        odd[after] = times_conjugate(kernel37<4 * after + 1>, plus_i<forward>(c, s));
    });
    const auto sine = outputs<forward>(sum_form9<1>(odd));

    // The sums l and l + 9 side by side. Those of the odd lines are turned by a quarter, and by 1/36 for every l.
    unroll<9>([&](auto n) {
        constexpr int l = std::array{0, 3, 6, 4, 7, 1, 2, 5, 8}[n];
        const V z = cosine[n / 3][n % 3];
        const V c = l % 2 ? minus_plus_pairs(z, pairs_exchanged(z)) : sum_and_difference_of_pairs(z);
        const V s = (root<l + 9, 36> * sine[l]).parts;
        y.store(plus_i<D>(c, s), order[l], order[l + 9]);
        y.store(minus_i<D>(c, s), order[l + 18], order[l + 27]);
    });
}

}  // namespace
