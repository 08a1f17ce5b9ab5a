/*
 * Ten is twice the odd 5, so hartley_2_x_odd does the work.
 */
#pragma once

#include "hartley/hartley.h"

namespace {

template <class T>
void hartley_10(const RealInput<T, 10>& x, RealOutput<T> H) {
    hartley_2_x_odd<5>(x, H);
}

}  // namespace
