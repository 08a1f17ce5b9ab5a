#pragma once

#include <type_traits>

#include "dft_real_inv/length_11.h"

namespace kvtg {

// 2 x 11 without twiddle factors, the 11-point transforms first.
template <class T, class Input, class Output>
KVTG_INLINE void dft_real_inv_22(const Input& X, Output y) {
    // The imaginary parts of the odd lines are added up in double, only from Pack in the precision of the elements.
    using Total = std::conditional_t<Input::format == Format::Pack, T, double>;
    const Outputs11<T> even = convolution_11<6, T>(SteppedLines<22, Input>{X, 0, 2});
    const Outputs11<T> odd = convolution_11<6, T, Total>(SteppedLines<22, Input>{X, 11, 2});

    const auto write = [&](int n, T sum, T difference) __attribute__((always_inline)) {
        y[n % 2 ? n + 11 : n] = sum;
        y[n % 2 ? n : n + 11] = difference;
    };
    write(0, even.output0 + odd.output0, even.output0 - odd.output0);
    for (int j : {2, 6, 7, 8, 10}) {
        const int n = 9 * j % 11;  // because of where the kernel starts
        const Pair<T> sum = even.pair[j] + odd.pair[j], difference = even.pair[j] - odd.pair[j];
        write(n, sum.first(), difference.first());
        write(11 - n, sum.second(), difference.second());
    }
}

}  // namespace kvtg
