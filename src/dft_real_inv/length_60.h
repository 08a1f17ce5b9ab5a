/*
 * Sorts the spectrum's lines into the slots from which outputs_60 computes.
 */
#pragma once

#include "dft_real_inv/inverse_60.h"

namespace {

template <class T, class Input, class Output>
void dft_real_inv_60(const Input& X, Output y) {
    Lines60<T> Z;
    Z.line0 = X.re(0), Z.line15 = X.line(15), Z.line30 = X.re(30);
    unroll<4>([&](auto j) { Z.fifths[j] = X.line(split_index<4, 15>(j, 5)); });
    // Slot j holds the lines j modulo 12 that are 2 and 4 modulo 5: 12 and 24 for j = 0.
    unroll<12>([&](auto j) { Z.others[j] = X.both(split_index<12, 5>(j, 2), split_index<12, 5>(j, 4)); });
    write_quarters<15, T>(y, outputs_60(Z));
}

}  // namespace
