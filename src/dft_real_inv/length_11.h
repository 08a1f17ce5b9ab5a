/*
 * Gets an 11-point transform from a convolution; output 0 is written alone, the others in pairs n
 * and 11-n.
 */
#pragma once

#include "dft_real_inv/inverse_11.h"
#include "dft_real_inv/short_transforms.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_11(const Input& X, Output y) {
    const auto outputs = outputs_11(convolution_11<1>(X.re(0), every<1, 5>(X, 1)));
    y[0] = outputs.output0;
    for (int n : places_11) write_pair(y, n, 11 - n, outputs.pair[n]);
}

}  // namespace
