// What a real inverse network reads: every line twice its size, because a line k and its mirror image N-k, which is not
// stored, add up to that. X.re(k) is 2*R_k, X.im(k) is 2*I_k, and X.line(k) is both as a pair. Only R_0 and, for even
// N, R_(N/2) have no mirror image and come as they are.
#pragma once

#include "common/real_arrays.h"
#include "common/signed.h"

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

// A spectrum of length N whose line numbers go round: line N-k is the conjugate of line k. This is what every network
// gets. With a first line and a step it is the spectrum of a shorter length.
template <int N, class Input>
struct CircularLines {
    static constexpr Format format = Input::format;
    static constexpr bool hartley = Input::hartley;

    const Input& X;
    int first = 0, step = 1;

    int number(int k) const { return (first + step * k) % N; }
    bool mirrored(int k) const { return 2 * number(k) > N; }
    auto re(int k) const { return mirrored(k) ? X.re(N - number(k)) : X.re(number(k)); }
    auto im(int k) const { return mirrored(k) ? -X.im(N - number(k)) : X.im(number(k)); }
    auto stored(int k) const { return X.line(mirrored(k) ? N - number(k) : number(k)); }
    auto signed_line(int k) const { return Signed(stored(k), mirrored(k) ? 2 : 0); }
    auto line(int k) const { return mirrored(k) ? conjugate(stored(k)) : stored(k); }
    auto both(int j, int k) const {  // side by side
        return X.both(mirrored(j) ? number(j) - N : number(j), mirrored(k) ? number(k) - N : number(k));
    }
    double im_times(double s, int k) const {
        return mirrored(k) ? X.im_times(-s, N - number(k)) : X.im_times(s, number(k));
    }
    Pair<double> im_times(double s, int j, int k) const {  // of lines that are not mirrored
        return X.im_times(s, number(j), number(k));
    }
};

}  // namespace
