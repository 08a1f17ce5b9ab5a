#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// Output 0, and of the outputs 1, 2 and 3 the cosine sum beside the sine sum.
template <class T>
struct OutputSums7 {
    T output0;
    Pair<T> sums[4];
};

// Line 0 comes last in the first two sums and first in the others. Line 3 may be added before line 2.
template <bool line3_first, class T>
OutputSums7<T> output_sums_7(T line0, Pair<T> line1, Pair<T> line2, Pair<T> line3) {
    constexpr int a = line3_first ? 3 : 2, b = 5 - a;
    const Pair<T> line_a = line3_first ? line3 : line2, line_b = line3_first ? line2 : line3;
    return {line1.first() + line_a.first() + line_b.first() + line0,
            {{},
             add_to_first(CS<1, 7>() * line1 + CS<a, 7>() * line_a + CS<b, 7>() * line_b, line0),
             add_to_first(CS<2, 7>() * line1, line0) + CS<2 * a, 7>() * line_a + CS<2 * b, 7>() * line_b,
             add_to_first(CS<3, 7>() * line1, line0) + CS<3 * a, 7>() * line_a + CS<3 * b, 7>() * line_b}};
}

template <class T, class Input, class Output>
void dft_real_inv_7(const Input& X, Output y) {
    constexpr bool line3_first = Input::format == Format::CCS;
    const Pair<T> line1 = X.line(1), line2 = X.line(2), line3 = X.line(3);
    const auto [output0, sums] = output_sums_7<line3_first>(X.re(0), line1, line2, line3);
    y[0] = output0;
    write_mirrored<1, 7>(y, sums[1]);
    write_mirrored<2, 7>(y, sums[2]);
    write_mirrored<3, 7>(y, sums[3]);
}

// The outputs of the 7-point transforms that end a longer one. One sine sum may take line 3 first.
template <bool line3_first, class V>
std::array<V, 7> last_inverse_7(const Mirrored<7, V>& lines) {
    std::array<V, 7> outputs = {total<0, 1, 2, 3>(lines)};
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const V c = cosines<k, 0, 1, 2, 3>(lines);
        const V s = line3_first && k == 2 ? sines<k, 3, 1, 2>(lines) : sines<k, 1, 2, 3>(lines);
        outputs[k] = c - s;
        outputs[7 - k] = c + s;
    });
    return outputs;
}

template <bool line3_first, class V>
std::array<V, 7> last_inverse_7(V line0, Complex<V> line1, Complex<V> line2, Complex<V> line3) {
    return last_inverse_7<line3_first>(Mirrored<7, V>(line0, line1, line2, line3));
}

}  // namespace
