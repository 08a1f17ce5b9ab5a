// What a real forward network writes to: X.re(k), X.im(k), or X.minus_im(k) where the network forms -I_k.
//
// Constants are double, inputs and named intermediates have the type T of the elements. So in single precision a
// product with a constant, and the sum that takes it in, are formed in double and rounded once: where the value is
// named, or after it is scaled.
#pragma once

#include "common/complex.h"
#include "common/complex.h"
#include "common/real_arrays.h"
#include "common/signed.h"

namespace {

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
    struct NegatedElement {
        T* p;
        T scale;
        // Subtracted from zero, so that an exact zero stays +0.0.
        template <class Value>
        void operator=(Value value) const {
            store(p, T(0 - scale * value));
        }
    };

    Element re(int k) const { return {dst + position_of_re<F, N>(k), scale}; }
    Element im(int k) const { return {dst + position_of_im<F, N>(k), scale}; }
    NegatedElement minus_im(int k) const { return {dst + position_of_im<F, N>(k), scale}; }
};

// Line k from R_k + i*I_k, and from its conjugate R_k - i*I_k. In memory the two parts are neighbours: they are scaled
// and stored as one.
template <Format F, int N, class T, class Value>
void write_line(SpectrumOutput<F, N, T> X, int k, Pair<Value> line) {
    const Value s = X.scale;
    store_pair(X.dst + position_of_re<F, N>(k), Pair<T>(Pair(s, s).both * line.both));
}
template <Format F, int N, class T, class Value>
void write_conjugate(SpectrumOutput<F, N, T> X, int k, Pair<Value> line) {
    const Value s = X.scale;
    // The zeros make 0 - x of the second and leave the first as it is.
    store_pair(X.dst + position_of_re<F, N>(k), Pair<T>(Pair(s, -s).both * line.both + Pair<Value>(-0.0, 0.0).both));
}

// Line n as a + i*b, where n may lie in the half of the spectrum that is not stored: line N - n is its conjugate.
template <int N, class Output, class Line>
void write_any_line(Output& X, int n, Line line) {
    2 * n < N ? write_line(X, n, line) : write_conjugate(X, N - n, line);
}

// Lines n and m at once. With `positive_zeros` as the last argument, no imaginary part is -0.
inline constexpr bool positive_zeros = true;

template <int N, class Output, class Value>
void write_two_lines(Output& X, int n, int m, Four<Value> lines, bool positive = false) {
    const auto write = [&](int n, Pair<Value> line) {
        positive && 2 * n < N ? write_conjugate(X, n, conjugate(line)) : write_any_line<N>(X, n, line);
    };
    write(n, lines.low());
    write(m, lines.high());
}
#ifdef __AVX__
template <int N, Format F, class T, class Value>
void write_two_lines(SpectrumOutput<F, N, T> X, int n, int m, Four<Value> lines, bool positive = false) {
    const bool a = 2 * n > N, b = 2 * m > N;
    const Value s = X.scale, a0 = a || positive ? 0.0 : -0.0, b0 = b || positive ? 0.0 : -0.0;  // -0 changes nothing
    const Four<Value> scaled = Four<Value>(s, a ? -s : s, s, b ? -s : s).all * lines.all;
    store_pairs(X.dst + position_of_re<F, N>(a ? N - n : n), X.dst + position_of_re<F, N>(b ? N - m : m),
                Four<T>(scaled + Four<Value>(-0.0, a0, -0.0, b0)));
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
template <int N, Format F>
void store_two_lines(SpectrumOutput<F, N, float> X, int n, int m, __m128 lines) {
    _mm_storel_pi(reinterpret_cast<__m64*>(X.dst + position_of_re<F, N>(2 * n > N ? N - n : n)), lines);
    _mm_storeh_pi(reinterpret_cast<__m64*>(X.dst + position_of_re<F, N>(2 * m > N ? N - m : m)), lines);
}
template <int N, Format F>
void write_two_lines(SpectrumOutput<F, N, float> X, int n, int m, Pair<float> re, Pair<float> im_n, Pair<float> im_m) {
    const bool a = 2 * n > N, b = 2 * m > N;
    const __m128 scale = _mm_set1_ps(X.scale), lines = _mm_unpacklo_ps(re.both, first_and_second(im_n, im_m).both);
    if (!a && !b) return store_two_lines(X, n, m, scale * lines);
    const __m128 signs{0, a ? -0.0f : 0, 0, b ? -0.0f : 0}, zeros{-0.0f, a ? 0 : -0.0f, -0.0f, b ? 0 : -0.0f};
    store_two_lines(X, n, m, _mm_xor_ps(scale, signs) * lines + zeros);
}
template <int N, Format F>
void write_two_lines(SpectrumOutput<F, N, float> X, int n, int m, Pair<float> re, Pair<double> im_n,
                     Pair<double> im_m) {
    const bool a = 2 * n > N, b = 2 * m > N;
    const double s = X.scale;
    const Pair<double> im = negated(a, b, Pair(s, s)).both * first_and_second(im_n, im_m).both;
    const Pair<float> rounded = im + Pair(a ? 0.0 : -0.0, b ? 0.0 : -0.0);
    store_two_lines(X, n, m, _mm_unpacklo_ps(X.scale * re.both, rounded.both));
}

// The lines n, three or four at once.
template <int... n, Format F, int N, class T>
void write_any_lines(SpectrumOutput<F, N, T> X, Complex<Signed<T, Four>> lines) {
    const std::array places{X.dst + position_of_re<F, N>(2 * n < N ? n : N - n)...};
    int i = 0;
    const bool negated[4] = {(2 * n > N) != bool(lines.im.negated >> i++ & 1)...};
    const auto s = [&](int i) { return negated[i] ? -X.scale : X.scale; };
    const auto zero = [&](int i) { return negated[i] ? T(0) : T(-0.0); };  // -0.0 changes nothing
    const Four<T> scaled_im = scaled(Four<T>(s(0), s(1), s(2), s(3)), lines.im.held);
    store_pairs(places, scaled(X.scale, Four<T>(lines.re)), scaled_im + Four<T>(zero(0), zero(1), zero(2), zero(3)));
}
template <int... n, class Output, class T>
void write_any_lines(Output& X, Four<T> re, Four<T> im) {
    write_any_lines<n...>(X, Complex(Signed(re), Signed(im)));
}

}  // namespace
