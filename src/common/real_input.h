// What a real forward network reads.
#pragma once

#include "common/complex.h"

namespace {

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
        a %= N, b %= N;
        if constexpr (sizeof(T) == 4) return first_and_second(pair(a), pair(b - 1));
        else return {load(src + a), load(src + b)};
    }
    // The same of four inputs, which leave 0, 1, 2 and 3 modulo 4.
    Four<T> four(int a, int b, int c, int d) const {
#ifdef __AVX__
        return diagonal(four(a % N), four(b % N - 1), four(c % N - 2), four(d % N - 3));
#else
        return {pair(a, b), pair(c, d)};
#endif
    }
};

}  // namespace
