#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// The real outputs of an 8-point transform of the lines 0, 4, 2, 5 and 7; the others are conjugates.
template <class V>
std::array<V, 8> last_inverse_8(V line0, V line4, Complex<V> line2, Complex<V> line5, Complex<V> line7) {
    const V sum = line0 + line4, difference = line0 - line4;
    const V even0 = sum + line2.re, even1 = difference - line2.im;
    const V even2 = sum - line2.re, even3 = difference + line2.im;
    const V re = C<1, 8> * (line7.re - line5.re), im = C<1, 8> * (line5.im + line7.im);
    const V odd0 = line5.re + line7.re, odd1 = im + re, odd2 = line5.im - line7.im, odd3 = im - re;
    return {even0 + odd0, even1 + odd1, even2 - odd2, even3 + odd3,
            even0 - odd0, even1 - odd1, even2 + odd2, even3 - odd3};
}

// 5 x 8 without twiddle factors: the 5-point transforms first, two of them at once. Of the 8-point transforms that
// follow, one takes their outputs 0, the other four are done side by side.
template <class T, class Input, class Output>
void dft_real_inv_40(const Input& X, Output y) {
    // From Pack, the lines 20, 12 and 4 add up in another order: as if 12 and 4, and with them the outputs, had changed
    // places.
    constexpr bool pack = Input::format == Format::Pack;
    const CircularLines<40, Input> every_eighth{X, 20, pack ? 16 : 8};
    T line0[5], line4[5];
    inverse_5(X.re(0), X.line(8), X.line(16), line0);
    inverse_5(every_eighth.re(0), every_eighth.line(1), every_eighth.line(2),
              SteppedOutputs<5, T*>{line4, 0, pack ? 3 : 1});

    const auto line2 = complex_inverse_5(every<8, 5>(X, 10));
    const auto line5_7 = complex_inverse_5(every<8, 5>(X, 25, 35));

    const auto first = [](Pair<T> z) { return Complex<T>(z.first(), z.second()); };
    const auto others = [](const T* y) { return Four<T>(y[1], y[2], y[3], y[4]); };
    const auto [line5, line7] = parts(line5_7, 1);
    write_fifths<8>(
        y, last_inverse_8(line0[0], line4[0], first(line2[0]), first(line5_7[0].low()), first(line5_7[0].high())),
        last_inverse_8(others(line0), others(line4), parts(line2, 1), line5, line7));
}

}  // namespace
