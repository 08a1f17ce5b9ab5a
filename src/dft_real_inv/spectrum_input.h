// What a real inverse network reads: every line twice its size, because a line k and its mirror image N-k, which is not
// stored, add up to that. X.re(k) is 2*R_k, X.im(k) is 2*I_k, and X.line(k) is both as a pair. Only R_0 and, for even
// N, R_(N/2) have no mirror image and come as they are.
#pragma once

#include "common/real_arrays.h"

namespace {

template <Format F, int N, class T>
struct SpectrumInput {
    // A few networks sum in an order that depends on these.
    static constexpr Format format = F;
    static constexpr bool hartley = false;

    // A network takes a line as two values or as a pair: the loads that it does not use are dropped.
    T R[N / 2 + 1], I[(N + 1) / 2];
    Pair<T> R_I[(N + 1) / 2];

    explicit SpectrumInput(const T* src) {
        unroll<N / 2 + 1>([&](auto k) { R[k] = load(src + position_of_re<F, N>(k)); });
        unroll<(N - 1) / 2>([&](auto i) {
            constexpr int k = i + 1;
            I[k] = load(src + position_of_im<F, N>(k));
            R_I[k] = load_pair(src + position_of_re<F, N>(k));
        });
    }

    T re(int k) const { return k == 0 || 2 * k == N ? R[k] : 2 * R[k]; }
    T im(int k) const { return 2 * I[k]; }
    Pair<T> line(int k) const { return R_I[k] + R_I[k]; }

    // Lines j and k side by side. That of a negative number is the conjugate.
    Four<T> both(int j, int k) const {
        const Four<T> halves(R_I[j < 0 ? -j : j], R_I[k < 0 ? -k : k]);
        return negated(false, j < 0, false, k < 0, halves + halves);
    }

    // s * im(k), but without a doubled value that could overflow.
    double im_times(double s, int k) const { return 2 * s * I[k]; }
    Pair<double> im_times(double s, int j, int k) const { return 2 * s * seconds(R_I[j], R_I[k]); }
};

}  // namespace
