// The 60-point transform, for 61 points as well.
#pragma once

#include "dft_real_inv/short_transforms.h"

namespace {

// The lines of a spectrum of length 60. All others are conjugates of these.
template <class T>
struct Lines60 {
    T line0, line30;
    Pair<T> line15;
    Pair<T> fifths[4];   // those that leave 5 modulo 15, by what they leave modulo 4
    Four<T> others[12];  // those that leave 2 modulo 5 beside those that leave 4, by what they leave modulo 12
};

// 4 x 3 x 5 without twiddle factors: the 4-point transforms first, then four transforms of length 15 side by side. A
// result n has the outputs whose number leaves n modulo 15, in the order of what it leaves modulo 4.
template <class T>
std::array<Four<T>, 15> outputs_60(const Lines60<T>& X) {
    using V = Four<T>;
    const auto transforms = [&](int i) {
        const auto line = [&](int j) { return X.others[(4 * i + 9 * j) % 12]; };  // i modulo 3, j modulo 4
        return complex_inverse_4(std::array{line(0), line(3), line(2), line(1)});
    };
    const auto [line12, line24] = transforms(0);
    const auto [line32, line44] = transforms(2);
    const auto [line52, line4] = transforms(1);
    const auto line20 = complex_inverse_4(std::array{X.fifths[0], X.fifths[3], X.fifths[2], X.fifths[1]});
    const V multiples_of_15 = inverse_4(X.line0, X.line15, X.line30);

    const auto line0 = last_inverse_3<60, 0>(multiples_of_15, line20.re, line20.im);
    const auto line1 = dft3<Direction::Inverse>(line12, line32, line52);
    const auto line2 = dft3<Direction::Inverse>(line24, line44, line4);
    return join_thirds_15(line0, line1, line2);
}

}  // namespace
