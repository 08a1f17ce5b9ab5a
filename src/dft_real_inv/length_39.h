#pragma once

#include "common/real_inverse_13.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// 3 x 13 without twiddle factors: the 13-point transforms first. One has real outputs; the second gives the third, its
// conjugate, too.
template <class T, class Input, class Output>
void dft_real_inv_39(const Input& X, Output y) {
    using V = Pair<T>;
    Pairs13<V> re0, im0;
    unroll<3>([&](auto i) {
        const Four<T> parts = interleaved(X.both(3 * pairs_13[i][0], 3 * pairs_13[i][1]));
        re0[i] = parts.low(), im0[i] = parts.high();
    });

    // Both spectra before the outputs: taking turns keeps the processor busy.
    const auto Zb = complex_spectrum<T>(CircularLines<39, Input>{X, 13, 3});
    const auto Za = spectrum_3_4(re0, im0);
    const auto b = outputs_13(Four<T>(X.re(13), -0.0, X.im(13), -0.0), Zb);
    const auto a = outputs_13(V(X.re(0), -0.0), Za);

    // The 3-point transforms, but for the first two at once.
    const T line0 = a.output0.first(), re = b.output0.low().first();
    const double im = b.output0.high().first();
    const T s = S<1, 3> * (Input::format == Format::CCS ? im : T(im));  // from CCS, im is not rounded before
    const auto outputs = inverse_3_of_parts(line0, re, s);
    unroll<3>([&](auto i) { y[13 * i] = outputs[i]; });
    const auto last_3 = [&](int n, int m, V line0, V re, V im) {
        const auto outputs = inverse_3_of_parts(line0, re, V(S<1, 3> * im));
        unroll<3>([&](auto i) { write_pair(y, split_index<3, 13>(i, n), split_index<3, 13>(i, m), outputs[i]); });
    };
    unroll<3>([&](auto i) {
        constexpr int n = pairs_13[i][0], m = pairs_13[i][1];
        const V p = a.common[i], q = a.difference[i];
        const V re = b.common[i].low(), im = b.common[i].high();
        const V re_difference = b.difference[i].low(), im_difference = b.difference[i].high();
        last_3(n, m, p - q, re - re_difference, im + im_difference);
        last_3(13 - n, 13 - m, p + q, re + re_difference, im - im_difference);
    });
}

}  // namespace
