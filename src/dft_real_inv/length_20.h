#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// 4 x 5 without twiddle factors: the 5-point transforms first, those of the lines 0, 4, 8, ... and of 10, 14, 18, ...
// side by side. That of the lines 15, 19, 3, 7 and 11 is the conjugate of that of the lines 5, 9, 13, 17 and 1.
template <class T, class Input, class Output>
void dft_real_inv_20(const Input& X, Output y) {
    using FivePairs = std::array<Pair<T>, 5>;
    constexpr double c1 = C<1, 5>, c_half = C<1, 10>, s1 = S<1, 5>, s2 = S<2, 5>;

    // From Pack, the lines 10, 2 and 6 add up in another order: as if 2 and 6, and with them the outputs y, had changed
    // places.
    constexpr bool pack = Input::format == Format::Pack;
    const CircularLines<20, Input> a{X, 0, 4}, c{X, 10, pack ? 8 : 16};
    const Pair<T> line0(a.re(0), c.re(0)), re1(a.re(1), c.re(1)), re2(a.re(2), c.re(2));
    const Pair<T> im1(a.im(1), c.im(1)), im2(a.im(2), c.im(2));
    const Pair<T> cosines1 = c1 * re1 - c_half * re2 + line0, sines1 = s1 * im1 + s2 * im2;
    const Pair<T> cosines2 = line0 - c_half * re1 + c1 * re2;
    const Pair<T> sines2 = Factors(-s2, pack ? -s2 : s2) * im1 + Factors(s1, pack ? s1 : -s1) * im2;

    // y_n has output n of the first transform. Of the second, y1 and y4 have output 5-n; from Pack, y_n has output 3*n
    // modulo 5.
    const Pair<T> sum = re1 + re2 + line0, y1 = cosines1 - sines1, y4 = cosines1 + sines1;
    const Pair<T> y2 = cosines2 + sines2, y3 = cosines2 - sines2;
    const FivePairs ac = pack ? FivePairs{sum, first_and_second(y1, y2), first_and_second(y2, y4),
                                          first_and_second(y3, y1), first_and_second(y4, y3)}
                              : FivePairs{sum, first_and_second(y1, y4), y2, y3, first_and_second(y4, y1)};

    const Pair<T> line1 = X.line(1), line3 = X.line(3), line5 = X.line(5), line7 = X.line(7), line9 = X.line(9);
    const Pair<T> outer = line1 + line9, inner = conjugate(line7 + line3);
    const Pair<double> outer_difference = line9 - line1, inner_difference = conjugate(line3) - conjugate(line7);
    const Pair<T> p1 = line5 + c1 * outer - c_half * inner, p2 = line5 - c_half * outer + c1 * inner;
    const Pair<T> q1 = s2 * conjugate(inner_difference) - s1 * conjugate(outer_difference);
    const Pair<T> q2 = s2 * outer_difference + s1 * inner_difference;
    const FivePairs b = {line5 + outer + inner, p1 - exchanged(q1), plus_i(p2, q2), minus_i(p2, q2),
                         p1 + exchanged(q1)};

    last_inverse_4<5, T>(ac, b, y);
}

}  // namespace
