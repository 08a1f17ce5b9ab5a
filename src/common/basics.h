// The smallest tools of all rooms.
#pragma once

#include <cstring>
#include <type_traits>
#include <utility>

namespace {

// Elements are read and written at whatever address the caller gives, also off their natural alignment. Sanitizers take
// that for granted only of a void*.
template <class T>
T load(const T* p) {
    T value;
    std::memcpy(&value, static_cast<const void*>(p), sizeof value);
    return value;
}

template <class T>
void store(T* p, T value) {
    std::memcpy(static_cast<void*>(p), &value, sizeof value);
}

// Calls step(0) ... step(count - 1) with indices that are compile-time constants.
template <int count, class Step>
void unroll(Step step) {
    const auto all = [&]<int... i>(std::integer_sequence<int, i...>) { (step(std::integral_constant<int, i>()), ...); };
    all(std::make_integer_sequence<int, count>());
}

// GCC 11 lacks this builtin, but finds the shuffle that picks the same elements one by one.
#if !__has_builtin(__builtin_shufflevector)
template <class V, class... Index>
auto __builtin_shufflevector(V a, V b, Index... index) {
    using T = std::remove_cvref_t<decltype(a[0])>;
    typedef T Result __attribute__((vector_size(sizeof...(index) * sizeof(T))));
    constexpr int count = sizeof(V) / sizeof(T);
    return Result{(index < count ? a[index] : b[index - count])...};
}
#endif

}  // namespace
