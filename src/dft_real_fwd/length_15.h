#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// 3 x 5 without twiddle factors: the 3-point transforms first.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_15(const T (&x)[15], Output&& X) {
    T y0[5];
    Pair<T> y2[5];
    unroll<5>([&](auto g) {
        const Pair<T> a = sum_and_difference(x[(3 * g + 5) % 15], x[(3 * g + 10) % 15]);
        y0[g] = x[3 * g] + a.first(), y2[g] = line2_of_3(x[3 * g], a);
    });

    {
        const Pair<T> outer = sum_and_difference(y0[1], y0[4]), inner = sum_and_difference(y0[3], y0[2]);
        X.re(0) = y0[0] + outer.first() + inner.first();
        write_line(X, 3, add_to_first(CS<2, 5>() * outer, y0[0]) + CS<1, 5>() * inner);
        write_line(X, 6, add_to_first(CS<-1, 5>() * outer, y0[0]) + CS<2, 5>() * inner);
    }
    {
        constexpr double c1 = C<1, 5>, c2 = C<2, 5>, s1 = S<1, 5>, s2 = S<2, 5>;
        const Pair<T> a1 = y2[1] + y2[4], a2 = y2[2] + y2[3], b1 = y2[1] - y2[4], minus_b2 = y2[3] - y2[2];
        const Pair<T> cosine1 = y2[0] + c1 * a1 + c2 * a2, sine1 = s1 * b1 - s2 * minus_b2;
        const Pair<T> cosine2 = y2[0] + c2 * a1 + c1 * a2, sine2 = s2 * b1 + s1 * minus_b2;
        write_line(X, 5, y2[0] + a1 + a2);
        write_conjugate(X, 1, plus_i(cosine1, sine1));
        write_conjugate(X, 4, minus_i(cosine1, sine1));
        write_conjugate(X, 7, plus_i(cosine2, sine2));
        write_line(X, 2, minus_i(cosine2, sine2));
    }
}

}  // namespace kvtg
