#pragma once

#include "dft_real_fwd/spectrum_output.h"

namespace kvtg {

// The sums and differences of mirrored inputs as pairs, and the lines that all 7-point transforms form alike.
template <class T>
struct Mirrored7 {
    T x0;
    Pair<T> p1, p2, p3;

    KVTG_INLINE explicit Mirrored7(const T (&x)[7])
        : x0(x[0]), p1(sum_and_difference(x[1], x[6])), p2(sum_and_difference(x[5], x[2])),
          p3(sum_and_difference(x[4], x[3])) {}

    KVTG_INLINE T line0() const { return x0 + (p1.first() + p2.first() + p3.first()); }
    KVTG_INLINE Pair<double> line5() const {
        return add_to_first(CS<2, 7>() * p1, x0) + CS<3, 7>() * p2 + CS<1, 7>() * p3;
    }
    KVTG_INLINE Pair<double> line3() const {
        const Pair<double> last = CS<2, 7>() * p3;
        const Pair<double> sum = CS<-3, 7>() * p1 + first_and_second(Pair<double>(x0, x0), last) + CS<-1, 7>() * p2;
        return add_to_first(sum, last.first());
    }
};

template <class T, class Output>
KVTG_INLINE void dft_real_fwd_7(const T (&x)[7], Output&& X) {
    const Mirrored7<T> z(x);
    X.re(0) = z.line0();
    write_line(X, 1, add_to_first(CS<-1, 7>() * z.p1 + CS<2, 7>() * z.p2 + CS<3, 7>() * z.p3, x[0]));
    write_conjugate(X, 2, z.line5());
    write_line(X, 3, z.line3());
}

}  // namespace kvtg
