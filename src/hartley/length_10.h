#pragma once

#include "hartley/hartley.h"

namespace {

// 2 x p without twiddle factors: the differences of the inputs p apart give the odd outputs, their sums the even ones.
// The two transforms of length p are done side by side.
template <int p, class T, class Output>
void hartley_2_x_odd(const RealInput<T, 2 * p>& x, Output H) {
    constexpr int N = 2 * p;
    Pair<T> a[p / 2 + 1], b[p / 2 + 1];
    a[0] = difference_and_sum(x[0], x[p]);
    unroll<p / 2>([&](auto i) {
        constexpr int j = i + 1, k = 2 * j, m = p - k;
        a[j] = difference_and_sum(x[k] + x[N - k], x[m] + x[N - m]);
        b[j] = difference_and_sum(x[k] - x[N - k], x[N - m] - x[m]);
    });

    // The odd one and the even one of the outputs k and k + p.
    const auto write_both = [&](int k, Pair<T> outputs) {
        write_pair(H, k % 2 ? k : k + p, k % 2 ? k + p : k, outputs);
    };
    Pair<T> sum = a[0];
    unroll<p / 2>([&](auto i) { sum = sum + a[i + 1]; });
    write_both(0, sum);
    unroll<p / 2>([&](auto line) {
        constexpr int k = line + 1;
        Pair<double> cosines = a[0] + C<k, p> * a[1], sines = S<k, p> * b[1];
        unroll<p / 2 - 1>([&](auto i) {
            constexpr int j = i + 2;
            cosines = cosines + C<j * k, p> * a[j];
            sines = sines + S<j * k, p> * b[j];
        });
        const Pair<T> c = cosines, s = sines;
        write_both(k, c + s);
        write_both(p - k, c - s);
    });
}

template <class T, class Output>
void hartley_10(const RealInput<T, 10>& x, Output H) {
    hartley_2_x_odd<5>(x, H);
}

}  // namespace
