/*
 * Computes the 21-point Hartley transform from three interleaved 7-point transforms, joined by
 * 3-point ones.
 */
#pragma once

#include "dft_real_inv/short_transforms.h"
#include "hartley/hartley.h"

namespace {

// 3 x 7 without twiddle factors: the 7-point transforms first.
template <class T>
void hartley_21(const RealInput<T, 21>& x, RealOutput<T> H) {
    const auto dft7 = [&](int first) {
        const auto z = [&](int n) { return x[(first + 3 * n) % 21]; };
        const auto mirrored = [&](int n) { return sum_and_difference(z(n), z(7 - n)); };
        const Pair<T> p1 = mirrored(1), p2 = mirrored(2), p3 = mirrored(3);
        return output_sums_7<false>(z(0), p1, p2, p3);
    };
    const OutputSums7<T> a = dft7(0), b = dft7(7), c = dft7(14);

    const T sum = b.output0 + c.output0, cosine = a.output0 - 0.5 * sum, sine = S<1, 3> * (b.output0 - c.output0);
    H[0] = a.output0 + sum;
    H[7] = cosine + sine;
    H[14] = cosine - sine;
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const auto lines = dft3<Direction::Inverse>(a.sums[k], b.sums[k], c.sums[k]);
        unroll<3>([&](auto j) {
            // n leaves k modulo 7 and j modulo 3: k = 2, j = 0 gives 30 % 21 = 9. As k is never 0,
            // n and 21 - n differ.
            constexpr int n = (15 * k + 7 * j) % 21;
            H[n] = lines[j].first() + lines[j].second();
            H[21 - n] = lines[j].first() - lines[j].second();
        });
    });
}

}  // namespace
