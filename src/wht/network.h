// The Walsh-Hadamard network on values in registers: for the strides h = 1, 2, 4, ... in this order, every pair
// x[i], x[i + h] becomes x[i] + x[i + h], x[i] - x[i + h]. Any other order of the strides rounds differently.
#pragma once

#include "common/lanes.h"

namespace {

// The elements of a and b at even, or at odd, places, piece by piece.
template <int odd, class V>
V parted(V a, V b) {
    return from_lanes<V>([=](auto... i) {
        constexpr int n = piece<LaneType<V>>, count = sizeof...(i);
        return __builtin_shufflevector(a, b, (i / n * n + 2 * i % n + odd + (i % n < n / 2 ? 0 : count))...);
    });
}

// Loads the elements of two registers and does the strides inside them.
template <class V, class T>
void inner_strides(const T* p, V& a, V& b) {
    constexpr int n = piece<T>;
    a = load_pieces<V>(p, 2 * n), b = load_pieces<V>(p + n, 2 * n);

    // Each parting into even and odd places brings the pairs of the next stride face to face; one parting more, and
    // every element is back in its place.
    const auto part = [&] {
        const V even = parted<0>(a, b), odd = kept(parted<1>(a, b));  // or Clang takes slow horizontal additions
        a = even, b = odd;
    };
    for (int stride = 1; stride < n; stride *= 2) {
        part();
        const V sum = a + b, difference = a - b;
        a = sum, b = difference;
    }
    part();

    // With two pieces in a register, the stride of a piece leads from a to b.
    if constexpr (sizeof(V) == 32) {
        const V sum = a + b, difference = a - b;
        a = with_pieces<0, 2>(sum, difference), b = with_pieces<1, 3>(sum, difference);
    }
}

// The strides 1 ... count/2 over an array of values, each half on its own first: that needs fewer registers.
template <int count, class Value>
void outer_strides(Value* x) {
    if constexpr (count > 1) {
        constexpr int half = count / 2;
        outer_strides<half>(x);
        outer_strides<half>(x + half);
        unroll<half>([&](auto i) {
            const Value a = x[i], b = x[i + half];
            x[i] = a + b, x[i + half] = a - b;
        });
    }
}

}  // namespace
