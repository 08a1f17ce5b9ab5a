// Lines as pairs [re, im], and the short transforms of them that several lengths are made of.
#pragma once

#include <array>
#include <type_traits>

#include "common/complex.h"
#include "common/mirrored.h"
#include "common/real_arrays.h"
#include "common/signed.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// line(0) ... line(count - 1)
template <int count, class Line>
auto read_lines(Line line) {
    std::array<decltype(line(0)), count> lines;
    unroll<count>([&](auto i) {
        constexpr int n = count - 1 - i;  // the last one first: most networks are a little faster so
        lines[n] = line(n);
    });
    return lines;
}

// Every step-th line from line `first` on, `count` of them.
template <int step, int count, class Input>
auto every(const Input& X, int first) {
    return read_lines<count>([&](int n) { return X.line(first + step * n); });
}

// The same from line a on and from line b on, side by side.
template <int step, int count, class Input>
auto side_by_side(const Input& X, int a, int b) {
    return read_lines<count>([&](int n) { return X.both(a + step * n, b + step * n); });
}

// Outputs first, first + step, ... of N, as the outputs of a shorter length.
template <int N, class Output>
struct SteppedOutputs {
    Output y;
    int first, step;

    int place(int n) const { return (first + step * n) % N; }
    decltype(auto) operator[](int n) const { return y[place(n)]; }
};

template <int N, class Output, class T>
void write_pair(SteppedOutputs<N, Output> outputs, int n, int m, Pair<T> values) {
    write_pair(outputs.y, outputs.place(n), outputs.place(m), values);
}

// Outputs m and N-m from the cosine sum and the sine sum of output m. To these, line j adds CS<j * m, N>() * line.
template <int m, int N, class T, class Output>
void write_mirrored(Output y, Pair<T> sums) {
    write_pair(y, m, N - m, difference_and_sum(sums));
}

// 2 x p without twiddle factors: the sums of the lines p apart give the even outputs, their differences the odd ones.
// The two transforms of length p are done side by side, on the lines 0 to p/2: their real parts meet the cosines, their
// imaginary parts the sines.
template <int p, class T, class Input>
Mirrored<p, Pair<T>> halves(const Input& X) {
    Mirrored<p, Pair<T>> Z;
    Z.z0 = sum_and_difference(X.re(0), X.re(p));
    unroll<p / 2>([&](auto i) {
        constexpr int j = i + 1;
        const Pair<T> a = X.line(2 * j), b = X.line(2 * j + p), even = a + b, odd = a - b;
        Z.sum[j] = firsts(even, odd);
        Z.difference[j] = seconds(even, odd);
    });
    return Z;
}

// Writes the outputs of both. A pair n has those whose number is n modulo p: the even one, then the odd one.
template <int p, class T, class Output>
void write_halves(Output y, const std::array<Pair<T>, p>& outputs) {
    write_all<2 * p>(y, [&](int n) { return first_and_second(outputs[n % p], outputs[(n + 1) % p]); });
}

// Lines k and k + N/2 side by side.
template <int N, class T, class Input>
Complex<Signed<T>> opposite_lines(const Input& X, int k) {
    const Pair<T> a = X.stored(k), b = X.stored(k + N / 2);
    return {firsts(a, b), Signed<T>(seconds(a, b), X.mirrored(k) + 2 * X.mirrored(k + N / 2))};
}

// The last step of 2 x p without twiddle factors: output n is the sum, or for odd n the difference, of the outputs
// n % p of two transforms, which are side by side.
template <int p, class T, class Output>
void last_inverse_2(const std::array<Pair<T>, p>& outputs, Output y) {
    write_all<2 * p>(y, [&](int n) {
        const Pair<T> a = outputs[n % p], b = outputs[(n + 1) % p];
        return plus_minus(firsts(a, b), seconds(a, b));
    });
}

// The 3-point transform of a real line, a complex one, which comes as its real part and sin(pi/3) times its imaginary
// part, and its conjugate.
template <class V>
std::array<V, 3> inverse_3_of_parts(V line0, V cosines, V sines) {
    const V rest = minus_half(line0, cosines);
    return {line0 + cosines, rest - sines, rest + sines};
}

// That of the lines 0, N/3 and 2*N/3 of a spectrum of length N.
template <int N, class T, class Input>
std::array<T, 3> inverse_3(const Input& X) {
    const T p = X.re(0) - 0.5 * X.re(N / 3), q = X.im_times(S<1, 3>, N / 3);
    return {X.re(0) + X.re(N / 3), p - q, p + q};
}

// The 3-point transform of any lines k, k + N/3 and k + 2*N/3.
template <int N, class T, class Input>
std::array<Pair<T>, 3> complex_inverse_3(const Input& X, int k) {
    const auto [a, b, c] =
        dft3<Direction::Inverse>(X.signed_line(k), X.signed_line(k + N / 3), X.signed_line(k + 2 * N / 3));
    return {a, b, c};
}

// Outputs 0 and 1, and 2 and 3, of the 4-point transform of [line 0, line 2] and line 1.
template <class T>
std::array<Pair<T>, 2> inverse_4(Pair<T> line0_2, Pair<T> line1) {
    const Pair<T> even_odd = sum_and_difference(line0_2);
    return {plus_minus(even_odd, line1), minus_plus(even_odd, line1)};
}

// All outputs of the 4-point transform of line 0, line 1 and its conjugate, and line 2.
template <class T>
Four<T> inverse_4(T line0, Pair<T> line1, T line2) {
    const auto outputs = inverse_4(Pair<T>(line0, line2), line1);
    return {outputs[0], outputs[1]};
}

// Two lines by their real and imaginary parts, or four, of which a and c come side by side, and b and d; and the same
// of two sets of four lines that are side by side.
template <class V>
Complex<V> parts(V a, V b) {
    return {firsts(a, b), seconds(a, b)};
}
template <class T>
Complex<Four<T>> parts(Pair<T> a, Pair<T> b, Pair<T> c, Pair<T> d) {
    return parts(Four<T>(a, c), Four<T>(b, d));
}
template <class T>
std::array<Complex<Four<T>>, 2> parts(Four<T> a, Four<T> b, Four<T> c, Four<T> d) {
    const auto [re0, im0, re1, im1] = transposed(a, b, c, d);
    return {Complex(re0, im0), Complex(re1, im1)};
}

// The same of the outputs n to n + 3.
template <class V, std::size_t count>
auto parts(const std::array<V, count>& outputs, int n) {
    return parts(outputs[n], outputs[n + 1], outputs[n + 2], outputs[n + 3]);
}

// All outputs of the 4-point transform of any lines, or of two such transforms.
template <class V>
auto complex_inverse_4(const std::array<V, 4>& lines) {
    const auto [y0, y1, y2, y3] = dft4<Direction::Inverse>(lines[0], lines[1], lines[2], lines[3]);
    return parts(y0, y1, y2, y3);
}

// The last step of 4 x p without twiddle factors. Output n belongs to transform n % p: neighbours are the first output
// of one transform and the second of the next, or the third of one and the fourth of the next.
template <int p, class T, class Output>
void last_inverse_4(const std::array<Pair<T>, p>& line0_2, const std::array<Pair<T>, p>& line1, Output y) {
    std::array<Pair<T>, 2> outputs[p];
    unroll<p>([&](auto j) { outputs[j] = inverse_4(line0_2[j], line1[j]); });
    write_all<4 * p>(
        y, [&](int n) { return first_and_second(outputs[n % p][n / 2 % 2], outputs[(n + 1) % p][n / 2 % 2]); });
}

// The end of 3 x 5 without twiddle factors: the 5-point transforms of real lines 0, complex lines 1 and 2, and the
// conjugates of these.
template <class Real, class V>
std::array<Real, 15> join_thirds_5(const std::array<Real, 3>& line0, const std::array<Complex<V>, 3>& line1,
                                   const std::array<Complex<V>, 3>& line2) {
    std::array<Real, 15> outputs;
    unroll<3>([&](auto j) {
        const Mirrored<5, V> Z(line0[j], line1[j], line2[j]);
        outputs[split_index<3, 5>(j, 0)] = total<0, 1, 2>(Z);
        unroll<2>([&](auto i) {
            constexpr int k = i + 1;
            const V c = cosines<k, 0, 1, 2>(Z), s = sines<k, 1, 2>(Z);
            outputs[split_index<3, 5>(j, k)] = c - s;
            outputs[split_index<3, 5>(j, 5 - k)] = c + s;
        });
    });
    return outputs;
}

// line * exp(2*pi*i*k/N). Where the cosine is negative, the real part is formed negated: that decides the sign of a
// zero.
template <int k, int N, class V>
V twiddled(V line) {
    constexpr double c = C<k, N>, s = S<k, N>;
    const InDouble<V> z = line;
    if (k == 0) return line;
    if (c > 0) return plus_i(c * z, s * z);
    const V negated = s * exchanged(z) - c * conjugate(z);
    return -conjugate(negated);
}

// The low line times exp(2*pi*i*j/N), the high line times exp(2*pi*i*k/N).
template <int j, int k, int N, class T>
Four<T> twiddled(Four<T> lines) {
    if (j == 0 && k == 0) return lines;
    return times(root<-j, N>, root<-k, N>, lines);
}

// The last step of N/3 x 3: the 3-point transforms of a real line, a complex one and its conjugate, after the twiddle
// factors exp(2*pi*i*k/N). V holds the values of all k side by side, or several that have the same k. The sine of the
// transforms is folded into the twiddle factors. Where a cosine is negative, the cosine sum is formed negated: that
// decides the sign of a zero.
template <int N, int... k, class V, class Im>
std::array<V, 3> last_inverse_3(V line0, V re, Im im) {
    using Constants = std::conditional_t<sizeof...(k) == 1, double, decltype(0.5 * re)>;
    constexpr double h = S<1, 3>;
    constexpr auto sign = [](double c) { return c < 0 ? -1.0 : 1.0; };
    V cosines = re, sines = h * im;
    if constexpr ((k || ...)) {
        const Constants c(sign(C<k, N>) * C<k, N>...), s(sign(C<k, N>) * S<k, N>...);
        cosines = Constants(sign(C<k, N>)...) * (c * re - s * im);
        sines = Constants(h * S<k, N>...) * re + Constants(h * C<k, N>...) * im;
    }
    return inverse_3_of_parts(line0, cosines, sines);
}

}  // namespace
