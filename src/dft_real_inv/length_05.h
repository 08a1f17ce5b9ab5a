#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// Line 0 comes last in the first two sums and first in the third.
template <class T, class Output>
void inverse_5(T line0, Pair<T> line1, Pair<T> line2, Output y) {
    y[0] = line1.first() + line2.first() + line0;
    write_mirrored<1, 5, T>(y, add_to_first(CS<1, 5>() * line1 + CS<2, 5>() * line2, line0));
    write_mirrored<2, 5, T>(y, add_to_first(CS<2, 5>() * line1, line0) + CS<4, 5>() * line2);
}

template <class T, class Input, class Output>
void dft_real_inv_5(const Input& X, Output y) {
    inverse_5(X.re(0), X.line(1), X.line(2), y);
}

// The 5-point transforms that end a longer one: line 0 comes first everywhere.
template <class T, class Output>
void last_inverse_5(T line0, Pair<T> line1, Pair<T> line2, Output y) {
    y[0] = line0 + line1.first() + line2.first();
    write_mirrored<1, 5, T>(y, add_to_first(CS<1, 5>() * line1, line0) + CS<2, 5>() * line2);
    write_mirrored<2, 5, T>(y, add_to_first(CS<2, 5>() * line1, line0) + CS<4, 5>() * line2);
}

// The outputs of the 5-point transform of any lines. In the cosine sums of outputs 2 and 3, the lines 2 and 3 may come
// before 1 and 4: `choose` gets the sums of either order.
struct InOrder {
    template <class V>
    V operator()(V in_order, V) const {
        return in_order;
    }
};

template <class V, class Choose = InOrder>
std::array<V, 5> complex_inverse_5(const std::array<V, 5>& lines, Choose choose = {}) {
    const auto [line0, line1, line2, line3, line4] = lines;
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V sum1 = line1 + line4, sum2 = line2 + line3, difference1 = line1 - line4, difference2 = line2 - line3;
    const V cosines1 = line0 + c1 * sum1 + c2 * sum2, sines1 = s1 * difference1 + s2 * difference2;
    const V cosines2 = choose(V(line0 + c2 * sum1 + c1 * sum2), V(line0 + c1 * sum2 + c2 * sum1));
    const V sines2 = s2 * difference1 - s1 * difference2;
    return {line0 + sum1 + sum2, plus_i(cosines1, sines1), plus_i(cosines2, sines2), minus_i(cosines2, sines2),
            minus_i(cosines1, sines1)};
}

}  // namespace
