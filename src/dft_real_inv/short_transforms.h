// Lines as pairs [re, im], and the short transforms of them that several lengths are made of. The longer ones have
// files of their own: inverse_11.h to inverse_60.h, and common/real_inverse_13.h to _29.h. A complex line that stands
// for its conjugate, too, comes at twice its size.
#pragma once

#include <array>
#include <type_traits>

#include "common/complex.h"
#include "common/mirrored.h"
#include "common/real_arrays.h"
#include "common/signed.h"
#include "dft_real_inv/spectrum_input.h"

namespace {

// ---- Lines ----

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
auto every(const Input& X, int a, int b) {
    return read_lines<count>([&](int n) { return X.both(a + step * n, b + step * n); });
}

// Lines k and k + N/2 side by side.
template <int N, class T, class Input>
Complex<Signed<T>> opposite_lines(const Input& X, int k) {
    const Pair<T> a = X.stored(k), b = X.stored(k + N / 2);
    return {firsts(a, b), Signed<T>(seconds(a, b), X.mirrored(k) + 2 * X.mirrored(k + N / 2))};
}

// The real parts of two lines, and their imaginary parts. Of two Fours [a, c] and [b, d] the lines come in the order a,
// b, c, d.
template <class V>
Complex<V> parts(V a, V b) {
    return {firsts(a, b), seconds(a, b)};
}

// The same of four lines, and of two sets of four that are side by side.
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

// ---- Outputs ----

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

// ---- 2 points ----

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

// The last step of 2 x p without twiddle factors: output n is the sum, or for odd n the difference, of the outputs
// n % p of two transforms, which are side by side.
template <int p, class T, class Output>
void last_inverse_2(const std::array<Pair<T>, p>& outputs, Output y) {
    write_all<2 * p>(y, [&](int n) {
        const Pair<T> a = outputs[n % p], b = outputs[(n + 1) % p];
        return plus_minus(firsts(a, b), seconds(a, b));
    });
}

// ---- 3 points ----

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

// ---- 4 points ----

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

// ---- 5 points ----

// Line 0 comes last in the first two sums and first in the third.
template <class T, class Output>
void inverse_5(T line0, Pair<T> line1, Pair<T> line2, Output y) {
    y[0] = line1.first() + line2.first() + line0;
    write_mirrored<1, 5, T>(y, add_to_first(CS<1, 5>() * line1 + CS<2, 5>() * line2, line0));
    write_mirrored<2, 5, T>(y, add_to_first(CS<2, 5>() * line1, line0) + CS<4, 5>() * line2);
}

// The same, but line 0 comes first everywhere.
template <class T, class Output>
void last_inverse_5(T line0, Pair<T> line1, Pair<T> line2, Output y) {
    y[0] = line0 + line1.first() + line2.first();
    write_mirrored<1, 5, T>(y, add_to_first(CS<1, 5>() * line1, line0) + CS<2, 5>() * line2);
    write_mirrored<2, 5, T>(y, add_to_first(CS<2, 5>() * line1, line0) + CS<4, 5>() * line2);
}

// The outputs of the 5-point transform of any lines. In the cosine sums of outputs 2 and 3, the lines 2 and 3 may come
// before 1 and 4: `choose` gets the sums of either order.
template <class V, class Choose>
std::array<V, 5> complex_inverse_5(const std::array<V, 5>& lines, Choose choose) {
    const auto [line0, line1, line2, line3, line4] = lines;
    constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
    const V sum1 = line1 + line4, sum2 = line2 + line3, difference1 = line1 - line4, difference2 = line2 - line3;
    const V cosines1 = line0 + c1 * sum1 + c2 * sum2, sines1 = s1 * difference1 + s2 * difference2;
    const V cosines2 = choose(V(line0 + c2 * sum1 + c1 * sum2), V(line0 + c1 * sum2 + c2 * sum1));
    const V sines2 = s2 * difference1 - s1 * difference2;
    return {line0 + sum1 + sum2, plus_i(cosines1, sines1), plus_i(cosines2, sines2), minus_i(cosines2, sines2),
            minus_i(cosines1, sines1)};
}
template <class V>
std::array<V, 5> complex_inverse_5(const std::array<V, 5>& lines) {
    return complex_inverse_5(lines, [](V usual, V) { return usual; });
}

// The end of 3 x 5 without twiddle factors: the 5-point transforms of real lines 0, complex lines 1 and 2, and the
// conjugates of these.
template <class Real, class V>
std::array<Real, 15> join_thirds_15(const std::array<Real, 3>& line0, const std::array<Complex<V>, 3>& line1,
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

// ---- 7 points ----

// Output 0, and of the outputs 1, 2 and 3 the cosine sum beside the sine sum.
template <class T>
struct OutputSums7 {
    T output0;
    Pair<T> sums[4];
};

// Line 0 comes last in the first two sums and first in the others. Line 3 may be added before line 2.
template <bool line3_before_2, class T>
OutputSums7<T> output_sums_7(T line0, Pair<T> line1, Pair<T> line2, Pair<T> line3) {
    constexpr int a = line3_before_2 ? 3 : 2, b = 5 - a;
    const Pair<T> line_a = line3_before_2 ? line3 : line2, line_b = line3_before_2 ? line2 : line3;
    return {line1.first() + line_a.first() + line_b.first() + line0,
            {{},
             add_to_first(CS<1, 7>() * line1 + CS<a, 7>() * line_a + CS<b, 7>() * line_b, line0),
             add_to_first(CS<2, 7>() * line1, line0) + CS<2 * a, 7>() * line_a + CS<2 * b, 7>() * line_b,
             add_to_first(CS<3, 7>() * line1, line0) + CS<3 * a, 7>() * line_a + CS<3 * b, 7>() * line_b}};
}

template <class T, class Input, class Output>
void inverse_7(const Input& X, Output y) {
    constexpr bool line3_before_2 = Input::format == Format::CCS;
    const Pair<T> line1 = X.line(1), line2 = X.line(2), line3 = X.line(3);
    const auto [output0, sums] = output_sums_7<line3_before_2>(X.re(0), line1, line2, line3);
    y[0] = output0;
    write_mirrored<1, 7>(y, sums[1]);
    write_mirrored<2, 7>(y, sums[2]);
    write_mirrored<3, 7>(y, sums[3]);
}

// The outputs of the 7-point transforms that end a longer one. One sine sum may take line 3 first.
template <bool line3_first, class V>
std::array<V, 7> last_inverse_7(const Mirrored<7, V>& lines) {
    std::array<V, 7> outputs = {total<0, 1, 2, 3>(lines)};
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const V c = cosines<k, 0, 1, 2, 3>(lines);
        const V s = line3_first && k == 2 ? sines<k, 3, 1, 2>(lines) : sines<k, 1, 2, 3>(lines);
        outputs[k] = c - s;
        outputs[7 - k] = c + s;
    });
    return outputs;
}

template <bool line3_first, class V>
std::array<V, 7> last_inverse_7(V line0, Complex<V> line1, Complex<V> line2, Complex<V> line3) {
    return last_inverse_7<line3_first>(Mirrored<7, V>(line0, line1, line2, line3));
}

// ---- 8 points ----

// Outputs half a length apart are the sum and the difference of what the even and what the odd lines give. Neighbouring
// outputs are in pairs.
template <class T, class Input>
std::array<Pair<T>, 4> inverse_8(const Input& X) {
    const auto [even01, even23] = inverse_4(Pair<T>(X.re(0), X.re(4)), X.line(2));
    const Pair<T> line1 = X.line(1), line5 = X.line(5), sum = line1 + line5;
    const Pair<T> u = C<1, 8> * (line1 - line5), turned = difference_and_sum(u);  // u is rounded on its own
    const Pair<T> odd01 = firsts(sum, turned), odd23 = seconds(sum, turned);
    return {even01 + odd01, even23 - odd23, even01 - odd01, even23 + odd23};
}

// The 8-point transform of any lines. The products with sin(pi/4) are rounded each on its own.
template <class V>
std::array<V, 8> complex_inverse_8(const std::array<V, 8>& lines) {
    V sum[4], difference[4];
    unroll<4>([&](auto j) { sum[j] = lines[j] + lines[j + 4], difference[j] = lines[j] - lines[j + 4]; });
    const auto [y0, y2, y4, y6] = dft4<Direction::Inverse>(sum[0], sum[1], sum[2], sum[3]);
    const V u1 = C<1, 8> * difference[1], u3 = C<1, 8> * difference[3];
    const V turned1 = plus_i(u1, u1), turned3 = plus_i(-u3, u3), s = turned1 + turned3, d = turned1 - turned3;
    const V plus = plus_i(difference[0], difference[2]), minus = minus_i(difference[0], difference[2]);
    return {y0, plus + s, y2, plus_i(minus, d), y4, plus - s, y6, minus_i(minus, d)};
}

// ---- 9 points ----

// The outputs, in pairs where they come from equal steps.
template <class T>
struct Outputs9 {
    T y0;
    Pair<T> y36;
    std::array<Pair<T>, 3> y12_45_78;
};

// The last step: 3-point transforms across those of the lines 0, 3 and 6 and of the lines 1, 4 and 7. They begin with
// the outputs 0, m and n, which decide their twiddle factors.
template <int m = 1, int n = 2, class T>
Outputs9<T> join_thirds_9(const std::array<T, 3>& a, const std::array<Pair<T>, 3>& b) {
    static_assert(m % 3 == 1 && n % 3 == 2);
    return {a[0] + b[0].first(), difference_and_sum(Pair<T>(add_to_first(CS<1, 3>() * b[0], a[0]))),
            last_inverse_3<9, m, n>(Pair(a[1], a[2]), firsts(b[1], b[2]), seconds(b[1], b[2]))};
}

template <int m, int n, class T>
std::array<T, 9> in_order(const Outputs9<T>& y) {
    std::array<T, 9> outputs = {y.y0};
    outputs[3] = y.y36.first(), outputs[6] = y.y36.second();
    for (int i : {0, 1, 2}) {
        outputs[(m + 3 * i) % 9] = y.y12_45_78[i].first();
        outputs[(n + 3 * i) % 9] = y.y12_45_78[i].second();
    }
    return outputs;
}

// 3 x 3: a 3-point transform of every third line, then across them.
template <class T, class Input>
Outputs9<T> inverse_9(const Input& X) {
    return join_thirds_9(inverse_3<9, T>(X), complex_inverse_3<9, T>(X, 1));
}

// The real outputs of a 9-point transform, 3 x 3, of line 0, line 3 and the lines 1, 4 and 7; the others are
// conjugates. Line 3 is given by its real part and sin(pi/3) times its imaginary one. Sum is the type in which line 1's
// imaginary part is added to those of the lines 4 and 7. The last 3-point transforms begin with the outputs 0, m and n,
// which decide their twiddle factors.
template <class Sum, int m = 4, int n = 8, class V>
std::array<V, 9> last_inverse_9(V line0, V re3, V sine3, Complex<V> line1, Complex<V> line4, Complex<V> line7) {
    static_assert(m % 3 == 1 && n % 3 == 2);
    const V c = minus_half(line0, re3);
    const auto [b0, b1, b2] = dft3<Direction::Inverse>(line1, line4, line7);
    std::array<V, 9> outputs;
    const auto set = [&](int first, const std::array<V, 3>& values) {
        for (int i : {0, 1, 2}) outputs[(first + 3 * i) % 9] = values[i];
    };
    set(0, last_inverse_3<9, 0>(line0 + re3, b0.re, Sum(line1.im) + (line4.im + line7.im)));
    set(m, last_inverse_3<9, m>(c - sine3, b1.re, b1.im));
    set(n, last_inverse_3<9, n>(c + sine3, b2.re, b2.im));
    return outputs;
}

}  // namespace
