// Values side by side in a register of full width: four floats or two doubles, or twice as many with AVX2.
#pragma once

#include <cstddef>
#include <type_traits>

#include "common/basics.h"

namespace {

#ifdef __AVX2__
inline constexpr int register_size = 32;
#else
inline constexpr int register_size = 16;
#endif

template <class T>
inline constexpr int lane_count = register_size / sizeof(T);

template <class T, int count>
struct Register {
    typedef T Type __attribute__((vector_size(count * sizeof(T))));
};

template <class T, int count = lane_count<T>>
using Lanes = typename Register<T, count>::Type;

template <class V>
using LaneType = std::remove_reference_t<decltype(std::declval<V&>()[0])>;

template <class V>
V load_as(const void* p) {
    V x;
    std::memcpy(&x, p, sizeof x);
    return x;
}

template <class T>
Lanes<T> load_lanes(const T* p) {
    return load_as<Lanes<T>>(p);
}

// GCC would rather read a value's memory again at each use than keep it in a register.
template <class V>
V kept(V x) {
    asm("" : "+x"(x));
    return x;
}

template <class V>
void store_lanes(void* p, V x) {
    std::memcpy(p, &x, sizeof x);
}

// Calls make(0, 1, ...) with the numbers of the lanes in a V, as compile-time constants.
template <class V, class Make>
V from_lanes(Make make) {
    const auto all = [&]<int... i>(std::integer_sequence<int, i...>) {
        return make(std::integral_constant<int, i>()...);
    };
    return all(std::make_integer_sequence<int, sizeof(V) / sizeof(LaneType<V>)>());
}

// The same value in all lanes
template <class V>
V spread(LaneType<V> x) {
    return from_lanes<V>([=](auto... i) { return V{(void(i), x)...}; });
}

// Constants: of(first), of(first + 1), ...
template <class V, int first, class Of>
V constant_lanes(Of of) {
    return from_lanes<V>([=](auto... i) { return V{LaneType<V>(of(std::integral_constant<int, first + i>()))...}; });
}

template <class V>
V reversed(V x) {
    return from_lanes<V>([=](auto... i) { return __builtin_shufflevector(x, x, (int(sizeof...(i)) - 1 - i)...); });
}

// Processors are fast at moving elements inside a piece of 16 bytes, and at moving whole pieces.
template <class T>
inline constexpr int piece = 16 / sizeof(T);

// The first halves of the pieces of a and b, or the second halves, element by element in turn: a0 b0 a1 b1 ...
template <int half, class V>
V interleaved(V a, V b) {
    return from_lanes<V>([=](auto... i) {
        constexpr int n = piece<LaneType<V>>, count = sizeof...(i);
        return __builtin_shufflevector(a, b, (i / n * n + half * n / 2 + i % n / 2 + i % 2 * count)...);
    });
}

// Two pieces of a and b, which have the pieces 0 ... 3.
template <int first, int second, class V>
V with_pieces(V a, V b) {
    return from_lanes<V>([=](auto... i) {
        constexpr int n = piece<LaneType<V>>;
        return __builtin_shufflevector(a, b, (i % n + n * (i < n ? first : second))...);
    });
}

// A piece from p, and for a V of two pieces one from p + apart.
template <class V, class T>
V load_pieces(const T* p, std::ptrdiff_t apart) {
    using Piece = Lanes<T, piece<T>>;
    if constexpr (sizeof(V) == sizeof(Piece)) return load_as<V>(p);
    else
        return from_lanes<V>(
            [=](auto... i) { return __builtin_shufflevector(load_as<Piece>(p), load_as<Piece>(p + apart), i()...); });
}

// Neighbouring columns of as many rows as V has lanes: column j of all of them becomes x[j]. The rows lie `apart`
// elements apart.
template <class V, class T>
void load_across(const T* rows, std::ptrdiff_t apart, V (&x)[piece<T>]) {
    constexpr int n = piece<T>;
    unroll<n>([&](auto i) { x[i] = load_pieces<V>(rows + i * apart, n * apart); });
    for (int step = 1; step < n; step *= 2) {
        V y[n];
        unroll<n / 2>([&](auto i) {
            y[2 * i] = interleaved<0>(x[i], x[i + n / 2]);
            y[2 * i + 1] = interleaved<1>(x[i], x[i + n / 2]);
        });
        unroll<n>([&](auto i) { x[i] = y[i]; });
    }
}

}  // namespace
