#pragma once

#include "hartley/hartley.h"
#include "hartley/kernels.h"

namespace {

template <class T, class Output>
void hartley_10(const RealInput<T, 10>& x, Output H) {
    hartley_2_x_odd<5>(x, H);
}

}  // namespace
