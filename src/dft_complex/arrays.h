// How a complex network reads its inputs and gives its outputs. Every input must be read before the first output is
// written: the two arrays may be one.
#pragma once

#include "dft_complex/complex32.h"
#include "dft_complex/complex64.h"

namespace {

// Inputs are taken as they come, unless a convolution has an order of its own for them.
struct NaturalOrder {
    constexpr int operator[](int n) const { return n; }
};

// Networks name the elements that share a register. x[n] and x.two(a, b) load where they stand, so that a long network
// need not keep all its inputs in registers.
struct Input64 {
    const double* src;

    Complex64 operator[](int n) const { return load_pair(src + 2 * n); }
    Complex64x2 two(int a, int b) const {
#ifdef __AVX2__
        if (b == a + 1) return _mm256_loadu_pd(src + 2 * a);
#endif
        return {(*this)[a], (*this)[b]};
    }
    // The same element in both places.
    Complex64x2 twice(int a) const { return {(*this)[a], (*this)[a]}; }
};

// y[k] = z scales z and stores it as output k.
struct Output64 {
    double* dst;
    double scale;

    struct Element {
        double* p;
        double scale;
        void operator=(Complex64 z) const { store_pair(p, scale * z); }
    };
    Element operator[](int k) const { return {dst + 2 * k, scale}; }

    void store(Complex64x2 z, int a, int b) const {
#ifdef __AVX2__
        const Complex64x2 scaled = scale * z;
        if (b == a + 1) return _mm256_storeu_pd(dst + 2 * a, scaled.all);
        _mm_storeu_pd(dst + 2 * a, scaled.low().all);
        _mm_storeu_pd(dst + 2 * b, scaled.high().all);
#else
        (*this)[a] = z.low();
        (*this)[b] = z.high();
#endif
    }
};

// Here a negative index is a place that carries nothing: it reads as zero and is not written.
struct Input32 {
    const float* src;

    Pair<float> operator[](int n) const { return load_pair(src + 2 * n); }

    Complex32x2 two(int a, int b = -1) const {
        if (a >= 0 && b == a + 1) return {_mm_loadu_ps(src + 2 * a)};
        __m128 both = _mm_setzero_ps();
        if (a >= 0) both = _mm_loadl_pi(both, reinterpret_cast<const __m64*>(src + 2 * a));
        if (b >= 0) both = _mm_loadh_pi(both, reinterpret_cast<const __m64*>(src + 2 * b));
        return {both};
    }

    // Elements a to a + 3.
    Complex32x4 four(int a) const {
#ifdef __AVX2__
        return _mm256_loadu_ps(src + 2 * a);
#else
        return {two(a, a + 1), two(a + 2, a + 3)};
#endif
    }
    Complex32x4 four(int a, int b, int c, int d) const { return {two(a, b), two(c, d)}; }

    // The same element in both places, and in all four.
    Complex32x2 twice(int a) const {
        return {_mm_castpd_ps(_mm_set1_pd(load(reinterpret_cast<const double*>(src + 2 * a))))};
    }
    Complex32x4 everywhere(int a) const {
#ifdef __AVX2__
        return _mm256_castpd_ps(_mm256_set1_pd(load(reinterpret_cast<const double*>(src + 2 * a))));
#else
        return {twice(a), twice(a)};
#endif
    }
};

struct Output32 {
    float* dst;
    float scale;

    struct Element {
        float* p;
        float scale;
        void operator=(Pair<float> z) const { _mm_storel_pi(reinterpret_cast<__m64*>(p), _mm_set1_ps(scale) * z.all); }
    };
    Element operator[](int k) const { return {dst + 2 * k, scale}; }

    // As elements a to a + 3.
    void store(Complex32x4 z, int a) const {
#ifdef __AVX2__
        _mm256_storeu_ps(dst + 2 * a, _mm256_set1_ps(scale) * z.all);
#else
        store(z.front(), a, a + 1);
        store(z.back(), a + 2, a + 3);
#endif
    }
    void store(Complex32x4 z, int a, int b, int c, int d) const {
        store(z.front(), a, b);
        store(z.back(), c, d);
    }

    void store(Complex32x2 z, int a, int b = -1) const {
        const __m128 both = _mm_set1_ps(scale) * z.all;
        if (a >= 0 && b == a + 1) return _mm_storeu_ps(dst + 2 * a, both);
        if (a >= 0) _mm_storel_pi(reinterpret_cast<__m64*>(dst + 2 * a), both);
        if (b >= 0) _mm_storeh_pi(reinterpret_cast<__m64*>(dst + 2 * b), both);
    }
};

}  // namespace
