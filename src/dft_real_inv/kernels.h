// Lines as pairs [re, im], and the short transforms of them that several lengths are made of.
#pragma once

#include <array>
#include <type_traits>

#include "common/complex.h"
#include "common/kernel.h"
#include "common/mirrored.h"
#include "common/real_output.h"
#include "common/signed.h"
#include "dft_real_inv/spectrum_input.h"

namespace kvtg {

// Lines first, first + step, ... of a spectrum of length N, as the spectrum of a shorter length. The line numbers go
// round: line N-k is the conjugate of line k.
template <int N, class Input>
struct SteppedLines {
    static constexpr Format format = Input::format;

    const Input& X;
    int first, step;

    KVTG_INLINE int number(int k) const { return (first + step * k) % N; }
    KVTG_INLINE bool mirrored(int k) const { return 2 * number(k) > N; }
    KVTG_INLINE auto re(int k) const { return mirrored(k) ? X.re(N - number(k)) : X.re(number(k)); }
    KVTG_INLINE auto im(int k) const { return mirrored(k) ? -X.im(N - number(k)) : X.im(number(k)); }
    KVTG_INLINE auto stored(int k) const { return X.line(mirrored(k) ? N - number(k) : number(k)); }
    KVTG_INLINE auto signed_line(int k) const { return Signed(stored(k), mirrored(k) ? 2 : 0); }
    KVTG_INLINE auto line(int k) const { return mirrored(k) ? conjugate(stored(k)) : stored(k); }
    KVTG_INLINE auto both(int j, int k) const {  // side by side
        return X.both(mirrored(j) ? number(j) - N : number(j), mirrored(k) ? number(k) - N : number(k));
    }
    KVTG_INLINE double im_times(double s, int k) const {
        return mirrored(k) ? X.im_times(-s, N - number(k)) : X.im_times(s, number(k));
    }
};

// Outputs first, first + step, ... of N, as the outputs of a shorter length.
template <int N, class Output>
struct SteppedOutputs {
    Output y;
    int first, step;

    KVTG_INLINE int place(int n) const { return (first + step * n) % N; }
    KVTG_INLINE decltype(auto) operator[](int n) const { return y[place(n)]; }
};

template <int N, class Output, class T>
KVTG_INLINE void write_pair(SteppedOutputs<N, Output> outputs, int n, int m, Pair<T> values) {
    write_pair(outputs.y, outputs.place(n), outputs.place(m), values);
}

// Outputs m and N-m from the cosine sum and the sine sum of output m. To these, line j adds CS<j * m, N>() * line.
template <int m, int N, class T, class Output>
KVTG_INLINE void write_mirrored(Output y, Pair<T> sums) {
    write_pair(y, m, N - m, difference_and_sum(sums));
}

// 2 x p without twiddle factors: the sums of the lines p apart give the even outputs, their differences the odd ones.
// The two transforms of length p are done side by side, on the lines 0 to p/2: their real parts meet the cosines, their
// imaginary parts the sines.
template <int p, class T, class Input>
KVTG_INLINE Mirrored<p, Pair<T>> halves(const Input& X) {
    Mirrored<p, Pair<T>> Z;
    Z.z0 = sum_and_difference(X.re(0), X.re(p));
    unroll<p / 2>([&](auto i) {
        constexpr int j = i + 1;
        const Pair<T> a = X.line(2 * j), b = conjugate(X.line(p - 2 * j)), even = a + b, odd = a - b;
        Z.sum[j] = firsts(even, odd);
        Z.difference[j] = seconds(even, odd);
    });
    return Z;
}

// Writes the outputs of both. A pair n has those whose number is n modulo p: the even one, then the odd one.
template <int p, class T, class Output>
KVTG_INLINE void write_halves(Output y, const std::array<Pair<T>, p>& outputs) {
    write_all<2 * p>(y, [&](int n) __attribute__((always_inline)) {
        return first_and_second(outputs[n % p], outputs[(n + 1) % p]);
    });
}

// Lines k and k + N/2 side by side.
template <int N, class T, class Input>
KVTG_INLINE Complex<Signed<T>> opposite_lines(const Input& X, int k) {
    const SteppedLines<N, Input> lines{X, k, N / 2};
    const Pair<T> a = lines.stored(0), b = lines.stored(1);
    return {firsts(a, b), Signed<T>(seconds(a, b), lines.mirrored(0) + 2 * lines.mirrored(1))};
}

// s times their imaginary parts, without a doubled value that could overflow.
template <int N, class T, class Input>
KVTG_INLINE Signed<T> opposite_im_times(const Input& X, double s, int k) {
    const SteppedLines<N, Input> lines{X, k, N / 2};
    const bool a = lines.mirrored(0), b = lines.mirrored(1);
    return {Pair<T>(lines.im_times(a ? -s : s, 0), lines.im_times(b ? -s : s, 1)), a + 2 * b};
}

// The last step of 2 x p without twiddle factors: output n is the sum, or for odd n the difference, of the outputs
// n % p of two transforms, which are side by side.
template <int p, class T, class Output>
KVTG_INLINE void last_inverse_2(Output y, const std::array<Pair<T>, p>& outputs) {
    write_all<2 * p>(y, [&](int n) __attribute__((always_inline)) {
        const Pair<T> a = outputs[n % p], b = outputs[(n + 1) % p];
        return plus_minus(firsts(a, b), seconds(a, b));
    });
}

// The 3-point transform of lines k, k + N/3 and k + 2*N/3.
template <int N, class T, class Input>
KVTG_INLINE std::array<Pair<T>, 3> inverse_3(const Input& X, int k) {
    const SteppedLines<N, Input> lines{X, k, N / 3};
    const auto [a, b, c] = dft3<Direction::Inverse>(lines.signed_line(0), lines.signed_line(1), lines.signed_line(2));
    return {a, b, c};
}

// Outputs 0 and 1, and 2 and 3, of the 4-point transform of [line 0, line 2] and line 1.
template <class T>
KVTG_INLINE std::array<Pair<T>, 2> inverse_4(Pair<T> line0_2, Pair<T> line1) {
    const Pair<T> even_odd = sum_and_difference(line0_2);
    return {plus_minus(even_odd, line1), minus_plus(even_odd, line1)};
}

// All outputs of the 4-point transform of line 0, line 1 and its conjugate, and line 2.
template <class T>
KVTG_INLINE Four<T> real_inverse_4(T line0, Pair<T> line1, T line2) {
    const auto outputs = inverse_4(Pair<T>(line0, line2), line1);
    return {outputs[0], outputs[1]};
}

// Four lines by their real and imaginary parts; and the same of two sets of lines that are side by side.
template <class T>
KVTG_INLINE Complex<Four<T>> parts(Four<T> ac, Four<T> bd) {
    return {firsts(ac, bd), seconds(ac, bd)};
}
template <class T>
KVTG_INLINE Complex<Four<T>> parts(Pair<T> a, Pair<T> b, Pair<T> c, Pair<T> d) {
    return parts(Four<T>(a, c), Four<T>(b, d));
}
template <class T>
KVTG_INLINE std::array<Complex<Four<T>>, 2> parts(Four<T> a, Four<T> b, Four<T> c, Four<T> d) {
    const auto [re0, im0, re1, im1] = transposed(a, b, c, d);
    return {Complex(re0, im0), Complex(re1, im1)};
}

// All outputs of the 4-point transform of any lines, or of two such transforms.
template <class V>
KVTG_INLINE auto inverse_4(V line0, V line1, V line2, V line3) {
    const auto [y0, y1, y2, y3] = dft4<Direction::Inverse>(line0, line1, line2, line3);
    return parts(y0, y1, y2, y3);
}

// The outputs of the 5-point transform of any lines. In the cosine sums of outputs 2 and 3, the lines 2 and 3 may come
// before 1 and 4: `choose` gets the sums of either order.
struct InOrder {
    template <class V>
    KVTG_INLINE V operator()(V in_order, V) const {
        return in_order;
    }
};

template <class V, class Choose = InOrder>
KVTG_INLINE std::array<V, 5> inverse_5(V line0, V line1, V line2, V line3, V line4, Choose choose = {}) {
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V sum1 = line1 + line4, sum2 = line2 + line3, difference1 = line1 - line4, difference2 = line2 - line3;
    const V cosines1 = line0 + c1 * sum1 + c2 * sum2, sines1 = s1 * difference1 + s2 * difference2;
    const V cosines2 = choose(V(line0 + c2 * sum1 + c1 * sum2), V(line0 + c1 * sum2 + c2 * sum1));
    const V sines2 = s2 * difference1 - s1 * difference2;
    return {line0 + sum1 + sum2, plus_i(cosines1, sines1), plus_i(cosines2, sines2), minus_i(cosines2, sines2),
            minus_i(cosines1, sines1)};
}

// The last step of 4 x p without twiddle factors. Output n belongs to transform n % p: neighbours are the first output
// of one transform and the second of the next, or the third of one and the fourth of the next.
template <int p, class T, class Output>
KVTG_INLINE void last_inverse_4(const std::array<Pair<T>, p>& line0_2, const std::array<Pair<T>, p>& line1, Output y) {
    std::array<Pair<T>, 2> outputs[p];
    unroll<p>([&](auto j) { outputs[j] = inverse_4(line0_2[j], line1[j]); });
    write_all<4 * p>(y, [&](int n) __attribute__((always_inline)) {
        return first_and_second(outputs[n % p][n / 2 % 2], outputs[(n + 1) % p][n / 2 % 2]);
    });
}

// The 5-point transforms that end a longer one: line 0 comes first everywhere.
template <class T, class Output>
KVTG_INLINE void last_inverse_5(T line0, Pair<T> line1, Pair<T> line2, Output y) {
    y[0] = line0 + line1.first() + line2.first();
    write_mirrored<1, 5, T>(y, add_to_first(CS<1, 5>() * line1, line0) + CS<2, 5>() * line2);
    write_mirrored<2, 5, T>(y, add_to_first(CS<2, 5>() * line1, line0) + CS<4, 5>() * line2);
}

// The end of 3 x 5 without twiddle factors: the 5-point transforms of real lines 0, complex lines 1 and 2, and the
// conjugates of these.
template <class Real, class V>
KVTG_INLINE std::array<Real, 15> join_thirds_5(const std::array<Real, 3>& line0, const std::array<Complex<V>, 3>& line1,
                                               const std::array<Complex<V>, 3>& line2) {
    std::array<Real, 15> outputs;
    unroll<3>([&](auto j) __attribute__((always_inline)) {
        Mirrored<5, V> Z;
        Z.z0 = line0[j];
        Z.sum[1] = line1[j].re, Z.difference[1] = line1[j].im;
        Z.sum[2] = line2[j].re, Z.difference[2] = line2[j].im;
        outputs[at<3, 5>(j, 0)] = total<0, 1, 2>(Z);
        unroll<2>([&](auto i) __attribute__((always_inline)) {
            constexpr int k = i + 1;
            const V c = cosines<k, 0, 1, 2>(Z), s = sines<k, 1, 2>(Z);
            outputs[at<3, 5>(j, k)] = c - s;
            outputs[at<3, 5>(j, 5 - k)] = c + s;
        });
    });
    return outputs;
}

// line * exp(2*pi*i*k/N). Where the cosine is negative, the real part is formed negated: that decides the sign of a
// zero.
template <int k, int N, class V>
KVTG_INLINE V twiddled(V line) {
    constexpr double c = C<k, N>, s = S<k, N>;
    const Wide<V> z = line;
    if (k == 0) return line;
    if (c > 0) return plus_i(c * z, s * z);
    const V negated = s * exchanged(z) - c * conjugate(z);
    return -conjugate(negated);
}

// The 3-point transform of a real line, a complex one, which comes as its real part and sin(pi/3) times its imaginary
// part, and its conjugate.
template <class V>
KVTG_INLINE std::array<V, 3> real_outputs_3(V line0, V cosines, V sines) {
    const V rest = minus_half(line0, cosines);
    return {line0 + cosines, rest - sines, rest + sines};
}

// The last step of 3 x N/3: the 3-point transforms of a real line, a complex one and its conjugate, after the twiddle
// factors exp(2*pi*i*k/N). V holds the values of all k side by side, or several that have the same k. The sine of the
// transforms is folded into the twiddle factors. Where a cosine is negative, the cosine sum is formed negated: that
// decides the sign of a zero.
template <int N, int... k, class V, class Im>
KVTG_INLINE std::array<V, 3> last_inverse_3(V line0, V re, Im im) {
    using Constants = std::conditional_t<sizeof...(k) == 1, double, decltype(0.5 * re)>;
    constexpr double h = S<1, 3>;
    constexpr auto sign = [](double c) { return c < 0 ? -1.0 : 1.0; };
    V cosines = re, sines = h * im;
    if constexpr ((k || ...)) {
        const Constants c(sign(C<k, N>) * C<k, N>...), s(sign(C<k, N>) * S<k, N>...);
        cosines = Constants(sign(C<k, N>)...) * (c * re - s * im);
        sines = Constants(h * S<k, N>...) * re + Constants(h * C<k, N>...) * im;
    }
    return real_outputs_3(line0, cosines, sines);
}

// line * (re + i*im), and the same of the line's conjugate.
template <class V>
KVTG_INLINE Wide<V> times(double re, double im, V line) {
    const Wide<V> z = line;
    return re * z + Factors(-im, im) * exchanged(z);
}
template <class T>
KVTG_INLINE Pair<double> conjugate_times(double re, double im, Pair<T> line) {
    const Pair<double> z = line;
    return Factors(re, -re) * z + im * exchanged(z);
}

}  // namespace kvtg
