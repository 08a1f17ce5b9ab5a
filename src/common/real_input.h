// How a real network gets its inputs.
#pragma once

#include <type_traits>

#include "common/four.h"

namespace kvtg {

// Inputs where they lie in memory. A network that takes them so must read them all before it writes its first output:
// the two arrays may be one.
template <class T, int N>
struct RealInput {
    const T* src;

    KVTG_INLINE T operator[](int n) const { return load(src + n); }
    // Input n and its next neighbours.
    KVTG_INLINE Pair<T> pair(int n) const { return load_pair(src + n); }
    KVTG_INLINE Four<T> four(int n) const { return load_four(src + n); }

    // An even input and an odd one, numbered modulo N. In single precision it is faster to take each from the
    // neighbours that it lies with, where it has its place already.
    KVTG_INLINE Pair<T> pair(int a, int b) const {
        a %= N, b %= N;
        if constexpr (sizeof(T) == 4) return first_and_second(pair(a), pair(b - 1));
        else return {(*this)[a], (*this)[b]};
    }
    // The same of four inputs, which leave 0, 1, 2 and 3 modulo 4.
    KVTG_INLINE Four<T> four(int a, int b, int c, int d) const {
#ifdef __AVX__
        return diagonal(four(a % N), four(b % N - 1), four(c % N - 2), four(d % N - 3));
#else
        return {pair(a, b), pair(c, d)};
#endif
    }
};

// Calls the network with the N values from src on as it takes them: as they lie there, in registers of two or four
// neighbours, or one by one.
template <int N, class T, class Network>
KVTG_INLINE void call_with_inputs(const T* src, Network network) {
    if constexpr (std::is_invocable_v<Network, RealInput<T, N>>) {
        network(RealInput<T, N>{src});
    } else if constexpr (std::is_invocable_v<Network, const Four<T>(&)[(N + 3) / 4]>) {
        Four<T> x[(N + 3) / 4];
        unroll<N / 4>([&](auto i) { x[i] = load_four(src + 4 * i); });
        network(x);
    } else if constexpr (std::is_invocable_v<Network, const Pair<T>(&)[(N + 1) / 2]>) {
        Pair<T> x[(N + 1) / 2];
        unroll<N / 2>([&](auto i) { x[i] = load_pair(src + 2 * i); });
        network(x);
    } else {
        T x[N];
        unroll<N>([&](auto n) { x[n] = load(src + n); });
        network(x);
    }
}

}  // namespace kvtg
