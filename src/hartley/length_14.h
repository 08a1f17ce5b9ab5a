/*
 * Fourteen is twice the odd 7, so hartley_2_x_odd does the work.
 */
#pragma once

#include "hartley/hartley.h"

namespace {

template <class T>
void hartley_14(const RealInput<T, 14>& x, RealOutput<T> H) {
    hartley_2_x_odd<7>(x, H);
}

}  // namespace
