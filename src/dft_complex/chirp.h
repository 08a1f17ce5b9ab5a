// A prime length N as a convolution with a chirp. Because 2*n*k is n^2 + k^2 - (k - n)^2, a transform is: the inputs
// times a chirp, convolved with its conjugate, and times the chirp again. The convolution is cyclic, over M points that
// leave room for zeros behind the inputs, and goes through two M-point transforms.
#pragma once

#include "common/kernel.h"
#include "dft_complex/arrays.h"

namespace {

// Value n of the chirp is exp(-2*pi*i*turn/(2*N)) in a forward transform and the conjugate in an inverse one. The
// forward chirp comes times (-1)^n, which cancels out.
template <Direction D, int N>
constexpr int chirp_turn(int n) {
    return (D == Direction::Inverse ? 1 : N + 1) * n * n % (2 * N);
}

// A zero stands where the chirp ends.
template <Direction D, int N, int n>
inline constexpr ComplexFactor chirp = n < N ? root<chirp_turn<D, N>(n), 2 * N, D> : ComplexFactor{0, 0};

template <Direction D, int N, int n>
Complex32x4 times_chirp(Complex32x4 a) {
    return times(chirp<D, N, n>, chirp<D, N, n + 1>, chirp<D, N, n + 2>, chirp<D, N, n + 3>, a);
}

// The spectrum of the conjugate chirp, which goes from 1 - N to N - 1 and is the same on both sides, divided by M.
template <Direction D, int N, int M>
inline constexpr auto chirp_spectrum = [] {
    std::array<ComplexFactor, M> spectrum{};
    for (int k = 0; k < M; k++) {
        ExactComplex sum{1, 0};
        for (int n = 1; n < N; n++) {
            const int turn = chirp_turn<D, N>(n);
            const ExactComplex value = exact_roots<2 * N>[D == Direction::Inverse ? turn : 2 * N - turn];
            const Exact cosine = exact_roots<M>[n * k % M].re;
            sum = {sum.re + 2 * cosine * value.re, sum.im + 2 * cosine * value.im};
        }
        spectrum[k] = {rounded(exact_part(sum.re) / M), rounded(exact_part(sum.im) / M)};
    }
    return spectrum;
}();

// Both transforms work on groups of four neighbours; the last inputs are a group of three. `forth` gets the inputs
// without the zeros behind them and has the sign of an inverse transform; `back` need only give the outputs that are
// used.
template <Direction D, int N, int M, class Forth, class Back>
void chirp_convolution(Input32 x, Output32 y, Forth forth, Back back) {
    static_assert(N % 4 == 3 && M % 4 == 0 && M >= 2 * N - 1);
    constexpr int groups = (N + 1) / 4, last = N - 3;
    Complex32x4 z[groups];
    unroll<groups>([&](auto i) {
        constexpr int n = 4 * i;
        z[i] = times_chirp<D, N, n>(n == last ? x.four(n, n + 1, n + 2, -1) : x.four(n));
    });
    auto Z = forth(z);
    unroll<M / 4>([&](auto i) {
        constexpr int k = 4 * i;
        constexpr const auto& K = chirp_spectrum<D, N, M>;
        Z[i] = times(K[k], K[k + 1], K[k + 2], K[k + 3], Z[i]);
    });
    const auto X = back(Z);
    unroll<groups>([&](auto i) {
        constexpr int n = 4 * i;
        const Complex32x4 outputs = times_chirp<D, N, n>(X[i]);
        n == last ? y.store(outputs, n, n + 1, n + 2, -1) : y.store(outputs, n);
    });
}

}  // namespace
