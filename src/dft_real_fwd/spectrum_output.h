// What a real forward network writes to. In single precision it may write sums that are still double: they are rounded
// once, after they are scaled.
#pragma once

#include "common/complex.h"
#include "common/real_arrays.h"
#include "common/signed.h"
#include "dft_real_fwd/positive_zeros.h"

namespace {

// X.re(k) = value for the real lines; the others are written as pairs.
template <Format F, int N, class T>
struct SpectrumOutput {
    static constexpr bool hartley = false;  // some networks add up in another order for a Hartley transform

    T* dst;
    T scale;

    struct Element {
        T* p;
        T scale;
        template <class Value>
        void operator=(Value value) const {
            store(p, T(scale * value));
        }
    };
    Element re(int k) const { return {dst + position_of_re<F, N>(k), scale}; }
};

// How a value is stored: a network may have it negated, and it may be one that is never -0.
struct StoredPart {
    bool negated = false, never_minus_0 = false;

    // 0 - x, not -x: an exact zero stays +0, and a value that the scale factor takes to zero has its sign.
    constexpr bool subtracted_first() const { return negated && !never_minus_0; }
};
template <int N>
constexpr StoredPart imaginary_part(int k, bool negated) {
    return {negated, bool(positive_zeros_of<N> >> k & 1)};
}

// The values times s. A -0.0 that is added changes nothing.
template <template <class> class V, class T, class... Parts>
V<T> scaled_parts(T s, V<T> x, Parts... part) {
    if ((part.subtracted_first() || ...)) {
        x = V<T>(T(part.subtracted_first() ? 0.0 : -0.0)...) + negated(part.subtracted_first()..., x);
    }
    x = scaled(V<T>((part.negated && part.never_minus_0 ? -s : s)...), x);
    return (part.never_minus_0 || ...) ? x + V<T>(T(part.never_minus_0 ? 0.0 : -0.0)...) : x;
}

// Line k from R_k + i*I_k, and from its conjugate R_k - i*I_k. In memory the two parts are neighbours: they are scaled
// and stored as one.
template <Format F, int N, class T, class Value>
void write_line(SpectrumOutput<F, N, T> X, int k, Pair<Value> line, bool conjugate = false) {
    const Value s = X.scale;
    store_pair(X.dst + position_of_re<F, N>(k),
               Pair<T>(scaled_parts(s, line, StoredPart(), imaginary_part<N>(k, conjugate))));
}
template <Format F, int N, class T, class Value>
void write_conjugate(SpectrumOutput<F, N, T> X, int k, Pair<Value> line) {
    write_line(X, k, line, true);
}

// Line n as a + i*b, where n may lie in the half of the spectrum that is not stored: line N - n is its conjugate.
template <int N, class Output, class Line>
void write_any_line(Output& X, int n, Line line) {
    2 * n < N ? write_line(X, n, line) : write_conjugate(X, N - n, line);
}

// Lines n and m at once.
template <int N, class Output, class Value>
void write_two_lines(Output& X, int n, int m, Four<Value> lines) {
    write_any_line<N>(X, n, lines.low());
    write_any_line<N>(X, m, lines.high());
}
#ifdef __AVX2__
template <int N, Format F, class T, class Value>
void write_two_lines(SpectrumOutput<F, N, T> X, int n, int m, Four<Value> lines) {
    const int k = std::min(n, N - n), l = std::min(m, N - m);
    const Value s = X.scale;
    store_pairs(X.dst + position_of_re<F, N>(k), X.dst + position_of_re<F, N>(l),
                Four<T>(scaled_parts(s, lines, StoredPart(), imaginary_part<N>(k, k != n), StoredPart(),
                                     imaginary_part<N>(l, l != m))));
}
#endif

// Lines n and m from their real parts side by side, the first of im_n and the second of im_m. The imaginary parts may
// be Pair<double>, not rounded yet.
template <int N, class Output, class T, class Value>
void write_two_lines(Output& X, int n, int m, Pair<T> re, Pair<Value> im_n, Pair<Value> im_m) {
    write_any_line<N>(X, n, firsts(Pair<Value>(re), im_n));
    write_any_line<N>(X, m, seconds(Pair<Value>(re), im_m));
}

// In single precision both lines fit into one register.
template <int N, Format F, class Value>
void write_two_lines(SpectrumOutput<F, N, float> X, int n, int m, Pair<float> re, Pair<Value> im_n, Pair<Value> im_m) {
    const int k = std::min(n, N - n), l = std::min(m, N - m);
    const Value s = X.scale;
    const Pair<float> im =
        scaled_parts(s, first_and_second(im_n, im_m), imaginary_part<N>(k, k != n), imaginary_part<N>(l, l != m));
    store_pairs(X.dst + position_of_re<F, N>(k), X.dst + position_of_re<F, N>(l),
                interleaved(Pair<float>(X.scale * re.all), im));
}

// The lines n, three or four at once.
template <int... n, Format F, int N, class T>
void write_any_lines(SpectrumOutput<F, N, T> X, Complex<Signed<T, Four>> lines) {
    const std::array places{X.dst + position_of_re<F, N>(std::min(n, N - n))...};
    int i = 0;
    const StoredPart part[4] = {
        imaginary_part<N>(std::min(n, N - n), (2 * n > N) != bool(lines.im.negated >> i++ & 1))...};
    store_pairs(places, scaled(X.scale, Four<T>(lines.re)),
                scaled_parts(X.scale, lines.im.held, part[0], part[1], part[2], part[3]));
}
template <int... n, class Output, class T>
void write_any_lines(Output& X, Four<T> re, Four<T> im) {
    write_any_lines<n...>(X, Complex(Signed(re), Signed(im)));
}

// Lines 0, 2, 4, ... as those of half the length.
template <class Output>
struct EvenLines {
    Output& X;

    decltype(auto) re(int k) const { return X.re(2 * k); }
};

template <class Output, class T>
void write_conjugate(EvenLines<Output> X, int k, Pair<T> line) {
    write_conjugate(X.X, 2 * k, line);
}
template <int... n, class Output, class T>
void write_any_lines(EvenLines<Output> X, Complex<Signed<T, Four>> lines) {
    write_any_lines<2 * n...>(X.X, lines);
}

}  // namespace
