// The end of the 52-point transform, for 53 points as well.
#pragma once

#include "common/real_inverse_13.h"
#include "dft_real_inv/short_transforms.h"

namespace {

// Outputs by what they leave modulo 4, and modulo 13: those that leave 0, and in others[i] those that leave n, m, -n
// and -m, where n and m are twice the numbers of pair i.
template <class T>
struct Outputs52 {
    Four<T> multiples;
    std::array<Four<T>, 4> others[3];
};

// 4-point transforms across 13-point ones, of which the spectra are given: of the lines 0, 4, ... and 26, 30, ...,
// which have real outputs, and of the real and the imaginary parts of the lines 13, 17, ...; the fourth transform is
// the conjugate of this one.
template <class T>
Outputs52<T> outputs_52(Pair<T> line0_26, const Spectrum12<Four<T>>& even, Pair<T> line13,
                        const Spectrum12<Four<T>>& odd) {
    using V = Four<T>;
    const Pair<T> nothing(-0.0, -0.0);
    const auto b = outputs_13<2>(interleaved(line13, nothing), odd);
    const auto a = outputs_13<2>(interleaved(line0_26, nothing), even);

    const V line0_2 = a.output0, line1 = b.output0;
    Outputs52<T> outputs = {inverse_4(line0_2.low().first(), line1.first(), line0_2.high().first()), {}};
    unroll<3>([&](auto i) {
        const V a_minus = a.common[i] - a.difference[i], a_plus = a.common[i] + a.difference[i];
        const V b_minus = b.common[i] - b.difference[i], b_plus = b.common[i] + b.difference[i];
        const V line0 = lows(a_minus, a_plus), line2 = highs(a_minus, a_plus);
        const V re1 = lows(b_minus, b_plus), im1 = highs(b_plus, b_minus);
        const V sum = line0 + line2, difference = line0 - line2;
        outputs.others[i] = {sum + re1, difference - im1, sum - re1, difference + im1};
    });
    return outputs;
}

}  // namespace
