// Two transforms of 29 real values side by side, as convolutions.
#pragma once

#include "common/complex.h"
#include "common/kernel.h"
#include "common/real_sums_7.h"

namespace {

// The orders of the sums in the 7-point transforms: forth, in the first two and the last two of each convolution, and
// back, in those that give imaginary parts.
struct ForwardOrders29 {
    Orders7 first_two = every_line({0, 1, 2, 3}, {1, 2, 3}), last_two = first_two;
    Orders7 imaginary = every_line({0, 1, 3, 2}, {1, 3, 2});

    constexpr ForwardOrders29() {
        imaginary.cosines[1] = imaginary.cosines[2] = {{{0, 0}, {1, 2}, {3, 1}, {2, 3}}};
        imaginary.sines[1] = {{{2, 1}, {1, 3}, {3, 2}}};
        imaginary.sines[2] = {{{1, 2}, {3, 1}, {2, 3}}};
    }
};

// The lines are x_0 plus a cyclic convolution of the others in the order of the powers of 2, whose transforms are 4 x 7
// without twiddle factors. x(n) gives input n of both transforms. The inputs begin with 15 * r: so the lines have
// the same numbers with every r.
template <int r, ForwardOrders29 orders, class T>
struct RealDft29 {
    using V = Four<T>;

    Pair<T> sum;  // of all inputs but x_0
    V lines[14];  // of each two that are conjugates one

    static constexpr int number(int i) {
        return 2 * powers<29, 15>[i < 7 ? split_index<4, 7>(0, 4 * i) : split_index<4, 7>(3, 4 * i - 1)] % 29;
    }

    template <class Input>
    explicit RealDft29(Input x) {
        constexpr auto kernel = [](int j, int k) { return Kernel<29, 2, r>::line(split_index<4, 7>(j, k)); };
        V z01[7], z23[7];
        unroll<7>([&](auto i) {
            const auto z = [&](int j) { return x(15 * r * powers<29, 2>[4 * i + 7 * j] % 29); };
            z01[i] = interleaved(z(0), z(1)), z23[i] = interleaved(z(2), z(3));
        });
        constexpr Direction forward = Direction::Forward;
        const Sums7<V> y01 = ordered_sums_7<orders.first_two, forward>(Mirrored<7, V>(z01));
        const Sums7<V> y23 = ordered_sums_7<orders.last_two, forward>(Mirrored<7, V>(z23));

        // The even lines of the convolution's spectrum, times the kernel's, give the real parts of the result, the odd
        // ones the imaginary parts. Those for an even power stand beside those for an odd one.
        Mirrored<7, V> real, imaginary;
        const V line0_14 = sum_and_difference(y01.line0 + y23.line0), line7 = y01.line0 - y23.line0;
        constexpr ComplexFactor k7 = kernel(3, 0);
        sum = line0_14.first();
        real.z0 = sum_and_difference(V(add_to_first(Factors(-1.0 / 28, Kernel<29, 2, r>::middle) * line0_14, x(0))));
        imaginary.z0 = k7.im * line7 + Factors(k7.re, -k7.re) * exchanged(line7);
        unroll<3>([&](auto i) {
            constexpr int k = i + 1;
            constexpr ComplexFactor k0 = kernel(0, k), k1 = kernel(1, k), k2 = kernel(2, k), k3 = kernel(3, k);
            const Complex<V> a(y01.cosines[k], y01.sines[k]), b(y23.cosines[k], y23.sines[k]);
            const Complex<V> odd = a - b, even = a + b;
            const V re13 = sum_and_difference(first_and_second(odd.re, odd.im));
            const V im13 = difference_and_sum(first_and_second(odd.im, odd.re));
            const V p = sum_and_difference(V(Factors(k1.re, k3.re) * re13 - Factors(k1.im, k3.im) * im13));
            const V q = sum_and_difference(V(Factors(k1.im, k3.im) * re13 + Factors(k1.re, k3.re) * im13));
            // Those for an odd power have twiddle factors.
            constexpr double c = C<5 * k, 7>, s = S<5 * k, 7>;
            imaginary.sum[k] = first_and_second(q, V(c * p - s * q));
            imaginary.difference[k] = first_and_second(p, V(-s * p - c * q));

            const V re02 = sum_and_difference(even.re), im02 = sum_and_difference(even.im);
            real.sum[k] = sum_and_difference(V(Factors(k0.re, k2.re) * re02 - Factors(k0.im, k2.im) * im02));
            real.difference[k] = sum_and_difference(V(Factors(k0.im, k2.im) * re02 + Factors(k0.re, k2.re) * im02));
        });

        const Sums7<V> re = ordered_sums_7<every_line({0, 3, 1, 2}, {3, 1, 2})>(real),
                       im = ordered_sums_7<orders.imaginary>(imaginary);
        V re_outputs[7] = {re.line0}, im_outputs[7] = {im.line0};
        unroll<3>([&](auto i) {
            constexpr int t = i + 1;
            re_outputs[t] = re.cosines[t] - re.sines[t], re_outputs[7 - t] = re.cosines[t] + re.sines[t];
            im_outputs[t] = im.cosines[t] + im.sines[t], im_outputs[7 - t] = im.cosines[t] - im.sines[t];
        });
        unroll<7>([&](auto i) {
            lines[i] = firsts(re_outputs[i], im_outputs[i]);
            lines[i + 7] = seconds(re_outputs[(i + 5) % 7], im_outputs[i]);
        });
    }
};

}  // namespace
