#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// T is a value, and a line is a pair [re, im]; or T is a Pair of values, for two transforms at once, whose lines stand
// side by side.
template <class T>
struct Dft5 {
    using Line = decltype(1.0 * sum_and_difference(T(), T()));

    T line0;
    Line line1, line3;  // not rounded yet

    explicit Dft5(const T (&x)[5]) {
        const auto outer = sum_and_difference(x[1], x[4]), inner = sum_and_difference(x[3], x[2]);
        line0 = x[0] + (outer.first() + inner.first());
        line1 = add_to_first(CS<-1, 5>() * outer + CS<2, 5>() * inner, x[0]);
        line3 = add_to_first(CS<2, 5>() * outer, x[0]) + CS<1, 5>() * inner;
    }
};

template <class T, class Output>
void dft_real_fwd_5(const RealInput<T, 5>& x, Output& X) {
    const Dft5<T> z(x.values);
    X.re(0) = z.line0;
    write_line(X, 1, z.line1);
    write_conjugate(X, 2, z.line3);
}

}  // namespace
