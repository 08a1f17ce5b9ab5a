#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 4 x 15 with twiddle factors.
template <Direction D>
void dft_complex_60(Input32 x, Output32 y) {
    const auto X = lines4x15<D>([&](int n) { return n == 57 ? x.four(57, 58, 59, -1) : x.four(n); });
    unroll<15>([&](auto k) { y.store(X[k], 4 * k); });
}

// The 15-point transform up to its cosine and sine sums, 3 x 5 without twiddle factors: c[k] - i*s[k] for the lines 0,
// 1, 4, 6, 7, 10, 12 and 13. The others are their mirror images.
inline std::array<Line<Complex64x2>, 15> lines15(const Complex64x2 (&x)[15]) {
    using V = Complex64x2;
    V sum[5];
    Line<V> line1[5];
    unroll<5>([&](auto j) {
        const V a = x[3 * j], b = x[(3 * j + 5) % 15], c = x[(3 * j + 10) % 15];
        sum[j] = a + (b + c);
        line1[j] = {a - 0.5 * (b + c), S<1, 3> * (b - c)};
    });
    const auto u = sum_form_sqrt5(sum);
    const auto v = direct_dft<Direction::Inverse, Line0::PairsFirst>(line1);
    std::array<Line<V>, 15> y;
    unroll<3>([&](auto k) { y[6 * k] = u[k]; });
    unroll<5>([&](auto k) { y[split_index<3, 5>(1, k)] = v[k]; });
    return y;
}

// 15 x 4 without twiddle factors: the 15-point transforms of the inputs that leave 0 and 3 modulo 4 side by side, and
// of those that leave 2 and 1.
template <Direction D>
void dft_complex_60(Input64 x, Output64 y) {
    const auto columns = [&](int j) {
        Complex64x2 z[15];
        load_columns<4>(x, z, j);
        return lines15(z);
    };
    const auto u = columns(0), v = columns(2);
    join_quarters<D, 15>(y, u[0].re, v[0].re);
    unroll<7>([&](auto i) {
        constexpr int k = std::array{1, 4, 6, 7, 10, 12, 13}[i];
        join_quarters<D, 15>(y, k, u[k], v[k]);
    });
}

}  // namespace
