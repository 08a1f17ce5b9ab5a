/*
 * Transforms of 51 complex points: single precision completes the 17-point outputs before the
 * 3-point step, double precision hands split3 their sums.
 */
#pragma once

#include "dft_complex/dft_17.h"

namespace {

// 17 x 3 without twiddle factors: the 17-point transforms first.
template <Direction D>
void dft_complex_51(Input32 x, Output32 y) {
    // Must stay constexpr, as it is passed as a template argument.
    constexpr auto dft17 = [](const Complex32x4(&z)[17]) { return outputs<D>(sums17<6>(z)); };
    split_without_twiddles<17, 3, dft17, dft<D, 3>>(x, y);
}

template <Direction D>
void dft_complex_51(Input64 x, Output64 y) {
    // These sums do not depend on D, so the direction enters only in split3.
    const auto transform = [](const auto& z) { return sums17<6>(z); };
    split3<D, 17>(x, y, transform);
}

}  // namespace
