#pragma once

#include "dft_real_inv/kernels.h"

namespace kvtg {

// Outputs half a length apart are the sum and the difference of what the even and what the odd lines give. Neighbouring
// outputs are in pairs.
template <class T, class Input>
KVTG_INLINE std::array<Pair<T>, 4> inverse_8(const Input& X) {
    const auto [even01, even23] = inverse_4(Pair<T>(X.re(0), X.re(4)), X.line(2));
    const Pair<T> line1 = X.line(1), line7 = conjugate(X.line(3)), sum = line1 + line7;
    const Pair<T> u = C<1, 8> * (line1 - line7), turned = difference_and_sum(u);  // u is rounded on its own
    const Pair<T> odd01 = firsts(sum, turned), odd23 = seconds(sum, turned);
    return {even01 + odd01, even23 - odd23, even01 - odd01, even23 + odd23};
}

template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_8(const Input& X, Output y) {
    const auto outputs = inverse_8<T>(X);
    write_all<8>(y, [&](int n) __attribute__((always_inline)) { return outputs[n / 2]; });
}

}  // namespace kvtg
