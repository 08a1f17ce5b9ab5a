#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// Line k, from 1 to 10, of x_0 and the pairs [x_n + x_(11-n), x_n - x_(11-n)]; or of two transforms side by side. Lines
// k and 11 - k have the same sums in an order of their own.
template <int k, class T, class Line>
auto line_of_11(T x0, const Line (&p)[11]) {
    constexpr int order = 2 * k < 11 ? k : 11 - k;
    if constexpr (order == 1) return line_sums<-k, 11, 1, 6, 3, 7, 9, 0>(x0, p);
    else if constexpr (order == 2)
        return line_sums<-k, 11, Terms{1, 3}, Terms{6, 1}, Terms{3, 6}, Terms{7, 7}, Terms{9, 9}, Terms{0, 0}>(x0, p);
    else if constexpr (order == 4)
        return line_sums<-k, 11, Terms{0, 7}, Terms{1, 1}, Terms{6, 6}, Terms{3, 3}, Terms{7, 0}, Terms{9, 9}>(x0, p);
    else return line_sums<-k, 11, 0, 1, 6, 3, 7, 9>(x0, p);
}

template <class T, class Line>
T line0_of_11(T x0, const Line (&p)[11]) {
    return (p[1] + p[6] + p[3] + p[7] + p[9]).first() + x0;
}

template <class T, class Output>
void dft_real_fwd_11(const RealInput<T, 11>& x, Output& X) {
    Pair<T> p[11];
    unroll<10>([&](auto i) { p[i + 1] = sum_and_difference(x[i + 1], x[10 - i]); });
    X.re(0) = line0_of_11(x[0], p);
    write_line(X, 1, line_of_11<1>(x[0], p));
    write_line(X, 2, line_of_11<2>(x[0], p));
    write_conjugate(X, 3, line_of_11<8>(x[0], p));
    write_line(X, 4, line_of_11<4>(x[0], p));
    write_line(X, 5, line_of_11<5>(x[0], p));
}

}  // namespace
