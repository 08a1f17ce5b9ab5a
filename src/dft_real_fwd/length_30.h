#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 3 x 5 without twiddle factors: the 5-point transforms first, then the 3-point transforms, of the even inputs and
// of the odd ones side by side.
template <class T, class Output>
void dft_real_fwd_30(const RealInput<T, 30>& x, Output& X) {
    const auto dft5 = [&](int first) {
        const auto z = [&](int i) { return x.pair(first + 6 * i, first + 6 * i + 15); };
        return RealDft5Pairs<Pair<T>>({z(0), z(1), z(2), z(3), z(4)});
    };
    const auto a = dft5(0), b = dft5(10), c = dft5(20);

    // The even lines are the sums of the two transforms' lines, the odd ones their differences.
    const auto write = [&](int even, int odd, Four<T> line) {
        write_any_line<30>(X, even, line.low() + line.high());
        write_any_line<30>(X, odd, line.low() - line.high());
    };
    const auto write_odd_conjugate = [&](int odd, Pair<T> a, Pair<T> b) {
        write_conjugate(X, odd, conjugate_difference(a, b));
    };

    const auto [line0, line10] = real_dft3(a.line0, b.line0, c.line0);
    X.re(0) = line0.first() + line0.second();
    X.re(15) = line0.first() - line0.second();
    write_conjugate(X, 10, first_value(line10) + second_value(line10));
    write_odd_conjugate(5, first_value(line10), second_value(line10));

    const auto [line6, line16, line26] = dft3<Direction::Forward, Four<T>>(a.line1, b.line1, c.line1);
    write(6, 21, line6);
    write(16, 1, line16);
    write(26, 11, line26);

    const auto [line18, line2, line22] = conjugate_dft3<Four<T>>(a.line3, b.line3, c.line3);
    write_conjugate(X, 12, line18.low() + line18.high());
    write_odd_conjugate(3, line18.low(), line18.high());
    write(2, 17, line2);
    write(22, 7, line22);
}

}  // namespace
