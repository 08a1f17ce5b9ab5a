// The butterflies of radix R = 2, 4 and 8, in place: X_q = sum over c of Z_c * exp(2*pi*i*c*q/R).
#pragma once

#include "dct4/phasor.h"

namespace {

// How the outputs q >= R/2 are wanted.
enum class UpperHalf { Plain, Conjugate };

template <UpperHalf upper, class V>
void butterfly(Phasor<V> (&z)[2]) {
    // Both inputs are copied first, because z[0] is overwritten before z[1] is made from them.
    const Phasor<V> a = z[0], b = z[1];
    z[0] = a + b;
    z[1] = upper == UpperHalf::Plain ? a - b : conjugate_difference(a, b);
}

template <UpperHalf upper, class V>
void butterfly(Phasor<V> (&z)[4]) {
    const Phasor<V> a0 = z[0] + z[2], a1 = z[0] - z[2], a2 = z[1] + z[3], a3 = z[1] - z[3];
    z[0] = a0 + a2;
    // X_1 = Z_0 + i*Z_1 - Z_2 - i*Z_3, which is a1 + i*a3.
    z[1] = plus_i(a1, a3);
    z[2] = upper == UpperHalf::Plain ? a0 - a2 : conjugate_difference(a0, a2);
    z[3] = upper == UpperHalf::Plain ? minus_i(a1, a3) : conjugate_minus_i(a1, a3);
}

template <UpperHalf upper, class V>
void butterfly(Phasor<V> (&z)[8]) {
    Phasor<V> even[4], odd[4];
    unroll<4>([&](auto c) { even[c] = z[c] + z[c + 4], odd[c] = z[c] - z[c + 4]; });

    // Its outputs 0 ... 3 are X_0, X_2, X_4 and X_6, so its upper half belongs to that of the
    // whole and `upper` is passed on as it is.
    butterfly<upper>(even);
    unroll<4>([&](auto q) { z[2 * q] = even[q]; });

    const Phasor<V> e = plus_i(odd[0], odd[2]), f = minus_i(odd[0], odd[2]);
    // For q = 1, odd[3] needs 3/8 of a turn, which is -1/8 with the sign changed: hence m1 - m3 in
    // g. For q = 3 both need a further factor i: hence h.
    const Phasor<V> m1 = turned<1, 8>(odd[1]), m3 = turned<-1, 8>(odd[3]);
    const Phasor<V> g = m1 - m3, h = m1 + m3;
    z[1] = e + g;
    z[3] = plus_i(f, h);
    z[5] = upper == UpperHalf::Plain ? e - g : conjugate_difference(e, g);
    z[7] = upper == UpperHalf::Plain ? minus_i(f, h) : conjugate_minus_i(f, h);
}

}  // namespace
