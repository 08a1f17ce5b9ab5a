// How real networks read real inputs, write real outputs, and where a half spectrum keeps its parts.
#pragma once

#include "common/registers.h"

namespace {

// The formats of kvtg.h, and where they keep R_k and I_k.
enum class Format { CCS, Pack, Perm };

template <Format F, int N>
constexpr int position_of_re(int k) {
    if (F == Format::CCS) return 2 * k;
    if (F == Format::Perm && N % 2 == 0) return 2 * k == N ? 1 : 2 * k;
    return k == 0 ? 0 : 2 * k - 1;
}

template <Format F, int N>
constexpr int position_of_im(int k) {
    return position_of_re<F, N>(k) + 1;
}

// ---- Real inputs ----

// x[n] is input n. A network that takes inputs as pairs or fours, straight from memory, must read these before it
// writes its first output: the two arrays may be one.
template <class T, int N>
struct RealInput {
    const T* src;
    T values[N];

    explicit RealInput(const T* src) : src(src) {
        unroll<N>([&](auto n) { values[n] = load(src + n); });
    }

    T operator[](int n) const { return values[n]; }
    // Input n and its next neighbours.
    Pair<T> pair(int n) const { return load_pair(src + n); }
    Four<T> four(int n) const { return load_four(src + n); }

    // An even input and an odd one, numbered modulo N. In single precision it is faster to take each from the
    // neighbours that it lies with, where it has its place already.
    Pair<T> pair(int a, int b) const {
        static_assert(N % 2 == 0);
        a %= N, b %= N;
        if constexpr (sizeof(T) == 4) return first_and_second(pair(a), pair(b - 1));
        else return {load(src + a), load(src + b)};
    }
    // The same of four inputs, which leave 0, 1, 2 and 3 modulo 4.
    Four<T> four(int a, int b, int c, int d) const {
        static_assert(N % 4 == 0);
#ifdef __AVX2__
        return diagonal(four(a % N), four(b % N - 1), four(c % N - 2), four(d % N - 3));
#else
        return {pair(a, b), pair(c, d)};
#endif
    }
};

// ---- Real outputs ----

// y[n] = value scales a real value and stores it as output n.
template <class T>
struct RealOutput {
    T* dst;
    T scale;

    struct Element {
        T* p;
        T scale;
        void operator=(T value) const { store(p, scale * value); }
    };
    Element operator[](int n) const { return {dst + n, scale}; }
};

// Outputs n and m. It pays to scale them together, and to store neighbours together.
template <class Output, class T>
void write_pair(Output y, int n, int m, Pair<T> values) {
    y[n] = values.first();
    y[m] = values.second();
}
template <class T>
void write_pair(RealOutput<T> y, int n, int m, Pair<T> values) {
    const Pair<T> scaled = Pair(y.scale, y.scale).all * values.all;
    if (m == n + 1) return store_pair(y.dst + n, scaled);
    store(y.dst + n, scaled.all[0]);
    store(y.dst + m, scaled.all[1]);
}

// Four outputs anywhere, in pairs.
template <class Output, class T>
void write_pairs(Output y, int a, int b, int c, int d, Four<T> values) {
    write_pair(y, a, b, values.low());
    write_pair(y, c, d, values.high());
}
#ifdef __AVX2__
inline void write_pairs(RealOutput<float> y, int a, int b, int c, int d, Four<float> values) {
    const __m128 scaled = _mm_set1_ps(y.scale) * values.all;
    store(y.dst + a, scaled[0]);
    store(y.dst + b, scaled[1]);
    store(y.dst + c, scaled[2]);
    store(y.dst + d, scaled[3]);
}
#endif

// Outputs n to n + 3.
template <class Output, class T>
void write_four(Output y, int n, Four<T> values) {
    write_pair(y, n, n + 1, values.low());
    write_pair(y, n + 2, n + 3, values.high());
}
#ifdef __AVX2__
inline void write_four(RealOutput<float> y, int n, Four<float> values) {
    _mm_storeu_ps(y.dst + n, scaled(y.scale, values).all);
}
inline void write_four(RealOutput<double> y, int n, Four<double> values) {
    _mm256_storeu_pd(y.dst + n, scaled(y.scale, values).all);
}
#else
inline void write_four(RealOutput<float> y, int n, Four<float> values) {
    _mm_storeu_ps(y.dst + n, _mm_set1_ps(y.scale) * _mm_movelh_ps(values.a.all, values.b.all));
}
#endif
template <class Output, class T>
void write_four(Output y, int n, Pair<T> a, Pair<T> b) {
    write_four(y, n, Four<T>(a, b));
}

// Outputs n to n + 2, from the first three values.
template <class T>
void write_three(RealOutput<T> y, int n, Four<T> values) {
    const Four<T> all = scaled(y.scale, values);
    store_pair(y.dst + n, all.low());
    store(y.dst + n + 2, all.high().first());
}

// All outputs: neighbours(n) gives the outputs n and n + 1, for every even n.
template <int N, class Output, class Neighbours>
void write_all(Output y, Neighbours neighbours) {
    static_assert(N % 2 == 0);
    unroll<N / 4>([&](auto i) { write_four(y, 4 * i, neighbours(4 * i), neighbours(4 * i + 2)); });
    if (N % 4) write_pair(y, N - 2, N - 1, neighbours(N - 2));
}

// The outputs of 4*m x q without twiddle factors whose q-point transforms stand side by side, four and four: those
// whose number leaves j modulo q are in outputs[i][j], in the order of what it leaves modulo 4*m. So no output has to
// change its place in a register to meet its neighbours.
template <int q, int m, class T, class Output>
void write_four_by_four(Output y, const std::array<Four<T>, q>* outputs) {
    unroll<m * q>([&](auto i) {
        const auto output = [&](int n) { return outputs[i % m][n % q]; };
        constexpr int n = 4 * i;
        write_four(y, n, diagonal(output(n), output(n + 1), output(n + 2), output(n + 3)));
    });
}
template <int q, class T, class Output>
void write_quarters(Output y, const std::array<Four<T>, q>& outputs) {
    write_four_by_four<q, 1>(y, &outputs);
}

// The same for 5 x q. The outputs of the first transform, whose numbers are multiples of 5, stand alone.
template <int q, class T, class Output>
void write_fifths(Output y, const std::array<T, q>& multiples, const std::array<Four<T>, q>& others) {
    unroll<q>([&](auto i) {
        constexpr int m = 5 * i, n = m + 1;
        y[m] = multiples[m % q];
        write_four(y, n, diagonal(others[n % q], others[(n + 1) % q], others[(n + 2) % q], others[(n + 3) % q]));
    });
}

}  // namespace
