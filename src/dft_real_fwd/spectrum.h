// What a real forward network writes to: X.re(k), X.im(k), or X.minus_im(k) where the network forms -I_k.
//
// Constants are double, inputs and named intermediates have the type T of the elements. So in single precision a
// product with a constant, and the sum that takes it in, are formed in double and rounded once: where the value is
// named, or after it is scaled.
#pragma once

#include "common/half_spectrum.h"

namespace kvtg {

template <Format F, int N, class T>
struct Spectrum {
    T* dst;
    T scale;

    struct Element {
        T* p;
        T scale;
        template <class Value>
        KVTG_INLINE void operator=(Value value) const {
            store(p, T(scale * value));
        }
    };
    struct NegatedElement {
        T* p;
        T scale;
        // Subtracted from zero, so that an exact zero stays +0.0.
        template <class Value>
        KVTG_INLINE void operator=(Value value) const {
            store(p, T(0 - scale * value));
        }
    };

    KVTG_INLINE Element re(int k) const { return {dst + position_of_re<F, N>(k), scale}; }
    KVTG_INLINE Element im(int k) const { return {dst + position_of_im<F, N>(k), scale}; }
    KVTG_INLINE NegatedElement minus_im(int k) const { return {dst + position_of_im<F, N>(k), scale}; }
};

}  // namespace kvtg
