#pragma once

#include "dft_real_fwd/kernels.h"
#include "dft_real_fwd/length_07.h"

namespace kvtg {

template <class T>
struct Dft7 {
    T y0;
    Pair<T> y6, y5, y3;

    KVTG_INLINE explicit Dft7(Mirrored7<T> z)
        : y0(z.line0()), y6(add_to_first(CS<1, 7>() * z.p1 + CS<-2, 7>() * z.p2 + CS<-3, 7>() * z.p3, z.x0)),
          y5(z.line5()), y3(z.line3()) {}
};

// 3 x 7 without twiddle factors: the 7-point transforms first.
template <class T, class Output>
KVTG_INLINE void dft_real_fwd_21(const T (&x)[21], Output&& X) {
    const auto dft7 = [&](int first) __attribute__((always_inline)) {
        const auto z = [&](int i) { return x[(first + 3 * i) % 21]; };
        return Dft7<T>(Mirrored7<T>({z(0), z(1), z(2), z(3), z(4), z(5), z(6)}));
    };
    const Dft7<T> a = dft7(0), b = dft7(7), c = dft7(14);

    const Pair<T> bc = sum_and_difference(b.y0, c.y0);
    X.re(0) = a.y0 + bc.first();
    write_conjugate(X, 7, line2_of_3(a.y0, bc));

    const auto [line6, line13, line20] = dft3<Direction::Forward>(a.y6, b.y6, c.y6);
    write_line(X, 6, line6);
    write_conjugate(X, 8, line13);
    write_conjugate(X, 1, line20);

    const auto [line3, line10, line17] = dft3<Direction::Forward>(a.y3, b.y3, c.y3);
    write_line(X, 3, line3);
    write_line(X, 10, line10);
    write_conjugate(X, 4, line17);

    const auto [line12, line2, line16] = conjugate_dft3(a.y5, b.y5, c.y5);
    write_conjugate(X, 9, line12);
    write_line(X, 2, line2);
    write_conjugate(X, 5, line16);
}

}  // namespace kvtg
