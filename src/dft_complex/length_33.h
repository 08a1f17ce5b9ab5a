#pragma once

#include "dft_complex/splits.h"

namespace {

// 11 x 3 without twiddle factors: the 11-point transforms first.
template <Direction D>
void dft_complex_33(Input32 x, Output32 y) {
    constexpr auto dft11 = [](const Complex32x4(&z)[11]) {
        // The real and the imaginary parts differ in the order of some sine sums.
        return outputs<D>(sum_form11<5, 8, 4, 9>(Mirrored(z), [](int, Complex32x4 usual, Complex32x4 other) {
            return D == Direction::Inverse ? first_and_second(usual, other) : first_and_second(other, usual);
        }));
    };
    split_without_twiddles<11, 3, dft11, dft<D, 3>>(x, y);
}

// Mirrored inputs with the sum of a pair beside its difference, so that every sum of them has the cosines in the first
// place and the sines in the second. x_0 stands beside -0 and goes before pair 1 of the sines, too: that way these have
// most in common with the cosines.
struct PairedInputs {
    Complex64x2 z0, pair[11];
};

template <int... n>
Complex64x2 total(const PairedInputs& z) {
    return (... + (n == 0 ? z.z0 : z.pair[n]));
}
template <int k, int... n>
Complex64x2 cosines(const PairedInputs& z) {
    return (... + (n == 0 ? z.z0 : times(C<k * n, 11>, S<k * n, 11>, z.pair[n])));
}
template <int k, int first, int... n>
Complex64x2 sines(const PairedInputs& z) {
    if constexpr (first == 1) return cosines<k, 0, 1, n...>(z);
    else return cosines<k, first, n...>(z);
}

template <Direction D>
void dft_complex_33(Input64 x, Output64 y) {
    const auto choose = [](int, auto usual, auto other) { return D == Direction::Inverse ? usual : other; };
    LineForm<11, Complex64x2> u[3];
    unroll<3>([&](auto n) {
        const auto z = [&](int j) { return x.twice((3 * j + 11 * n) % 33); };
        PairedInputs inputs = {alone(x[11 * n]), {}};
        unroll<10>([&](auto i) { inputs.pair[i + 1] = plus_minus_pairs(z(i + 1), z(10 - i)); });
        const auto sums = sum_form11<5, 8, 4, 9>(inputs, choose);
        u[n].line0 = sums.c[0];
        // In the even lines the sines go in the order of the cosines.
        unroll<5>([&](auto i) {
            constexpr int k = i + 1;
            u[n].lines[k] = k % 2 ? low_and_high(sums.c[k], sums.s[k]) : sums.c[k];
        });
    });
    join_thirds<D>(y, u);
}

}  // namespace
