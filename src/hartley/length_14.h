#pragma once

#include "hartley/hartley.h"
#include "hartley/kernels.h"

namespace {

template <class T, class Output>
void hartley_14(const RealInput<T, 14>& x, Output H) {
    hartley_2_x_odd<7>(x, H);
}

}  // namespace
