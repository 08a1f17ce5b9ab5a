#pragma once

#include "dft_complex/kernels.h"

namespace kvtg {

// 4 x 2 in decimation in time, with the outputs in their order.
template <Direction D, class V>
KVTG_INLINE std::array<V, 8> dft8_of_halves(const V (&x)[8]) {
    const auto even = dft4<D>(x[0], x[2], x[4], x[6]), odd = dft4<D>(x[1], x[3], x[5], x[7]);
    const V u = C<1, 8> * odd[1], v = C<1, 8> * odd[3], turned1 = minus_i<D>(u, u), turned3 = plus_i<D>(v, v);
    return {even[0] + odd[0], even[1] + turned1, minus_i<D>(even[2], odd[2]), even[3] - turned3,
            even[0] - odd[0], even[1] - turned1, plus_i<D>(even[2], odd[2]),  even[3] + turned3};
}

// 4 x 8: the columns x_j, x_(j+8), x_(j+16), x_(j+24), four side by side, then twiddle factors and the rows, as well.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_32(Input32<is_aligned> x, Output32<is_aligned> y) {
    Complex32x4 u[8];
    unroll<2>([&](auto i) {
        constexpr int j = 4 * i;
        const auto Z = dft4<D>(x.four(j), x.four(j + 8), x.four(j + 16), x.four(j + 24));
        const auto columns = transposed(Z[0], Z[1], Z[2], Z[3]);
        unroll<4>([&](auto n) { u[j + n] = j + n == 0 ? columns[n] : twiddled<D, 32, j + n>(columns[n]); });
    });
    const auto X = dft8_of_halves<D>(u);
    unroll<8>([&](auto k) { y.store(X[k], 4 * k); });
}

// The 8-point transform up to its cosine and sine sums; outputs 0 and 4 have no sines.
template <class V>
KVTG_INLINE PairForm<8, V> pair_form8(const V (&x)[8]) {
    V a[4], b[4];
    unroll<4>([&](auto j) { a[j] = x[j] + x[j + 4], b[j] = x[j] - x[j + 4]; });
    const V b1 = C<1, 8> * b[1], b3 = C<1, 8> * b[3], minus = b1 - b3, plus = b1 + b3;
    return {.c = {(a[0] + a[2]) + (a[1] + a[3]), b[0] + minus, a[0] - a[2], b[0] - minus,
                  (a[0] + a[2]) - (a[1] + a[3])},
            .s = {V(), b[2] + plus, a[1] - a[3], plus - b[2], V()}};
}

// 8 x 4: the columns x_j, x_(j+4), ..., x_(j+28) up to their cosine and sine sums, two side by side. Twiddle factors and
// rows work on these.
template <Direction D, bool is_aligned>
KVTG_INLINE void dft_complex_32(Input64<is_aligned> x, Output64<is_aligned> y) {
    const auto column = [&](int j) __attribute__((always_inline)) {
        const auto z = [&](int n) { return x.two(j + 4 * n, j + 4 * n + 1); };
        return pair_form8({z(0), z(1), z(2), z(3), z(4), z(5), z(6), z(7)});
    };
    const auto u = column(0), v = column(2);

    const Complex64x2 even = sum_and_difference(u.c[0] + v.c[0]), odd = u.c[0] - v.c[0];
    y.store(even, 0, 16);
    store_mirrored<D, 32>(y, 8, odd.first(), odd.second());

    const Complex64x2 line4 = firsts(u.c[4], v.c[4]), h = C<1, 8> * seconds(u.c[4], v.c[4]);
    const Complex64x2 turned = difference_and_sum(h, exchanged(h)), plus = line4 + turned, minus = line4 - turned;
    store_mirrored<D, 32>(y, 4, plus.first(), plus.second());
    store_mirrored<D, 32>(y, 20, minus.first(), minus.second());

    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const Complex64x2 c01 = first_and_second(u.c[k], C<k, 32> * u.c[k] - S<k, 32> * u.s[k]);
        const Complex64x2 s01 = first_and_second(u.s[k], S<k, 32> * u.c[k] + C<k, 32> * u.s[k]);
        const Complex64x2 c23 = times(C<2 * k, 32>, C<3 * k, 32>, v.c[k]) - times(S<2 * k, 32>, S<3 * k, 32>, v.s[k]);
        const Complex64x2 s23 = times(S<2 * k, 32>, S<3 * k, 32>, v.c[k]) + times(C<2 * k, 32>, C<3 * k, 32>, v.s[k]);

        const Complex64x2 c = sum_and_difference(c01 + c23), s = sum_and_difference(s01 + s23);
        store_mirrored<D, 32>(y, k, c.first(), s.first());
        store_mirrored<D, 32>(y, 16 + k, c.second(), s.second());
        store_quarters<D, 32>(y, 8 - k, 8 + k, c01 - c23, s01 - s23);
    });
}

}  // namespace kvtg
