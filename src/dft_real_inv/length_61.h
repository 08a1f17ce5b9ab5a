#pragma once

#include "common/kernel.h"
#include "dft_real_inv/inverse_60.h"

namespace {

// Four 5-point transforms of real values: line k is c[k] - i*s[k]. The second one may add up in an order of
// its own.
template <class V>
struct FivePointSums {
    V c[3], s[3];

    explicit FivePointSums(const V (&x)[5], bool second_differs = false) {
        const Mirrored<5, V> z(x);
        c[0] = total<0, 1, 2>(z);
        unroll<2>([&](auto i) {
            constexpr int k = i + 1;
            c[k] = cosines<k, 0, 1, 2>(z), s[k] = sines<k, 1, 2>(z);
        });
        if (second_differs) c[1] = cosines<1, Terms{0, 0}, Terms{1, 2, 1, 1}, Terms{2, 1, 2, 2}>(z);
    }
};

// Multiplies the lines j and k, which are side by side. The products are conjugates where Lines60 has those.
template <int j, int k, class T>
void set_lines_61(Lines60<T>& W, Four<T> lines) {
    constexpr auto conjugate = [](int n) { return n % 5 == 1 || n % 5 == 3 || n % 15 == 10; };
    constexpr auto kernel = Kernel<61, 2, 60>::line_without_i;
    constexpr ComplexFactor a = kernel(j), b = kernel(k);
    constexpr int s = conjugate(j) ? -1 : 1, t = conjugate(k) ? -1 : 1;
    constexpr int m = conjugate(j) ? 60 - j : j, n = conjugate(k) ? 60 - k : k;
    const Four<double> z = lines;
    const Four<T> products = Four<double>(a.re, s * a.re, b.re, t * b.re) * z +
                             Four<double>(-a.im, s * a.im, -b.im, t * b.im) * exchanged(z);
    if (m % 5) W.others[m % 12] = products;
    else W.fifths[m % 4] = products.low(), W.fifths[n % 4] = products.high();
}

// The same for the lines j, k, j + 30 and k + 30 from the lines j and k of two transforms of half the length, which are
// side by side. Odd lines have twiddle factors.
template <int j, int k, class T>
void join_lines_61(Lines60<T>& W, Four<T> line_j, Four<T> line_k) {
    const Four<T> a = lows(line_j, line_k);
    Four<T> b = highs(line_j, line_k);
    if constexpr (j % 2) b = twiddled<-j, -k, 60>(b);
    set_lines_61<j, k>(W, Four<T>(a + b));
    set_lines_61<(j + 30) % 60, (k + 30) % 60>(W, Four<T>(a - b));
}

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 2. The
// real parts of the lines give the even lines of the convolution's spectrum, the imaginary parts the odd ones.
template <class T, class Input, class Output>
void dft_real_inv_61(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;

    V z[5][3];
    unroll<15>([&](auto n) {
        constexpr const int* k = &powers<61, 2>[4 * n];
        z[4 * n % 5][n % 3] = X.both(k[0], k[1]);
    });

    // 5 x 3 x 2 without twiddle factors for the real parts, 3 x 5 x 2 with some for the imaginary ones.
    V inputs[3][5];
    unroll<5>([&](auto i) {
        const auto re = [&](int j) { return low_and_high(z[i][j], z[(i + 4) % 5][(j + 2) % 3]); };
        const auto im = real_dft3(z[i][0], z[i][1], z[i][2]);
        inputs[0][i] = first_and_second(re(0), im.y0);
        inputs[1][i] = firsts(re(1), re(2));
        inputs[2][i] = seconds(im.y2.re, im.y2.im);
    });
    const FivePointSums<V> a(inputs[0]), b(inputs[1]), c(inputs[2], true);

    Lines60<T> W;
    const auto line0 = [](V a, V b) { return a + sum_and_difference(b); };
    const auto line1 = [](V a, V b) -> V {
        return Factors(-0.5, S<1, 3>) * sum_and_difference(b) + first_and_second(a, V(-0.0, -0.0, -0.0, -0.0));
    };
    const P total = sum_and_difference(line0(a.c[0], b.c[0]).first());
    const P line0_30 = add_to_first(Factors(-1.0 / 60, Kernel<61, 2>::middle) * total, X.re(0));
    W.line0 = line0_30.first(), W.line30 = line0_30.second();
    const V line40 = line1(a.c[0], b.c[0]);
    set_lines_61<40, 10>(W, sum_and_difference_of_pairs(line40));
    V even[3][2];
    unroll<2>([&](auto i) {
        constexpr int k = i + 1;
        const V c = line1(a.c[k], b.c[k]), s = line1(a.s[k], b.s[k]);
        even[0][i] = firsts(line0(a.c[k], b.c[k]), line0(a.s[k], b.s[k]));
        even[1][i] = plus_i(c, s), even[2][i] = minus_i(c, s);
    });
    join_lines_61<48, 36>(W, even[0][0], even[0][1]);
    join_lines_61<28, 16>(W, even[1][0], even[1][1]);
    join_lines_61<52, 4>(W, even[2][0], even[2][1]);

    constexpr ComplexFactor k15 = Kernel<61, 2, 60>::line_without_i(15);
    W.line15 = times_conjugate(k15, seconds(a.c[0].low(), a.c[0].high()));
    const P line25 = c.c[0].low(), turned = twiddled<-25, 60>(c.c[0].high());
    set_lines_61<25, 55>(W, V(line25 + turned, line25 - turned));
    join_lines_61<3, 51>(W, seconds(a.c[1], a.s[1]), seconds(a.c[2], a.s[2]));
    join_lines_61<7, 19>(W, minus_i(c.c[1], c.s[1]), minus_i(c.c[2], c.s[2]));
    join_lines_61<13, 1>(W, plus_i(c.c[1], c.s[1]), plus_i(c.c[2], c.s[2]));

    const auto outputs = outputs_60(W);
    y[0] = total.first() + X.re(0);
    unroll<15>([&](auto n) {
        const auto place = [=](int j) { return powers<61, 31>[split_index<4, 15>(j, n)]; };
        write_pairs(y, place(0), place(1), place(2), place(3), outputs[n]);
    });
}

}  // namespace
