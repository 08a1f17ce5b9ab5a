#pragma once

#include "common/kernel.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// Line k of a spectrum of length 36 times the kernel's, conjugated.
template <int k, class T>
Pair<T> conjugate_product_37(Pair<T> line) {
    constexpr ComplexFactor kernel = conjugate(Kernel<37, 2, 36>::line(k));
    return times_conjugate(kernel, line);
}

// Line k of one spectrum and line l of another, side by side, times the kernel's. The last stage may want h times the
// imaginary part.
template <int k, int l, class T>
Complex<Pair<T>> products_37(Pair<T> re, Pair<T> im, double h = 1) {
    constexpr ComplexFactor a = Kernel<37, 2, 36>::line(k), b = Kernel<37, 2, 36>::line(l);
    return {Factors(a.re, b.re) * re - Factors(a.im, b.im) * im,
            Factors(h * a.im, h * b.im) * re + Factors(h * a.re, h * b.re) * im};
}

// All outputs but output 0 are line 0 plus a cyclic convolution of the other lines in the order of the powers of 2. Its
// transforms are 4 x 9 without twiddle factors.
template <class T, class Input, class Output>
void dft_real_inv_37(const Input& X, Output y) {
    using P = Pair<T>;
    using V = Four<T>;
    constexpr auto power = powers<37, 2>;
    constexpr Direction forward = Direction::Forward;
    constexpr double h = S<1, 3>;

    // The 4-point transforms. Lines half a round apart are conjugates: so there is nothing to compute but the sum and
    // the difference of two real parts, for the even lines of the spectrum. For the odd ones there are two imaginary
    // parts. The first of them goes into a transform that runs backwards.
    const auto values = [&](int n, int backwards) {
        const P a = X.line(power[20 * n % 36]), b = X.line(power[(20 * n + 9) % 36]);
        const P c = X.line(power[(20 * (9 - backwards) + 9) % 36]);
        return V(sum_and_difference(firsts(a, b)), seconds(c, a));
    };

    // Four 9-point transforms, 3 x 3, side by side. The backward one starts at other places and so has other twiddle
    // factors, also in column 0.
    struct Column {
        V total, cosine, sine;

        Column(V a, V b, V c) : total(a + (b + c)), cosine(minus_half(a, b + c)), sine(h * (b - c)) {}
        Complex<V> turned(Four<double> c, Four<double> s) const {
            return {c * cosine + s * sine, s * cosine - c * sine};
        }
    };
    const Column column0(values(0, 3), values(3, 6), values(6, 0));
    const Column column1(values(1, 4), values(4, 7), values(7, 1));
    const Column column2(values(2, 2), values(5, 5), values(8, 8));
    const P c = column0.cosine.high(), s = column0.sine.high();
    const P re = C<6, 9> * c + S<6, 9> * s, im = S<6, 9> * c - C<6, 9> * s;
    const Complex line0(V(column0.cosine.low(), first_and_second(re, c)),
                        V(-column0.sine.low(), first_and_second(im, -s)));
    const auto [Z0, Z1, Z2] =
        dft3<forward>(line0, column1.turned({C<2, 9>, C<2, 9>, C<2, 9>, C<5, 9>}, {S<2, 9>, S<2, 9>, S<2, 9>, S<5, 9>}),
                      column2.turned({C<4, 9>, C<4, 9>, C<1, 9>, C<1, 9>}, {S<4, 9>, S<4, 9>, S<1, 9>, S<1, 9>}));

    // The even lines: times the kernel's, and back through two 9-point transforms side by side.
    const P sum0 = column0.total.low(), sum1 = column1.total.low(), sum2 = column2.total.low(), sum12 = sum1 + sum2;
    const P sum = sum0 + sum12, sine = h * (sum2 - sum1);
    const P product0_18 = add_to_first(Factors(-1.0 / 36, Kernel<37, 2>::middle) * sum, X.re(0));
    const auto product24_6 = products_37<24, 6>(minus_half(sum0, sum12), sine, h);
    const auto even = last_inverse_9<Pair<double>>(
        product0_18, product24_6.re, product24_6.im, products_37<32, 14>(Z0.re.low(), Z0.im.low()),
        products_37<20, 2>(Z1.re.low(), Z1.im.low()), products_37<8, 26>(Z2.re.low(), Z2.im.low()));

    // The odd lines. Those that 3 divides come from the totals, the others from both transforms' lines.
    const P total0 = column0.total.high(), total1 = column1.total.high(), total2 = column2.total.high();
    const P t1 = first_and_second(total2, total1), t2 = first_and_second(total1, total2);
    const auto [line33, line21, line9] = dft3<forward>(total0, root<-6, 9> * t1, root<-3, 9> * t2);
    const P re0 = Z0.re.high(), re1 = Z1.re.high(), re2 = Z2.re.high();
    const P i_im0 = exchanged(Z0.im.high()), i_im1 = exchanged(Z1.im.high()), i_im2 = exchanged(Z2.im.high());

    // Times the kernel's, and back through a 9-point transform of lines, 3 x 3.
    const auto A = dft3<forward>(conjugate_product_37<9>(line9), conjugate_product_37<33>(line33),
                                 conjugate_product_37<21>(line21));
    const auto B = dft3<forward>(conjugate_product_37<17>(re0 - i_im0), conjugate_product_37<5>(re1 - i_im1),
                                 conjugate_product_37<29>(re2 - i_im2));
    const auto D = dft3<forward>(conjugate_product_37<13>(re1 + i_im1), conjugate_product_37<1>(re0 + i_im0),
                                 conjugate_product_37<25>(re2 + i_im2));
    const std::array<P, 3> odd[3] = {dft3<forward>(A[0], B[0], D[0]),
                                     dft3<forward>(A[1], twiddled<8, 9>(B[1]), twiddled<4, 9>(D[1])),
                                     dft3<forward>(A[2], twiddled<7, 9>(B[2]), twiddled<8, 9>(D[2]))};

    y[0] = sum.first() + X.re(0);
    unroll<9>([&](auto i) {
        constexpr int n = 4 * i;
        const P both = sum_and_difference(even[n % 9]), difference = odd[i % 3][i / 3];
        write_pair(y, power[n], power[(n + 27) % 36], both + difference);
        write_pair(y, power[n + 18], power[n + 9], both - difference);
    });
}

}  // namespace
