#pragma once

#include "dft_complex/chirp.h"
#include "dft_complex/dft_23.h"
#include "dft_complex/splits_with_twiddles.h"

namespace {

// The inverse 12-point transform of six values that zeros follow, 3 x 4 without twiddle factors.
inline std::array<Complex32x4, 12> dft12_of_6(const Complex32x4 (&x)[6]) {
    using V = Complex32x4;
    constexpr Direction D = Direction::Inverse;
    constexpr double h = S<1, 3>;
    const auto lines = [](V line0, V rest, V turned) { return std::array{line0, rest - turned, rest + turned}; };
    const V x15 = x[1] + x[5];
    const std::array<V, 3> u[] = {lines(x[0] + x[4], x[0] - 0.5 * x[4], i_times<D>(h, x[4])),
                                  {x[3], x[3], x[3]},
                                  lines(x[2], -0.5 * x[2], i_times<D>(-h, x[2])),
                                  lines(x15, -0.5 * x15, i_times<D>(h, x[1] - x[5]))};
    std::array<V, 12> y;
    unroll<3>([&](auto k) {
        const auto X = dft4<D>(u[0][k], u[1][k], u[2][k], u[3][k]);
        unroll<4>([&](auto j) { y[split_index<3, 4>(k, j)] = X[j]; });
    });
    return y;
}

// The convolution goes through two 96-point transforms, 12 x 8.
template <Direction D>
void dft_complex_47(Input32 x, Output32 y) {
    using enum Direction;
    const auto forth = [](const Complex32x4(&z)[12]) {
        const auto columns = [&](int i) {
            return dft12_of_6({z[i], z[i + 2], z[i + 4], z[i + 6], z[i + 8], z[i + 10]});
        };
        return dft_of_columns<Inverse, 12, 8, dft8_of_halves<Inverse, Complex32x4>>(columns);
    };
    const auto back = [](const auto& Z) {
        const auto columns = [&](int i) {
            return dft12<Forward>({Z[i], Z[i + 2], Z[i + 4], Z[i + 6], Z[i + 8], Z[i + 10], Z[i + 12], Z[i + 14],
                                   Z[i + 16], Z[i + 18], Z[i + 20], Z[i + 22]});
        };
        return dft_of_columns<Forward, 12, 8, dft8_of_halves<Forward, Complex32x4>>(columns);
    };
    chirp_convolution<D, 47, 96>(x, y, forth, back);
}

// The 23-point transforms of the convolution, there and back.
KVTG_PART inline auto sums23_forth(Complex64 x0, const Complex64x2 (&x)[11]) {
    return sums23<2, Line0::PairsFirst, Meet::Behind>(x0, x);
}
KVTG_PART inline auto sums23_back(Complex64 x0, const Complex64x2 (&x)[11]) {
    return sums23<1, Line0::PairsFirst, Meet::Behind, 2>(x0, x);
}

// The convolution goes through two 46-point transforms, 2 x 23 and back without twiddle factors, and the 23-point
// ones are convolutions again.
template <Direction D>
void dft_complex_47(Input64 x, Output64 y) {
    using K = Kernel<47, 5>;
    constexpr auto order = powers<47, 25>;
    Complex64x2 u[11], v[11];
    unroll<11>([&](auto n) {
        constexpr int k = powers<23, 12>[n], a = order[k], b = order[23 - k];
        u[n] = plus_minus_pairs(x.twice(a), x.twice(b));
        v[n] = plus_minus_pairs(x.twice(47 - a), x.twice(47 - b));
    });
    const auto U = sums23_forth(x[1], u);
    const auto V = sums23_forth(x[46], v);

    // The even lines make the cosine sums of the outputs, the odd ones the sine sums. Both go back in the order of
    // 2^-n.
    const Complex64 x0 = x[0], line0 = U.line0 + V.line0, line23 = U.line0 - V.line0;
    Complex64x2 even[11], odd[11];
    unroll<11>([&](auto n) {
        constexpr int k = 23 - U.line(n), m = (11 - n) % 11;  // c + i*s is line k
        constexpr ComplexFactor K_even = K::sum_line(split_index<2, 23>(0, k)),
                                K_odd = K::sum_line(split_index<2, 23>(1, k));
        even[m] = (K_even * PackedLine(U.sums[n] + V.sums[n])).parts;
        odd[m] = (K_odd * PackedLine(U.sums[n] - V.sums[n])).parts;
    });
    const auto cosine = sums23_back(x0 - K::mean * line0, even);
    const auto sine = sums23_back(K::middle * line23, odd);

    y[0] = x0 + line0;
    y[1] = plus_i<D>(cosine.line0, sine.line0);
    y[46] = minus_i<D>(cosine.line0, sine.line0);
    unroll<11>([&](auto n) {
        constexpr int k = 12 * cosine.line(n) % 23, a = order[23 - k], b = order[k];
        const Complex64x2 c = difference_and_sum_of_pairs(cosine.sums[n]),
                          s = difference_and_sum_of_pairs(sine.sums[n]);
        y.store(plus_i<D>(c, s), a, b);
        y.store(minus_i<D>(c, s), 47 - a, 47 - b);
    });
}

}  // namespace
