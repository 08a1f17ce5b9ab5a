// How a transform is split into shorter ones; what takes twiddle factors stands in splits_with_twiddles.h. Without
// them, split_halves and split_quarters begin with the 2- or 4-point transforms, and store_halves and store_quarters
// end such a split; join_halves, join_thirds and join_quarters end one with the 2-, 3- or 4-point transforms.
#pragma once

#include <algorithm>

#include "dft_complex/short_transforms.h"

namespace {

// ---- The second stage of lines in cosine and sine sums, with twiddle factors or without ----

// The end of a 4-point stage on cosine and sine sums: c = [b, f] and s = [g, h] make the lines b + h - i*(f - g) and
// b - h - i*(f + g), of which these are the cosine sums and the sine sums.
inline Line<Complex64x2> quarter_lines(Complex64x2 c, Complex64x2 s) {
    const Complex64x2 p = plus_minus_pairs(c, pairs_exchanged(s)), q = minus_plus_pairs(c, pairs_exchanged(s));
    return two_lines(p, q);
}

// As the outputs k and m, and their mirror images.
template <Direction D, int N>
void store_quarter_lines(Output64 y, int k, int m, Complex64x2 c, Complex64x2 s) {
    store_mirrored<D, N>(y, k, m, quarter_lines(c, s));
}

// The lines a - i*b and a + i*b of two lines a and b with the cosine sums c and the sine sums s, as the outputs k and
// m, and their mirror images.
template <Direction D, int N>
void store_turned(Output64 y, int k, int m, Complex64x2 c, Complex64x2 s) {
    const Complex64x2 p = minus_plus_pairs(c, pairs_exchanged(s)), q = plus_minus_pairs(pairs_exchanged(s), c);
    store_mirrored<D, N>(y, k, m, two_lines(p, q));
}

// The end of a split in which the cosine sums and the sine sums of one line of the first stage go through the q-point
// transforms side by side. Their line k, and its mirror image -k, make the outputs index(k) and index(-k).
template <Direction D, int N, int q, class Index>
void join_mirrored(Output64 y, const SumForm<q, Complex64x2>& v, Index index) {
    store_mirrored<D, N>(y, index(0), v.c[0]);
    unroll<(q - 1) / 2>([&](auto i) {
        constexpr int k = i + 1;
        store_quarter_lines<D, N>(y, index(-k), index(k), v.c[k], v.s[k]);
    });
    if constexpr (q % 2 == 0) store_mirrored<D, N>(y, index(q / 2), v.c[q / 2].low(), v.c[q / 2].high());
}

// The end of a split in which the cosine sums and the sine sums of line k of the first stage have gone through p-point
// transforms, P and Q. store(m, 1, ...) takes the sums of their line m for this line, store(m, -1, ...) for line -k.
template <int p, class V, class Store>
void join_row(const SumForm<p, V>& P, const SumForm<p, V>& Q, Store store) {
    store(0, 1, P.c[0], Q.c[0]);
    unroll<(p - 1) / 2>([&](auto n) {
        constexpr int m = n + 1;
        store(m, 1, P.c[m] - Q.s[m], P.s[m] + Q.c[m]);
        store(m, -1, P.c[m] + Q.s[m], P.s[m] - Q.c[m]);
    });
    if constexpr (p % 2 == 0) store(p / 2, 1, P.c[p / 2], Q.c[p / 2]);
}

// The same, but in place of line m for line -k it gives the mirror image, line -m for this line: only the sign of a
// zero shows it. store(m, line) takes line m.
template <int p, class V, class Store>
void join_full_row(const SumForm<p, V>& P, const SumForm<p, V>& Q, Store store) {
    store(0, Line<V>{P.c[0], Q.c[0]});
    unroll<p / 2>([&](auto n) {
        constexpr int m = n + 1;
        const Line<V> u = {P.c[m], Q.c[m]}, v = {P.s[m], Q.s[m]};
        store(-m, minus_i(u, v));
        store(m, plus_i(u, v));
    });
}

// What the p-point transforms of the first stage leave to the second one, p = 3, 5 or 7: line 0 of each column, the
// cosine sums and the sine sums of the lines 1 and 2, side by side, and both sums of the last line, if it stands alone.
template <int p, int q>
struct Columns {
    Complex64 line0[q];
    Complex64x2 c12[q], s12[q], last[q];

    void set(int j, const SumForm<p, Complex64>& u) {
        line0[j] = u.c[0];
        if constexpr (p > 3) c12[j] = {u.c[1], u.c[2]}, s12[j] = {u.s[1], u.s[2]};
        if constexpr (p != 5) last[j] = {u.c[p / 2], u.s[p / 2]};
    }
    // Of two columns side by side.
    void set(int j, int m, const SumForm<p, Complex64x2>& u) {
        line0[j] = u.c[0].low(), line0[m] = u.c[0].high();
        if constexpr (p > 3) {
            c12[j] = lows(u.c[1], u.c[2]), c12[m] = highs(u.c[1], u.c[2]);
            s12[j] = lows(u.s[1], u.s[2]), s12[m] = highs(u.s[1], u.s[2]);
        }
        if constexpr (p != 5) last[j] = lows(u.c[p / 2], u.s[p / 2]), last[m] = highs(u.c[p / 2], u.s[p / 2]);
    }
};

// ---- Without twiddle factors: four transforms side by side ----

// The transforms of 2, 3 and 4 points with their inputs in an array, as the longer ones have them.
template <Direction D, int N>
std::array<Complex32x4, N> dft(const Complex32x4 (&x)[N]) {
    if constexpr (N == 2) return {x[0] + x[1], x[0] - x[1]};
    else if constexpr (N == 3) return dft3<D>(x[0], x[1], x[2]);
    else return dft4<D>(x[0], x[1], x[2], x[3]);
}

// p x q without twiddle factors: the p-point transforms first.
template <int p, int q, auto first, auto second>
std::array<Complex32x4, p * q> dft_without_twiddles(const Complex32x4 (&x)[p * q]) {
    Complex32x4 u[p][q];
    unroll<q>([&](auto j) {
        Complex32x4 z[p];
        unroll<p>([&](auto n) { z[n] = x[(p * j + q * n) % (p * q)]; });
        const auto X = first(z);
        unroll<p>([&](auto k) { u[k][j] = X[k]; });
    });
    std::array<Complex32x4, p * q> y;
    unroll<p>([&](auto k) {
        const auto X = second(u[k]);
        unroll<q>([&](auto j) { y[split_index<p, q>(k, j)] = X[j]; });
    });
    return y;
}

template <Direction D>
std::array<Complex32x4, 10> dft10(const Complex32x4 (&x)[10]) {
    return dft_without_twiddles<5, 2, direct_dft<D, Line0::PairsFirst, 5, Complex32x4>, dft<D, 2>>(x);
}

template <Direction D>
std::array<Complex32x4, 12> dft12(const Complex32x4 (&x)[12]) {
    return dft_without_twiddles<3, 4, dft<D, 3>, dft<D, 4>>(x);
}

template <Direction D>
std::array<Complex32x4, 15> dft15(const Complex32x4 (&x)[15]) {
    return dft_without_twiddles<5, 3, dft5<D, Complex32x4>, dft<D, 3>>(x);
}

// A whole transform in the same way, all parts four side by side. The p-point ones give their lines in the order 0, r,
// 2*r, ...
template <int p, int q, auto first, auto second, int r = 1>
void split_without_twiddles(Input32 x, Output32 y) {
    Complex32x4 u[(p + 3) / 4][q];
    unroll<(q + 3) / 4>([&](auto i) {
        constexpr int g = 4 * i;
        Complex32x4 z[p];
        unroll<p>([&](auto j) {
            const auto index = [=](int n) { return g + n < q ? (q * j + p * (g + n)) % (p * q) : -1; };
            z[j] = x.four(index(0), index(1), index(2), index(3));
        });
        const auto Y = first(z);
        unroll<(p + 3) / 4>([&](auto m) {
            const auto line = [&](int n) { return Y[std::min(4 * m + n, p - 1)]; };
            const auto columns = 4 * m + 1 == p ? separated(line(0)) : transposed(line(0), line(1), line(2), line(3));
            unroll<std::min(q - g, 4)>([&](auto n) { u[m][g + n] = columns[n]; });
        });
    });
    unroll<(p + 3) / 4>([&](auto m) {
        const auto X = second(u[m]);
        unroll<q>([&](auto k) {
            const auto index = [=](int n) { return 4 * m + n < p ? split_index<p, q>(r * (4 * m + n), k) : -1; };
            y.store(X[k], index(0), index(1), index(2), index(3));
        });
    });
}

// ---- Without twiddle factors: the short transforms first ----

// The start of 2 x q: the 2-point transforms, each with its outputs side by side. The sums give the even outputs, the
// differences the odd ones.
template <int q, class Input, class V>
void split_halves(Input x, V (&u)[q]) {
    unroll<q>([&](auto j) { u[j] = plus_minus_pairs(x.twice(2 * j), x.twice((2 * j + q) % (2 * q))); });
}

// The end: X[k] has the outputs that leave k modulo q.
template <class Output, class V, std::size_t q>
void store_halves(Output y, const std::array<V, q>& X) {
    unroll<q>([&](auto k) { y.store(X[k], split_index<2, q>(0, k), split_index<2, q>(1, k)); });
}

// The start of 4 x q: the 4-point transforms of the inputs 4*j + q*n, n = 0 .. 3, each with its outputs side by side.
template <Direction D, int q, class Order = NaturalOrder>
void split_quarters(Input32 x, Complex32x4 (&u)[q], const Order& order = {}) {
    unroll<q>([&](auto j) {
        const auto z = [&](int n) { return x.everywhere(order[(4 * j + q * n) % (4 * q)]); };
        u[j] = dft4_of_copies<D>(z(0), z(1), z(2), z(3));
    });
}

// The end: X[k] has the outputs that leave r*k modulo q. Output k of the q-point transforms is line r*k.
template <int r = 1, std::size_t q>
void store_quarters(Output32 y, const std::array<Complex32x4, q>& X) {
    unroll<q>([&](auto k) {
        const auto index = [&](int n) { return split_index<4, q>(n, r * k); };
        y.store(X[k], index(0), index(1), index(2), index(3));
    });
}

// In double precision the start goes up to the sums and differences that store_quarters speaks of.
template <int q, class Order = NaturalOrder>
void split_quarters(Input64 x, Complex64x2 (&u)[q], Complex64x2 (&v)[q], const Order& order = {}) {
    unroll<q>([&](auto j) {
        const auto index = [&](int n) { return order[(4 * j + q * n) % (4 * q)]; };
        const Complex64x2 a = x.two(index(0), index(1)), b = x.two(index(2), index(3));
        u[j] = sum_and_difference_of_pairs(a + b);
        v[j] = a - b;
    });
}

// The end: with a, b, c and d for the inputs of the 4-point transforms, u has the sums of a + c + (b + d) and
// a + c - (b + d), outputs 0 and 2, and v those of a - c and b - d.
template <Direction D, int r = 1, int q>
void store_quarters(Output64 y, const SumForm<q, Complex64x2>& u, const SumForm<q, Complex64x2>& v) {
    const auto X = outputs<D>(u);
    unroll<q>([&](auto k) { y.store(X[k], split_index<4, q>(0, r * k), split_index<4, q>(2, r * k)); });
    join_mirrored<D, 4 * q>(y, v, [](int k) { return split_index<4, q>(1, r * k); });
}

// ---- Without twiddle factors: the short transforms last ----

// The start of p x q: the inputs of the q-point transforms of the columns j and j + 1, side by side.
template <int p, class Input, class V, int q, class Order = NaturalOrder>
void load_columns(Input x, V (&z)[q], int j = 0, const Order& order = {}) {
    unroll<q>([&](auto n) {
        const int index = p * n + q * j;
        z[n] = x.two(order[index % (p * q)], order[(index + q) % (p * q)]);
    });
}

// Four transforms of q points stand side by side in z: the 4-point transforms of their lines j, four at a time. Output
// n of these is output index(n, j).
template <Direction D, std::size_t q, class Index>
void join_quarters(Output32 y, const std::array<Complex32x4, q>& z, Index index) {
    static_assert(q % 4 != 2);
    unroll<(q + 1) / 4>([&](auto i) {
        constexpr int j = 4 * i;
        constexpr bool has_four = j + 3 < int(q);
        const auto X = dft4<D>(transposed(z[j], z[j + 1], z[j + 2], z[has_four ? j + 3 : j]));
        unroll<4>([&](auto n) {
            y.store(X[n], index(n, j), index(n, j + 1), index(n, j + 2), has_four ? index(n, j + 3) : -1);
        });
    });
    if constexpr (q % 4 == 1) {
        const Complex32x2 a = z[q - 1].front(), b = z[q - 1].back();
        const auto X = dft4<D>(a, highs(a, a), b, highs(b, b));
        unroll<4>([&](auto n) { y.store(X[n], index(n, q - 1)); });
    }
}

// Two transforms of N/2 points whose output k is line r*k, side by side, joined on their cosine and sine sums.
template <Direction D, int r = 1, int half>
void join_halves(Output64 y, const SumForm<half, Complex64x2>& u) {
    constexpr int N = 2 * half;
    y.store(sum_and_difference_of_pairs(u.c[0]), 0, half);
    unroll<half / 2>([&](auto i) {
        constexpr int j = i + 1, k = j * r % half;
        store_mirrored<D, N>(y, split_index<2, N / 2>(0, k), sum_and_difference_of_pairs(u.c[j]),
                             sum_and_difference_of_pairs(u.s[j]));
    });
}

// The same for line k of the two, with the cosine and the sine sum of each side by side.
template <Direction D, int N>
void join_halves(Output64 y, int k, Complex64x2 u, Complex64x2 v) {
    const Complex64x2 even = u + v, odd = u - v;
    store_mirrored<D, N>(y, split_index<2, N / 2>(0, k), lows(even, odd), highs(even, odd));
}

// Three transforms of N/3 points, joined on the cosine and the sine sums of their lines k and m, which stand side by
// side: these make the outputs that leave k or m modulo N/3, and their mirror images.
template <Direction D, int N>
void join_thirds(Output64 y, int k, int m, Line<Complex64x2> a, Line<Complex64x2> b, Line<Complex64x2> c) {
    const auto sum = b + c, rest = a - 0.5 * sum, turned = S<1, 3> * (b - c);
    const auto store = [&](int n, Line<Complex64x2> z) {
        store_mirrored<D, N>(y, split_index<3, N / 3>(n, k), split_index<3, N / 3>(n, m), z);
    };
    store(0, a + sum);
    store(1, plus_i(rest, turned));
    store(2, minus_i(rest, turned));
}

// The same for one line.
template <Direction D, int N>
void join_thirds(Output64 y, int k, PackedLine a, PackedLine b, PackedLine c) {
    const PackedLine sum = b + c, rest = a - 0.5 * sum, turned = S<1, 3> * (b - c);
    store_mirrored<D, N>(y, split_index<3, N / 3>(0, k), (a + sum).parts);
    store_mirrored<D, N>(y, split_index<3, N / 3>(1, k), split_index<3, N / 3>(2, k),
                         two_lines(plus_i(rest, turned), minus_i(rest, turned)));
}

template <Direction D, int q>
void join_thirds(Output64 y, const LineForm<q, Complex64x2> (&u)[3]) {
    const auto X = dft3<D>(u[0].line0, u[1].line0, u[2].line0);
    unroll<3>([&](auto n) { y[split_index<3, q>(n, 0)] = X[n].low(); });
    unroll<q / 4>([&](auto i) {
        constexpr int k = 2 * i + 1, m = k + 1;
        const auto lines = [&](const auto& v) { return two_lines(v.lines[k], v.lines[m]); };
        join_thirds<D, 3 * q>(y, k, m, lines(u[0]), lines(u[1]), lines(u[2]));
    });
    constexpr int last = q / 2;
    if constexpr (last % 2) join_thirds<D, 3 * q>(y, last, u[0].lines[last], u[1].lines[last], u[2].lines[last]);
}

// Four transforms of q points: those of the columns 0 and 1 stand side by side in u, those of 2 and 3 in v. First their
// lines 0, and then the cosine and sine sums of their lines k, which make the outputs that leave k modulo q, and their
// mirror images. With `turned` the last of them comes as such, and not as its mirror image; only the sign of a zero
// shows it.
template <Direction D, int q>
void join_quarters(Output64 y, Complex64x2 u, Complex64x2 v) {
    y.store(sum_and_difference_of_pairs(u + v), 0, 2 * q);
    store_mirrored<D, 4 * q>(y, split_index<4, q>(1, 0), u - v);
}
template <Direction D, int q, bool turned = false>
void join_quarters(Output64 y, int k, Line<Complex64x2> u, Line<Complex64x2> v) {
    const auto even = u + v, odd = u - v;
    store_mirrored<D, 4 * q>(y, split_index<4, q>(0, k), sum_and_difference_of_pairs(even.re),
                             sum_and_difference_of_pairs(even.im));
    if (turned) store_turned<D, 4 * q>(y, split_index<4, q>(1, k), split_index<4, q>(3, k), odd.re, odd.im);
    else store_quarter_lines<D, 4 * q>(y, split_index<4, q>(1, -k), split_index<4, q>(1, k), odd.re, odd.im);
}
template <Direction D, bool turned = false, int q>
void join_quarters(Output64 y, const SumForm<q, Complex64x2>& u, const SumForm<q, Complex64x2>& v) {
    join_quarters<D, q>(y, u.c[0], v.c[0]);
    unroll<q / 2>([&](auto i) {
        constexpr int k = i + 1;
        join_quarters<D, q, turned>(y, k, u[k], v[k]);
    });
}

// 9*q points as q x 9 without twiddle factors: the q-point transforms first. Their cosine and sine sums go through the
// 9-point ones, whose output k is line r*k, side by side.
template <Direction D, int q, int r>
void split9(Input64 x, Output64 y) {
    const auto transform = [](auto input) {
        decltype(input(0)) z[q];
        unroll<q>([&](auto j) { z[j] = input(9 * j); });
        return short_sum_form(z);
    };
    Columns<q, 9> columns;
    columns.set(0, transform([&](int n) { return x[n]; }));
    unroll<4>([&](auto i) {
        constexpr int n = 2 * i + 1, m = n + 1;
        columns.set(n, m, transform([&](int j) { return x.two((j + q * n) % (9 * q), (j + q * m) % (9 * q)); }));
    });

    const auto index = [](int a, int k) { return split_index<q, 9>(a, r * k); };
    const auto X = sum_form9<r>(columns.line0);
    y[0] = X.c[0];
    unroll<4>([&](auto i) { store_mirrored<D, 9 * q>(y, index(0, i + 1), X.c[i + 1], X.s[i + 1]); });
    join_full_row(sum_form9<r>(columns.c12), sum_form9<r>(columns.s12), [&](int k, Line<Complex64x2> lines) {
        store_mirrored<D, 9 * q>(y, index(1, k), index(2, k), lines);
    });
    if constexpr (q == 7) join_mirrored<D, 63>(y, sum_form9<r>(columns.last), [&](int k) { return index(3, k); });
}

}  // namespace
