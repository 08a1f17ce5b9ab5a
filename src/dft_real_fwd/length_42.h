#pragma once

#include "common/mirrored.h"
#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// 2 x 3 x 7 without twiddle factors: the 7-point transforms first, then the 3-point transforms, of the even inputs and
// of the odd ones side by side. All lines are formed as conjugates.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_42(const T (&x)[42], Output&& X) {
    using V = Four<T>;
    Pair<T> line0[3];
    V line1[3], line2[3], line3[3];
    unroll<3>([&](auto g) {
        const auto z = [&](int i) { return Pair<T>(x[(14 * g + 6 * i) % 42], x[(14 * g + 6 * i + 21) % 42]); };
        V p[7];
        unroll<6>([&](auto i) { p[i + 1] = sum_and_difference(z(i + 1), z(6 - i)); });
        line0[g] = (p[1] + p[2] + p[3]).first() + z(0);
        line1[g] = line_sums<1, 7, 1, 5, 4, 0>(z(0), p);
        line2[g] = line_sums<2, 7, 0, 1, 5, 4>(z(0), p);
        line3[g] = line_sums<3, 7, 0, 1, 5, 4>(z(0), p);
    });

    // Two 21-point spectra.
    V line[21];
    const auto [y0, y7] = real_dft3(line0[0], line0[1], line0[2]);
    line[7] = interleaved(y7.re, y7.im);
    const auto across = [&](auto k, const V* z) __attribute__((always_inline)) {
        const auto lines = dft3<Direction::Inverse>(z[0], z[1], z[2]);
        unroll<3>([&](auto j) { line[at<3, 7>(j, k)] = lines[j]; });
    };
    across(1, line1);
    across(2, line2);
    across(3, line3);

    // Their sums are the even lines, their differences the odd ones.
    X.re(0) = y0.first() + y0.second();
    X.re(21) = y0.first() - y0.second();
    const auto write = [&](int n, int m) __attribute__((always_inline)) {
        const V even = lows(line[n], line[m]), odd = highs(line[n], line[m]);
        write_two_lines<42>(X, at<2, 21>(0, -n), at<2, 21>(0, -m), even + odd);
        write_two_lines<42>(X, at<2, 21>(1, -n), at<2, 21>(1, -m), even - odd);
    };
    write(7, 15);
    write(1, 8);
    write(9, 16);
    write(2, 3);
    write(10, 17);
}

}  // namespace kvtg
