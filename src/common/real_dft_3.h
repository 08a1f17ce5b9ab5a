// The 3-point transform of real values.
#pragma once

#include "common/complex.h"

namespace {

// Line 2 stands for its conjugate, line 1, too.
template <class V>
struct RealDft3 {
    V y0;
    Complex<V> y2;
};

template <class V>
RealDft3<V> real_dft3(V z0, V z1, V z2) {
    const V a = z1 + z2;
    return {z0 + a, {minus_half(z0, a), S<1, 3> * (z1 - z2)}};
}

}  // namespace
