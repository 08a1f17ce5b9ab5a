#pragma once

#include "dft_real_inv/kernels.h"
#include "hartley/hartley.h"

namespace kvtg {

// 3 x 7 without twiddle factors, the 7-point transforms first. The pairs are [cosine sum, sine sum].
template <class T, class Output>
KVTG_INLINE void hartley_21(const T (&x)[21], Output H) {
    struct SevenPoints {
        T y0;
        Pair<T> y[4];
    };
    const auto seven_points = [&](int first) __attribute__((always_inline)) {
        const auto z = [&](int n) { return x[(first + 3 * n) % 21]; };
        const auto mirrored = [&](int n) { return Pair(z(n) + z(7 - n), z(n) - z(7 - n)); };
        const Pair<T> p1 = mirrored(1), p2 = mirrored(2), p3 = mirrored(3);
        return SevenPoints{p1.first() + p2.first() + p3.first() + z(0),
                           {{},
                            add_to_first(turned<1, 7>(p1) + turned<2, 7>(p2) + turned<3, 7>(p3), z(0)),
                            add_to_first(turned<2, 7>(p1), z(0)) + turned<4, 7>(p2) + turned<6, 7>(p3),
                            add_to_first(turned<3, 7>(p1), z(0)) + turned<6, 7>(p2) + turned<9, 7>(p3)}};
    };
    const SevenPoints a = seven_points(0), b = seven_points(7), c = seven_points(14);

    const T sum = b.y0 + c.y0, cosine = a.y0 - 0.5 * sum, sine = S<1, 3> * (b.y0 - c.y0);
    H[0] = a.y0 + sum;
    H[7] = cosine + sine;
    H[14] = cosine - sine;
    unroll<3>([&](auto i) {
        constexpr int k = i + 1;
        const auto lines = complex_inverse_3(a.y[k], b.y[k] + c.y[k], b.y[k] - c.y[k]);
        unroll<3>([&](auto j) {
            constexpr int n = (15 * k + 7 * j) % 21;
            H[n] = lines[j].first() + lines[j].second();
            H[21 - n] = lines[j].first() - lines[j].second();
        });
    });
}

}  // namespace kvtg
