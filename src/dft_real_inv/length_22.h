#pragma once

#include <type_traits>

#include "dft_real_inv/length_11.h"

namespace kvtg {

// 2 x 11 without twiddle factors: the 11-point transforms first.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_22(const Input& X, Output y) {
    // The imaginary parts of the odd lines are added up in double, only from Pack in the precision of the elements.
    constexpr bool exact_total = Input::format != Format::Pack;
    const SteppedLines<22, Input> a{X, 0, 2}, b{X, 11, 2};
    const auto even_lines = convolution_11<9>(a.re(0), lines_1_to_5<T>(a));
    const auto odd_lines = convolution_11<9, exact_total>(b.re(0), lines_1_to_5<T>(b));
    const auto even = outputs_11(even_lines), odd = outputs_11(odd_lines);

    y[0] = even.output0 + odd.output0;
    y[11] = even.output0 - odd.output0;
    for (int j : {2, 6, 7, 8, 10}) {
        const int n = 20 * j % 22;  // the even one of the outputs that the kernel's start puts at the place j
        write_pair(y, n, 22 - n, even.pair[j] + odd.pair[j]);
        write_pair(y, (n + 11) % 22, (33 - n) % 22, even.pair[j] - odd.pair[j]);
    }
}

}  // namespace kvtg
