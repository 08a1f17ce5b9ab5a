// How a transform is split into shorter ones with twiddle factors between them.
#pragma once

#include "dft_complex/splits.h"

namespace {

// ---- In single precision: four columns side by side, then four rows ----

// 4 x 4: the columns x_j, x_(j+4), x_(j+8), x_(j+12), four side by side, then twiddle factors and the rows, as well.
template <Direction D>
std::array<Complex32x4, 4> dft16(Complex32x4 a, Complex32x4 b, Complex32x4 c, Complex32x4 d) {
    const auto X = dft4<D>(a, b, c, d);
    return dft4<D>(twiddled_rows<D, 0, 16>(transposed(X[0], X[1], X[2], X[3])));
}

// The end of q x r, r = 3 or 4: Z[k] has line k of all r columns side by side. They are turned by the twiddle factors,
// and the rows follow, four at a time. With an even q the last two may stand alone, with an odd one the last three.
template <Direction D, int r, std::size_t q>
void join_rows(Output32 y, const std::array<Complex32x4, q>& Z) {
    static_assert(q % 4 != 1);
    unroll<(q + 3) / 4>([&](auto i) {
        constexpr int k = 4 * i, rest = q - k;
        const auto [a, b, c, d] =
            twiddled_rows<D, k, q * r>(transposed(Z[k], Z[k + 1], Z[(k + 2) % q], Z[(k + 3) % q]));
        const auto store = [&](const auto& X) {
            unroll<r>([&](auto n) {
                constexpr int m = q * n + k;
                rest < 4 ? y.store(X[n], m, m + 1, rest == 3 ? m + 2 : -1, -1) : y.store(X[n], m);
            });
        };
        if constexpr (r == 3) store(dft3<D>(a, b, c));
        else store(dft4<D>(a, b, c, d));
    });
}

// p x q: the columns x_j, x_(j+q), x_(j+2*q), ..., then twiddle factors and the rows. columns(i) gives the transforms
// of the columns 4*i to 4*i + 3 side by side, rows(x) those of four rows. Where 4 doesn't divide q the last places
// stand idle.
template <Direction D, int p, int q, auto rows, class Columns>
std::array<Complex32x4, p * q / 4> dft_of_columns(Columns columns) {
    static_assert(p % 4 == 0);
    Complex32x4 u[p / 4][q];
    unroll<(q + 3) / 4>([&](auto i) {
        const auto X = columns(i);
        unroll<p / 4>([&](auto m) {
            constexpr int j = 4 * i, k = 4 * m;
            const auto Y = transposed(X[k], X[k + 1], X[k + 2], X[k + 3]);
            unroll<(q - j < 4 ? q - j : 4)>(
                [&](auto n) { u[m][j + n] = j + n == 0 ? Y[n] : twiddled<D, j + n, k, p * q>(Y[n]); });
        });
    });
    std::array<Complex32x4, p * q / 4> y;
    unroll<p / 4>([&](auto m) {
        const auto X = rows(u[m]);
        unroll<q>([&](auto k) { y[p / 4 * k + m] = X[k]; });
    });
    return y;
}

// 4 x 15: the columns x_j, x_(j+15), x_(j+30), x_(j+45), four side by side, then twiddle factors and the rows, as well.
// z(n) has the inputs n to n + 3; of the result, k has the lines 4*k to 4*k + 3.
template <Direction D, class Input>
std::array<Complex32x4, 15> lines4x15(Input z) {
    const auto columns = [&](int i) { return dft4<D>(z(4 * i), z(4 * i + 15), z(4 * i + 30), z(4 * i + 45)); };
    return dft_of_columns<D, 4, 15, dft15<D>>(columns);
}

// The end of p x 2: after the p-point transforms of the even inputs and of the odd ones, twiddle factors and the
// 2-point transforms. line0 has the outputs 0 of both. With k = order(n), lines[n] has the outputs k of both and then
// the outputs p - k, in an inverse transform the other way round.
template <Direction D, int p, auto order>
void join_columns2(Output32 y, Complex32x2 line0, const std::array<Complex32x4, p / 2>& lines) {
    static_assert(p % 4 == 3);
    constexpr auto output = [](int n) { return D == Direction::Inverse ? p - order(n) : order(n); };
    unroll<(p + 1) / 4>([&](auto i) {
        constexpr int n = 2 * i, k = output(n), m = n + 1 < p / 2 ? output(n + 1) : 0;
        const Complex32x4 a = lines[n], b = m == 0 ? Complex32x4(line0, line0) : lines[n + 1];
        const Complex32x4 even = lows(a, b);
        const Complex32x4 odd =
            times(root<k, 2 * p, D>, root<m, 2 * p, D>, root<p - k, 2 * p, D>, root<p - m, 2 * p, D>, highs(a, b));
        y.store(even + odd, k, m, p - k, m == 0 ? -1 : p - m);
        y.store(even - odd, p + k, p + m, 2 * p - k, m == 0 ? -1 : 2 * p - m);
    });
}

// ---- In double precision: on cosine and sine sums ----

// The first stage of p x q in cosine and sine sums: the columns x_j, x_(j+q), x_(j+2*q), ..., one alone and then two
// side by side, turned by the twiddle factors.
template <int p, int q, class Transform>
Columns<p, q> turned_columns(Input64 x, Transform transform) {
    Columns<p, q> columns;
    Complex64 z[p];
    unroll<p>([&](auto n) { z[n] = x[q * n]; });
    columns.set(0, transform(z));
    unroll<q / 2>([&](auto i) {
        constexpr int j = 2 * i + 1, m = j + 1;
        Complex64x2 z[p];
        unroll<p>([&](auto n) { z[n] = x.two(q * n + j, q * n + m); });
        auto u = transform(z);
        unroll<p / 2>([&](auto i) {
            constexpr int k = i + 1;
            const auto [c, s] = times(root<-k * j, p * q>, root<-k * m, p * q>, u[k]);
            u.c[k] = c, u.s[k] = s;
        });
        columns.set(j, m, u);
    });
    return columns;
}

// The one of common/registers.h is slower here, with 128-bit registers.
template <class V>
Line<V> conjugate_difference(Line<V> a, Line<V> b) {
    return {a.re - b.re, b.im - a.im};
}

// Four transforms of N/4 points joined by 4-point ones, after their twiddle factors. A line k is held as its cosine
// and sine sums, c[k] + i*s[k]; that of N - k is its conjugate, so that half of the lines are enough. Four lines k make
// the lines k + n*N/4, or in a forward transform the mirror images of the last three: only the signs of zeros show it.
template <Direction D, class V>
std::array<Line<V>, 4> join_lines(Line<V> a, Line<V> b, Line<V> c, Line<V> d) {
    if (D == Direction::Inverse) return dft4<D>(a, b, c, d);
    const Line<V> even = a + c, odd = b + d;
    const Line<V> p = conjugate_difference(a, c), q = conjugate_difference(b, d);
    return {even + odd, minus_i(p, q), conjugate_difference(even, odd), plus_i(p, q)};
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
    return {even + odd, D == Direction::Inverse ? even - odd : conjugate_difference(even, odd)};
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

}  // namespace
