#pragma once

#include "dft_real_fwd/length_38.h"
#include "dft_real_fwd/six.h"

namespace kvtg {

// 3 x 19 without twiddle factors: the 19-point transforms b, c and a first, side by side.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_57(const T (&x)[57], Output&& X) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr int order[9] = {1, 4, 16, 7, 9, 17, 11, 6, 5};
    Six<T> z[9];
    unroll<9>([&](auto j) {
        constexpr int n = 3 * order[j], m = 57 - n;
        z[j] = {V(x[(n + 19) % 57], x[(m + 19) % 57], x[(n + 38) % 57], x[(m + 38) % 57]), P(x[n], x[m])};
    });
    const RealDft19<3, Six<T>> y(Three<T>{P(x[19], x[38]), x[0]}, z);

    // Every nineteenth line, with real values.
    const T a0 = x[0] + y.sum.two.first();
    const P bc0 = sum_and_difference(x[19] + y.sum.four.low().first(), x[38] + y.sum.four.high().first());
    X.re(0) = a0 + bc0.first();
    write_conjugate(X, 19, line2_of_3(a0, bc0));

    // Lines k and l of each transform.
    const auto a = [&](int k, int l) { return V(y.lines[k].two, y.lines[l].two); };
    const auto b = [&](int k, int l) { return lows(y.lines[k].four, y.lines[l].four); };
    const auto c = [&](int k, int l) { return highs(y.lines[k].four, y.lines[l].four); };
    const auto write = [&](int k, int l) __attribute__((always_inline)) {
        const auto lines = dft3<Direction::Forward>(a(k, l), b(k, l), c(k, l));
        unroll<3>([&](auto r) { write_two_lines<57>(X, at<3, 19>(r, k), at<3, 19>(r, l), lines[r]); });
    };
    write(3, 2);
    write(6, 12);
    write(8, 18);
    {
        const auto [line33_48, line5_47, line43_28] = conjugate_dft3(a(14, 10), b(14, 10), c(14, 10));
        write_two_lines<57>(X, 33, 48, line33_48);
        write_two_lines<57>(X, 5, 47, line5_47);
        write_two_lines<57>(X, 43, 28, line43_28);
    }
    const auto [line42, line53, line34] = conjugate_dft3(y.lines[4].two, y.lines[4].four.low(), y.lines[4].four.high());
    write_conjugate(X, 15, line42);
    write_conjugate(X, 4, line53);
    write_conjugate(X, 23, line34);
}

}  // namespace kvtg
