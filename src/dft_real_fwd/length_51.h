#pragma once

#include "common/real_dft_17.h"
#include "dft_real_fwd/short_transforms.h"

namespace {

// 3 x 17 without twiddle factors: the 17-point transforms first, side by side. A register has a fourth place, which is
// not used.
template <class T, class Output>
void dft_real_fwd_51(const RealInput<T, 51>& x, Output& X) {
    using V = Four<T>;
    using Z = Complex<V>;
    V z[17];
    unroll<17>([&](auto m) { z[m] = {x[3 * m], x[(3 * m + 17) % 51], x[(3 * m + 34) % 51], 0}; });
    const RealDft17<3, 3, V> y(z);

    write_across_line0<51>(X, {y.line0.low().first(), y.line0.low().second(), y.line0.high().first()});
    // Of the lines re[e] + i*im[e], whose numbers are 3 * 3^e, only the first two are completed as they are.
    write_thirds<51>(X, 3, 9, Z(y.re[0], y.im0), Z(y.re[1], y.im1));
    write_thirds<51>(X, 10, 13, Z(y.re[2], y.im2), Z(y.re[3], y.im3), conjugates);
    write_thirds<51>(X, 5, 2, Z(y.re[4], y.im4), Z(y.re[5], y.minus_im5), conjugates);
    write_thirds<51>(X, 11, 16, Z(y.re[6], y.im6), Z(y.re[7], y.im7), conjugates);
}

}  // namespace
