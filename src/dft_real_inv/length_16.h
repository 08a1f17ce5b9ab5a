#pragma once

#include "dft_real_inv/kernels.h"
#include "dft_real_inv/length_08.h"

namespace kvtg {

// Outputs half a length apart are the sum and the difference of what the even and what the odd lines give.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_16(const Input& X, Output y) {
    const auto even = inverse_8<T>(SteppedLines<16, Input>{X, 0, 2});

    // The 4-point transform of the odd lines, turned by j/16. Its parts hold the outputs j and, negated, j + 4.
    const Pair<T> line1 = X.line(1), line5 = X.line(5), line9 = conjugate(X.line(7)), line13 = conjugate(X.line(3));
    const Pair<T> sum1 = line1 + line9, difference1 = line1 - line9;
    const Pair<T> sum5 = line5 + line13, difference5 = line5 - line13;
    const Pair<T> u = C<1, 8> * (sum1 - sum5);  // rounded on its own
    const Pair<T> odd[4] = {sum1 + sum5, twiddled<1, 16>(plus_i(difference1, difference5)), plus_i(u, u),
                            twiddled<3, 16>(minus_i(difference1, difference5))};
    const Pair<T> re01 = firsts(odd[0], odd[1]), im01 = seconds(odd[0], odd[1]);
    const Pair<T> re23 = firsts(odd[2], odd[3]), im23 = seconds(odd[2], odd[3]);
    write_four(y, 0, even[0] + re01, even[1] + re23);
    write_four(y, 4, even[2] - im01, even[3] - im23);
    write_four(y, 8, even[0] - re01, even[1] - re23);
    write_four(y, 12, even[2] + im01, even[3] + im23);
}

}  // namespace kvtg
