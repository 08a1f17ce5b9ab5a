#pragma once

#include "dft_real_fwd/length_38.h"
#include "dft_real_fwd/six.h"

namespace kvtg {

// 3 x 19 without twiddle factors: the 19-point transforms b, c and a first, side by side.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_57(const RealInput<T, 57>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;
    Six<T> z[9];
    unroll<9>([&](auto j) {
        constexpr int n = 3 * powers<19, 4>[j], m = 57 - n;
        z[j] = {V(x[(n + 19) % 57], x[(m + 19) % 57], x[(n + 38) % 57], x[(m + 38) % 57]), P(x[n], x[m])};
    });
    const RealDft19<3, Six<T>> y(Three<T>{P(x[19], x[38]), x[0]}, z);

    // Every nineteenth line, with real values.
    write_across_line0<57>(X,
                       {x[0] + y.sum.two.first(), x[19] + y.sum.four.low().first(), x[38] + y.sum.four.high().first()});

    const auto write = [&](int k, int l, bool conjugate = false) __attribute__((always_inline)) {
        const Six<T> a = y.lines[k], b = y.lines[l];
        write_thirds<57>(X, k, l, {V(a.two, b.two), lows(a.four, b.four), highs(a.four, b.four)}, conjugate);
    };
    write(3, 2);
    write(6, 12);
    write(8, 18);
    write(14, 10, conjugates);
    const Six<T> line4 = y.lines[4];
    write_thirds<57>(X, 4, {line4.two, line4.four.low(), line4.four.high()}, conjugates);
}

}  // namespace kvtg
