// Most Hartley transforms are a real DFT network with another way in or out.
#pragma once

#include "common/half_spectrum.h"
#include "common/pair.h"
#include "common/real_output.h"

namespace kvtg {

// A real inverse network computes the Hartley transform of x when it finds the sums of the mirrored inputs in place of
// its real parts, and their differences in place of its imaginary parts.
template <int N, class T>
struct MirroredPairs {
    static constexpr Format format = Format::Pack;  // sums that depend on the format have this one's order

    const T (&x)[N];

    KVTG_INLINE T re(int n) const { return n == 0 || 2 * n == N ? x[n] : x[n] + x[N - n]; }
    KVTG_INLINE T im(int n) const { return x[N - n] - x[n]; }
    KVTG_INLINE Pair<T> line(int n) const { return sum_and_difference(x[N - n], x[n]); }
    KVTG_INLINE double im_times(double s, int n) const { return s * im(n); }
};

// A real forward network computes it when the real and imaginary parts of each line are added and subtracted at the
// end: pass it a Lines<N, T>&, then call add_to.
template <int N, class T>
struct Lines {
    T cosine[N / 2 + 1], sine[(N + 1) / 2];

    struct NegatedElement {
        T& sine;
        KVTG_INLINE void operator=(T value) const { sine = -value; }
    };
    KVTG_INLINE T& re(int k) { return cosine[k]; }
    KVTG_INLINE T& minus_im(int k) { return sine[k]; }
    KVTG_INLINE NegatedElement im(int k) { return {sine[k]}; }

    template <class Output>
    KVTG_INLINE void add_to(Output H) const {
        H[0] = cosine[0];
        if (N % 2 == 0) H[N / 2] = cosine[N / 2];
        unroll<(N - 1) / 2>([&](auto i) {
            constexpr int k = i + 1;
            H[k] = cosine[k] + sine[k];
            H[N - k] = cosine[k] - sine[k];
        });
    }
};

}  // namespace kvtg
