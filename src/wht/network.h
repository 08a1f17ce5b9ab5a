// The Walsh-Hadamard network on values in registers: for the strides h = 1, 2, 4, ... in this order, every pair
// x[i], x[i + h] becomes x[i] + x[i + h], x[i] - x[i + h]. Any other order of the strides rounds differently.
#pragma once

#include <pmmintrin.h>

#include "common/frame.h"

namespace kvtg {

// Four floats or two doubles, neighbours in an array.
template <bool is_aligned>
KVTG_INLINE __m128 load_vector(const float* p) {
    return is_aligned ? _mm_load_ps(p) : _mm_loadu_ps(p);
}
template <bool is_aligned>
KVTG_INLINE __m128d load_vector(const double* p) {
    return is_aligned ? _mm_load_pd(p) : _mm_loadu_pd(p);
}

template <bool is_aligned>
KVTG_INLINE void store_vector(float* p, __m128 x) {
    is_aligned ? _mm_store_ps(p, x) : _mm_storeu_ps(p, x);
}
template <bool is_aligned>
KVTG_INLINE void store_vector(double* p, __m128d x) {
    is_aligned ? _mm_store_pd(p, x) : _mm_storeu_pd(p, x);
}

// The elements of a and b at even, or at odd, places.
KVTG_INLINE __m128 evens(__m128 a, __m128 b) { return _mm_shuffle_ps(a, b, _MM_SHUFFLE(2, 0, 2, 0)); }
KVTG_INLINE __m128 odds(__m128 a, __m128 b) { return _mm_shuffle_ps(a, b, _MM_SHUFFLE(3, 1, 3, 1)); }
KVTG_INLINE __m128d evens(__m128d a, __m128d b) { return _mm_unpacklo_pd(a, b); }
KVTG_INLINE __m128d odds(__m128d a, __m128d b) { return _mm_unpackhi_pd(a, b); }

// The strides inside a vector, for two at once. Each parting into even and odd places brings the pairs of the next
// stride face to face; one parting more, and every element is back in its place.
template <class Vector>
KVTG_INLINE void inner_strides(Vector& a, Vector& b) {
    constexpr int strides = sizeof a[0] == 4 ? 2 : 1;
    unroll<strides>([&](auto) {
        const Vector even = evens(a, b), odd = odds(a, b);
        a = even + odd, b = even - odd;
    });
    const Vector even = evens(a, b), odd = odds(a, b);
    a = even, b = odd;
}

// The strides 1 ... count/2 over an array of values, each half on its own first: that needs fewer registers.
template <int count, class Value>
KVTG_INLINE void outer_strides(Value* x) {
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

}  // namespace kvtg
