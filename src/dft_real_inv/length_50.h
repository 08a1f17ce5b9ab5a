#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// The real outputs of a 5-point transform; the lines 1 and 3 are conjugates of others.
template <class V>
std::array<V, 5> inverse_5_of_0_2_4(V line0, Complex<V> line2, Complex<V> line4) {
    Mirrored<5, V> Z;
    Z.z0 = line0;
    Z.sum[2] = line2.re, Z.difference[2] = line2.im;
    Z.sum[4] = line4.re, Z.difference[4] = line4.im;
    const V c1 = cosines<1, 0, 2, 4>(Z), s1 = sines<1, 2, 4>(Z), c2 = cosines<2, 0, 2, 4>(Z), s2 = sines<2, 2, 4>(Z);
    return {total<0, 2, 4>(Z), c1 - s1, c2 - s2, c2 + s2, c1 + s1};
}

// 2 x 25 without twiddle factors: the 25-point transforms first, that of the even lines and that of the odd ones side
// by side. They are 5 x 5: 5-point transforms of every fifth line, twiddle factors, then 5-point transforms across
// them.
template <class T, class Input, class Output>
void dft_real_inv_50(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;

    // Their lines 0, 5, 10, ... have real outputs. From Pack, the odd lines of the spectrum add up in another order.
    Mirrored<5, P> Z;
    Z.z0 = {X.re(0), X.re(25)};
    unroll<2>([&](auto i) {
        constexpr int n = i + 1;
        const auto [re, im] = opposite_lines<50, T>(X, split_index<2, 25>(0, 5 * n));
        Z.sum[n] = re, Z.difference[n] = im;
    });
    constexpr bool pack = Input::format == Format::Pack;
    const P c1 = cosines<1, Terms{0, pack ? 1 : 0}, Terms{2, 2}, Terms{1, pack ? 0 : 1}>(Z), s1 = sines<1, 1, 2>(Z);
    const P c2 = cosines<2, Terms{1, pack ? 0 : 1}, Terms{2, pack ? 1 : 2}, Terms{0, pack ? 2 : 0}>(Z);
    const P s2 = sines<2, 1, 2>(Z);
    const std::array<P, 5> a = {total<1, 2, 0>(Z), c1 - s1, c2 - s2, c2 + s2, c1 + s1};

    // Their lines 2, 7, ... beside 4, 9, ...: the others are conjugates of these. One sum has an order of its own in
    // the odd lines of the spectrum.
    V re[5], im[5];
    unroll<5>([&](auto i) {
        constexpr int j = 5 * i + 2, k = 5 * i + 4;
        const auto z = parts(X.both(split_index<2, 25>(0, j), split_index<2, 25>(0, k)),
                             X.both(split_index<2, 25>(1, j), split_index<2, 25>(1, k)));
        re[i] = z.re, im[i] = z.im;
    });
    const Mirrored<5, V> p(re), q(im);
    const Complex<V> cosines1(cosines<1, 0, 2, 1>(p), cosines<1, Terms{0, 0}, Terms{2, 1}, Terms{1, 2}>(q));
    const Complex<V> cosines2(cosines<2, 0, 2, 1>(p), cosines<2, 0, 2, 1>(q));
    const Complex<V> sines1(sines<1, 1, 2>(p), sines<1, 1, 2>(q)), sines2(sines<2, 1, 2>(p), sines<2, 1, 2>(q));
    std::array<Complex<V>, 5> b = {Complex<V>(total<0, 2, 1>(p), total<0, 2, 1>(q)), plus_i(cosines1, sines1),
                                   plus_i(cosines2, sines2), minus_i(cosines2, sines2), minus_i(cosines1, sines1)};
    unroll<4>([&](auto i) {
        constexpr int n = i + 1;
        constexpr ComplexFactor w2 = root<-2 * n, 25>, w4 = root<-4 * n, 25>;
        b[n] = times(w2, w2, w4, w4, b[n]);
    });

    // Outputs n of these go on to the outputs n, n + 5, ... of the 25-point transforms: even and odd ones of this
    // length that leave 2 * n modulo 5. Those that leave 0 are apart; the others are in the order of what they leave.
    const auto multiples =
        inverse_5_of_0_2_4<P>(a[0], {b[0].re.low(), b[0].im.low()}, {b[0].re.high(), b[0].im.high()});
    const auto [even0, odd0] = parts(a[3], a[1], a[4], a[2]);
    const auto [even2_re, odd2_re, even4_re, odd4_re] = transposed(b[3].re, b[1].re, b[4].re, b[2].re);
    const auto [even2_im, odd2_im, even4_im, odd4_im] = transposed(b[3].im, b[1].im, b[4].im, b[2].im);
    const auto even = inverse_5_of_0_2_4<V>(even0, {even2_re, even2_im}, {even4_re, even4_im});
    const auto odd = inverse_5_of_0_2_4<V>(odd0, {odd2_re, odd2_im}, {odd4_re, odd4_im});
    unroll<5>([&](auto i) {
        constexpr int n = 10 * i;
        write_pair(y, n, (n + 25) % 50, sum_and_difference(multiples[i]));
    });
    unroll<10>([&](auto i) {
        constexpr int j = (3 * i + 2) % 5, k = 3 * i % 5;
        const V from_even = first_and_second(even[j], even[k]), from_odd = first_and_second(odd[j], odd[k]);
        write_four(y, 5 * i + 1, i % 2 ? plus_minus(from_even, from_odd) : minus_plus(from_even, from_odd));
    });
}

}  // namespace
