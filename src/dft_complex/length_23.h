#pragma once

#include "dft_complex/convolution.h"

namespace kvtg {

// The convolution goes through two forward 22-point transforms, 2 x 11 and 11 x 2: the sums of x_k and x_(23-k) in one
// place, their differences in the other. x_0 enters at line 0 and so reaches every output.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_23(Input32<is_aligned> x, Output32<is_aligned> y) {
    constexpr auto order = powers<23, 2>;
    const Complex32x2 x0 = x.two(0);
    Complex32x2 z[11], P[11];
    unroll<11>([&](auto n) { z[n] = sum_and_difference(x.twice(order[n]), x.twice(23 - order[n])); });
    const auto Z = direct_dft<Direction::Forward, Dc::FromX0>(z);
    unroll<11>([&](auto k) { P[k] = times_lines<23, 5, even_index(k, 22), odd_index(k, 22)>(Z[k]); });
    P[0] = x0 + P[0];
    const auto Y = direct_dft<Direction::Forward, Dc::FromX0>(P);
    y.store(Z[0] + x0, 0);
    unroll<11>([&](auto n) {
        constexpr int k = D == Direction::Inverse ? 23 - order[n] : order[n];
        y.store(sum_and_difference(Y[n]), k, 23 - k);
    });
}

template <int k>
inline constexpr ComplexFactor kernel23 = Kernel<23, 5>::line(k);

template <int k>
inline constexpr ComplexFactor kernel11 = Kernel<11, 2>::line(k);

// The way back from b and five lines that stand for their conjugates, too: y_n is b plus the real parts of line[k]
// times exp(-2*pi*i*k*n/11), k = 1..5. For n > 0 that is another convolution, of length 2 x 5.
KVTG_INLINE std::array<Complex64, 11> signal11(Complex64 b, const std::array<Line<Complex64>, 6>& line) {
    const auto u = pair_form<Dc::FromX0>({line[2].re, line[4].re, line[3].re, line[5].re, line[1].re});
    const auto v = pair_form<Dc::FromX0>({-line[2].im, line[4].im, line[3].im, line[5].im, line[1].im});

    const Complex64 base = b - 0.1 * u.c[0], line5 = Kernel<11, 2>::middle * v.c[0];
    const auto line2 = times_conjugate(kernel11<2>, Line<Complex64>{u.c[1], u.s[1]});
    const auto line4 = times_conjugate(kernel11<4>, Line<Complex64>{u.c[2], u.s[2]});
    const auto line7 = kernel11<7> * Line<Complex64>{v.s[1], v.c[1]};
    const auto line9 = kernel11<9> * Line<Complex64>{v.s[2], v.c[2]};

    const auto even = real_outputs(real_sums5(base - line5, line2 - line7, line4 - line9));
    const auto odd = real_outputs(real_sums5(base + line5, line2 + line7, line4 + line9));

    std::array<Complex64, 11> y{b + u.c[0]};
    unroll<10>([&](auto n) { y[powers<11, 6>[n + 1]] = n % 2 ? odd[4 * n % 5] : even[4 * n % 5]; });
    return y;
}

template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_23(Input64<is_aligned> x, Output64<is_aligned> y) {
    constexpr auto order = powers<23, 2>;
    const Complex64 x0 = x[0];
    Complex64 sum[11], difference[11];
    unroll<11>([&](auto n) {
        sum[n] = x[order[n]] + x[23 - order[n]];
        difference[n] = x[order[n]] - x[23 - order[n]];
    });
    const auto A = pair_form<Dc::FromX0>(sum), B = pair_form<Dc::FromX0>(difference);
    y[0] = x0 + A.c[0];

    std::array<Line<Complex64>, 6> a, b;
    unroll<5>([&](auto n) {
        constexpr int k = n + 1;
        a[k] = times_conjugate(kernel23<even_index(k, 22)>, Line<Complex64>{A.c[k], A.s[k]});
        b[k] = times_conjugate(minus_i_times(kernel23<odd_index(k, 22)>), Line<Complex64>{B.c[k], B.s[k]});
    });
    const auto cosine = signal11(x0 - 1.0 / 22 * A.c[0], a);
    const auto sine = signal11(-Kernel<23, 5>::middle * B.c[0], b);
    unroll<11>([&](auto n) { store_mirrored<D, 23>(y, 23 - order[n], cosine[n], sine[n]); });
}

}  // namespace kvtg
