#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// The terms of an 11-point line: cosines, or sines that are then added to its result or subtracted from it.
enum class Terms11 { Cosines, AddedSines, SubtractedSines };

// The sum of x_0 and the terms 1 to 5 of line k. Sines go without x_0: they pass a -0, which changes no sum.
template <int k, Terms11 terms, class V>
KVTG_INLINE V line11(V x0, const V (&t)[6]) {
    constexpr bool cosines = terms == Terms11::Cosines, subtracted = terms == Terms11::SubtractedSines;
    if (k == 3) return t[3] + t[4] + x0 + t[2] + t[1] + t[5];
    if (k == 5) return x0 + t[3] + (t[4] + t[2]) + t[1] + t[5];
    const V x034 = x0 + t[3] + t[4];
    if (k == 1 && (cosines || subtracted)) return x034 + (t[2] + t[1]) + t[5];
    if (k == 2 && subtracted) return x034 + (t[2] + (t[1] + t[5]));
    if ((k == 2 && cosines) || (k == 4 && subtracted)) return x034 + t[2] + (t[1] + t[5]);
    return x034 + t[2] + t[1] + t[5];
}

// 3 x 11 without twiddle factors: the 11-point transforms first, side by side.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_33(Input32<is_aligned> x, Output32<is_aligned> y) {
    using V = Complex32x4;
    const auto z = [&](int m) { return x.four(at<3, 11>(0, m), at<3, 11>(1, m), at<3, 11>(2, m), -1); };
    const V z0 = z(0), none = -0.0 * V();
    V a[6], b[6];
    unroll<5>([&](auto i) {
        constexpr int j = i + 1;
        a[j] = z(j) + z(11 - j), b[j] = z(j) - z(11 - j);
    });

    std::array<V, 12> Y = {a[1] + a[5] + a[2] + a[4] + a[3] + z0};
    unroll<5>([&](auto i) {
        constexpr int k = i + 1;
        V p[6], q[6];
        unroll<5>([&](auto i) {
            constexpr int j = i + 1;
            p[j] = C<j * k, 11> * a[j], q[j] = S<j * k, 11> * b[j];
        });
        const V c = line11<k, Terms11::Cosines>(z0, p);
        // c - i*s adds the imaginary parts of s to the real parts and subtracts its real parts, c + i*s the other way.
        const V added = line11<k, Terms11::AddedSines>(none, q);
        const V subtracted = line11<k, Terms11::SubtractedSines>(none, q);
        const V s = D == Direction::Inverse ? re_and_im(added, subtracted) : re_and_im(subtracted, added);
        Y[k] = minus_i<D>(c, s), Y[11 - k] = plus_i<D>(c, s);
    });

    unroll<3>([&](auto i) {
        constexpr int k = 4 * i;
        const auto u = transposed(Y[k], Y[k + 1], Y[k + 2], Y[k + 3]);
        const auto X = dft3<D>(u[0], u[1], u[2]);
        const auto index = [](int n, int k) { return k < 11 ? (11 * n + 3 * k) % 33 : -1; };
        unroll<3>([&](auto n) { y.store(X[n], index(n, k), index(n, k + 1), index(n, k + 2), index(n, k + 3)); });
    });
}

// The cosine and the sine sums of a line stand side by side and go through the 3-point stage together.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_33(Input64<is_aligned> x, Output64<is_aligned> y) {
    constexpr Terms11 sines = D == Direction::Inverse ? Terms11::AddedSines : Terms11::SubtractedSines;
    Complex64 dc[3];
    Complex64x2 lines[6][3];
    unroll<3>([&](auto r) __attribute__((always_inline)) {
        const auto z = [&](int m) { return x.twice(at<3, 11>(r, m)); };
        const Complex64x2 z0 = {x[at<3, 11>(r, 0)], Complex64(-0.0, -0.0)};
        Complex64x2 pair[6], t[6];
        unroll<5>([&](auto i) { pair[i + 1] = sum_and_difference(z(i + 1), z(10 - i)); });
        dc[r] = (pair[1] + pair[5] + pair[2] + pair[4] + pair[3] + z0).first();
        unroll<5>([&](auto i) {
            constexpr int k = i + 1;
            unroll<5>([&](auto i) {
                constexpr int j = i + 1;
                t[j] = times(C<j * k, 11>, S<j * k, 11>, pair[j]);
            });
            lines[k][r] = first_and_second(line11<k, Terms11::Cosines>(z0, t), line11<k, sines>(z0, t));
        });
    });

    const auto X = dft3<D>(dc[0], dc[1], dc[2]);
    unroll<3>([&](auto n) { y[11 * n] = X[n]; });
    unroll<5>([&](auto i) { join_thirds<D, 33, 11>(y, 3 * (i + 1), lines[i + 1]); });
}

}  // namespace kvtg
