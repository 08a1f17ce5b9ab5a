// A few columns or rows side by side in a register: four floats or two doubles.
#pragma once

#include <pmmintrin.h>

#include <type_traits>

#include "common/frame.h"

namespace kvtg::dct4 {

typedef float FloatLanes __attribute__((vector_size(16)));
typedef double DoubleLanes __attribute__((vector_size(16)));

template <class T>
using Lanes = std::conditional_t<sizeof(T) == 4, FloatLanes, DoubleLanes>;

template <class T>
inline constexpr int lane_count = 16 / sizeof(T);

template <class T>
KVTG_INLINE Lanes<T> load_lanes(const T* p) {
    Lanes<T> x;
    std::memcpy(&x, p, sizeof x);
    return x;
}

template <class T>
KVTG_INLINE void store_lanes(T* p, Lanes<T> x) {
    std::memcpy(p, &x, sizeof x);
}

KVTG_INLINE FloatLanes reversed(FloatLanes x) { return _mm_shuffle_ps(x, x, _MM_SHUFFLE(0, 1, 2, 3)); }
KVTG_INLINE DoubleLanes reversed(DoubleLanes x) { return _mm_shuffle_pd(x, x, 1); }

// Lane i of value j becomes lane j of value i.
KVTG_INLINE void transpose(FloatLanes (&x)[4]) { _MM_TRANSPOSE4_PS(x[0], x[1], x[2], x[3]); }
KVTG_INLINE void transpose(DoubleLanes (&x)[2]) {
    const DoubleLanes first = _mm_unpacklo_pd(x[0], x[1]), second = _mm_unpackhi_pd(x[0], x[1]);
    x[0] = first, x[1] = second;
}

}  // namespace kvtg::dct4
