#pragma once

#include "dft_real_inv/inverse_11.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// 2 x 11 without twiddle factors: the 11-point transforms first.
template <class T, class Input, class Output>
void dft_real_inv_22(const Input& X, Output y) {
    // The total of the odd lines' imaginary parts stays double, only from Pack it is rounded.
    constexpr bool exact_total = Input::format != Format::Pack;
    const auto even_lines = convolution_11<9>(X.re(0), every<2, 5>(X, 2));
    const auto odd_lines = convolution_11<9, exact_total>(X.re(11), every<2, 5>(X, 13));
    const auto even = outputs_11(even_lines), odd = outputs_11(odd_lines);

    y[0] = even.output0 + odd.output0;
    y[11] = even.output0 - odd.output0;
    unroll<5>([&](auto i) {
        constexpr int place = places_11[i], n = 9 * place % 11;
        write_pair(y, split_index<2, 11>(0, n), split_index<2, 11>(0, -n), even.pair[place] + odd.pair[place]);
        write_pair(y, split_index<2, 11>(1, n), split_index<2, 11>(1, -n), even.pair[place] - odd.pair[place]);
    });
}

}  // namespace
