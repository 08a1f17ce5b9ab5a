#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 9 x 7 without twiddle factors: the 7-point transforms first, eight of them four by four. The 9-point transforms
// across them, 3 x 3 within, are done side by side for the four lines that are needed.
template <class T, class Output>
void dft_real_fwd_63(const RealInput<T, 63>& x, Output& X) {
    using V = Four<T>;
    using Z = Complex<V>;

    // Of each transform the conjugates of lines 5, 3 and 1, and line 0. That one is real: with these signs its zeros
    // change nothing.
    constexpr bool in_order = !Output::hartley, conjugate = true;
    Z lines[9];
    const auto z = [&](int n, int j) { return x[(7 * n + 9 * j) % 63]; };
    unroll<2>([&](auto i) {
        constexpr int n = 4 * i;
        V inputs[7];
        unroll<7>([&](auto j) { inputs[j] = V(z(n, j), z(n + 1, j), z(n + 2, j), z(n + 3, j)); });
        const RealDft7<V, in_order, conjugate> y(Mirrored<7, V>{inputs});
        const T zero = i == 0 ? T(-0.0) : T(0);
        const auto re = transposed(y.re5, y.re3, y.re1, y.line0);
        const auto im = transposed(y.im5, y.im3, y.im1, V(T(-0.0), T(-0.0), zero, zero));
        unroll<4>([&](auto j) { lines[n + j] = Z(re[j], im[j]); });
    });
    const RealDft7<T, in_order, conjugate> y(
        Mirrored<7, T>({z(8, 0), z(8, 1), z(8, 2), z(8, 3), z(8, 4), z(8, 5), z(8, 6)}));
    lines[8] = Z(V(y.re5, y.re3, y.re1, y.line0), V(y.im5, y.im3, y.im1, T(0)));

    const auto a = dft3(lines[0], lines[3], lines[6]);
    const auto b = dft3(lines[1], lines[4], lines[7]);
    const auto c = dft3(lines[2], lines[5], lines[8]);
    const auto last = [](const Z& z) { return z.re.high().second(); };
    write_across_line0<63>(X, {last(a[0]), last(b[0]), last(c[0])});
    unroll<3>([&](auto k) {
        const Z b_k = k == 0 ? b[k] : root<7 * k, 9> * b[k], c_k = k == 0 ? c[k] : root<14 * k, 9> * c[k];
        const auto y = dft3(a[k], b_k, c_k);
        unroll<3>([&](auto j) {
            // Line 30 is written as its conjugate, line 33: an exact zero comes out as +0.
            constexpr int n = 7 * k + 21 * j, n2 = n == 21 ? 33 : (n + 9) % 63;
            const V re = y[j].re, im = negated(n == 21, false, false, false, y[j].im);
            if constexpr (k == 1) write_any_lines<n2, (n + 18) % 63, (n + 27) % 63, n>(X, re, im);
            else write_any_lines<n2, (n + 18) % 63, (n + 27) % 63>(X, re, im);
        });
    });
}

}  // namespace
