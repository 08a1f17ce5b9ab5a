#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// A line times exp(2*pi*i*k/N), for a 3-point transform with real outputs: its sine is folded into the imaginary part.
template <int k, int N, class T>
Four<T> turned_for_3(Four<T> line) {
    constexpr double c = C<k, N>, s = S<k, N>, h = S<1, 3>;
    const Four<double> z = line;
    return Factors(c, h * c) * z + Factors(-s, h * s) * exchanged(z);
}

// 2 x 27 without twiddle factors: the 27-point transforms first, that of the even lines and that of the odd ones side
// by side. They are 3 x 9, and 3 x 3 within.
template <class T, class Input, class Output>
void dft_real_inv_54(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr Direction inverse = Direction::Inverse;

    // The 3-point transforms of every ninth line. The first is real, and four are conjugates of others.
    const auto line = [&](int k) { return X.both(split_index<2, 27>(0, 2 * k), split_index<2, 27>(1, 2 * k)); };
    const auto every_ninth = [&](int k) { return dft3<inverse>(line(k), line(k + 9), line(k + 18)); };
    const auto line0 = inverse_3_of_parts(P(X.re(0), X.re(27)), P(X.re(18), X.re(9)),
                                          P(X.im_times(S<1, 3>, 18), X.im_times(S<1, 3>, 45)));
    const auto line1 = every_ninth(1), line3 = every_ninth(3), line4 = every_ninth(4), line7 = every_ninth(7);

    // The 9-point transforms across them: a, that of the lines 0, 3 and 6, has real outputs, b is that of the lines 1,
    // 4 and 7. Its 3-point transforms begin with the outputs 0, 4 and 2, which decides their twiddle factors. Some sums
    // stay double: their real parts are rounded by the first transform that takes them, their imaginary parts are not.
    const auto first_outputs = [](P line0, Four<double> line) {
        const Four<double> parts = interleaved(line);
        return inverse_3_of_parts(line0, P(parts.low()), P(S<1, 3> * parts.high()));
    };
    const Four<double> rounded = 1.0 * line3[0], exact = 1.0 * line(3) + (line(12) + line(21));
    const auto a0 = first_outputs(line0[0], Input::format == Format::Pack ? rounded : low_and_high(rounded, exact));
    const V turned4 = turned_for_3<4, 9>(line3[1]), turned2 = turned_for_3<2, 9>(line3[2]);
    const auto a4_2 =
        inverse_3_of_parts(interleaved(line0[1], line0[2]), firsts(turned4, turned2), seconds(turned4, turned2));

    V b[9];
    const auto set_b = [&](int first, const std::array<V, 3>& outputs) {
        for (int i : {0, 1, 2}) b[(first + 3 * i) % 9] = outputs[i];
    };
    set_b(0, dft3<inverse>(line1[0], line4[0], line7[0]));
    set_b(4, dft3<inverse>(line1[1], root<-4, 9> * line4[1], root<-8, 9> * line7[1]));
    set_b(2, dft3<inverse>(line1[2], root<-2, 9> * line4[2], root<-4, 9> * line7[2]));

    // The last 3-point transforms, four at once, which begin with an even output.
    V turned[9];
    unroll<8>([&](auto i) {
        constexpr int n = i + 1, k = n % 2 ? n + 9 : n;
        turned[n] = turned_for_3<k, 27>(b[n]);
    });
    const auto last_outputs = [](V a01, V a23, const V* b) {
        const auto [re_even, im_even, re_odd, im_odd] = transposed(b[0], b[1], b[2], b[3]);
        return std::array{inverse_3_of_parts(lows(a01, a23), re_even, im_even),
                          inverse_3_of_parts(highs(a01, a23), re_odd, im_odd)};
    };
    const V a3_6 = interleaved(a0[1], a0[2]);
    const auto outputs0 = first_outputs(a0[0], 1.0 * line1[0] + (line4[0] + line7[0]));
    const auto outputs1_4 = last_outputs(first_and_second(a4_2[2], a4_2[0]), firsts(a3_6, a4_2[0]), turned + 1);
    const auto outputs5_8 = last_outputs(seconds(a4_2[1], a3_6), first_and_second(a4_2[1], a4_2[2]), turned + 5);

    unroll<3>([&](auto i) { write_pair(y, 36 * i % 54, (36 * i + 27) % 54, sum_and_difference(outputs0[i])); });
    unroll<6>([&](auto i) {
        const auto write = [&](int n, const std::array<std::array<V, 3>, 2>& outputs) {
            const auto [even, odd] = outputs;
            const V a = first_and_second(even[(i + 2) % 3], even[i % 3]);
            const V b = first_and_second(odd[(i + 2) % 3], odd[i % 3]);
            write_four(y, 9 * i + n, i % 2 ? plus_minus(a, b) : minus_plus(a, b));
        };
        write(1, outputs1_4);
        write(5, outputs5_8);
    });
}

}  // namespace
