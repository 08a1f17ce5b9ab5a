#pragma once

#include "common/frame.h"

namespace kvtg {

// y[n] = value scales a real value and stores it as output n.
template <class T>
struct RealOutput {
    T* dst;
    T scale;

    struct Element {
        T* p;
        T scale;
        KVTG_INLINE void operator=(T value) const { store(p, scale * value); }
    };
    KVTG_INLINE Element operator[](int n) const { return {dst + n, scale}; }
};

}  // namespace kvtg
