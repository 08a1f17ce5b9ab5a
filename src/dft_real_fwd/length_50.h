#pragma once

#include "dft_real_fwd/short_transforms.h"

namespace {

// 2 x 25 without twiddle factors: the 25-point transforms first, those of the even inputs and of the odd ones, each as
// 5 x 5: 5-point transforms, twiddle factors, then 5-point transforms across them.
template <class T, class Output>
void dft_real_fwd_50(const RealInput<T, 50>& x, Output& X) {
    using P = Pair<T>;
    using V = Four<T>;

    // Four of the 5-point transforms of the even inputs side by side, and four of those of the odd ones.
    struct Dft5s {
        V line0;
        std::array<V, 4> lines3_4;  // times the twiddle factors, line 3 and line 4 of each transform side by side
    };
    const auto four = [&](int first) {
        V z[5];
        unroll<5>([&](auto m) {
            const auto y = [&](int i) { return x[(first + 10 * m + i) % 50]; };
            z[m] = {y(2), y(4), y(6), y(8)};
        });
        const RealDft5<V> y = real_dft5(z);
        const Complex<V> y3 = times(root<-2, 25>, root<-4, 25>, root<-6, 25>, root<-8, 25>, y.y3),
                         y4 = times(root<4, 25>, root<8, 25>, root<12, 25>, root<16, 25>, y.y4);
        return Dft5s{y.y0, transposed(y3.re, y3.im, y4.re, y4.im)};
    };
    const Dft5s b = four(0), c = four(25);

    // The two that have no twiddle factors.
    P alone[5];
    unroll<5>([&](auto m) { alone[m] = {x[10 * m], x[(10 * m + 25) % 50]}; });
    const RealDft5<P> a = real_dft5(alone);

    // Every fifth line, with real values.
    {
        const V z13 = firsts(b.line0, c.line0), z24 = seconds(b.line0, c.line0);
        const Mirrored<5, P> z({a.y0, z13.low(), z24.low(), z13.high(), z24.high()});
        const P line0 = total<0, 1, 2>(z);
        X.re(0) = line0.first() + line0.second();
        X.re(25) = line0.first() - line0.second();

        const P re5 = cosines<1, 0, 1, 2>(z), im5 = sines<1, 1, 2>(z);
        const P re10 = cosines<2, 0, 1, 2>(z), im10 = sines<2, 1, 2>(z);
        const V even(firsts(re5, im5), firsts(re10, im10)), odd(seconds(re5, im5), seconds(re10, im10));
        write_two_lines<50>(X, 20, 40, even + odd);
        write_two_lines<50>(X, 45, 15, even - odd);
    }

    // The others. The even lines are the sums of the two transforms' lines, the odd ones their differences.
    const auto across = [](P line3, P line4, const std::array<V, 4>& z) {
        return dft5<Part::Imaginary>(V(line3, line4), z[0], z[1], z[2], z[3]);
    };
    const auto even = across(first_value(a.y3), first_value(a.y4), b.lines3_4);
    const auto odd = across(second_value(a.y3), second_value(a.y4), c.lines3_4);
    unroll<5>([&](auto t) {
        constexpr int n = 23 + 5 * t, m = 4 + 5 * t;
        write_two_lines<50>(X, split_index<2, 25>(0, n), split_index<2, 25>(0, m), even[t] + odd[t]);
        write_two_lines<50>(X, split_index<2, 25>(1, n), split_index<2, 25>(1, m), even[t] - odd[t]);
    });
}

}  // namespace
