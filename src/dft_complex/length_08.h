#pragma once

#include "dft_complex/short_transforms.h"

namespace {

// 4 x 2: two 4-point transforms side by side, the even inputs first and the odd ones second.
template <Direction D>
void dft_complex_8(Input32 x, Output32 y) {
    const auto X = dft4<D>(x.two(0, 1), x.two(2, 3), x.two(4, 5), x.two(6, 7));
    const Complex32x4 even = {lows(X[0], X[1]), lows(X[2], X[3])};
    const Complex32x4 odd = twiddled<D, 1, 8>({highs(X[0], X[1]), highs(X[2], X[3])});
    y.store(even + odd, 0);
    y.store(even - odd, 4);
}

// The outputs k and N/2 - k, and their mirror images. With [a, b] for the cosines and [c, d] for the sines, a + b and
// a - b are their cosine sums, c + d and d - c their sine sums. The inverse 16-point transform takes the last
// difference the other way round; only the sign of a zero shows it.
template <Direction D, int N>
void store_sum_and_difference(Output64 y, int k, Complex64x2 cosines, Complex64x2 sines) {
    const Complex64x2 c = sum_and_difference_of_pairs(cosines);
    if (N == 16 && D == Direction::Inverse)
        store_mirrored<D, N>(y, k, N / 2 + k, c, sum_and_difference_of_pairs(sines));
    else store_mirrored<D, N>(y, k, N / 2 - k, c, plus_minus_pairs(sines, pairs_exchanged(sines)));
}

// 2 x 4 on pairs of neighbours: the sums of the inputs half a length apart give the even outputs, their differences the
// odd ones. Output k is number k*N/8 of N.
template <Direction D, int N>
void store_dft8(Output64 y, const Complex64x2 (&x)[4]) {
    const Complex64x2 a01 = x[0] + x[2], a23 = x[1] + x[3], b01 = x[0] - x[2], b23 = x[1] - x[3];
    y.store(sum_and_difference_of_pairs(a01 + a23), 0, N / 2);
    store_mirrored<D, N>(y, N / 4, a01 - a23);
    const Complex64x2 u = C<1, 8> * b01, v = C<1, 8> * b23;
    store_sum_and_difference<D, N>(y, N / 8, low_and_high(b01, u - v), low_and_high(b23, u + v));
}

template <Direction D>
void dft_complex_8(Input64 x, Output64 y) {
    store_dft8<D, 8>(y, {x.two(0, 1), x.two(2, 3), x.two(4, 5), x.two(6, 7)});
}

// ---- The 8-point transforms that longer ones are made of ----

// The 8-point transform from those of the even and of the odd inputs. The twiddle factors of the lines 1 and 3 are
// +-sqrt(1/2)*(1 + i), turned by -i in line 1, or in an inverse transform in line 3.
template <Direction D, class V>
std::array<V, 8> join_dft8(const std::array<V, 4>& even, const std::array<V, 4>& odd) {
    constexpr Direction forward = Direction::Forward;
    const auto plain = [](V a, V b) { return std::array{a + b, a - b}; };
    const auto turned = [](V a, V b) { return std::array{minus_i<forward>(a, b), plus_i<forward>(a, b)}; };
    const V u = C<1, 8> * odd[1], v = -C<1, 8> * odd[3], p = plus_i<forward>(u, u), q = plus_i<forward>(v, v);
    const auto [X1, X5] = D == Direction::Inverse ? plain(even[1], p) : turned(even[1], p);
    const auto [X3, X7] = D == Direction::Inverse ? turned(even[3], q) : plain(even[3], q);
    return {even[0] + odd[0], X1, minus_i<D>(even[2], odd[2]), X3,
            even[0] - odd[0], X5, plus_i<D>(even[2], odd[2]),  X7};
}

template <Direction D, class V>
std::array<V, 8> dft8_of_halves(const V (&x)[8]) {
    return join_dft8<D>(dft4<D>(x[0], x[2], x[4], x[6]), dft4<D>(x[1], x[3], x[5], x[7]));
}

// Up to its cosine and sine sums; outputs 0 and 4 have no sines.
template <class V>
SumForm<8, V> sum_form8(const V (&x)[8]) {
    V a[4], b[4];
    unroll<4>([&](auto j) { a[j] = x[j] + x[j + 4], b[j] = x[j] - x[j + 4]; });
    const V b1 = C<1, 8> * b[1], b3 = C<1, 8> * b[3], minus = b1 - b3, plus = b1 + b3;
    return {
        .c = {(a[0] + a[2]) + (a[1] + a[3]), b[0] + minus, a[0] - a[2], b[0] - minus, (a[0] + a[2]) - (a[1] + a[3])},
        .s = {V(), b[2] + plus, a[1] - a[3], plus - b[2], V()}};
}

}  // namespace
