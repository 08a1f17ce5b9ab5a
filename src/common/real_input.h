// How a real network gets its inputs.
#pragma once

#include <type_traits>

#include "common/four.h"

namespace kvtg {

// Calls the network with the N values from src on as it takes them: two or four neighbours at once, or one by one.
template <int N, class T, class Network>
KVTG_INLINE void call_with_inputs(const T* src, Network network) {
    if constexpr (std::is_invocable_v<Network, const Four<T>(&)[(N + 3) / 4]>) {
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
