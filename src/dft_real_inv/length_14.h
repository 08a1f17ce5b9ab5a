#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// The 7-point transforms that end a longer one: line 0 comes first everywhere.
template <class T, class Output>
KVTG_INLINE void last_inverse_7(T line0, Pair<T> line1, Pair<T> line2, Pair<T> line3, Output y) {
    y[0] = line0 + line1.first() + line2.first() + line3.first();
    write_outputs<1, 7, T>(y, add_to_first(turned<1, 7>(line1), line0) + turned<2, 7>(line2) + turned<3, 7>(line3));
    write_outputs<4, 7, T>(y, add_to_first(turned<4, 7>(line1), line0) + turned<8, 7>(line2) + turned<12, 7>(line3));

    // Only here the sine sum takes line 3 before line 2.
    const Pair<double> u = turned<5, 7>(line1), v = turned<10, 7>(line2), w = turned<15, 7>(line3);
    write_outputs<5, 7, T>(y, Pair((add_to_first(u, line0) + v + w).first(), (u + w + v).second()));
}

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_14(const Input& X, Output y) {
    const Halves<7, T> Z(X);
    last_inverse_7(Z.even0, Z.even[1], Z.even[2], Z.even[3], SteppedOutputs<14, Output>{y, 0, 8});
    last_inverse_7(Z.odd0, Z.odd[1], Z.odd[2], Z.odd[3], SteppedOutputs<14, Output>{y, 7, 8});
}

}  // namespace kvtg
