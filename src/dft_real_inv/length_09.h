#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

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
Outputs9<T> join_thirds_9(const std::array<T, 3>& a, const std::array<Pair<T>, 3>& b) {
    return {a[0] + b[0].first(), difference_and_sum(Pair<T>(add_to_first(CS<1, 3>() * b[0], a[0]))),
            last_inverse_3<9, m, n>(Pair(a[1], a[2]), firsts(b[1], b[2]), seconds(b[1], b[2]))};
}

template <int m, int n, class T>
std::array<T, 9> in_order(const Outputs9<T>& y) {
    std::array<T, 9> outputs = {y.y0};
    outputs[3] = y.y36.first(), outputs[6] = y.y36.second();
    for (int i : {0, 1, 2}) {
        outputs[(m + 3 * i) % 9] = y.y12_45_78[i].first();
        outputs[(n + 3 * i) % 9] = y.y12_45_78[i].second();
    }
    return outputs;
}

// 3 x 3: a 3-point transform of every third line, then across them.
template <class T, class Input>
Outputs9<T> inverse_9(const Input& X) {
    return join_thirds_9(inverse_3<9, T>(X), complex_inverse_3<9, T>(X, 1));
}

template <class T, class Input, class Output>
void dft_real_inv_9(const Input& X, Output y) {
    const Outputs9<T> outputs = inverse_9<T>(X);
    y[0] = outputs.y0;
    write_pair(y, 3, 6, outputs.y36);
    unroll<3>([&](auto i) { write_pair(y, 3 * i + 1, 3 * i + 2, outputs.y12_45_78[i]); });
}

// The real outputs of a 9-point transform, 3 x 3, of line 0, line 3 and the lines 1, 4 and 7; the others are
// conjugates. Line 3 is given by its real part and the sine of its imaginary one. Sum is the type in which the
// imaginary parts of the last three lines add up. The last 3-point transforms begin with the outputs 0, m and n, which
// decide their twiddle factors.
template <class Sum, int m = 4, int n = 8, class V>
std::array<V, 9> last_inverse_9(V line0, V re3, V sine3, Complex<V> line1, Complex<V> line4, Complex<V> line7) {
    const V c = minus_half(line0, re3);
    const auto [b0, b1, b2] = dft3<Direction::Inverse>(line1, line4, line7);
    std::array<V, 9> outputs;
    const auto set = [&](int first, const std::array<V, 3>& values) {
        for (int i : {0, 1, 2}) outputs[(first + 3 * i) % 9] = values[i];
    };
    set(0, last_inverse_3<9, 0>(line0 + re3, b0.re, Sum(line1.im) + (line4.im + line7.im)));
    set(m, last_inverse_3<9, m>(c - sine3, b1.re, b1.im));
    set(n, last_inverse_3<9, n>(c + sine3, b2.re, b2.im));
    return outputs;
}

}  // namespace
