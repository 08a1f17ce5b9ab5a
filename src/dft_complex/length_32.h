#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 4 x 8: the columns x_j, x_(j+8), x_(j+16), x_(j+24), then the rows.
template <Direction D>
void dft_complex_32(Input32 x, Output32 y) {
    const auto columns = [&](int i) {
        const auto z = [&](int n) { return x.four(8 * n + 4 * i); };
        return dft4<D>(z(0), z(1), z(2), z(3));
    };
    const auto X = dft_of_columns<D, 4, 8, dft8_of_halves<D, Complex32x4>>(columns);
    unroll<8>([&](auto k) { y.store(X[k], 4 * k); });
}

// 8 x 4: the columns x_j, x_(j+4), ..., x_(j+28) up to their cosine and sine sums, two side by side, then twiddle
// factors and the rows.
template <Direction D>
void dft_complex_32(Input64 x, Output64 y) {
    const auto columns = [&](int j) {
        const auto z = [&](int n) { return x.two(j + 4 * n, j + 4 * n + 1); };
        const auto u = sum_form8({z(0), z(1), z(2), z(3), z(4), z(5), z(6), z(7)});
        std::array<Line<Complex64x2>, 8> lines;
        unroll<5>([&](auto k) { lines[k] = u[k]; });
        return lines;
    };
    join_columns<D, 32, 3, 1>(y, columns(0), columns(2));
}

}  // namespace
