#pragma once

#include "dft_real_fwd/kernels.h"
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
KVTG_INLINE auto cosines_11(V first, const V (&v)[11]) {
    return (first + ... + (C<k * n, 11> * v[n]));
}

template <int k, int... n, class V>
KVTG_INLINE auto sines_11(const V (&v)[11]) {
    return (... + (S<k * n, 11> * v[n]));
}

// Both at once, for pairs of a cosine's and a sine's value.
template <int k, int... n, class T>
KVTG_INLINE Pair<double> line_11(const Pair<T> (&v)[11]) {
    return (... + (CS<k * n, 11>() * v[n]));
}

template <int k, int... n, class T>
KVTG_INLINE Pair<double> line_11(Pair<double> first, const Pair<T> (&v)[11]) {
    return (first + ... + (CS<k * n, 11>() * v[n]));
}

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_11(const T (&x)[11], Output&& X) {
    Pair<T> p[11];
    unroll<10>([&](auto i) { p[i + 1] = sum_and_difference(x[i + 1], x[10 - i]); });
    const Pair<double> x0(x[0], -0.0);  // adding -0.0 changes nothing
    X.re(0) = p[1].first() + p[6].first() + p[3].first() + p[7].first() + p[9].first() + x[0];
    write_line(X, 1, add_to_first(line_11<-1, 1, 6, 3, 7, 9>(p), x[0]));
    write_conjugate(X, 3, line_11<3, 1, 6, 3, 7, 9>(x0, p));
    write_line(X, 5, line_11<-5, 1, 6, 3, 7, 9>(x0, p));

    // The sines of lines 2 and 4 are added in the orders 3, 1, 6, 7, 9 and 7, 1, 6, 3, 9.
    const Pair<double> a = line_11<-2, 3>(p), b = line_11<-2, 6>(p), c = line_11<-4, 7>(p);
    const Pair<double> line2 = line_11<-2, 1>(p) + first_and_second(b, a) + first_and_second(a, b);
    write_line(X, 2, add_to_first(line_11<-2, 7, 9>(line2, p), x[0]));
    const Pair<double> line4 = line_11<-4, 1, 6, 3>(first_and_second(x0, c), p);
    write_line(X, 4, line_11<-4, 9>(add_to_first(line4, c.first()), p));
}

}  // namespace kvtg
