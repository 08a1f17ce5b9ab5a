#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 3 x 3: a 3-point transform of every third input, twiddle factors, then 3-point transforms across them.
template <class T, class Output>
void dft_real_fwd_9(const RealInput<T, 9>& x, Output& X) {
    const Pair<T> a0 = sum_and_difference(x[3], x[6]), z0 = line2_of_3(x[0], a0);
    const auto [sum12, z12] = real_dft3(x.pair(1), x.pair(4), x.pair(7));

    write_across_line0<9, Output, T>(X, {x[0] + a0.first(), sum12.first(), sum12.second()});

    const Factors c(C<1, 9>, C<2, 9>), s(S<1, 9>, S<2, 9>);
    const Complex<Pair<T>> t = Complex(c * z12.re - s * z12.im, s * z12.re + c * z12.im);
    const auto [line8, line7, line4] = conjugate_dft3(z0, first_value(t), second_value(t));
    write_conjugate(X, 1, line8);
    write_conjugate(X, 2, line7);
    write_line(X, 4, line4);
}

}  // namespace
