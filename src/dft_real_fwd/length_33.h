#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/length_11.h"

namespace kvtg {

// 3 x 11 without twiddle factors: the 11-point transforms a, b and c first, the last two side by side.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_33(const T (&x)[33], Output&& X) {
    Pair<T> a[11];
    Four<T> bc[11];
    const auto z = [&](int i) { return Pair<T>(x[(11 + 3 * i) % 33], x[(22 + 3 * i) % 33]); };
    unroll<10>([&](auto i) {
        a[i + 1] = sum_and_difference(x[3 * i + 3], x[30 - 3 * i]);
        bc[i + 1] = sum_and_difference(z(i + 1), z(10 - i));
    });

    const T a0 = line0_of_11(x[0], a);
    const Pair<T> bc0 = line0_of_11(z(0), bc), line = sum_and_difference(bc0.first(), bc0.second());
    X.re(0) = a0 + line.first();
    write_line(X, 11, line2_of_3(a0, line));

    unroll<6>([&](auto i) {
        constexpr int k = i + 1;
        if constexpr (k == 5) return;
        const Pair<T> ak = line_of_11<k>(x[0], a);
        const Four<T> bck = line_of_11<k>(z(0), bc);
        if constexpr (k == 2) {
            const auto [line9, line20, line31] = conjugate_dft3<Pair<T>>(ak, bck.low(), bck.high());
            write_conjugate(X, 9, line9);
            write_any_line<33>(X, 20, line20);
            write_any_line<33>(X, 31, line31);
        } else {
            const auto lines = dft3<Direction::Forward, Pair<T>>(ak, bck.low(), bck.high());
            unroll<3>([&](auto j) { write_any_line<33>(X, at<3, 11>(j, k), lines[j]); });
        }
    });
}

}  // namespace kvtg
