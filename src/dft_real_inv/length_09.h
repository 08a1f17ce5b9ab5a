#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_03.h"

namespace kvtg {

// The outputs, in pairs where they come from equal steps.
template <class T>
struct Outputs9 {
    T y0;
    Pair<T> y36;
    std::array<Pair<T>, 3> y12_45_78;
};

// The last step: 3-point transforms across those of the lines 0, 3 and 6 and of the lines 1, 4 and 7. They begin with
// the outputs 0, m and n, which decide their twiddle factors.
template <int m = 1, int n = 2, class T>
KVTG_INLINE Outputs9<T> last_inverse_9(const T (&a)[3], const std::array<Pair<T>, 3>& b) {
    return {a[0] + b[0].first(), difference_and_sum(Pair<T>(add_to_first(CS<1, 3>() * b[0], a[0]))),
            last_inverse_3<9, m, n>(Pair(a[1], a[2]), firsts(b[1], b[2]), seconds(b[1], b[2]))};
}

// 3 x 3: a 3-point transform of every third line, then across them.
template <class T, class Input>
KVTG_INLINE Outputs9<T> inverse_9(const Input& X) {
    T a[3];
    dft_real_inv_3<T>(SteppedLines<9, Input>{X, 0, 3}, a);
    return last_inverse_9(a, inverse_3<9, T>(X, 1));
}

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_9(const Input& X, Output y) {
    const Outputs9<T> outputs = inverse_9<T>(X);
    y[0] = outputs.y0;
    write_pair(y, 3, 6, outputs.y36);
    unroll<3>([&](auto i) { write_pair(y, 3 * i + 1, 3 * i + 2, outputs.y12_45_78[i]); });
}

}  // namespace kvtg
