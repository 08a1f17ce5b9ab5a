// The Walsh-Hadamard functions.
#include <array>
#include <iterator>

#include "kvtcore.h"
#include "wht/network.h"

namespace kvtg {
namespace {

// The size of the work buffer in bytes, by order. The longest have room to spare, see `row` below.
template <class T>
constexpr std::array<int, 14> buffer_sizes{};
template <>
constexpr std::array<int, 14> buffer_sizes<float>{0, 0, 0, 0, 0, 0, 0, 0, 1024, 2048, 4096, 8192, 18432, 34816};
template <>
constexpr std::array<int, 14> buffer_sizes<double>{0, 0, 0, 0, 0, 0, 0, 0, 2048, 4096, 8192, 18432, 34816, 73728};

// Transforms N elements and gives the results to write(position, value), after the last element was read. What does not
// fit into the registers is transformed in eight parts, each into a row of `work`; the last three strides join them.
template <int N, class T, class Write>
KVTG_INLINE void hadamard_network(const T* src, T* work, int row, Write write) {
    constexpr int lanes = N < 2 * lane_count<T> ? piece<T> : lane_count<T>;
    using V = Lanes<T, lanes>;
    if constexpr (N < 2 * lanes) {
        T x[N];
        unroll<N>([&](auto i) { x[i] = load(src + i); });
        outer_strides<N>(x);
        unroll<N>([&](auto i) { write(i, x[i]); });
    } else if constexpr (N <= 16 * lanes) {
        V x[N / lanes];
        unroll<N / lanes / 2>([&](auto i) { inner_strides(src + i * 2 * lanes, x[2 * i], x[2 * i + 1]); });
        outer_strides<N / lanes>(x);
        unroll<N / lanes>([&](auto i) { write(i * lanes, x[i]); });
    } else {
        constexpr int part = N / 8;
        for (int i = 0; i < 8; i++) {
            T* const to = work + i * row;
            hadamard_network<part>(src + i * part, to, part / 8, [=](int n, V value) { store_lanes(to + n, value); });
        }
        for (int n = 0; n < part; n += lanes) {
            V x[8];
            unroll<8>([&](auto i) { x[i] = load_lanes(work + i * row + n); });
            outer_strides<8>(x);
            unroll<8>([&](auto i) { write(i * part + n, x[i]); });
        }
    }
}

template <int order, bool is_aligned, class T>
KVTG_INLINE int transform(const T* src, T* dst, int flag, void* buffer) {
    constexpr int N = 1 << order, buffer_size = buffer_sizes<T>[order];
    if constexpr (is_aligned) {
        src = static_cast<const T*>(__builtin_assume_aligned(src, 16));
        dst = static_cast<T*>(__builtin_assume_aligned(dst, 16));
    }
    bool has_memory = true;
    const int status = framed<Direction::Involution, N, T>(src, dst, flag, [&](T scale) __attribute__((always_inline)) {
        const auto write = [=](int n, auto value) { store_lanes(dst + n, scale * value); };
        if constexpr (buffer_size == 0) {
            T work[N];
            hadamard_network<N>(src, work, N / 8, write);
        } else {
            // Rows a power of two apart would share their cache sets: spread them over the whole buffer.
            constexpr int row = buffer_size / 8 / sizeof(T);
            T* const work = static_cast<T*>(buffer ? buffer : kvtMalloc(buffer_size));
            has_memory = work;
            if (!has_memory) return;
            hadamard_network<N>(src, work, row, write);
            if (!buffer) kvtFree(work);
        }
    });
    return has_memory ? status : int(kvtStatusNullPointer);
}

template <class T>
int get_buffer_size(int order, int* size) {
    if (order < 1 || order > 13) return kvtStatusBadLength;
    if (!size) return kvtStatusNullPointer;
    *size = buffer_sizes<T>[order];
    return kvtStatusOk;
}

}  // namespace
}  // namespace kvtg

// The function of one order and its twin for arrays off a 16-byte boundary.
#define TRANSFORM(ORDER, ELEMENT)                                                                                      \
    static int kvtgWHT_##ORDER##_##ELEMENT##_Unaligned(const kvt##ELEMENT* src, kvt##ELEMENT* dst, int flag,           \
                                                       void* buffer) {                                                 \
        return kvtg::transform<ORDER, false>(src, dst, flag, buffer);                                                  \
    }                                                                                                                  \
    int kvtgWHT_##ORDER##_##ELEMENT(const kvt##ELEMENT* src, kvt##ELEMENT* dst, int flag, void* buffer) {              \
        if (!kvtg::aligned(src, dst)) return kvtgWHT_##ORDER##_##ELEMENT##_Unaligned(src, dst, flag, buffer);          \
        return kvtg::transform<ORDER, true>(src, dst, flag, buffer);                                                   \
    }

#define FUNCTION(ORDER, ELEMENT) kvtgWHT_##ORDER##_##ELEMENT,

#define WALSH_HADAMARD(ELEMENT)                                                                                        \
    KVTG_ORDERS_1_TO_13(TRANSFORM, ELEMENT)                                                                            \
    int kvtgWHT_##ELEMENT(const kvt##ELEMENT* src, kvt##ELEMENT* dst, int order, int flag, void* buffer) {             \
        static constexpr int (*functions[])(const kvt##ELEMENT*, kvt##ELEMENT*, int, void*) = {                        \
            KVTG_ORDERS_1_TO_13(FUNCTION, ELEMENT)};                                                                   \
        const unsigned index = unsigned(order) - 1;                                                                    \
        return index < std::size(functions) ? functions[index](src, dst, flag, buffer) : int(kvtStatusBadLength);      \
    }                                                                                                                  \
    int kvtgWHTGetBufferSize_##ELEMENT(int order, int* size) {                                                         \
        return kvtg::get_buffer_size<kvt##ELEMENT>(order, size);                                                       \
    }

WALSH_HADAMARD(32f)
WALSH_HADAMARD(64f)
