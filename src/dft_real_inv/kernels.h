// Lines as pairs [re, im], and the short transforms of them that several lengths are made of.
#pragma once

#include <array>

#include "common/complex.h"
#include "dft_real_inv/half_spectrum.h"

namespace kvtg {

// [re, im] of line k.
template <class Input>
KVTG_INLINE auto line(const Input& X, int k) {
    return Pair(X.re(k), X.im(k));
}

// What line j adds to the cosine sum and to the sine sum of output m, for k = j*m.
template <int k, int N>
KVTG_INLINE Pair<double> turned(Pair<double> line) {
    return Factors(C<k, N>, S<k, N>) * line;
}

// Outputs m and N-m from the cosine sum and the sine sum of output m.
template <int m, int N, class T, class Output>
KVTG_INLINE void write_outputs(Output y, Pair<T> sums) {
    y[m] = sums.first() - sums.second();
    y[N - m] = sums.first() + sums.second();
}

// Lines first, first + step, ... of a spectrum of length N, as the spectrum of a shorter length. The line numbers go
// round: line N-k is the conjugate of line k.
template <int N, class Input>
struct SteppedLines {
    const Input& X;
    int first, step;

    KVTG_INLINE int line(int k) const { return (first + step * k) % N; }
    KVTG_INLINE auto re(int k) const { return 2 * line(k) > N ? X.re(N - line(k)) : X.re(line(k)); }
    KVTG_INLINE auto im(int k) const { return 2 * line(k) > N ? -X.im(N - line(k)) : X.im(line(k)); }
    KVTG_INLINE double im_times(double s, int k) const {
        return 2 * line(k) > N ? X.im_times(-s, N - line(k)) : X.im_times(s, line(k));
    }
};

// Outputs first, first + step, ... of N, as the outputs of a shorter length.
template <int N, class Output>
struct SteppedOutputs {
    Output y;
    int first, step;

    KVTG_INLINE decltype(auto) operator[](int n) const { return y[(first + step * n) % N]; }
};

// 2 x p without twiddle factors: the sums of the lines p apart give the even outputs, their differences the odd ones.
template <int p, class T>
struct Halves {
    T even0, odd0;
    Pair<T> even[p / 2 + 1], odd[p / 2 + 1];

    template <class Input>
    KVTG_INLINE explicit Halves(const Input& X) : even0(X.re(0) + X.re(p)), odd0(X.re(0) - X.re(p)) {
        unroll<p / 2>([&](auto i) {
            constexpr int j = i + 1;
            const Pair<T> a = line(X, 2 * j), b = conjugate(line(X, p - 2 * j));
            even[j] = a + b;
            odd[j] = a - b;
        });
    }
};

template <class T, class Output>
KVTG_INLINE void inverse_3(T line0, Pair<T> line1, Output y) {
    y[0] = line0 + line1.first();
    write_outputs<1, 3, T>(y, add_to_first(turned<1, 3>(line1), line0));
}

// The 3-point transform of a line and two others, which are given by their sum and their difference.
template <class T>
KVTG_INLINE std::array<Pair<T>, 3> complex_inverse_3(Pair<T> line, Pair<T> sum, Pair<T> difference) {
    const Pair<T> c = line - 0.5 * sum, s = S<1, 3> * difference;
    return {line + sum, plus_i(c, s), minus_i(c, s)};
}

template <class T, class Output>
KVTG_INLINE void inverse_4(T line0, Pair<T> line1, T line2, Output y) {
    const T even = line0 + line2, odd = line0 - line2;
    y[0] = even + line1.first();
    y[1] = odd - line1.second();
    y[2] = even - line1.first();
    y[3] = odd + line1.second();
}

// line * exp(2*pi*i*k/N). Where the cosine is negative, the real part is formed negated: that decides the sign of a
// zero.
template <int k, int N, class T>
KVTG_INLINE Pair<T> twiddled(Pair<T> line) {
    constexpr double c = C<k, N>, s = S<k, N>;
    const Pair<double> z = line;
    if (k == 0) return line;
    if (c > 0) return plus_i(c * z, s * z);
    const Pair<T> negated = s * exchanged(z) - c * conjugate(z);
    return Pair(-negated.first(), negated.second());
}

// The 5-point transforms that end a longer one: line 0 comes first everywhere.
template <int m = 2, class T, class Output>
KVTG_INLINE void last_inverse_5(T line0, Pair<T> line1, Pair<T> line2, Output y) {
    y[0] = line0 + line1.first() + line2.first();
    write_outputs<1, 5, T>(y, add_to_first(turned<1, 5>(line1), line0) + turned<2, 5>(line2));
    write_outputs<m, 5, T>(y, add_to_first(turned<m, 5>(line1), line0) + turned<2 * m, 5>(line2));
}

}  // namespace kvtg
