#pragma once

#include "dft_complex/splits_with_twiddles.h"

namespace {

// 8 x 8: the columns x_j, x_(j+8), ..., x_(j+56), then the rows.
template <Direction D>
void dft_complex_64(Input32 x, Output32 y) {
    const auto columns = [&](int i) {
        const auto z = [&](int n) { return x.four(8 * n + 4 * i); };
        return dft8_of_halves<D>({z(0), z(1), z(2), z(3), z(4), z(5), z(6), z(7)});
    };
    const auto X = dft_of_columns<D, 8, 8, dft8_of_halves<D, Complex32x4>>(columns);
    unroll<16>([&](auto k) { y.store(X[k], 4 * k); });
}

// Of a 16-point transform, 4 x 4, the lines 0, 1, 2, 4 and 8, and the lines 5, 9, 10 and 13, or 3, 6, 7 and 11 in a
// forward transform. The others are their mirror images.
template <Direction D>
std::array<Line<Complex64x2>, 16> lines16(const Complex64x2 (&x)[16]) {
    using V = Complex64x2;
    V line0[4], line2[4];
    Line<V> line1[4];
    unroll<4>([&](auto j) {
        const FirstLines<V> lines(x[j], x[j + 4], x[j + 8], x[j + 12]);
        line0[j] = lines.first, line1[j] = lines.quarter, line2[j] = lines.last;
    });
    std::array<Line<V>, 16> y;
    const FirstLines<V> first(line0[0], line0[1], line0[2], line0[3]);
    y[0].re = first.first, y[4] = first.quarter, y[8].re = first.last;
    const auto middle = join_middle_lines<D>(line2[0], line2[1], line2[2], line2[3]);
    y[2] = middle[0], y[joined_line<D>(2, 2, 16)] = middle[1];
    const auto others =
        join_lines<D>(line1[0], root<-1, 16> * line1[1], root<-2, 16> * line1[2], root<-3, 16> * line1[3]);
    unroll<4>([&](auto n) { y[joined_line<D>(1, n, 16)] = others[n]; });
    return y;
}

// 4 x 4 x 4: the columns x_j, x_(j+4), ..., x_(j+60) up to their cosine and sine sums, two side by side, then twiddle
// factors and the rows.
template <Direction D>
void dft_complex_64(Input64 x, Output64 y) {
    const auto columns = [&](int j) {
        Complex64x2 z[16];
        unroll<16>([&](auto n) { z[n] = x.two(4 * n + j, 4 * n + j + 1); });
        return lines16<D>(z);
    };
    if constexpr (D == Direction::Inverse) join_columns<D, 64, 13, 1, 4, 9>(y, columns(0), columns(2));
    else join_columns<D, 64, 11, 1, 3, 6>(y, columns(0), columns(2));
}

}  // namespace
