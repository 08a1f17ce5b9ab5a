#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// The 15-point transforms of 3 x 5 x 4 without twiddle factors: four side by side, of the inputs whose numbers leave 0,
// 1, 2 and 3 modulo 4. The 4-point transforms across a line give the lines of 60 that leave its number modulo 15.
template <class V>
struct RealDft15 {
    V line0;
    Complex<V> line1, line5, line8, line9, line11, line12, line13;

    // z(m) gives the inputs whose numbers leave m modulo 15.
    template <class Input>
    explicit RealDft15(Input z) {
        V sum[5], re[5], im[5];
        unroll<5>([&](auto i) {
            const auto y = real_dft3(z(6 * i % 15), z((6 * i + 5) % 15), z((6 * i + 10) % 15));
            sum[i] = y.y0, re[i] = y.y2.re, im[i] = y.y2.im;
        });
        const Mirrored<5, V> a(sum), b(re), c(im);
        line0 = total<0, 2, 1>(a);
        line12 = {cosines<1, 0, 2, 1>(a), sines<-1, 1, 2>(a)};
        line9 = {cosines<2, 0, 2, 1>(a), sines<-2, 1, 2>(a)};
        line5 = {total<0, 2, 1>(b), total<0, 2, 1>(c)};
        {
            const V re_c = cosines<1, 0, 2, 1>(b), re_s = sines<1, 1, 2>(b);
            const V im_c = cosines<1, 0, 2, 1>(c), im_s = sines<1, 1, 2>(c);
            line8 = {re_c - im_s, im_c + re_s}, line13 = {re_c + im_s, re_s - im_c};
        }
        {
            const V re_c = cosines<2, 0, 2, 1>(b), re_s = sines<2, 1, 2>(b);
            const V im_c = cosines<2, 0, 2, 1>(c), im_s = sines<2, 1, 2>(c);
            line11 = {re_c - im_s, im_c + re_s}, line1 = {re_c + im_s, re_s - im_c};
        }
    }
};

template <class T, class Output>
void dft_real_fwd_60(const RealInput<T, 60>& x, Output& X) {
    using V = Four<T>;
    const RealDft15<V> y([&](int m) {
        return x.four(split_index<4, 15>(0, m), split_index<4, 15>(1, m), split_index<4, 15>(2, m),
                      split_index<4, 15>(3, m));
    });

    // Two 4-point transforms at once, from the line that leaves 0 modulo 4 downwards.
    const auto across = [](Complex<V> a, Complex<V> b) {
        const auto [z0, z1, z2, z3] = transposed(a.re, a.im, b.re, b.im);
        return dft4(z0, z1, z2, z3);
    };
    const auto write = [&](int j, int k, const std::array<V, 4>& lines) {
        unroll<4>([&](auto r) {
            write_two_lines<60>(X, split_index<4, 15>(r, j), split_index<4, 15>(r, k), lines[(4 - r) % 4]);
        });
    };
    write(5, 8, across(y.line5, y.line8));
    write(13, 1, across(y.line13, y.line1));
    write(4, 12, across(conjugate(y.line11), y.line12));

    const auto lines = across(Complex<V>(y.line0, V(T(0), T(0), T(0), T(0))), y.line9);
    X.re(0) = lines[0].low().first();
    X.re(30) = lines[2].low().first();
    write_line(X, 24, lines[0].high());
    write_two_lines<60>(X, 15, 39, lines[1]);
    write_any_line<60>(X, 54, lines[2].high());
    write_line(X, 9, lines[3].high());
}

}  // namespace
