#pragma once

#include "dft_real_fwd/spectrum.h"

namespace kvtg {

// z[n] + z[11 - n] and z[n] - z[11 - n] for every n: those that are not used cost nothing.
template <class V>
struct MirroredSums11 {
    V sum[11], difference[11];

    KVTG_INLINE explicit MirroredSums11(const V (&z)[11]) {
        unroll<10>([&](auto i) {
            constexpr int n = i + 1;
            sum[n] = z[n] + z[11 - n], difference[n] = z[n] - z[11 - n];
        });
    }
};

// The values v[n] times cos(2*pi*k*n/11), or sin(2*pi*k*n/11), added one by one in the order of n.
template <int k, int... n, class V>
KVTG_INLINE auto cosines_11(const V (&v)[11]) {
    return (... + (C<k * n, 11> * v[n]));
}

template <int k, int... n, class V>
KVTG_INLINE auto cosines_11(V first, const V (&v)[11]) {
    return (first + ... + (C<k * n, 11> * v[n]));
}

template <int k, int... n, class V>
KVTG_INLINE auto sines_11(const V (&v)[11]) {
    return (... + (S<k * n, 11> * v[n]));
}

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_11(const T (&x)[11], Output&& X) {
    const MirroredSums11<T> mirrored(x);
    const auto &a = mirrored.sum, &b = mirrored.difference;
    X.re(0) = a[1] + a[6] + a[3] + a[7] + a[9] + x[0];
    X.re(1) = cosines_11<1, 1, 6, 3, 7, 9>(a) + x[0];
    X.re(2) = cosines_11<2, 1, 6, 3, 7, 9>(a) + x[0];
    X.re(3) = cosines_11<3, 1, 6, 3, 7, 9>(x[0], a);
    X.re(4) = cosines_11<4, 1, 6, 3, 7, 9>(x[0], a);
    X.re(5) = cosines_11<5, 1, 6, 3, 7, 9>(x[0], a);
    X.im(1) = sines_11<-1, 1, 6, 3, 7, 9>(b);
    X.im(2) = sines_11<-2, 3, 1, 6, 7, 9>(b);
    X.minus_im(3) = sines_11<3, 1, 6, 3, 7, 9>(b);
    X.im(4) = sines_11<-4, 7, 1, 6, 3, 9>(b);
    X.im(5) = sines_11<-5, 1, 6, 3, 7, 9>(b);
}

}  // namespace kvtg
