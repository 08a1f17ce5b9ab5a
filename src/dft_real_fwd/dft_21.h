// The 21-point transform that longer ones are made of.
#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// Two 21-point transforms of real values side by side, 3 x 7 without twiddle factors: the 7-point transforms first. One
// line of each two that are conjugates is formed, and its imaginary part negated.
template <class T>
struct RealDft21 {
    using V = Four<T>;

    Pair<T> line0;
    Complex<Pair<T>> line7;  // part by part, and as line[7]
    V line[21];

    // Lines 0 and 1 of the 7-point transforms take the input that stands alone last, or first.
    RealDft21(const Pair<T> (&x)[21], bool alone_first = false) {
        Pair<T> y0[3];
        V y1[3], y2[3], y3[3];
        unroll<3>([&](auto g) {
            const auto z = [&](int i) { return x[(7 * g + 3 * i) % 21]; };
            V p[7];
            unroll<6>([&](auto i) { p[i + 1] = sum_and_difference(z(i + 1), z(6 - i)); });
            y0[g] =
                alone_first ? z(0) + p[1].first() + p[2].first() + p[3].first() : (p[1] + p[2] + p[3]).first() + z(0);
            y1[g] = alone_first ? line_sums<1, 7, 0, 1, 2, 3>(z(0), p) : line_sums<1, 7, 1, 2, 3, 0>(z(0), p);
            y2[g] = line_sums<2, 7, 0, 1, 2, 3>(z(0), p);
            y3[g] = line_sums<3, 7, 0, 1, 2, 3>(z(0), p);
        });
        const auto across = real_dft3(y0[0], y0[1], y0[2]);
        line0 = across.y0, line7 = across.y2, line[7] = interleaved(line7.re, line7.im);
        across_lines<1>(y1);
        across_lines<2>(y2);
        across_lines<3>(y3);
    }

 private:
    template <int k>
    void across_lines(const V (&y)[3]) {
        const auto lines = dft3<Direction::Inverse>(y[0], y[1], y[2]);
        unroll<3>([&](auto j) { line[split_index<3, 7>(j, k)] = lines[j]; });
    }
};

}  // namespace
