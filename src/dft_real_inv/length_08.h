#pragma once

#include "dft_real_inv/length_04.h"

namespace kvtg {

// Outputs half a length apart are the sum and the difference of what the even and what the odd lines give.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_8(const Input& X, Output y) {
    T even[4];
    dft_real_inv_4<T>(EvenLines<Input>{X}, even);

    const T o = X.re(1) + X.re(3), w = X.im(1) - X.im(3);
    const T u = C<1, 8> * (X.re(1) - X.re(3)), v = C<1, 8> * (X.im(1) + X.im(3));  // each rounded on its own
    const T d = u - v, t = u + v;
    y[0] = even[0] + o;
    y[4] = even[0] - o;
    y[1] = even[1] + d;
    y[5] = even[1] - d;
    y[2] = even[2] - w;
    y[6] = even[2] + w;
    y[3] = even[3] - t;
    y[7] = even[3] + t;
}

}  // namespace kvtg
