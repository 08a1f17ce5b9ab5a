// How a complex network reads its inputs and gives its outputs. Every input must be read before the first output is
// written: the two arrays may be one.
#pragma once

#include "dft_complex/complex32x4.h"
#include "dft_complex/complex64x2.h"

namespace kvtg {

// Inputs are taken as they come, unless a convolution has an order of its own for them.
struct NaturalOrder {
    constexpr int operator[](int n) const { return n; }
};

// Networks name the elements that share a register. A negative index is a place that carries nothing: it reads as zero
// and is not written.
//
// x[n] and x.two(a, b) load where they stand, so that a long network need not keep all its inputs in registers.
template <bool is_aligned>
struct Input64 {
    const double* src;

    KVTG_INLINE Complex64 operator[](int n) const {
        return {is_aligned ? _mm_load_pd(src + 2 * n) : _mm_loadu_pd(src + 2 * n)};
    }
    KVTG_INLINE Complex64x2 two(int a, int b) const {
#ifdef __AVX__
        if (b == a + 1) return _mm256_loadu_pd(src + 2 * a);
#endif
        return {(*this)[a], (*this)[b]};
    }
    // The same element in both places.
    KVTG_INLINE Complex64x2 twice(int a) const { return {(*this)[a], (*this)[a]}; }
};

// y[k] = z scales z and stores it as output k.
template <bool is_aligned>
struct Output64 {
    double* dst;
    double scale;

    struct Element {
        double* p;
        double scale;
        KVTG_INLINE void operator=(Complex64 z) const {
            is_aligned ? _mm_store_pd(p, (scale * z).both) : _mm_storeu_pd(p, (scale * z).both);
        }
    };
    KVTG_INLINE Element operator[](int k) const { return {dst + 2 * k, scale}; }

    KVTG_INLINE void store(Complex64x2 z, int a, int b) const {
#ifdef __AVX__
        const Complex64x2 scaled = scale * z;
        if (b == a + 1) return _mm256_storeu_pd(dst + 2 * a, scaled.parts);
        _mm_storeu_pd(dst + 2 * a, scaled.first().both);
        _mm_storeu_pd(dst + 2 * b, scaled.second().both);
#else
        (*this)[a] = z.a;
        (*this)[b] = z.b;
#endif
    }
};

template <bool is_aligned>
struct Input32 {
    const kvt32fc* src;

    KVTG_INLINE Pair<float> operator[](int n) const { return load_pair(&src[n].re); }

    KVTG_INLINE Complex32x2 two(int a, int b = -1) const {
        if (a >= 0 && b == a + 1) {
            return {is_aligned && a % 2 == 0 ? _mm_load_ps(&src[a].re) : _mm_loadu_ps(&src[a].re)};
        }
        __m128 both = _mm_setzero_ps();
        if (a >= 0) both = _mm_loadl_pi(both, reinterpret_cast<const __m64*>(src + a));
        if (b >= 0) both = _mm_loadh_pi(both, reinterpret_cast<const __m64*>(src + b));
        return {both};
    }

    // Elements a to a + 3.
    KVTG_INLINE Complex32x4 four(int a) const {
#ifdef __AVX__
        return _mm256_loadu_ps(&src[a].re);
#else
        return {two(a, a + 1), two(a + 2, a + 3)};
#endif
    }
    KVTG_INLINE Complex32x4 four(int a, int b, int c, int d) const { return {two(a, b), two(c, d)}; }

    // The same element in both places, and in all four.
    KVTG_INLINE Complex32x2 twice(int a) const {
        return {_mm_castpd_ps(_mm_set1_pd(load(reinterpret_cast<const double*>(src + a))))};
    }
    KVTG_INLINE Complex32x4 everywhere(int a) const {
#ifdef __AVX__
        return _mm256_castpd_ps(_mm256_set1_pd(load(reinterpret_cast<const double*>(src + a))));
#else
        return {twice(a), twice(a)};
#endif
    }
};

template <bool is_aligned>
struct Output32 {
    kvt32fc* dst;
    float scale;

    struct Element {
        kvt32fc* p;
        float scale;
        KVTG_INLINE void operator=(Pair<float> z) const {
            _mm_storel_pi(reinterpret_cast<__m64*>(p), _mm_set1_ps(scale) * z.both);
        }
    };
    KVTG_INLINE Element operator[](int k) const { return {dst + k, scale}; }

    // As elements a to a + 3.
    KVTG_INLINE void store(Complex32x4 z, int a) const {
#ifdef __AVX__
        _mm256_storeu_ps(&dst[a].re, _mm256_set1_ps(scale) * z.parts);
#else
        store(z.low(), a, a + 1);
        store(z.high(), a + 2, a + 3);
#endif
    }
    KVTG_INLINE void store(Complex32x4 z, int a, int b, int c, int d) const {
        store(z.low(), a, b);
        store(z.high(), c, d);
    }

    KVTG_INLINE void store(Complex32x2 z, int a, int b = -1) const {
        const __m128 both = _mm_set1_ps(scale) * z.parts;
        if (a >= 0 && b == a + 1) {
            is_aligned && a % 2 == 0 ? _mm_store_ps(&dst[a].re, both) : _mm_storeu_ps(&dst[a].re, both);
            return;
        }
        if (a >= 0) _mm_storel_pi(reinterpret_cast<__m64*>(dst + a), both);
        if (b >= 0) _mm_storeh_pi(reinterpret_cast<__m64*>(dst + b), both);
    }
};

}  // namespace kvtg
