/*
 * Runs a 19-point transform and writes its outputs in pairs that add up to 19.
 */
#pragma once

#include "dft_real_inv/inverse_19.h"
#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_19(const Input& X, Output y) {
    // Adding -0.0 keeps even the sign of a zero.
    const auto outputs = inverse_19(Pair<T>(X.re(0), -0.0), every<1, 9>(X, 1));
    y[0] = outputs.output0.first();
    unroll<9>([&](auto i) { write_pair(y, places_19[i], 19 - places_19[i], outputs.others[i]); });
}

}  // namespace
