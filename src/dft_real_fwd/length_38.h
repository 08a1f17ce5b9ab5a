#pragma once

#include "common/kernel.h"
#include "dft_real_fwd/dft_19.h"

namespace {

// 2 x 19 without twiddle factors: the 19-point transforms first, that of the even inputs and that of the odd ones side
// by side.
template <class T, class Output>
void dft_real_fwd_38(const RealInput<T, 38>& x, Output& X) {
    Four<T> z[9];
    unroll<9>([&](auto j) {
        constexpr int n = 2 * powers<19, 4>[j], m = 38 - n;
        z[j] = {x[n], x[m], x[(n + 19) % 38], x[(m + 19) % 38]};
    });
    const RealDft19<2, Four<T>> y(Pair(x[0], x[19]), z);

    // The even lines are the sums of the two transforms' lines, the odd ones their differences.
    const T even = x[0] + y.sum.low().first(), odd = x[19] + y.sum.high().first();
    X.re(0) = even + odd;
    X.re(19) = even - odd;
    constexpr int formed[9] = {2, 3, 4, 8, 9, 12, 13, 14, 18};
    unroll<9>([&](auto i) {
        constexpr int n = formed[i];
        const Pair<T> a = y.lines[n].low(), b = y.lines[n].high();
        if constexpr (n % 2 == 0) write_two_lines<38>(X, n, n + 19, Four<T>(a + b, a - b));
        else write_two_lines<38>(X, n + 19, 38 - n, Four<T>(a + b, conjugate_difference(a, b)));
    });
}

}  // namespace
