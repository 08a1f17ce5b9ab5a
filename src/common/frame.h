// What every fixed-length transform does around its network: the checks, the scale factor, the status.
#pragma once

#include "common/constants.h"
#include "kvtg.h"

namespace {

// 1/sqrt(N): the quotient of the rounded root, not the nearest value; it is one unit off at some lengths.
template <int N, class T>
inline constexpr T reciprocal_root = T(1.0 / double(exact_sqrt(N)));

// Checks the arguments, reads the scale factor off the flag and hands it to `transform`.
template <Direction D, int N, class T, class Transform>
int framed(const void* src, const void* dst, int flag, Transform transform) {
    if (!src || !dst) return kvtStatusNullPointer;
    T scale;
    switch (flag) {
        case kvtScaleFwd: scale = D == Direction::Inverse ? T(1) : T(1) / N; break;
        case kvtScaleInv: scale = D == Direction::Forward ? T(1) : T(1) / N; break;
        case kvtScaleSqrt: scale = reciprocal_root<N, T>; break;
        case kvtScaleNone: scale = 1; break;
        default: return kvtStatusBadFlag;
    }
    transform(scale);
    return kvtStatusOk;
}

}  // namespace
