#pragma once

#include "dft_complex/length_08.h"
#include "dft_complex/splits.h"

namespace {

// 4 x 8: the columns x_j, x_(j+8), x_(j+16), x_(j+24), then the rows.
template <Direction D>
void dft_complex_32(Input32 x, Output32 y) {
    const auto columns = [&](int i) {
        const auto z = [&](int n) { return x.four(8 * n + 4 * i); };
        return dft4<D>(z(0), z(1), z(2), z(3));
    };
    const auto X = dft_of_columns<D, 4, 8, dft8_of_halves<D, Complex32x4>>(columns);
    unroll<8>([&](auto k) { y.store(X[k], 4 * k); });
}

template <class V>
Line<V> mirrored_difference(Line<V> a, Line<V> b) {
    return {a.re - b.re, b.im - a.im};
}

// Four transforms of N/4 points joined by 4-point ones, after their twiddle factors. A line k stands for its cosine and
// sine sums, c[k] + i*s[k]; that of N - k is its conjugate, so that half of the lines are enough. Four lines k make the
// lines k + n*N/4, or in a forward transform the mirror images of the last three: only the signs of zeros show it.
template <Direction D, class V>
std::array<Line<V>, 4> join_lines(Line<V> a, Line<V> b, Line<V> c, Line<V> d) {
    if (D == Direction::Inverse) return dft4<D>(a, b, c, d);
    const Line<V> even = a + c, odd = b + d;
    const Line<V> p = mirrored_difference(a, c), q = mirrored_difference(b, d);
    return {even + odd, minus_i(p, q), mirrored_difference(even, odd), plus_i(p, q)};
}

template <Direction D>
constexpr int joined_line(int k, int n, int N) {
    const int line = k + n * N / 4;
    return D == Direction::Inverse || n == 0 ? line : N - line;
}

// The lines 0 of all four are real and make the lines 0, N/4 and N/2.
template <class V>
struct FirstLines {
    V first, last;
    Line<V> quarter;

    FirstLines(V a, V b, V c, V d) : first((a + c) + (b + d)), last((a + c) - (b + d)), quarter(a - c, b - d) {}
};

// So are their lines N/8, which make the lines N/8 and 5*N/8, or the mirror image of the latter.
template <Direction D, class V>
std::array<Line<V>, 2> join_middle_lines(V a, V b, V c, V d) {
    const V hb = C<1, 8> * b, hd = C<1, 8> * d;
    const Line<V> even = {a, c}, odd = {hb - hd, hb + hd};
    return {even + odd, D == Direction::Inverse ? even - odd : mirrored_difference(even, odd)};
}

// The last stage: u has the lines of the columns 0 and 1 side by side, v those of the columns 2 and 3. The lines k and
// k + 1 are done together, for each k of `pairs`, and one line is left.
template <Direction D, int N, int left, int... pairs>
void join_columns(Output64 y, const std::array<Line<Complex64x2>, N / 4>& u,
                  const std::array<Line<Complex64x2>, N / 4>& v) {
    using V = Complex64;
    const auto store = [&](int k, Line<V> z) { store_mirrored<D, N>(y, k, z.re, z.im); };
    const auto line = [](Line<Complex64x2> z, int n) {
        return n == 0 ? Line<V>{z.re.low(), z.im.low()} : Line<V>{z.re.high(), z.im.high()};
    };
    const FirstLines<V> first(u[0].re.low(), u[0].re.high(), v[0].re.low(), v[0].re.high());
    y[0] = first.first, y[N / 2] = first.last;
    store(N / 4, first.quarter);

    const auto &um = u[N / 8].re, &vm = v[N / 8].re;
    const auto middle = join_middle_lines<D>(um.low(), um.high(), vm.low(), vm.high());
    store(N / 8, middle[0]), store(joined_line<D>(N / 8, 2, N), middle[1]);

    const auto lines = join_lines<D>(line(u[left], 0), root<-left, N> * line(u[left], 1),
                                     root<-2 * left, N> * line(v[left], 0), root<-3 * left, N> * line(v[left], 1));
    unroll<4>([&](auto n) { store(joined_line<D>(left, n, N), lines[n]); });

    const auto join_pair = [&](auto pair) {
        constexpr int k = pair, m = k + 1;
        const auto lines = join_lines<D>(lows(u[k], u[m]), times(root<-k, N>, root<-m, N>, highs(u[k], u[m])),
                                         times(root<-2 * k, N>, root<-2 * m, N>, lows(v[k], v[m])),
                                         times(root<-3 * k, N>, root<-3 * m, N>, highs(v[k], v[m])));
        unroll<4>([&](auto n) {
            store_mirrored<D, N>(y, joined_line<D>(k, n, N), joined_line<D>(m, n, N), lines[n].re, lines[n].im);
        });
    };
    (join_pair(std::integral_constant<int, pairs>()), ...);
}

// 8 x 4: the columns x_j, x_(j+4), ..., x_(j+28) up to their cosine and sine sums, two side by side, then twiddle
// factors and the rows.
template <Direction D>
void dft_complex_32(Input64 x, Output64 y) {
    const auto columns = [&](int j) {
        const auto z = [&](int n) { return x.two(j + 4 * n, j + 4 * n + 1); };
        const auto u = sum_form8({z(0), z(1), z(2), z(3), z(4), z(5), z(6), z(7)});
        std::array<Line<Complex64x2>, 8> lines;
        unroll<5>([&](auto k) { lines[k] = {u.c[k], u.s[k]}; });
        return lines;
    };
    join_columns<D, 32, 3, 1>(y, columns(0), columns(2));
}

}  // namespace
