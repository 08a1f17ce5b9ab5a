#pragma once

#include "dft_real_inv/length_05.h"

namespace kvtg {

// 4 x 5 without twiddle factors, the 5-point transforms first. That of the lines 15, 19, 3, 7 and 11 is the conjugate
// of that of the lines 5, 9, 13, 17 and 1.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_20(const Input& X, Output y) {
    constexpr double c1 = C<1, 5>, c2 = -C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const Pair<T> line1 = X.line(1), line3 = X.line(3), line5 = X.line(5), line7 = X.line(7), line9 = X.line(9);

    // From Pack, the lines 10, 2 and 6 add up in another order: as if 2 and 6, and with them the outputs, had changed
    // places.
    constexpr bool pack = Input::format == Format::Pack;
    T a[5], c[5];
    inverse_5<3>(X.re(0), X.line(4), X.line(8), a);
    if (pack) inverse_5<3>(X.re(10), conjugate(X.line(2)), X.line(6), c);
    else inverse_5(X.re(10), X.line(6), X.line(2), c);

    const Pair<T> outer = line1 + line9, inner = conjugate(line7 + line3);
    const Pair<double> outer_difference = line9 - line1, inner_difference = conjugate(line3) - conjugate(line7);
    const Pair<T> p1 = line5 + c1 * outer - c2 * inner, p2 = line5 - c2 * outer + c1 * inner;
    const Pair<T> q1 = s2 * conjugate(inner_difference) - s1 * conjugate(outer_difference);
    const Pair<T> q2 = s2 * outer_difference + s1 * inner_difference;
    const Pair<T> b[5] = {line5 + outer + inner, p1 - exchanged(q1), plus_i(p2, q2), minus_i(p2, q2),
                          p1 + exchanged(q1)};

    unroll<5>([&](auto j) {
        inverse_4(a[j], b[j], c[(pack ? 2 : 4) * j % 5], SteppedOutputs<20, Output>{y, 16 * j, 5});
    });
}

}  // namespace kvtg
