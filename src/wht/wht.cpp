// The Walsh-Hadamard functions.
#include <array>

#include "common/frame.h"
#include "kvtcore.h"
#include "wht/network.h"

namespace {

// The size of the work buffer in bytes, by order. The longest have room to spare, see `row` below.
template <class T>
constexpr std::array<int, 14> buffer_sizes{};
// One entry per order, where 0 means no buffer. Orders 8 to 11 take exactly N elements, such as
// 2048 * 4 = 8192 bytes; orders 12 and 13 add 2048 bytes.
template <>
constexpr std::array<int, 14> buffer_sizes<float>{0, 0, 0, 0, 0, 0, 0, 0, 1024, 2048, 4096, 8192, 18432, 34816};
// Here the extra room starts at order 11: 2048 * 8 = 16384 bytes, plus 2048.
template <>
constexpr std::array<int, 14> buffer_sizes<double>{0, 0, 0, 0, 0, 0, 0, 0, 2048, 4096, 8192, 18432, 34816, 73728};

// Transforms N elements and gives the results to write(position, value), after the last element was read. What does not
// fit into the registers is transformed in eight parts, each into a row of `work`; the last three strides join them.
template <int N, class T, class Write>
void hadamard_network(const T* src, T* work, int row, Write write) {
    // inner_strides fills two registers at a time, so a short N drops to registers of one piece.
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
        // With N = 64 and 8 lanes, inner_strides has done the strides 1, 2 and 4, and this does 8,
        // 16 and 32.
        outer_strides<N / lanes>(x);
        unroll<N / lanes>([&](auto i) { write(i * lanes, x[i]); });
    } else {
        constexpr int part = N / 8;
        for (int i = 0; i < 8; i++) {
            T* const to = work + i * row;
            // The nested call gets its own output row as its work area. With rows of part / 8 it
            // joins them in place, as eight registers are loaded before they are stored to the
            // same spots.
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

template <int order, class T>
int transform(const T* src, T* dst, int flag, void* buffer) {
    constexpr int N = 1 << order, buffer_size = buffer_sizes<T>[order];
    bool has_memory = true;
    const int status = framed<Direction::Involution, N, T>(src, dst, flag, [&](T scale) {
        // The scale goes in with the final store, so the rows in `work` stay unscaled.
        const auto write = [=](int n, auto value) { store_lanes(dst + n, scale * value); };
        if constexpr (buffer_size == 0) {
            // Orders 1 to 7 leave `buffer` unread and put at most 128 elements on the stack.
            T work[N];
            hadamard_network<N>(src, work, N / 8, write);
        } else {
            // Rows a power of two apart would share their cache sets: spread them over the whole buffer.
            constexpr int row = buffer_size / 8 / sizeof(T);
            // A caller's buffer must hold buffer_size bytes. One allocated here is freed below.
            T* const work = static_cast<T*>(buffer ? buffer : kvtMalloc(buffer_size));
            has_memory = work;
            if (!has_memory) return;
            hadamard_network<N>(src, work, row, write);
            if (!buffer) kvtFree(work);
        }
    });
    // has_memory turns false only on a failed allocation. The network has not run then, and the
    // status of `framed` is overridden.
    return has_memory ? status : int(kvtStatusNullPointer);
}

template <class T>
int get_buffer_size(int order, int* size) {
    // The order is checked first, so a bad order with a null size gives kvtStatusBadLength.
    if (order < 1 || order > 13) return kvtStatusBadLength;
    if (!size) return kvtStatusNullPointer;
    *size = buffer_sizes<T>[order];
    return kvtStatusOk;
}

}  // namespace

#define TRANSFORM(ORDER, ELEMENT)                                                                          \
    [[gnu::flatten]] int kvtgWHT_##ORDER##_##ELEMENT(const kvt##ELEMENT* src, kvt##ELEMENT* dst, int flag, \
                                                     void* buffer) {                                       \
        return transform<ORDER>(src, dst, flag, buffer);                                                   \
    }
#define CASE(ORDER, ELEMENT) \
    case ORDER:              \
        return kvtgWHT_##ORDER##_##ELEMENT(src, dst, flag, buffer);

// The entry for a run-time order switches to the fixed ones. An order without a case returns
// kvtStatusBadLength before a pointer is used.
#define WALSH_HADAMARD(ELEMENT)                                                                            \
    KVTG_ORDERS_1_TO_13(TRANSFORM, ELEMENT)                                                                \
    int kvtgWHT_##ELEMENT(const kvt##ELEMENT* src, kvt##ELEMENT* dst, int order, int flag, void* buffer) { \
        switch (order) { KVTG_ORDERS_1_TO_13(CASE, ELEMENT) }                                              \
        return kvtStatusBadLength;                                                                         \
    }                                                                                                      \
    int kvtgWHTGetBufferSize_##ELEMENT(int order, int* size) { return get_buffer_size<kvt##ELEMENT>(order, size); }

WALSH_HADAMARD(32f)
WALSH_HADAMARD(64f)
